import * as v from 'valibot';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import { perInstance } from '@/core/state/globalState';
import { BlocSubject } from '@/core/state/subject';
import { tabPreferences } from '@/core/storage/preferences';
import type { Shop } from '../record';
import { Setting } from '../replies';
import { shopController } from '../states';
import { type CartTotals, getFactorPrices } from './cartTotals';
import { checkShopCart } from './checkShopCart';
import { keyOf, type ShopCart, ShopCartController } from './shopCart';
import { checkTimes } from './workingHours';

export const cartTexts = {
  updated: 'محصولات موجود در سبد خرید شما آپدیت شده است. لطفا مجددا آنها را بررسی نمایید.',
  failed: 'خطا! لطفا دوباره تلاش کنید.',
  codeDropped: 'کد تخفیف برای این سبد تایید نشد و برداشته شد.',
};

/** An accepted discount code. */
interface Discount {
  code: string;
  reduction: number;
  /** The `contentsOf` the lines for which the panel granted the reduction. */
  grantedFor: string;
  /** The latest check got no usable reply, and the cart shows the price without the reduction. */
  hasFailed?: boolean;
}

export interface Order {
  lines: ShopCart[];
  totals: CartTotals;
  /** Empty unless a code reduces the price. */
  code: string;
}

/** The message that says why the cart can't be ordered as it is, and how long it is shown. */
export interface Refusal {
  refusal: string;
  duration?: number;
}

/** Equal for two carts that hold the same products in the same numbers at the same prices. */
export const contentsOf = (lines: ShopCart[]): string =>
  lines.map((line) => [keyOf(line), line.count, line.price, line.discountPrice]).join(';');

/** Identifies what the panel is asked about a code. It gets no prices. */
const checkOf = (code: string, lines: ShopCart[]): string =>
  [code, ...lines.map((line) => `${keyOf(line)} ${line.count}`)].join(';');

export const shopCartState = perInstance((shop: Shop) => new ShopCartState(shop));

/** The shop's setting, its discount code, and the checks that lead from a cart to an order. */
export class ShopCartState {
  readonly setting;
  readonly discount = new BlocSubject<Discount | undefined>(undefined);
  /** An order has failed since the reduction was granted, so the panel must confirm it. */
  #isInDoubt = false;
  /** The `checkOf` each code that was refused since the cart was opened. */
  readonly #refusals = new Set<string>();
  #lastCheck: Promise<unknown> = Promise.resolve();

  constructor(private readonly shop: Shop) {
    this.setting = shopController(shop, v.object({ setting: Setting }), () => ({ setting: true }));
    LoginRegisterModule.departures.subscribe(() => this.forgetDiscount());
    // The web app restarts on a reload and on its way back from the bank. The reduction is then
    // requested again.
    const code = tabPreferences.get(codePreference(shop));
    if (code) this.discount.add({ code, reduction: 0, grantedFor: '' });
  }

