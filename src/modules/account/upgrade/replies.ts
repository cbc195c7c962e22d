import * as v from 'valibot';
import { list, text } from '@/core/api/fields';

/** Stays unset when it is missing: a price of 0 would be wrong. */
const amount = v.nullish(v.pipe(v.number(), v.integer()));

/** A role for sale. `id` and `name` are those of the role. */
const Packages = v.object({
  id: text,
  name: text,
  days: amount,
  price: amount,
  sku: text,
  description: text,
  role_image: text,
});
export type Package = v.InferOutput<typeof Packages>;

export const MainData = v.object({ packages: list(Packages) });

const Factors = v.object({
  products: v.object({ roleName: text }),
  tracking_code: text,
  price: amount,
  date_added: text,
  gateway_name: text,
});
export type Factor = v.InferOutput<typeof Factors>;

export const GetFactorsRes = v.object({ factors: list(Factors) });
