import * as v from 'valibot';
import { text } from '@/core/api/fields';
import { Box, useBox } from '@/core/storage/box';

const Rate = v.object({ pageId: text, productId: text, userId: text, rate: v.number() });
type Rate = v.InferOutput<typeof Rate>;

const rates = new Box('rates', Rate);

const keyOf = ({ pageId, productId, userId }: Omit<Rate, 'rate'>) =>
  `${pageId}-${productId}-${userId}`;

/** The ratings given on this device, so that each user rates an item once. */
export const RateController = {
  addToRatesList: (rate: Rate): Promise<void> => rates.put(keyOf(rate), rate),
};

/** The user's stored rating of an item, if there is one. */
export const useCurrentUserRate = (of: Omit<Rate, 'rate'>): number | undefined =>
  useBox(rates).records.get(keyOf(of))?.rate;
