import type { FormEntries } from '@/components/form/formEntries';
import { formState } from '@/components/form/formState';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import { perUser } from '@/core/state/globalState';
import { answeredQuestions, withPositions } from '@/features/profile/questions';
import type { ProfileResData } from '@/features/profile/userProfile';
import { needsLogin, type Setting } from '../replies';
import { addressDrafts } from './addressDrafts';
import { accountFields } from './addressFields';
import { type BuyerDetails, getLoggedInUserData, ShopUserPaymentInfoReq } from './buyer';

/** Belongs to no shop, because a purchase drops the user's state of its shop. */
export const addressState = perUser(
  () => new AddressState(LoginRegisterModule.currentAppUser.value.userId ?? ''),
);

/** The address form, and what is known of its user. The address is kept for the next order. */
class AddressState {
  readonly form = formState('ثبت آدرس');
  #filled?: Promise<void>;

  /** `userId` is empty for a guest. */
  constructor(private readonly userId: string) {}

  /** Fills the untouched fields, once: from the draft, then from the profile. */
  prefill(): Promise<void> {
    this.#filled ??= (async () => {
      await this.restore();
      if (this.userId) this.#suggest(detailsOf(await getLoggedInUserData()));
    })();
    return this.#filled;
  }

  /** Fills the untouched fields from the draft. */
  async restore(): Promise<void> {
    this.#suggest(await addressDrafts.get(this.userId).catch(() => undefined));
  }

  async storeDraft(): Promise<void> {
    await addressDrafts
      // The form may not have been filled from the earlier one yet.
      .change(this.userId, (earlier) => ({ ...earlier, ...this.#values }))
      .catch((error) => console.error("The address can't be stored:", error));
  }

  /** Stores the form as a draft and returns the buyer as the panel takes it. */
  async submit(setting: Setting): Promise<BuyerDetails> {
    const values = this.#values;
    await this.storeDraft();
    if (!needsLogin(setting)) return ShopUserPaymentInfoReq(values, this.userId);
    const sent = withPositions(values);
    const labelled = accountFields.map(({ name, label }) => [label, sent[name] ?? null]);
    return { ...Object.fromEntries(labelled), userId: this.userId };
  }

  get #values() {
    return this.form.entries.value as Record<string, string>;
  }

  #suggest(details?: FormEntries): void {
    this.form.change({ ...details, ...this.form.entries.value });
  }
}

function detailsOf(profile?: ProfileResData): FormEntries | undefined {
  if (!profile?.user) return undefined;
  const { fullname, mobile, email } = profile.user;
  const answers = answeredQuestions(profile).map(({ name, value }) => [name, value]);
  return { fullname, mobile, email, ...Object.fromEntries(answers) };
}
