import { directories } from './catalogue/directories';
import { loadMenu } from './catalogue/homeMenu';
import { type ModuleTemplate, moduleTemplate } from './core/router/moduleTemplate';
import { introSliderPages } from './modules/introSlider/introSliderPages';
import { menuPages } from './modules/menu/menuPages';

/** Joins each module type's pages with its instances. */
export const templates: ModuleTemplate[] = [
  moduleTemplate({
    pages: menuPages,
    directories: Object.keys(directories.Menu),
    instance: loadMenu,
  }),
  moduleTemplate({
    pages: introSliderPages,
    directories: Object.keys(directories.IntroSlider),
    instance: async (directory) => ({ directory, id: '' }),
  }),
];
