import * as v from 'valibot';
import { text } from '@/core/api/fields';
import { PanelColor } from '@/core/api/panelColor';
import { routeOf } from '@/core/router/routeParse';

export const Category = v.object({
  id: text,
  name: text,
  image: text,
  icon: text,
  color: PanelColor,
});
export type Category = v.InferOutput<typeof Category>;

/** Returns the route of a category's page. Its arguments differ between modules. */
export type CategoryRoute = (category: Category) => string;

export const categoryRoute: CategoryRoute = ({ id, name }) => routeOf('this', 'category', id, name);

/** With a third argument that says whether the category has a picture. */
export const categoryRouteWithImageFlag: CategoryRoute = (category) =>
  `${categoryRoute(category)}/${category.image !== ''}`;
