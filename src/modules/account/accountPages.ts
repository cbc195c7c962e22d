/**
 * Maps page names to pages, each behind a dynamic import that starts when its `view` is called,
 * not when this map is loaded. The keys are the names used in links: 'this/edit_profile' needs
 * `edit_profile`, so renaming a key breaks its links.
 */
export const accountPages = {
  main: { args: 0, view: () => import('./AccountMain') },
  profile: { args: 0, view: () => import('./profile/ProfilePage') },
  edit_profile: { args: 0, view: () => import('./profile/EditProfilePage') },
  upgrade_account: { args: 0, view: () => import('./upgrade/UpgradeAccountPage') },
  register: { args: 0, view: () => import('./forms/RegisterPage') },
  activate: { args: 0, view: () => import('./forms/ActivatePage') },
  send_activate_code: { args: 0, view: () => import('./forms/SendActivateCodePage') },
  forgot_password: { args: 0, view: () => import('./forms/ForgotPasswordPage') },
  change_password: { args: 0, view: () => import('./forms/ChangePasswordPage') },
  block: { args: 0, view: () => import('./BlockPage') },
  login_register_checker: { args: 0, view: () => import('./LoginRegisterChecker') },
};
