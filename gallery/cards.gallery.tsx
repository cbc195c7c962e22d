import {
  faBookmark,
  faCirclePlay,
  faEnvelopeOpen,
  faLock,
} from '@fortawesome/free-solid-svg-icons';
import type { ReactNode } from 'react';
import { KivButton } from '@/components/button/KivButton';
import { KivIconButton } from '@/components/button/KivIconButton';
import { KivCard, KivPanel } from '@/components/card/KivCard';
import { KivColumnCard } from '@/components/card/KivColumnCard';
import { KivColumnCardOverlayIcon } from '@/components/card/KivColumnCardOverlayIcon';
import { KivLabelCard } from '@/components/card/KivLabelCard';
import { KivOverlayCard } from '@/components/card/KivOverlayCard';
import { KivPrice } from '@/components/card/KivPrice';
import { KivRowCard } from '@/components/card/KivRowCard';
import { KivRowCardShopCartPlusMinus } from '@/components/card/KivRowCardShopCartPlusMinus';
import { KivText } from '@/components/card/KivText';
import { KivIcon } from '@/components/image/KivIcon';
import { KivImageNetwork } from '@/components/image/KivImage';
import { useDesign } from '@/core/design/DesignContext';
import type { Design } from '@/core/design/design';
import { photo } from './samples';
import type { Shelf } from './shelf';

const noop = () => {};
const picture = (number: number) => <KivImageNetwork src={photo(number)} />;
const long = 'عنوانی که از بس بلند است در یک خط نمی‌گنجد و باید جایی کوتاه شود تا کارت به هم نریزد';
const excerpt = 'چند جمله از آغاز مطلب، تا خواننده بداند که با چه چیزی روبه‌رو خواهد شد.';

const list = (...cards: ReactNode[]) => (
  <div style={{ display: 'grid', gap: 8, paddingInline: 12 }}>{cards}</div>
);
const grid = (...cards: ReactNode[]) => (
  <div style={{ display: 'grid', gap: 8, paddingInline: 12, gridTemplateColumns: '1fr 1fr' }}>
    {cards}
  </div>
);

/** For variants that take their look from another group of the page's. */
function Look({ children }: { children: (design: Design) => ReactNode }) {
  return children(useDesign());
}

const post = (number: number, title: string) => (
  <KivRowCard key={number} image={picture(number)} height={140} onTap={noop}>
    <KivText look="highlight" lines={1}>
      سینما
    </KivText>
    <KivText look="title" lines={1}>
      {title}
    </KivText>
    <KivText lines={1}>{excerpt}</KivText>
    <KivText look="subtitle" lines={1} atEnd>
      ۱۲ فروردین ۱۴۰۳
    </KivText>
  </KivRowCard>
);

const columnPost = (number: number, title: string) => (
  <KivColumnCard key={number} image={picture(number)} imageHeight={100} onTap={noop}>
    <KivText look="title" lines={2}>
      {title}
    </KivText>
    <KivText look="subtitle" lines={2}>
      {excerpt}
    </KivText>
    <KivText look="highlight" lines={1} atEnd>
      ۱۲ فروردین
    </KivText>
  </KivColumnCard>
);

const product = (number: number, title: string, price: ReactNode) => (
  <KivColumnCard key={number} image={picture(number)} onTap={noop}>
    <KivText look="title" lines={2}>
      {title}
    </KivText>
    {price}
  </KivColumnCard>
);

