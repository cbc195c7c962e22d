import type { ComponentProps } from 'react';
import { openGallery } from '@/components/gallery/openGallery';
import { AudioPlayerCard } from '@/components/players/AudioPlayerCard';
import { VideoPlayerCard } from '@/components/players/VideoPlayerCard';
import { KivSlideshow } from '@/components/slideshow/KivSlideshow';
import { downloadOf } from '@/core/device/downloader';
import type { Blog } from '../record';
import type { PostViewProps } from './postView';

interface PostMediaProps extends PostViewProps {
  /** The post's "header" decides whether pictures or video go first; the other goes below. */
  place: 'head' | 'below';
  video?: Pick<ComponentProps<typeof VideoPlayerCard>, 'margin' | 'look'>;
  /** Full-width slides with dots, instead of narrower ones with their neighbours in view. */
  wide?: boolean;
}

export function PostMedia({ blog, post, place, video, wide }: PostMediaProps) {
  const pictures = (post.header === 'slider') === (place === 'head');
  if (pictures)
    return post.has_slider ? <PostPictures blog={blog} post={post} wide={wide} /> : null;
  if (!post.has_video) return null;
  return (
    <VideoPlayerCard
      url={post.video}
      title={post.title}
      cover={post.video_cover}
      height={blog.mediaHeight}
      download={mediaFile(blog, `${post.id}-video`, post.video, post.title)}
      {...video}
    />
  );
}

function PostPictures({ blog, post, wide }: PostViewProps & { wide?: boolean }) {
  const photos = post.images.map((image) => ({ image }));
  // The cover is cached from the list, so it serves as the first slide's placeholder.
  const slides = photos.map((photo, index) => (index ? photo : { ...photo, preview: post.cover }));
  const enlarge = (index: number) => openGallery(photos, index);
  return <KivSlideshow slides={slides} height={blog.mediaHeight} peek={!wide} onTap={enlarge} />;
}

export function PostSound({ blog, post, margin }: PostViewProps & { margin?: number }) {
  if (!post.has_sound) return null;
  const { id, sound, sound_name, sound_cover } = post;
  return (
    <AudioPlayerCard
      url={sound}
      title={sound_name}
      cover={sound_cover}
      margin={margin}
      download={mediaFile(blog, id, sound, sound_name)}
    />
  );
}

/** Returns no download if the post has the media flag but no URL. */
function mediaFile(blog: Blog, name: string, url: string, title: string) {
  const { downloadDone: done } = blog.texts;
  return url ? downloadOf({ url, id: blog.id + name, title, done }) : undefined;
}
