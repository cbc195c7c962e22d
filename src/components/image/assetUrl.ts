/** The address of one of the app's own pictures. They are all drawn as SVG, whatever they were. */
export const assetUrl = (path: string): string =>
  `${import.meta.env.BASE_URL}${path.replace(/\.\w+$/, '.svg')}`;
