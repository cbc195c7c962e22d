import * as v from 'valibot';
import { list, text } from '@/core/api/fields';
import { panelUrl } from '@/core/api/panelUrl';
import { textForm } from '@/core/api/textForm';
import { accountModule } from '@/core/session/accountModule';
import { withUser } from '@/core/session/user';
import type { ControllerOptions } from '@/core/state/stateController';

const Profile = v.object({
  fullname: text,
  email: text,
  mobile: text,
  profile_image: v.nullish(v.string(), null),
});

/** The answer to one of the profile questions. The panel may send any JSON value for it. */
const Inputs = v.object({ id: text, answer: v.fallback(v.string(), '') });

const ProfileResData = v.object({ status: text, user: v.nullish(Profile), inputs: list(Inputs) });
export type ProfileResData = v.InferOutput<typeof ProfileResData>;

/** Loads the signed-in user's profile. A refusal is a reply without `user`. */
export const userProfile: ControllerOptions<ProfileResData> = {
  apiSetuper: {
    url: panelUrl(accountModule, 'getUserProfile'),
    schema: ProfileResData,
  },
  request: () =>
    withUser(({ userId, token }) => ({
      user_id: textForm(userId),
      session_key: textForm(token),
      shouldAppend: 'false',
    })),
  hasData: ({ user }) => Boolean(user),
};
