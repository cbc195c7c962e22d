import * as v from 'valibot';
import { flag, text } from '../api/fields';
import { Box } from './box';

const optional = v.optional(v.string());

/** "network": the image is a URL. "local": it is an asset of the app. */
const imageType = v.fallback(v.picklist(['network', 'local']), 'network');

/** The image fields of a record. Without a URL they refer to the placeholder picture. */
export const storedImage = (address?: string | null): Pick<Bookmark, 'imageType' | 'image'> =>
  address
    ? { imageType: 'network', image: address }
    : { imageType: 'local', image: 'assets/cdn/img/no_image.png' };

const Bookmark = v.object({
  appId: text,
  pageId: text,
  id: text,
  imageType,
  image: text,
  title: text,
  subtitle: text,
  description: text,
  route: text,
});
export type Bookmark = v.InferOutput<typeof Bookmark>;

/** The signed-in user, as the panel last sent it. */
const User = v.object({
  status: optional,
  userId: optional,
  fullname: optional,
  profileImage: optional,
  roleId: optional,
  role: optional,
  sessionKey: optional,
  dateAccess: optional,
  userOrOperator: optional,
  currentTimestamp: v.optional(v.number()),
  username: optional,
});
export type User = v.InferOutput<typeof User>;

const DownloadedFile = v.object({
  fileId: text,
  name: text,
  isDownloaded: flag,
  isComplete: flag,
  filePath: text,
  downloadTime: v.date(),
});

export const boxes = {
  bookmarks: new Box('bookmarks', Bookmark),
  /** Encrypted, because it holds the session key. */
  loginRegister: new Box('login_register', User, true),
  downloadedFiles: new Box('DownloadedFiles', DownloadedFile),
  /**
   * The order form by user id, until the order is paid. The app may restart on its way back from the
   * bank, or end in the background, and that must not cost the user what they typed. A guest has an
   * empty id, and their form goes when somebody signs in. Encrypted.
   */
  addressDrafts: new Box('addressDrafts', v.record(v.string(), v.string()), true),
};
