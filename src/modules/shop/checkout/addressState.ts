import type { FormEntries } from '@/components/form/formEntries';
import { formState } from '@/components/form/formState';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import { perUser } from '@/core/state/globalState';
import { boxes } from '@/core/storage/records';
import { isPaying } from '@/features/payment/pay';
import { answeredQuestions, withPositions } from '@/features/profile/questions';
import type { ProfileResData } from '@/features/profile/userProfile';
import { needsLogin, type Setting } from '../replies';
import { accountFields } from './addressFields';
import { type BuyerDetails, getLoggedInUserData, ShopUserPaymentInfoReq } from './buyer';

type Draft = Record<string, string>;

const { currentAppUser } = LoginRegisterModule;
const { addressDrafts } = boxes;

/** Belongs to no shop, because a purchase drops the user's state of its shop. */
export const addressState = perUser(() => new AddressState(currentAppUser.value.userId ?? ''));

// Android may end the app in the background. A payment has stored its draft already.
document.addEventListener('visibilitychange', () => {
  if (document.hidden && !isPaying.value) void addressState().storeTyped();
});

/** The address form, and what is known of its user. The address is kept for the next order. */
class AddressState {
  readonly form = formState('ثبت آدرس');
  #filled?: Promise<void>;
  /** Not stored, because it may change. */
  #profile: FormEntries = {};
  /** The form as it was when it was stored, or paid for. */
  #stored: FormEntries = {};

  /** `userId` is empty for a guest. */
  constructor(private readonly userId: string) {}

  /** Fills the untouched fields, once: from the draft, then from the profile. */
  prefill(): Promise<void> {
    this.#filled ??= (async () => {
      await this.#restore();
      if (!this.userId) return;
      this.#profile = detailsOf(await getLoggedInUserData());
      this.#suggest(this.#profile);
    })();
    return this.#filled;
  }

  /** Stores the form as a draft if the user has typed anything since the last time. */
  async storeTyped(): Promise<void> {
    const values = Object.entries(this.#values);
    const known = { ...this.#profile, ...this.#stored };
    if (values.every(([name, text]) => text === known[name])) return;
    const own = values.filter(([name, text]) => text !== this.#profile[name]);
    await this.#store(Object.fromEntries(own));
  }

  /** Keeps the address of a paid order for the next one. */
  async keepPaid(): Promise<void> {
    // The web app has restarted on its way back from the bank.
    await this.#restore();
    this.#stored = this.#values;
  }

  /** Stores the form as a draft and returns the buyer as the panel takes it. */
  async submit(setting: Setting): Promise<BuyerDetails> {
    const { userId } = this;
    const values = this.#values;
    await this.#store(values);
    if (!needsLogin(setting)) return ShopUserPaymentInfoReq(values, userId);
    const sent = withPositions(values);
    const labelled = accountFields.map(({ name, label }) => [label, sent[name] ?? null]);
    return { ...Object.fromEntries(labelled), userId };
  }

  get #values(): Draft {
    return this.form.entries.value as Draft;
  }

  async #store(values: Draft): Promise<void> {
    this.#stored = values;
    await addressDrafts
      .put(this.userId, values)
      .catch((error) => console.error("The address can't be stored:", error));
  }

  async #restore(): Promise<void> {
    const draft = await addressDrafts.get(this.userId).catch(() => undefined);
    this.#stored = draft ?? this.#stored;
    this.#suggest(draft);
  }

  #suggest(details?: FormEntries): void {
    this.form.change({ ...details, ...this.form.entries.value });
  }
}

function detailsOf(profile?: ProfileResData): FormEntries {
  if (!profile?.user) return {};
  const { fullname, mobile, email } = profile.user;
  const answers = answeredQuestions(profile).map(({ name, value }) => [name, value]);
  return { fullname, mobile, email, ...Object.fromEntries(answers) };
}
