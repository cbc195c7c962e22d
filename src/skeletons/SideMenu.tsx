/*
 * Shows the side menu as a modal dialog, with a header for the app or the user above one button
 * for each entry of the `SideMenuEntries` context. Escape, a tap on the backdrop and a swipe to
 * the right all call the `close` it was given, and the effect's cleanup closes the native dialog
 * on unmount. Buttons navigate through `useLink` and leave the menu open.
 */
import { type CSSProperties, type PointerEvent, use, useLayoutEffect, useRef } from 'react';
import { assetUrl } from '@/components/image/assetUrl';
import { KivImageAssets, KivImageNetwork } from '@/components/image/KivImage';
import { followDrag } from '@/components/input/followDrag';
import { cssColor } from '@/core/design/designStyle';
import { useLink } from '@/core/router/useLink';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import { useSubject } from '@/core/state/subject';
import { settings } from '@/settings';
import styles from './SideMenu.module.css';
import { SideMenuEntries } from './SideMenuEntries';
import type { Frame } from './skeleton';

/** Lists the app's sections below the user's name. A section opens on top of the menu. */
export function SideMenu({ frame, close }: { frame: Frame; close: () => void }) {
  const link = useLink();
  const entries = use(SideMenuEntries);
  const dialog = useRef<HTMLDialogElement>(null);
  // `showModal` puts the dialog in the top layer with a backdrop, which rendering it with `open`
  // would not do. A layout effect runs before the browser paints, so the closed state is never
  // seen.
  useLayoutEffect(() => {
    const menu = dialog.current;
    menu?.showModal();
    // The browser focuses the first button, and frames it after a swipe.
    menu?.focus();
    return () => menu?.close();
  }, []);
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: Escape closes the menu through `onCancel`.
    <dialog
      ref={dialog}
      tabIndex={-1}
      className={styles.menu}
      style={{ '--menu-color': cssColor(frame.menuColor) } as CSSProperties}
      aria-label="منو"
      onCancel={(event) => {
        // Stops the browser from closing the dialog by itself, so that the owner of `close`
        // decides when it goes.
        event.preventDefault();
        close();
      }}
      // Only a tap on the backdrop targets the dialog itself.
      onClick={(event) => event.target === event.currentTarget && close()}
      onPointerDown={(event) => followClosingSwipe(event, close)}
    >
      <MenuHeader frame={frame} />
      <nav className={styles.entries}>
        {entries.map(([label, icon, directory]) => (
          <button type="button" key={directory} onClick={() => link(`module/${directory}/main`)}>
            <KivImageAssets src={`assets/${icon}`} width={26} height={26} />
            {label}
          </button>
        ))}
      </nav>
    </dialog>
  );
}

/** Moves the menu with a finger that drags it to the right, and closes it after 64 pixels. */
function followClosingSwipe(event: PointerEvent<HTMLElement>, close: () => void): void {
  // A mouse or pen leaves the menu where it is.
  if (event.pointerType !== 'touch') return;
  const { style } = event.currentTarget;
  // An empty value removes the property, so at 0 the stylesheet decides again.
  const moveTo = (pixels: number) => style.setProperty('translate', pixels ? `${pixels}px` : '');
  followDrag(event, {
    onMove: (drag) => moveTo(drag.towards('right')),
    // A release at 64 pixels closes the menu, one at 63 puts it back. When closing, the offset is
    // kept, so the menu doesn't jump back first.
    onRelease: (drag) => (drag.towards('right') >= 64 ? close() : moveTo(0)),
    onCancel: () => moveTo(0),
  });
}

/**
 * Signed out, the header is plain and shows the app's logo and name; signed in, it is a button to
 * `loginPath` with the user's name. A cover picture replaces the logo or profile image and the
 * app's name, but not the user's name.
 */
function MenuHeader({ frame }: { frame: Frame }) {
  const link = useLink();
  const user = useSubject(LoginRegisterModule.currentAppUser);
  const look: CSSProperties = { backgroundColor: cssColor(frame.menuHeaderColor) };
  const { menuHeaderPicture: cover } = frame;
  if (cover) look.backgroundImage = `url(${assetUrl(cover)})`;
  if (!user.isLogin) {
    return (
      <header className={styles.header} style={look}>
        {!cover && (
          <KivImageAssets src="assets/icon/logo1.svg" width={64} height={64} borderRadius={32} />
        )}
        {!cover && <b>{settings.appName}</b>}
      </header>
    );
  }
  return (
    <button
      type="button"
      className={styles.header}
      style={look}
      onClick={() => link(LoginRegisterModule.loginPath)}
    >
      {!cover && (
        <KivImageNetwork src={user.profileImage} width={80} height={80} borderRadius={40} />
      )}
      <b>{user.fullname}</b>
      {!cover && <span>{settings.appName}</span>}
    </button>
  );
}
