import { withUser } from '@/core/session/user';
import { perUser } from '@/core/state/globalState';
import { ApiBlocStateController } from '@/core/state/stateController';
import type { Shop } from '../record';
import { ShopDescRes } from '../replies';
import { ShopReq, shopGeneral } from '../requests';

/** A product's videos and whether the user has bought them. Requested again at every visit. */
export const videoCheck = perUser(
  (shop: Shop, productId: string) =>
    new ApiBlocStateController({
      apiSetuper: shopGeneral(shop, ShopDescRes),
      request: () => withUser(({ userId = '' }) => ShopReq({ product: { productId, userId } })),
      hasData: () => false,
    }),
);
