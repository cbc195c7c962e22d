import { albumDirectory, musicId } from '../../panel/content/album.ts';
import { idOf } from '../../panel/content/ids.ts';
import type { ExpectedPage } from '../expectedPage.ts';

const category = `${idOf('category', albumDirectory, 1)}/AC||DC`;
const tracks = '[aria-haspopup=menu]';
const categories = '[class*=body] button';

const pages: [route: string, title: string | undefined, content: string][] = [
  // Without a play list the music page closes at once: the journey in album.test.ts shows it open.
  ['main', 'آلبوم موزیک', tracks],
  ['music', 'آلبوم موزیک', tracks],
  ['structure2_all_tab', undefined, tracks],
  [`structure2_inner_tabs/${category}`, undefined, tracks],
  ['all_musics/', 'تمامی موزیک ها', tracks],
  [`category/${category}/false`, 'AC/DC', tracks],
  [`category/${category}/true`, undefined, 'h2'],
  ['category_list', 'دسته ها', categories],
  [`sub_category_list/${category}`, 'AC/DC', categories],
  ['search', 'جستجو', 'input[type=radio]'],
  ['favorites/', 'علاقه مندی ها', '[class*=empty]'],
  ['description', 'توضیحات', 'main'],
  [`comment/${musicId(1)}`, 'نظرات', 'li [aria-pressed]'],
  [`add_comment/${musicId(1)}`, 'ایجاد نظر', 'form textarea'],
];

export default pages.map(
  ([route, title, content]): ExpectedPage => ({
    route: `module/${albumDirectory}/${route}`,
    title,
    content,
  }),
);
