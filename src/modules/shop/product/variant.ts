import type { Offer, Product, Property } from '../replies';

/** The index of the chosen value, by property id. A property that isn't in it has its first value. */
export type Choices = Record<string, number>;

export interface Variant {
  /** Names the variant in the panel's price table and in the cart, such as "c1_0_s2_3". */
  propertiesString: string;
  /** One text per property, such as "رنگ : آبی". */
  propertiesName: string[];
  /** Missing if the shop doesn't have this combination. */
  offer?: Offer;
}

export const valuesOf = ({ type, color_details, details }: Property): string[] =>
  type === 'color' ? color_details.map(({ text }) => text) : details;

/** The chosen variant. A product without properties is its own only variant, with an empty key. */
export function variantOf(product: Product, choices: Choices): Variant {
  const chosen = product.property.map((property) => ({ property, at: choices[property.id] ?? 0 }));
  const propertiesString = chosen.map(({ property, at }) => `${property.id}_${at}`).join('_');
  const propertiesName = chosen.map(
    ({ property, at }) => `${property.title} : ${valuesOf(property)[at] ?? ''}`,
  );
  // A product that is sold out is sold out in every variant.
  const ownOffer = chosen.length === 0 || product.max_buy === 0;
  const offer = ownOffer ? product : product.property_of_product[propertiesString];
  return { propertiesString, propertiesName, offer };
}
