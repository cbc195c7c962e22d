/*
 * Provides the shelf of card samples, from plain panels to row, column, label and overlay cards.
 * Repeated cards come from the small builders `post` and `columnPost`, and `list` or `grid`
 * arranges them as a screen would. The elements are created once, when the module loads, outside
 * any component. A sample that needs the current design therefore goes through `WithDesign`, which
 * reads it at render time.
 */
import { faBookmark, faCirclePlay, faEnvelopeOpen } from '@fortawesome/free-solid-svg-icons';
import type { ReactNode } from 'react';
import { KivIconButton } from '@/components/button/KivIconButton';
import { KivCard, KivMainBox, KivPanel } from '@/components/card/KivCard';
import { KivColumnCard } from '@/components/card/KivColumnCard';
import { KivLabelCard } from '@/components/card/KivLabelCard';
import { KivOverlayCard } from '@/components/card/KivOverlayCard';
import { KivRowCard } from '@/components/card/KivRowCard';
import { KivText } from '@/components/card/KivText';
import { KivIcon } from '@/components/image/KivIcon';
import { KivImageNetwork } from '@/components/image/KivImage';
import { KivPopupMenuButton } from '@/components/list/KivPopupMenuButton';
import { useDesign } from '@/core/design/DesignContext';
import type { Design } from '@/core/design/design';
import { excerpt, grid, list, long, photo, picture } from './samples';
import type { Shelf } from './shelf';

/**
 * Passing this as `onTap` makes a card tappable; samples without it show the card as plain
 * content.
 */
const noop = () => {};
/**
 * One element is enough for the row card and the column card, since each place where it is
 * rendered gets its own menu state.
 */
const menu = <KivPopupMenuButton label="گزینه‌های آهنگ" items={[{ label: 'پخش', onTap: noop }]} />;

/** Gives a sample access to the page's design. */
function WithDesign({ children }: { children: (design: Design) => ReactNode }) {
  // The child is a function, called during render with the design from the nearest context. That
  // lets an inline sample use the chosen skeleton without a component of its own.
  return children(useDesign());
}

/**
 * `number` serves as both the React key and the picture's number, so two posts in one list need
 * different numbers. The fixed height together with one line per text shows how a long title is
 * cut off; the second sample passes `long` for that.
 */
const post = (number: number, title: string) => (
  <KivRowCard key={number} image={picture(number)} height={140} onTap={noop}>
    <KivText look="highlight" lines={1}>
      سینما
    </KivText>
    <KivText look="title" lines={1}>
      {title}
    </KivText>
    <KivText lines={1}>{excerpt}</KivText>
    <KivText look="subtitle" lines={1}>
      ۱۲ فروردین ۱۴۰۳
    </KivText>
  </KivRowCard>
);

/**
 * The upright counterpart of `post`, with the same rule for `number`. Title and excerpt may take
 * two lines here, so neighbours in a grid can be compared when one title is short and the other
 * long.
 */
const columnPost = (number: number, title: string) => (
  <KivColumnCard key={number} image={picture(number)} imageHeight={100} onTap={noop}>
    <KivText look="title" lines={2}>
      {title}
    </KivText>
    <KivText look="subtitle" lines={2}>
      {excerpt}
    </KivText>
    <KivText look="highlight" lines={1}>
      ۱۲ فروردین
    </KivText>
  </KivColumnCard>
);

/**
 * Cards handed to `list` or `grid` carry keys, because they are rendered as siblings of one
 * collection. In the comment sample, `imageWidth` matches the 48 pixel picture, and a radius of
 * 24, half of that, makes it round. The song samples put an icon over the picture with
 * `foreground` and a menu next to the text with `aside`. The last part takes `carouselSlider` from
 * the design, so its look changes with the skeleton; its two cards differ in `at`, which only the
 * first one sets.
 */
