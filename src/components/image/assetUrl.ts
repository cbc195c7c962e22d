/**
 * The address of one of the app's own pictures. They are drawn as SVG, whatever they were; photos
 * can stand beside them as WebP.
 */
export const assetUrl = (path: string): string =>
  `${import.meta.env.BASE_URL}${path.replace(/\.(png|jpg)$/i, '.svg')}`;
