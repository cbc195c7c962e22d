/*
 * Shows the album's tracks, not narrowed to a category, as a paged grid under a picture heading.
 */
import { PictureHeading } from '@/components/list/PictureHeading';
import type { PageProps } from '@/core/router/moduleTemplate';
import { MenuButton } from '@/skeletons/Parent';
import { AllMusicsState } from '../states';
import { MusicListPage } from './AlbumPage';

const title = 'تمامی موزیک ها';

/**
 * The heading's image is the first page argument. The child function ignores the reply, so nothing
 * in the heading depends on loaded data.
 */
export default function AllMusicsPage({ instance: album, args: [image = ''] }: PageProps) {
  const state = AllMusicsState(album);
  return (
    <MusicListPage album={album} state={state} layout="grid" title={title} actions={<MenuButton />}>
      {() => <PictureHeading title={title} image={image} />}
    </MusicListPage>
  );
}
