import { perInstance } from '@/core/state/globalState';
import { pagedBy, pageSize } from '@/core/state/paging';
import type { ApiBlocStateController } from '@/core/state/stateController';
import { BlocSubject } from '@/core/state/subject';
import type { Shop } from '../record';
import { type Setting, ShopCategoryRes } from '../replies';
import type { Filter } from '../requests';
import { shopController } from '../states';

/** The sort button's label until an order is chosen. The panel expects it as the value, too. */
export const unsorted = 'مرتب سازی';

/** The filter that leaves the list as it is. */
export const openFilter = ({ min_price, max_price }: Setting): Filter => ({
  price: { min: min_price, max: max_price },
  sort: unsorted,
});

/** One category's products, and the filter that every page of them is requested with. */
export class CategoryState {
  readonly filter = new BlocSubject<Filter | undefined>(undefined);
  readonly list: ApiBlocStateController<ShopCategoryRes>;

  constructor(shop: Shop, catId: string, limit: number) {
    const parts = (page: number) => ({
      setting: true,
      categories: { parentCatId: catId },
      oneCategory: { catId },
      products: { page, limit, catId, filter: this.filter.value },
    });
    this.list = shopController(shop, ShopCategoryRes, parts, {
      paging: pagedBy('products', limit),
    });
  }

  applyFilters(filter: Filter): Promise<void> {
    this.filter.add(filter);
    return this.list.getWithLoading();
  }

  /** Reloads without the filter. If that fails, the filtered list stays, and so does its filter. */
  async refresh(): Promise<boolean> {
    const { value: before } = this.filter;
    this.filter.add(undefined);
    const succeeded = await this.list.getWithCurrentState();
    if (!succeeded) this.filter.add(before);
    return succeeded;
  }
}

export const categoryState = perInstance(
  (shop: Shop, id: string) => new CategoryState(shop, id, pageSize),
);

export const subCategoryState = perInstance(
  (shop: Shop, id: string) => new CategoryState(shop, id, 5),
);
