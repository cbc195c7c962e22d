/*
 * Draws the product page in two stages. A product handed over by the previous page fills the
 * heading and the media at once, while the tabs and the cart button wait for the reply; with
 * neither, PageStatus takes the whole place. The choices made in the tabs are kept here, and
 * variantOf turns them into the one variant that the heading, the tabs and the cart button share.
 */
import { useState } from 'react';
import { Later } from '@/components/page/Later';
import { StateStatusBuilder } from '@/components/status/StateStatusBuilder';
import { useController } from '@/core/page/useController';
import type { PageProps } from '@/core/router/moduleTemplate';
import { BlocSubject } from '@/core/state/subject';
import { refreshAll } from '@/features/page/ContentPage';
import { PageStatus } from '@/features/page/PageStatus';
import { Parent } from '@/skeletons/Parent';
import { shopFrame } from '../parts/ShopPage';
import type { Shop } from '../record';
import type { Product } from '../replies';
import { commentsTabState, productState } from '../states';
import { videoCheck } from '../videos/videoCheck';
import { AddToCartButton } from './AddToCartButton';
import { ProductHeading } from './ProductHeading';
import { ProductMedia } from './ProductMedia';
import styles from './ProductPage.module.css';
import { ProductTabs } from './ProductTabs';
import { type Choices, variantOf } from './variant';

export default function ProductPage({ instance: shop, args: [id = ''], handed }: PageProps<Shop>) {
  // The three states are held side by side so that one pull can refresh them together.
  const state = productState(shop, id);
  const comments = commentsTabState(shop, id);
  const videos = videoCheck(shop, id);
  const { resData } = useController(state);
  const [choices, choose] = useChoices(resData);
  // Kept here, because the tabs are removed while the product loads again after a sign-in.
  const [selectedTab] = useState(() => new BlocSubject(''));
  // The reply's product wins over the handed one as soon as it exists.
  const product = resData?.product ?? (handed as Product | undefined);
  // Before the reply, spreading undefined adds nothing, so the setting is simply missing. Without
  // a product the view itself is undefined, which selects PageStatus below.
  const view = product && { shop, product, ...resData, variant: variantOf(product, choices) };
  return (
    <Parent
      {...shopFrame(shop, shop.skeletons.product, shop.title)}
      actions={null}
      onRefresh={() => refreshAll(state, comments, videos)}
      bottomBar={view && resData && <AddToCartButton {...view} {...resData} />}
    >
      {view ? (
        <article className={styles.product}>
          <ProductHeading {...view} />
          <ProductMedia {...view} />
          <StateStatusBuilder controller={state}>
            {(reply) => (
              <Later>
                <ProductTabs {...{ ...view, ...reply, choices, selectedTab }} onChoose={choose} />
              </Later>
            )}
          </StateStatusBuilder>
        </article>
      ) : (
        <PageStatus state={state} />
      )}
    </Parent>
  );
}

/** The chosen variant. Each reply starts with the first one, because it may have other variants. */
function useChoices(reply: unknown) {
  // The choices are stored together with the reply they were made for.
  const [chosen, setChosen] = useState<{ reply: unknown; choices: Choices }>();
  // Compares by identity, so a new reply object drops old choices during the same render, without
  // an effect. Before the first choice there is nothing stored, and the result is an empty record.
  const choices = chosen?.reply === reply ? chosen?.choices : undefined;
  return [choices ?? {}, (choices: Choices) => setChosen({ reply, choices })] as const;
}
