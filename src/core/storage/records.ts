import * as v from 'valibot';
import { Box } from './box';

/** A missing or emptied field of a stored record reads as the empty value of its kind. */
const text = v.nullish(v.string(), '');
const flag = v.nullish(v.boolean(), false);
const optional = v.optional(v.string());

/** "network": the image is an address. "local": it is a file of the app. */
const imageType = v.fallback(v.picklist(['network', 'local']), 'network');

/** How a record refers to a picture: without an address, to the app's placeholder. */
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

/** The last login, as the panel gave it. What it left out stays out. */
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
export type DownloadedFile = v.InferOutput<typeof DownloadedFile>;

export const boxes = {
  bookmarks: new Box('bookmarks', Bookmark),
  /** Holds the session key. */
  loginRegister: new Box('login_register', User, true),
  downloadedFiles: new Box('DownloadedFiles', DownloadedFile),
};