export default {
  name: 'cards',
  parts: {
    'KivCard: plain, tappable': list(
      <KivCard key="1">
        <KivText look="title">عنوان</KivText>
        <KivText>{excerpt}</KivText>
      </KivCard>,
      <KivCard key="2" onTap={noop}>
        <KivText look="title">این کارت دکمه است</KivText>
      </KivCard>,
    ),
    KivPanel: (
      <KivPanel title="نام آهنگ" subtitle="خواننده">
        <KivText>{excerpt}</KivText>
      </KivPanel>
    ),
    KivMainBox: (
      <KivMainBox>
        <KivText look="title">درباره‌ی محصول</KivText>
      </KivMainBox>
    ),
    'KivRowCard: post': list(post(1, 'یک مطلب تازه'), post(2, long)),
    'KivRowCard: with a button': list(
      <KivRowCard
        key="1"
        image={picture(3)}
        onTap={noop}
        aside={<KivIconButton icon={faBookmark} label="حذف نشان" onClick={noop} />}
      >
        <KivText look="subtitle">۱۲ فروردین</KivText>
        <KivText look="title" lines={1}>
          {long}
        </KivText>
        <KivText lines={1}>{excerpt}</KivText>
      </KivRowCard>,
    ),
    'KivRowCard: comment': list(
      <KivRowCard
        key="1"
        image={<KivImageNetwork width={48} height={48} borderRadius={24} src={photo(2)} />}
        imageWidth={48}
      >
        <KivText look="title">مریم</KivText>
        <KivText look="subtitle">دیروز</KivText>
        <KivText>{`${excerpt} ${excerpt}`}</KivText>
      </KivRowCard>,
    ),
    'KivRowCard: song with a menu': list(
      <KivRowCard
        key="1"
        image={picture(1)}
        foreground={<KivIcon icon={faCirclePlay} size={32} />}
        height={80}
        imageWidth={104}
        padding={0}
        onTap={noop}
        aside={menu}
      >
        <KivText look="title" lines={2}>
          ترانه‌ی باران
        </KivText>
        <KivText look="subtitle" lines={2}>
          گروه موسیقی
        </KivText>
      </KivRowCard>,
    ),
    KivLabelCard: list(
      <KivLabelCard
        key="1"
        title="پرداخت انجام شد ولی دوره باز نشد"
        date="۱۲ فروردین ۱۴۰۳"
        label="فوری"
        labelColor={0xffd32f2f}
        icon={<KivIcon icon={faEnvelopeOpen} size={16} />}
        onTap={noop}
      />,
    ),
    'KivColumnCard: post': grid(columnPost(1, 'یک مطلب تازه'), columnPost(2, long)),
    'KivColumnCard: category, song with a menu': grid(
      <KivColumnCard key="1" image={picture(0)} onTap={noop} style={{ textAlign: 'center' }}>
        <KivText look="title" lines={2}>
          موسیقی
        </KivText>
      </KivColumnCard>,
      <KivColumnCard
        key="2"
        image={picture(1)}
        foreground={<KivIcon icon={faCirclePlay} size={32} />}
        onTap={noop}
        aside={menu}
      >
        <KivText look="title" lines={2}>
          ترانه‌ی باران
        </KivText>
      </KivColumnCard>,
    ),
    'KivOverlayCard: with and without a picture': grid(
      <KivOverlayCard key="1" image={picture(1)} onTap={noop}>
        <KivText look="title" lines={3}>
          {long}
        </KivText>
      </KivOverlayCard>,
      <KivOverlayCard key="2" onTap={noop}>
        <KivText look="title" lines={3}>
          کمدی
        </KivText>
      </KivOverlayCard>,
    ),
    'KivOverlayCard: title at the bottom, centred': (
      <WithDesign>
        {({ carouselSlider }) =>
          grid(
            <KivOverlayCard
              key="1"
              options={carouselSlider}
              image={picture(3)}
              height={200}
              at="bottom"
            >
              <KivText look="title">علاقه مندی ها</KivText>
            </KivOverlayCard>,
            <KivOverlayCard key="2" options={carouselSlider} image={picture(4)} height={200}>
              <KivText look="title">علاقه مندی ها</KivText>
            </KivOverlayCard>,
          )
        }
      </WithDesign>
    ),
  },
} satisfies Shelf;
