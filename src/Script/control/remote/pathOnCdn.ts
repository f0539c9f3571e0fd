/** Where a level's file lies on the CDN. It is named by its digest there, so what an address holds never changes. */
export const pathOnCdn = (file: string, digest: string): string =>
  `Common/BundlesLib/Zento/${digest}${file.slice(file.lastIndexOf('.'))}`;
