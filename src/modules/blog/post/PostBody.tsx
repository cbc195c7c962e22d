import { KivText } from '@/components/card/KivText';
import { KivHtmlView } from '@/components/html/KivHtmlView';
import { StateStatusBuilder } from '@/components/status/StateStatusBuilder';
import type { DesignContentBox } from '@/core/design/design';
import { blogState } from '../states';
import type { PostViewProps } from './postView';

interface PostBodyProps extends PostViewProps {
  look: DesignContentBox;
}

/** The text, at once if the list that led here had it. */
export function PostBody({ blog, post, look }: PostBodyProps) {
  if (post.description) return <KivHtmlView html={post.description} look={look} />;
  return (
    <StateStatusBuilder controller={blogState.post(blog, post.id)}>
      {() => <KivText>مطلبی وجود ندارد</KivText>}
    </StateStatusBuilder>
  );
}
