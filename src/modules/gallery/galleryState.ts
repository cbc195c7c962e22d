import * as v from 'valibot';
import { text } from '@/core/api/fields';
import { panelUrl } from '@/core/api/panelUrl';
import type { ModuleInstance } from '@/core/router/moduleTemplate';
import { perInstance } from '@/core/state/globalState';
import { ApiBlocStateController } from '@/core/state/stateController';

const NetworkPhotoResModel = v.object({ image: text, title: text, content: text, route: text });

/** Routes name a photo by its `position` in the reply, where empty entries count too. */
const Photos = v.pipe(
  v.array(v.nullable(NetworkPhotoResModel)),
  v.transform((entries) =>
    entries.flatMap((photo, position) => (photo ? [{ ...photo, position }] : [])),
  ),
);
export type Photo = v.InferOutput<typeof Photos>[number];

const MyRes = v.object({ images: v.nullish(Photos, []) });

/** The photos, shared by both pages. Each visit asks again and shows the cached ones meanwhile. */
export const galleryState = perInstance(({ id }: ModuleInstance) => {
  const url = panelUrl({ type: 'GalleryOnline', id }, 'getInfo');
  const apiSetuper = { url, method: 'GET', schema: MyRes } as const;
  return new ApiBlocStateController({ apiSetuper, request: () => null, hasData: () => false });
});

export type GalleryState = ReturnType<typeof galleryState>;
