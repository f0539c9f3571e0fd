/** The screen that `--size 750x1334` asks for. */
export function sizeFrom(text: string): [width: number, height: number] {
  const [width = 0, height = 0] = text.split('x').map(Number);
  if (!(width > 0 && height > 0)) throw new Error(`a size is written as 750x1334, not as "${text}"`);
  return [width, height];
}
