/** The list of all sounds that ends the README. */
import { families } from './effects/index.ts';
import { ownName } from './make.ts';
import { pieceNames } from './music/index.ts';
import { voices } from './voices.ts';

const START = '## All there are\n';

export function withList(readme: string): string {
  const subjects = [
    ...Object.entries(families).map(([subject, effects]) => [subject, named(Object.keys(effects))] as const),
    ['music', named(pieceNames)] as const,
    [
      'voices',
      Object.entries(voices)
        .map(([name, who]) => `${name} (${who})`)
        .join(' · '),
    ] as const,
  ];
  const list = subjects.map(([subject, names]) => `**${subject}**: ${names}\n`).join('\n');
  return `${readme.slice(0, readme.indexOf(START) + START.length)}\n${list}`;
}

/** Second names follow in brackets. */
function named(names: readonly string[]): string {
  return names
    .filter((name) => ownName(name) === name)
    .map((name) => {
      const others = names.filter((other) => other !== name && ownName(other) === name);
      return others.length ? `${name} (${others.join(', ')})` : name;
    })
    .join(' · ');
}
