/*
 * Lets the signed-in user edit the name, picture, password and answers. `EditProfile` loads the
 * profile through the controller from `editProfileState` and passes it to `ProfileForm`, whose
 * submit goes back to that controller's `save`.
 */
import type { FormFieldModel } from '@/components/form/formFieldModel';
import { KivErrorWithImage } from '@/components/status/KivErrorWithImage';
import { uploadFile } from '@/components/transfer/uploadFile';
import { generalUrl } from '@/core/api/panelUrl';
import { useDesign } from '@/core/design/DesignContext';
import { accountModule } from '@/core/session/accountModule';
import { PageCenter, PageStatus } from '@/features/page/PageStatus';
import { answeredQuestions } from '@/features/profile/questions';
import type { ProfileResData } from '@/features/profile/userProfile';
import { AccountPage } from '../AccountPage';
import { AccountForm, reportInvalidForm } from '../forms/AccountForm';
import { fullname, newPassword } from '../forms/fields';
import { failureText } from '../requests';
import { SignedInOnly } from '../SignedInOnly';
import { editProfileState } from './editProfileState';

/**
 * `EditProfile` is a component of its own so that its state is first asked for inside the guard;
 * signed out, no profile request may be sent.
 */
export default function EditProfilePage() {
  return (
    <SignedInOnly>
      <EditProfile />
    </SignedInOnly>
  );
}

function EditProfile() {
  const state = editProfileState();
  // Also needed after a successful request, since a reply can report success and still lack a
  // user.
  const retry = (
    <PageCenter>
      <KivErrorWithImage message={`${failureText}.`} onRetry={() => void state.getWithLoading()} />
    </PageCenter>
  );
  return (
    <AccountPage>
      <PageStatus state={state}>
        {(profile) => (profile.user ? <ProfileForm profile={profile} /> : retry)}
      </PageStatus>
    </AccountPage>
  );
}

function ProfileForm({ profile }: { profile: ProfileResData }) {
  const state = editProfileState();
  const design = useDesign();
  // Passed to `save` because it needs the design from a hook, which a controller can't call.
  // `save` uses it only for a file that has no link yet, and stops without sending if it gives
  // undefined.
  const upload = (file: File) =>
    uploadFile(design, generalUrl(accountModule, 'uploads/single'), file);
  return (
    <AccountForm
      heading="اطلاعات حساب کاربری"
      fields={profileFields(profile)}
      button="ویرایش"
      onSubmit={(values, files) => state.save(values, files.profileImage, upload)}
      onInvalid={reportInvalidForm}
    />
  );
}

/**
 * The name must stay the key that the submit handler reads from `files`.
 */
const picture: FormFieldModel = {
  name: 'profileImage',
  label: 'بارگذاری تصویر کاربری',
  fieldType: 'file',
  allowedExtension: ['png', 'jpeg', 'jpg'],
};

/**
 * `fillType: false` must follow the spread, which would otherwise bring the true of the other
 * password forms.
 */
const profileFields = (profile: ProfileResData): FormFieldModel[] => [
  { ...fullname, value: profile.user?.fullname },
  picture,
  { ...newPassword, fillType: false },
  ...answeredQuestions(profile),
];
