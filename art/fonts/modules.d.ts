declare module 'subset-font' {
  interface Options {
    targetFormat?: 'sfnt' | 'woff2';
    keepFeatures?: string[];
    noLayoutClosure?: boolean;
    noHinting?: boolean;
  }
  export default function subsetFont(font: Uint8Array, characters: string, options?: Options): Promise<Uint8Array>;
}

declare module 'fontkit' {
  interface Font {
    characterSet: number[];
    unitsPerEm: number;
    glyphForCodePoint(code: number): { advanceWidth: number };
  }
  export function create(font: Uint8Array): Font;
}
