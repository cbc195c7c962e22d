/*
 * Lists pages for a check to open: each entry pairs a route with a CSS selector for content that
 * the page must show and, where given, its title. `satisfies` checks the entries against
 * ExpectedPage but keeps their narrower literal types.
 */
import { idOf } from '../../panel/content/ids.ts';
import type { ExpectedPage } from '../expectedPage.ts';

/**
 * Shared by several routes below, so a renamed module changes in one place.
 */
const support = 'module/xn_ymcch3cvg9q0ud';
const gallery = 'module/xn_pmcnc1c3gdpc55hhjf';

export default [
  { route: `${support}/main`, title: 'پشتیبانی ', content: 'button [role=img]' },
  { route: `${support}/new_ticket`, title: 'ایجاد تیکت جدید', content: 'form select' },
  { route: `${support}/message_list/${idOf('support', 'ticket', 1)}`, content: 'ol li img' },
  { route: 'module/xn_rgbjgs3ed35g/main', title: 'نظرسنجی', content: 'input[type=radio]' },
  { route: `${gallery}/main`, title: 'گالری', content: 'button img' },
  { route: `${gallery}/photo_page/2`, title: 'گالری', content: '[aria-label="ذخیره در آلبوم"]' },
  { route: 'module/xn_ymcbb8amc5nqa/main', title: 'درباره ما', content: 'button img' },
  { route: 'module/xn_mgbb2a8eo69cd/main', title: 'بوکمارک', content: 'main p' },
  { route: 'module/xn_wgbpzn29d/main', content: 'section img' },
] satisfies ExpectedPage[];
