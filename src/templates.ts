import { directories } from './catalogue/directories';
import { type ModuleTemplate, moduleTemplate } from './core/router/moduleTemplate';
import { introSliderPages } from './modules/introSlider/introSliderPages';

/** Joins each module type's pages with its instances. */
export const templates: ModuleTemplate[] = [
  moduleTemplate({
    pages: introSliderPages,
    directories: Object.keys(directories.IntroSlider),
    instance: async (directory) => ({ directory, id: '' }),
  }),
];
