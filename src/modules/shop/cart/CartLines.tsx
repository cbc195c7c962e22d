/*
 * Renders cart lines as a list whose layout and line component depend on what the shop sells. The
 * components keep no copy of a line: a new count or a deletion goes to ShopCartController, which
 * writes it to the box, and the updated lines come back through the props.
 */
import { faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { KivIconButton } from '@/components/button/KivIconButton';
import { KivColumnCard } from '@/components/card/KivColumnCard';
import { KivPrice } from '@/components/card/KivPrice';
import { KivRowCardShopCartPlusMinus } from '@/components/card/KivRowCardShopCartPlusMinus';
import { KivText } from '@/components/card/KivText';
import { KivImageAssets, KivImageNetwork } from '@/components/image/KivImage';
import { openDialog } from '@/components/overlay/overlays';
import { useDesign, useTextColor } from '@/core/design/DesignContext';
import { farsiCount } from '@/core/text/digits';
import lists from '../parts/ProductCards.module.css';
import type { Shop } from '../record';
import { keyOf, type ShopCart, ShopCartController } from './shopCart';
import { reportFailure, useAction } from './useAction';

interface LineProps {
  line: ShopCart;
  currency: string;
}

/** Goods are rows with a quantity; videos, which are bought once, are a grid. */
const layouts = {
  goods: { className: lists.rows, Line: GoodsLine },
  videos: { className: lists.grid, Line: VideoLine },
};

export function CartLines(props: { shop: Shop; lines: ShopCart[]; currency: string }) {
  // Line needs its capital letter, because JSX takes a lowercase name for an HTML element.
  const { className, Line } = layouts[props.shop.sells];
  // The key includes the variant, so two variants of one product are separate items that React can
  // tell apart.
  return (
    <ul className={className}>
      {props.lines.map((line) => (
        <li key={keyOf(line)}>
          <Line line={line} currency={props.currency} />
        </li>
      ))}
    </ul>
  );
}

function GoodsLine({ line, currency }: LineProps) {
  // Passes on a step, not a new total. The controller adds it to the stored count, so taps that
  // come before the next render still add up: from 1, two quick taps on plus give 3 if the limit
  // allows it.
  const change = (by: 1 | -1) => ShopCartController.changeItemCount(line, by).catch(reportFailure);
  return (
    <KivRowCardShopCartPlusMinus
      image={pictureOf(line)}
      title={line.title}
      detail={line.properties.join(' - ')}
      {...pricesOf(line)}
      currency={currency}
      count={line.count}
      limit={line.maxBuy}
      onChange={change}
      onDelete={useDelete(line)}
    />
  );
}

function VideoLine({ line, currency }: LineProps) {
  const { iconSize, backgroundColor } = useDesign().button;
  const color = useTextColor(backgroundColor);
  const remove = (
    <KivIconButton
      icon={faTrashCan}
      label="حذف"
      size={iconSize}
      style={{ color }}
      onClick={useDelete(line)}
    />
  );
  return (
    <KivColumnCard image={pictureOf(line)} corner={remove} padding={10}>
      <KivText look="title" lines={2}>
        {line.title}
      </KivText>
      <KivPrice {...pricesOf(line)} currency={currency} />
    </KivColumnCard>
  );
}

/**
 * The schema of a stored line turns an unknown image type into 'network', so the second branch is
 * for 'local' alone.
 */
const pictureOf = ({ imageType, image }: ShopCart) =>
  imageType === 'network' ? <KivImageNetwork src={image} /> : <KivImageAssets src={image} />;

/**
 * A discountPrice of 0 means no discount and becomes an empty text, not a formatted zero. A price
 * of 5000 with a discountPrice of 4000 passes on both.
 */
const pricesOf = ({ price, discountPrice }: ShopCart) => ({
  price: farsiCount(price),
  discountPrice: discountPrice ? farsiCount(discountPrice) : '',
});

/**
 * The dialog answers with the label of a button. useDelete compares that answer with the second
 * label here, so the two texts must change together.
 */
const question = {
  title: 'حذف محصول از سبد خرید',
  message: 'آیا از حذف این محصول از سبد خرید خود اطمینان دارید؟',
  buttons: ['انصراف', 'حذف'],
};

/** Returns a handler that removes the line once the user has confirmed. */
function useDelete(line: ShopCart): () => void {
  // Read while rendering, because the handler runs later, when hooks can't be called.
  const design = useDesign();
  const [, run] = useAction();
  return () =>
    run(async () => {
      // Any answer but the delete label leaves the line in the cart.
      const answer = await openDialog(design, question);
      if (answer === 'حذف') await ShopCartController.removeItemFromShopCart(line);
    });
}
