import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { create } from 'fontkit';
import { afterAll, expect, test } from 'vitest';
import { collect } from '../build/collect.ts';
import { loadSource } from '../build/sources.ts';
import { cutFonts } from './index.ts';
import { charactersIn } from './ranges.ts';

const folder = mkdtemp(join(tmpdir(), 'fonts-'));
afterAll(async () => rm(await folder, { recursive: true }));

test('a font holds what is written in it, and "text" what it cannot draw', async () => {
  const out = await folder;
  const fonts = await cutFonts({ title: '还剩7天', digits: '7万' }, {}, out);
  const held = (family: string) =>
    fonts.flatMap((font) => (font.family === family ? [...charactersIn(font.range)] : [])).sort();
  expect([held('title'), held('digits'), held('text')]).toEqual([['7', '剩', '天', '还'], ['7'], ['万']]);
  for (const { file, range } of fonts) {
    const { characterSet } = create(await readFile(`${out}/${file}`));
    expect([...charactersIn(range)].every((c) => characterSet.includes(c.codePointAt(0)!))).toBe(true);
  }
  expect(await cutFonts({ title: '还7' }, { without: fonts }, out)).toEqual([]);
});

test('a character that no font can draw stops the build', async () => {
  await expect(cutFonts({ title: '看：𪚥！' }, {}, await folder)).rejects.toThrow(
    'no font can draw "𪚥" in "看：𪚥！"',
  );
});

test('the shell writes every number in one font', async () => {
  const { texts } = collect('Gamebase', await loadSource('Gamebase'));
  for (const written of Object.values(texts)) expect([...written].join('')).toContain('0123456789:;');
});
