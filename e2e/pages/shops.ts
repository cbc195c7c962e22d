/*
 * Lists the pages of two shops for the catalogue walk. Rows hold routes with placeholders, and
 * pagesOf fills in the ids of the given shop and adds the pages that both have in common. The
 * shops differ mainly in which pages show a title.
 */
import { idOf } from '../../panel/content/ids.ts';
import type { ExpectedPage } from '../expectedPage.ts';

type Row = [page: string, title: string | undefined, content: string];

const products = 'li button img';
const comments = 'li p';

/** `{product}` is the shop's first product, `{category}` one with sub-categories. */
function pagesOf(directory: string, category: number, rows: Row[]): ExpectedPage[] {
  // These rows go after the shop's own, and their titles have to hold for both shops.
  const common: Row[] = [
    ['category_list', 'دسته ها', products],
    ['sub_category_list/{category}/AC||DC', 'AC/DC', products],
    ['search', 'جستجو', 'input[type=radio]'],
    ['comments_tab/{product}', undefined, comments],
    ['add_comment/{product}/true', 'ایجاد نظر', 'form input[type=range]'],
  ];
  // With category 4 of xn_vardenox, 'category/{category}/AC||DC/true' gets that category's id in
  // the middle. replace changes only the first match, so a row can use each placeholder once.
  return [...rows, ...common].map(([page, title, content]) => ({
    route: `module/${directory}/${page}`
      .replace('{product}', idOf('product', directory, 1))
      .replace('{category}', idOf('category', directory, category)),
    title,
    content,
  }));
}

export default [
  ...pagesOf('du_zuzi1ruva6vara84d', 1, [
    ['main', 'فروشگاه', '[role=timer]'],
    ['category/{category}/AC||DC/true', 'AC/DC', products],
    ['sub_category/{category}/true', undefined, products],
    ['last_products', 'جدیدترین محصولات', products],
    ['special', 'شگفت انگیز', '[role=timer]'],
    ['product/{product}', 'فروشگاه', 'article input[type=radio]'],
    ['product_desc/{product}', 'توضیحات', '[data-body]'],
    ['product_specs/{product}', 'مشخصات', 'dd'],
    ['comment/{product}', 'نظرات', comments],
  ]),
  ...pagesOf('xn_vardenox', 4, [
    ['main', 'سوتاریم', '[role=timer]'],
    ['category/{category}/AC||DC/true', undefined, products],
    ['product/{product}', undefined, 'article [role=tab]'],
    ['last_products', undefined, products],
    ['special', undefined, '[role=timer]'],
    ['product_desc/{product}', undefined, '[data-body]'],
    ['free_products', undefined, products],
    ['comment/{product}', undefined, comments],
  ]),
];
