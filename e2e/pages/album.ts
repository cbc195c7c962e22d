/*
 * Lists the album's pages for the catalogue walk as short rows, which the export turns into full
 * entries. The music page comes right after the main page because its preparation needs a track
 * list on the screen.
 */
import type { Page } from 'playwright-core';
import { albumDirectory, musicId } from '../../panel/content/album.ts';
import { idOf } from '../../panel/content/ids.ts';
import type { ExpectedPage } from '../expectedPage.ts';

/**
 * A slash in the name would split the route, so it is written as '||', and the pages show 'AC/DC'.
 */
const category = `${idOf('category', albumDirectory, 1)}/AC||DC`;
const tracks = '[aria-haspopup=menu]';
const categories = '[class*=body] button';

/** The music page closes at once unless there is a play list. */
async function playFirstTrack(phone: Page): Promise<void> {
  await phone.locator(tracks).first().click();
  await phone.getByRole('menuitem', { name: 'پخش' }).click();
  // The pause button shows that playback has begun, so the walk can move on.
  await phone.getByRole('button', { name: 'مکث' }).waitFor();
}

/**
 * An undefined title is checked as well: visit then expects no heading but one for screen readers.
 */
const pages: [
  route: string,
  title: string | undefined,
  content: string,
  before?: ExpectedPage['before'],
][] = [
  ['main', 'آلبوم موزیک', tracks],
  ['music', undefined, 'input[type=range]', playFirstTrack],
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
  ([route, title, content, before]): ExpectedPage => ({
    route: `module/${albumDirectory}/${route}`,
    title,
    content,
    before,
  }),
);
