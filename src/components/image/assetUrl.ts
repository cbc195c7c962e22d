/**
 * Returns the URL of a bundled picture. Paths ending in .png or .jpg map to .svg files; photos can
 * be bundled as WebP.
 */
export const assetUrl = (path: string): string =>
  `${import.meta.env.BASE_URL}${path.replace(/\.(png|jpg)$/i, '.svg')}`;
