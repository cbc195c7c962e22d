/*
 * Opens the two sheets that edit a category's filter and resolves to the confirmed choice. Neither
 * function applies anything: the caller merges the result into its filter and reloads.
 */
import { Choices } from '@/components/form/Choices';
import { openEditSheet } from '@/components/overlay/overlays';
import type { Design } from '@/core/design/design';
import { prefetchable } from '@/core/page/prefetch';
import type { Setting } from '../replies';
import type { Filter } from '../requests';
import { unsorted } from './categoryState';

/**
 * The slider is imported on demand, so `choosePrice` has to wait for it before it can open the
 * sheet.
 */
const loadSlider = prefetchable(() => import('./PriceRangeSlider'));

/**
 * The titles serve as keys in the sheet and must stay unique, or a choice would map back to the
 * wrong value.
 */
export const sortOptions = [
  { title: 'پرفروش ترین', value: 'bestsellers' },
  { title: 'محبوب ترین', value: 'popular' },
  { title: 'ارزان ترین', value: 'cheap' },
  { title: 'گران ترین', value: 'expensive' },
  { title: 'جدید ترین', value: 'new' },
  { title: 'پربازدید ترین', value: 'views' },
];

const buttons = { confirm: 'اعمال فیلتر', cancel: 'انصراف' };

/** Resolves to the chosen order, or to nothing if the user cancels or chooses none. */
export async function chooseSort(design: Design, current?: string): Promise<string | undefined> {
  const field = {
    name: 'sort',
    label: unsorted,
    fieldType: 'radio',
    fieldOptions: sortOptions.map(({ title }) => title),
  } as const;
  // The sheet edits a list of titles, which is empty if `current` matches no option.
  const chosen = await openEditSheet(design, {
    ...buttons,
    title: unsorted,
    value: sortOptions.filter(({ value }) => value === current).map(({ title }) => title),
    render: (titles, change) => <Choices field={field} chosen={titles} onChange={change} circles />,
  });
  // Turns the title back into its value. After a cancel or an empty choice no title matches, and
  // the result is undefined.
  return sortOptions.find(({ title }) => title === chosen?.[0])?.value;
}

/** Resolves to the chosen price range, or to nothing if the user cancels. */
export async function choosePrice(design: Design, setting: Setting, current: Filter['price']) {
  const { PriceRangeSlider } = await loadSlider();
  return openEditSheet(design, {
    ...buttons,
    title: 'جستجوی پیشرفته',
    value: current,
    render: (range, change) => (
      <PriceRangeSlider setting={setting} range={range} onChange={change} />
    ),
  });
}
