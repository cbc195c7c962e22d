/*
 * Shows a product's videos on a page of their own, in a grid. Two states feed it: the product
 * state supplies the setting, and the video check read inside VideosTab supplies the videos. The
 * tab is drawn from the product state's reply, so the setting has to arrive first.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { ContentPage, refreshAll } from '@/features/page/ContentPage';
import { MenuButton } from '@/skeletons/Parent';
import { sandMenu } from '@/skeletons/sharedValues';
import { defineSkeleton } from '@/skeletons/skeleton';
import type { Shop } from '../record';
import { productState } from '../states';
import { VideosTab } from './VideosTab';
import { videoCheck } from './videoCheck';

/**
 * Colours are ARGB numbers whose leading ff means full opacity: wine is red 8c, green 18 and blue
 * 18.
 */
const white = 0xffffffff;
const wine = 0xff8c1818;
const night = 0xff2b2b2b;
const slate = 0xff3c3c3c;
const ice = 0xffdeeaff;
const pink = 0xffffa6b5;
/**
 * Spread first in each design below, so that later keys win: panel and list replace the ice
 * textColor with white.
 */
const onDark = { textColor: ice, iconColor: white, titleColor: white };

const skeleton = defineSkeleton({
  design: {
    panel: { ...onDark, textColor: white, borderRadius: 4, textFontSize: 12 },
    card: {
      ...onDark,
      backgroundColor: slate,
      textFontSize: 12,
      iconSize: 20,
      highlightColor: pink,
      highlightFontSize: 12,
    },
    main: {
      ...onDark,
      backgroundColor: night,
      accentColor: wine,
      textFontSize: 16,
      highlightColor: pink,
      highlightFontSize: 16,
      titleFontSize: 20,
      subtitleFontSize: 14,
    },
    button: { borderRadius: 4, backgroundColor: wine },
    list: { ...onDark, textColor: white, backgroundColor: slate },
    snackBar: { buttonTextFontSize: 16 },
    errorIndicator: { messageColor: ice, messageFontSize: 16, retryColor: pink, retryFontSize: 16 },
  },
  frame: { ...sandMenu, barColor: wine, backgroundColor: night },
});

export default function VideosPage({ instance: shop, args: [productId = ''] }: PageProps<Shop>) {
  const state = productState(shop, productId);
  // Both states are refreshed, since the setting comes from one and the videos from the other. The
  // check needs the same shop and product id as in VideosTab.
  const refresh = () => refreshAll(state, videoCheck(shop, productId));
  return (
    <ContentPage
      skeleton={skeleton}
      title="ویدئوها"
      actions={<MenuButton />}
      state={state}
      onRefresh={refresh}
    >
      {({ setting }) => <VideosTab {...{ shop, productId, setting }} layout="grid" />}
    </ContentPage>
  );
}
