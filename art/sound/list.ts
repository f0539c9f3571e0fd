/** The list of all sounds that ends the README. */
import { families, ownEffect } from './effects/index.ts';
import { ownPiece, pieceNames } from './music/index.ts';
import { voices } from './voices.ts';

/**
 * Marks where the generated part begins; withList cuts the README right after it.
 */
const START = '## All there are\n';

export function withList(readme: string): string {
  const effects = Object.entries(families).map(([family, all]) => [family, named(Object.keys(all), ownEffect)]);
  const subjects = {
    ...Object.fromEntries(effects),
    music: named(pieceNames, ownPiece),
    voices: Object.entries(voices)
      .map(([name, who]) => `${name} (${who})`)
      .join(' · '),
  };
  const list = Object.entries(subjects)
    .map(([subject, names]) => `**${subject}**: ${names}\n`)
    .join('\n');
  // Whatever followed the heading is dropped and written anew, so running it on its own result
  // changes nothing.
  return `${readme.slice(0, readme.indexOf(START) + START.length)}\n${list}`;
}

/** Second names follow in brackets. */
function named(names: readonly string[], ownName: (name: string) => string): string {
  // Only names that are their own original get an entry. The others go in brackets behind it, so
  // 广场舞 becomes "广场舞 (舞曲1, 直播间bgm)".
  return names
    .filter((name) => ownName(name) === name)
    .map((name) => {
      const others = names.filter((other) => other !== name && ownName(other) === name);
      return others.length ? `${name} (${others.join(', ')})` : name;
    })
    .join(' · ');
}