  /** Submits a code and returns the message for the user. A refused code leaves the earlier one. */
  checkDiscountCode(code: string): Promise<string> {
    return this.#enqueue(async () => {
      const check = await this.#requestDiscount(code);
      if (!check) return cartTexts.failed;
      const updated = check.changed ? cartTexts.updated : '';
      if (check.status === 'success') return updated || check.msg;
      return `${check.msg || cartTexts.failed} ${updated}`.trim();
    });
  }

  /** Whether the code is the accepted one, or has been refused for these lines. */
  isAnswered(code: string, lines: ShopCart[]): boolean {
    return code === this.discount.value?.code || this.#refusals.has(checkOf(code, lines));
  }

  /** For a cart that is opened anew: a code that is typed again is checked again. */
  forgetRefusals(): void {
    this.#refusals.clear();
  }

  /** Requests the reduction again if the lines have changed. Returns what the user must be told. */
  renewDiscount(): Promise<string | undefined> {
    return this.#enqueue(() => this.#renewDiscount());
  }

  /**
   * Checks the working hours, and the stored cart with the panel. Any change stops the checkout, so
   * that the user sees it first.
   */
  shopCartRequiredChanges(setting: Setting): Promise<Order | Refusal> {
    return this.#enqueue(async () => {
      const closed = this.shop.sells === 'goods' && checkTimes(setting.times);
      if (closed) return { refusal: closed, duration: 6000 };
      const lines = await this.#lines();
      // Another tab may have paid for them.
      if (lines.length === 0) return { refusal: cartTexts.updated };
      const check = await checkShopCart(this.shop, lines);
      if (!check?.allProducts) return { refusal: cartTexts.failed };
      if (check.changed) return { refusal: cartTexts.updated };
      const contents = contentsOf(lines);
      const granted = this.discount.value;
      const order = await this.#order(setting);
      if ('refusal' in order) return order;
      // The user or another tab may have changed the cart during the check.
      const isSame = contentsOf(order.lines) === contents;
      // After a failed order, the panel may grant another reduction for the same cart.
      const isRepriced =
        granted?.grantedFor === contents && granted.reduction !== this.discount.value?.reduction;
      return isSame && !isRepriced ? order : { refusal: cartTexts.updated };
    });
  }

  /** The order as far as it is known here: the panel isn't asked for the products' prices. */
  currentOrder(setting: Setting): Promise<Order | Refusal> {
    return this.#enqueue(() => this.#order(setting));
  }

  /**
   * For a failed order, which may have been computed from an outdated setting or discount. The code is
   * checked at the next attempt, because a message about it would replace the one about the order.
   */
  renewTerms(): void {
    this.#isInDoubt = true;
    void this.setting.getWithCurrentState();
  }

  forgetDiscount(): void {
    tabPreferences.remove(codePreference(this.shop));
    this.discount.add(undefined);
  }

  async #order(setting: Setting): Promise<Order | Refusal> {
    const notice = await this.#renewDiscount();
    if (notice) return { refusal: notice };
    const lines = await this.#lines();
    const isOrderable = lines.length > 0 && lines.every(({ maxBuy }) => maxBuy !== 0);
    if (!isOrderable) return { refusal: cartTexts.updated };
    const { code = '', reduction = 0 } = this.discount.value ?? {};
    const totals = getFactorPrices(this.shop, setting, lines, reduction);
    const minimum = this.shop.sells === 'goods' ? setting.min_order_price : 0;
    if (totals.finalPrice >= minimum) return { lines, totals, code: reduction ? code : '' };
    return { refusal: `حداقل مبلغ خرید این فروشگاه ${minimum} تومان می باشد` };
  }

  async #renewDiscount(): Promise<string | undefined> {
    const discount = this.discount.value;
    const lines = await this.#lines();
    if (!discount) return undefined;
    if (lines.length === 0) return void this.forgetDiscount();
    if (!this.#isInDoubt && discount.grantedFor === contentsOf(lines)) return undefined;
    const check = await this.#requestDiscount(discount.code);
    if (!check) return this.#suspendDiscount(discount);
    if (check.status === 'success') return check.changed ? cartTexts.updated : undefined;
    this.forgetDiscount();
    return cartTexts.codeDropped;
  }

  /** Keeps the code for the next check. If that fails too, an order goes on without the reduction. */
  #suspendDiscount({ code, hasFailed }: Discount): string | undefined {
    // The code may have been used or forgotten while it was checked.
    if (hasFailed || !this.discount.value) return undefined;
    this.discount.add({ code, reduction: 0, grantedFor: '', hasFailed: true });
    return cartTexts.failed;
  }

  async #requestDiscount(code: string) {
    const { departures } = LoginRegisterModule;
    const before = departures.value;
    const lines = await this.#lines();
    const check = await checkShopCart(this.shop, lines, code);
    if (check?.status === 'success' && departures.value === before) {
      tabPreferences.set(codePreference(this.shop), code);
      this.discount.add({ code, reduction: check.totalDiscount, grantedFor: contentsOf(lines) });
      this.#isInDoubt = false;
    }
    if (check && check.status !== 'success') this.#refusals.add(checkOf(code, lines));
    return check;
  }

  #lines(): Promise<ShopCart[]> {
    return ShopCartController.getShopCartListItems(this.shop.id);
  }

  /** One check at a time, so that an older reply never overwrites a newer one. */
  #enqueue<Result>(work: () => Promise<Result>): Promise<Result> {
    const done = this.#lastCheck.then(work);
    this.#lastCheck = done.catch(() => {});
    return done;
  }
}

const codePreference = ({ id }: Shop) => `discount_code_${id}`;
