import { KivImageAssets, KivImageNetwork } from '@/components/image/KivImage';
import { openActionSheet } from '@/components/overlay/overlays';
import { hideSnackBar } from '@/components/status/showSnackBar';
import type { Design } from '@/core/design/design';

/** In the order in which the sheet lists them. */
const labels = {
  parsian: 'درگاه پارسیان',
  paymentOnDelivery: 'پرداخت هنگام تحویل',
  zarinpal: 'درگاه زرین پال',
  pay: 'درگاه پی',
  idpay: 'درگاه آی دی پی',
};

export type Gateway = keyof typeof labels;

/** A module's gateways. One is offered when `use` is "1"; `img` is an address or an asset path. */
export type Gateways = { [Key in Gateway]?: { use: '0' | '1'; img?: string } };

const noneText = 'در حال حاضر هیچ درگاه پرداختی فعال نیست.';

/** Opens the sheet of gateways. Returns the chosen one, or nothing when the sheet is dismissed. */
export async function chooseGateway(
  design: Design,
  gateways: Gateways,
  sheet?: { subtitle?: string; cancel?: string },
): Promise<Gateway | undefined> {
  const offered = (Object.keys(labels) as Gateway[]).filter((key) => gateways[key]?.use === '1');
  const entries = offered.map((key) => {
    const src = gateways[key]?.img || undefined;
    const Image = src?.includes('http') ? KivImageNetwork : KivImageAssets;
    const icon = <Image key={key} src={src} borderRadius={design.list.borderRadius} />;
    return { key, title: labels[key], icon };
  });
  // An earlier message would cover this short sheet.
  hideSnackBar();
  const title = 'انتخاب درگاه پرداخت';
  const subtitle = offered.length > 0 ? sheet?.subtitle : noneText;
  const options = { title, entries, iconSize: 50, ...sheet, subtitle };
  return (await openActionSheet(design, options))?.key;
}
