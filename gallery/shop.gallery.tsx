/*
 * Shows the shop's cards, prices, cart button and price slider with fixed sample data. `product`
 * builds the column cards from a picture, a title and a price, and the samples place them with
 * `grid` or `list`. The two price elements are defined once and reused across cards, and callbacks
 * lead to `noop`, so taps change no data here. Long titles and unusual counts are included on
 * purpose to show how the layout copes with them.
 */
import { faLock, faTrashCan } from '@fortawesome/free-solid-svg-icons';
import type { ComponentProps, ReactNode } from 'react';
import { KivButton } from '@/components/button/KivButton';
import { KivIconButton } from '@/components/button/KivIconButton';
import { KivShoppingCartIconButton } from '@/components/button/KivShoppingCartIconButton';
import { KivCard } from '@/components/card/KivCard';
import { KivColumnCard } from '@/components/card/KivColumnCard';
import { KivColumnCardOverlayIcon } from '@/components/card/KivColumnCardOverlayIcon';
import { KivOverlayCard } from '@/components/card/KivOverlayCard';
import { KivPrice } from '@/components/card/KivPrice';
import { KivRowCard } from '@/components/card/KivRowCard';
import { KivRowCardShopCartPlusMinus } from '@/components/card/KivRowCardShopCartPlusMinus';
import { KivText } from '@/components/card/KivText';
import { KivRangeSlider } from '@/components/form/KivRangeSlider';
import { KivIcon } from '@/components/image/KivIcon';
import { FixedAppBar } from '@/components/page/FixedAppBar';
import { KivSimpleTimer } from '@/components/timer/KivSimpleTimer';
import { grid, list, long, photo, picture } from './samples';
import type { Shelf } from './shelf';

/**
 * Fills the callbacks of the samples. The counts and limits passed in are constants, so a tap on
 * plus or minus leaves those props as they are.
 */
const noop = () => {};
/**
 * A React element is only a description, so this one can stand in several cards at once, and each
 * place gets its own instance.
 */
const full = <KivPrice price="۱۲۰٬۰۰۰" />;
/**
 * Prices are passed as formatted texts with Persian digits, not as numbers: here 120,000 is
 * reduced to 90,000.
 */
const reduced = <KivPrice price="۱۲۰٬۰۰۰" discountPrice="۹۰٬۰۰۰" />;

/**
 * `number` serves twice: as the React key, so it must be unique within one grid, and as the choice
 * of picture. `card` is spread after `image`, so it can add a tap, a countdown or a corner button,
 * and would also replace the picture if it had an `image` of its own. The title is limited to two
 * lines, which `long` puts to the test.
 */
const product = (
  number: number,
  title: string,
  price: ReactNode,
  card?: Partial<ComponentProps<typeof KivColumnCard>>,
) => (
  <KivColumnCard key={number} image={picture(number)} {...card}>
    <KivText look="title" lines={2}>
      {title}
    </KivText>
    {price}
  </KivColumnCard>
);

/**
 * The countdown's end is computed once, when this module loads: 90,061,000 ms is one day, one
 * hour, one minute and one second ahead. The four cart lines follow the order of their label, so
 * limit 5 with count 3 is "some" and limit 0 is "sold out". Their keys join count and limit, as in
 * "3/5", so a new line needs a pair that isn't there yet.
 */
export default {
  name: 'shop',
  parts: {
    KivShoppingCartIconButton: (
      <FixedAppBar
        title="فروشگاه"
        backgroundColor={0xff553772}
        actions={
          <>
            <KivShoppingCartIconButton count={0} onTap={noop} />
            <KivShoppingCartIconButton count={123} onTap={noop} />
          </>
        }
      />
    ),
    'KivColumnCardOverlayIcon: icon, picture, neither': (
      <div style={{ display: 'flex', flexWrap: 'wrap', gap: 8, paddingInline: 12 }}>
        <KivColumnCardOverlayIcon
          title="پوشاک"
          icon="fa_shopping_bag"
          options={{ backgroundColor: 0xffe0883a }}
          onTap={noop}
        />
        <KivColumnCardOverlayIcon title="خانه" image={photo(2)} onTap={noop} />
        <KivColumnCardOverlayIcon title="گوناگون" onTap={noop} />
      </div>
    ),
    'KivColumnCard: product, discounted product': grid(
      product(1, 'پیراهن', full, { onTap: noop }),
      product(2, long, reduced, { onTap: noop }),
    ),
    'KivColumnCard: with a countdown, with a corner button': grid(
      product(3, 'هدیه', <KivPrice price="" instead="رایگان" />, {
        onTap: noop,
        top: <KivSimpleTimer end={Date.now() + 90_061_000} />,
      }),
      product(4, 'دوره‌ی عکاسی', reduced, {
        corner: <KivIconButton icon={faTrashCan} label="حذف" onClick={noop} />,
      }),
    ),
    'KivRowCard: product': list(
      <KivRowCard key="1" image={picture(4)} height={100} padding={0} onTap={noop}>
        <KivText look="title" lines={1}>
          دوره‌ی عکاسی
        </KivText>
        {reduced}
      </KivRowCard>,
    ),
    'KivRowCard: order line': list(
      <KivRowCard key="1" image={picture(0)} imageWidth="30%" padding={0}>
        <KivText look="title" lines={2}>
          پیراهن نخی
        </KivText>
        <KivText>آبی - بزرگ</KivText>
        {full}
      </KivRowCard>,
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
    'KivOverlayCard: locked video': list(
      <KivOverlayCard key="1" image={picture(4)} veil={0x99424242} at="spread">
        <span>
          <KivText look="title">جلسه‌ی اول</KivText>
          <KivText look="subtitle">۱۲:۳۰</KivText>
        </span>
        <KivIcon icon={faLock} size={24} />
      </KivOverlayCard>,
    ),
    'KivColumnCard, KivCard: plan for sale, purchased plan': list(
      <KivColumnCard key="1" image={picture(1)} imageHeight={150}>
        <KivText look="title">اشتراک سه‌ماهه</KivText>
        <KivText>مدت: ۹۰ روز</KivText>
        <KivButton onTap={noop}>خرید</KivButton>
      </KivColumnCard>,
      <KivCard key="2" padding={12} style={{ display: 'grid', gap: 4 }}>
        <KivText look="title">اشتراک یک‌ماهه</KivText>
        <KivText>تاریخ خرید: ۱۲ فروردین ۱۴۰۳</KivText>
        <KivText>مدت: ۳۰ روز</KivText>
      </KivCard>,
    ),
    KivRangeSlider: (
      <KivRangeSlider label="محدوده قیمت" limits={[0, 100]} start={[20, 70]} onChange={noop} />
    ),
  },
} satisfies Shelf;