export default {
  name: 'cards',
  parts: {
    'KivCard, KivCardInkWell': list(
      <KivCard key="1">
        <KivText look="title">عنوان</KivText>
        <KivText>{excerpt}</KivText>
      </KivCard>,
      <KivCard key="2" onTap={noop}>
        <KivText look="title">این کارت دکمه است</KivText>
      </KivCard>,
    ),
    'KivPanel, KivContentPanel': (
      <KivPanel title="نام آهنگ" subtitle="خواننده">
        <KivText>{excerpt}</KivText>
      </KivPanel>
    ),
    KivRowCardFullInfoPaddingInkWell: list(post(1, 'یک مطلب تازه'), post(2, long)),
    KivRowCardWithBookmark: list(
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
    KivRowCardWithBottomPricesForShopping: list(
      <KivRowCard key="1" image={picture(4)} height={100} padding={0} onTap={noop}>
        <KivText look="title" lines={1}>
          دوره‌ی عکاسی
        </KivText>
        <KivPrice price="۱۲۰٬۰۰۰" discountPrice="۹۰٬۰۰۰" />
      </KivRowCard>,
    ),
    KivRowCardWithCircleImageCustom: list(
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
    KivRowCardWithImageDropDownForegroundWidgetInkWell: list(
      <KivRowCard
        key="1"
        image={picture(1)}
        foreground={<KivIcon icon={faCirclePlay} size={32} />}
        height={80}
        imageWidth={104}
        padding={0}
        onTap={noop}
        aside={<KivIconButton icon={faBookmark} label="گزینه‌ها" onClick={noop} />}
      >
        <KivText look="title" lines={2}>
          ترانه‌ی باران
        </KivText>
        <KivText look="subtitle" lines={2}>
          گروه موسیقی
        </KivText>
      </KivRowCard>,
    ),
    KivLabelCardInkWell: list(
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
    'KivRowCardShopCartPlusMinus: one, some, at the limit, sold out': list(
      ...[
        { count: 1, limit: -1 },
        { count: 3, limit: 5, discountPrice: '۹۰٬۰۰۰' },
        { count: 2, limit: 2 },
        { count: 1, limit: 0 },
      ].map((line, index) => (
        <KivRowCardShopCartPlusMinus
          key={`${line.count}/${line.limit}`}
          {...line}
          image={picture(index)}
          title="پیراهن نخی"
          detail="آبی - بزرگ"
          price="۱۲۰٬۰۰۰"
          onChange={noop}
          onDelete={noop}
        />
      )),
    ),
    'KivColumnCardWithImageInkWell, KivColumnCardWithFixHeightInkWell': grid(
      columnPost(1, 'یک مطلب تازه'),
      columnPost(2, long),
    ),
    KivColumnCardTitleDefaultInkWell: grid(
      ...['فیلم', 'موسیقی'].map((title, index) => (
        <KivColumnCard
          key={title}
          image={picture(index)}
          onTap={noop}
          style={{ textAlign: 'center' }}
        >
          <KivText look="title" lines={2}>
            {title}
          </KivText>
        </KivColumnCard>
      )),
    ),
    'KivColumnCardWithImageShopInkWell, …TopTimerShopInkWell': grid(
      product(1, 'پیراهن', <KivPrice price="۱۲۰٬۰۰۰" />),
      product(2, long, <KivPrice price="۱۲۰٬۰۰۰" discountPrice="۹۰٬۰۰۰" />),
      product(3, 'هدیه', <KivPrice price="" instead="رایگان" />),
    ),
    KivColumnCardOverlayInkWell: grid(
      <KivOverlayCard key="1" image={picture(1)} onTap={noop}>
        <KivText look="title" lines={3}>
          کمدی
        </KivText>
      </KivOverlayCard>,
      <KivOverlayCard key="2" image={picture(2)} onTap={noop}>
        <KivText look="title" lines={3}>
          {long}
        </KivText>
      </KivOverlayCard>,
    ),
    'KivColumnCardOverlayBottom, KivColumnCardOverlayCenterTitle': (
      <Look>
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
      </Look>
    ),
    'KivColumnCardOverlayIconInkWell, KivColumnCardOverlayImageBottomTitleInkWell': (
      <div style={{ display: 'flex', gap: 8, paddingInline: 12 }}>
        <KivColumnCardOverlayIcon
          title="پوشاک"
          icon="fa_shopping_bag"
          color={0xffffd08a}
          onTap={noop}
        />
        <KivColumnCardOverlayIcon title="خانه" image={photo(2)} color={0} onTap={noop} />
        <KivColumnCardOverlayIcon title="گوناگون" color={0} onTap={noop} />
      </div>
    ),
    KivColumnCardWithBottomOverlayWidgetInkwell: list(
      <KivOverlayCard key="1" image={picture(4)} veil={0x99424242} at="spread">
        <span>
          <KivText look="title">جلسه‌ی اول</KivText>
          <KivText look="subtitle">۱۲:۳۰</KivText>
        </span>
        <KivIcon icon={faLock} size={24} />
      </KivOverlayCard>,
    ),
    'KivColumnCardBottomButtonTable, KivColumnCardTable': list(
      <KivColumnCard key="1" image={picture(1)} imageHeight={150}>
        <KivText look="title">اشتراک سه‌ماهه</KivText>
        <KivText>مدت: ۹۰ روز</KivText>
        <KivButton onTap={noop}>خرید</KivButton>
      </KivColumnCard>,
    ),
  },
} satisfies Shelf;
