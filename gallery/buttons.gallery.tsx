/*
 * Provides the shelf of buttons, menus, plain lists and tabs, each in the states and looks that
 * need comparing side by side. The samples are static elements whose handlers do nothing, so
 * pressing them shows only the components' own feedback. Layout styles and tab contents are
 * shared, which leaves the props as the only difference between neighbours.
 */
import { faAngleLeft, faPause, faPlay, faPlus } from '@fortawesome/free-solid-svg-icons';
import { KivButton } from '@/components/button/KivButton';
import { KivButtonCircle } from '@/components/button/KivButtonCircle';
import { KivListWithIconTransparent } from '@/components/list/KivListWithIconTransparent';
import { KivPopupMenuButton } from '@/components/list/KivPopupMenuButton';
import { PreLoader } from '@/components/loader/PreLoader';
import { StaticTabs } from '@/components/tabs/StaticTabs';
import type { Shelf } from './shelf';

const noop = () => {};
/**
 * `as const` keeps `flexWrap` as the literal 'wrap'. Widened to `string`, it would not be accepted
 * by the `style` prop.
 */
const row = {
  display: 'flex',
  flexWrap: 'wrap',
  gap: 12,
  padding: 12,
  alignItems: 'center',
} as const;
const pad = { padding: 12 };

/**
 * The same tabs are rendered in three looks. Sharing the elements in `body` is fine, because React
 * elements are immutable descriptions and each place mounts its own copy.
 */
const sampleTabs = [
  { title: 'توضیحات', body: <p style={pad}>متن توضیحات</p> },
  { title: 'نظرات', body: <p style={pad}>نظرها</p> },
];

/**
 * In the first part, the button without `onTap` is the disabled sample, and the one with `busy`
 * needs no handler either. A circle button takes either an `icon` or children: the last one passes
 * a `PreLoader` without padding, so that it fits in the 60 pixel circle.
 */
export default {
  name: 'buttons and lists',
  parts: {
    'KivButton: ready, disabled, busy': (
      <div style={row}>
        <KivButton onTap={noop}>ایجاد نظر</KivButton>
        <KivButton>ایجاد نظر</KivButton>
        <KivButton busy>در حال ارسال</KivButton>
      </div>
    ),
    'KivButton: wide': (
      <div style={pad}>
        <KivButton wide onTap={noop}>
          ثبت نظرسنجی
        </KivButton>
      </div>
    ),
    'KivButton: with an icon, as a link': (
      <div style={row}>
        <KivButton icon={faPlus} onTap={noop}>
          ایجاد نظر
        </KivButton>
        <KivButton look="link" icon={faAngleLeft} onTap={noop}>
          بیشتر
        </KivButton>
        <KivButton look="link" onTap={noop}>
          حساب ندارید؟ ثبت نام
        </KivButton>
      </div>
    ),
    'KivButtonCircle: icons, loader': (
      <div style={row}>
        <KivButtonCircle icon={faPlay} label="پخش" onTap={noop} />
        <KivButtonCircle icon={faPause} label="مکث" size={80} onTap={noop} />
        <KivButtonCircle label="در حال بارگذاری" size={60} onTap={noop}>
          <PreLoader padding={0} />
        </KivButtonCircle>
      </div>
    ),
    KivListWithIconTransparent: (
      <div style={pad}>
        <KivListWithIconTransparent
          items={[
            { title: 'ویرایش پروفایل', onTap: noop },
            { title: 'تغییر کلمه عبور', subtitle: 'آخرین بار دو ماه پیش', onTap: noop },
            { title: 'خروج', onTap: noop },
          ]}
        />
      </div>
    ),
    KivPopupMenuButton: (
      <div style={pad}>
        <KivPopupMenuButton
          label="گزینه‌های آهنگ"
          items={[
            { label: 'پخش', onTap: noop },
            { label: 'افزودن به علاقه مندی ها', onTap: noop },
            { label: 'دانلود', onTap: noop },
          ]}
        />
      </div>
    ),
    StaticTabs: (
      <div style={pad}>
        <StaticTabs tabs={sampleTabs} />
        <StaticTabs tabs={sampleTabs} look="buttons" />
        <StaticTabs tabs={sampleTabs} look="underlined" />
      </div>
    ),
  },
} satisfies Shelf;
