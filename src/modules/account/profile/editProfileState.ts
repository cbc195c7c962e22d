import { type ApiResult, isReady } from '@/core/api/apiMan';
import { LoginController, LoginRegisterModule } from '@/core/session/loginRegister';
import { perUser } from '@/core/state/globalState';
import { ApiBlocStateController } from '@/core/state/stateController';
import { questions, withPositions } from '@/features/profile/questions';
import { type ProfileResData, userProfile } from '@/features/profile/userProfile';
import { settings } from '@/settings';
import { edit, type Outcome } from '../requests';

const { currentAppUser } = LoginRegisterModule;

export const editProfileState = perUser(() => new EditProfileStateController());

/** The signed-in user's profile, and how it is saved. */
class EditProfileStateController extends ApiBlocStateController<ProfileResData> {
  /** The links of uploaded pictures, so that a retried save doesn't upload again. */
  readonly #links = new WeakMap<File, string>();

  constructor(private readonly userId = currentAppUser.value.userId) {
    super({
      ...userProfile,
      onResult(result) {
        if (endsSession(result) && currentAppUser.value.userId === userId) {
          void LoginController.remove();
        }
      },
    });
  }

  /**
   * Uploads a chosen picture, then sends the form. Returns undefined if the upload was cancelled.
   */
  async save(
    values: Record<string, string>,
    picture: File | undefined,
    upload: (file: File) => Promise<string | undefined>,
  ): Promise<Outcome | undefined> {
    const user = currentAppUser.value;
    const current = this.resData?.user?.profile_image ?? null;
    const profileImage = picture ? (this.#links.get(picture) ?? (await upload(picture))) : current;
    if (profileImage === undefined) return undefined;
    if (picture && profileImage) this.#links.set(picture, profileImage);
    const outcome = await edit(user, { ...withPositions(values), profileImage });
    if (outcome.succeeded) await this.#keepSaved(values, profileImage);
    return outcome;
  }

  async #keepSaved(values: Record<string, string>, profile_image: string | null): Promise<void> {
    const { resData } = this;
    if (!resData?.user || currentAppUser.value.userId !== this.userId) return;
    // The reload below may fail, and the next save must not send the old values then.
    const { fullname = '' } = values;
    const user = { ...resData.user, fullname, profile_image };
    const inputs = questions.map(({ name }) => ({ id: name, answer: values[name] ?? '' }));
    this.change({ resData: { ...resData, user, inputs } });
    void this.getWithCurrentState();
    const profileImage = profile_image ? pictureAddress(profile_image) : undefined;
    await LoginController.update(this.userId, { fullname, profileImage });
  }
}

/** Only the panel's refusal signs the user out, never a lost connection or a server error. */
function endsSession(result: ApiResult<ProfileResData>): boolean {
  const { statusCode, unreadStatus = statusCode, resData } = result;
  if (unreadStatus === 401 || unreadStatus === 403) return true;
  return isReady(result) && resData?.status !== 'success' && !resData?.user;
}

const pictureAddress = (link: string): string =>
  /^https?:\/\//i.test(link) ? link : `${settings.panelUrl}/${link.replace(/^\//, '')}`;
