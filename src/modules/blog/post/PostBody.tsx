/*
 * Shows a post's text, or the state of its loading while there is none.
 */
import { KivText } from '@/components/card/KivText';
import { KivHtmlView } from '@/components/html/KivHtmlView';
import { StateStatusBuilder } from '@/components/status/StateStatusBuilder';
import type { DesignContentBox } from '@/core/design/design';
import { PostState } from '../states';
import type { PostViewProps } from './postView';

interface PostBodyProps extends PostViewProps {
  look: DesignContentBox;
}

/** The post's body. Renders immediately if the list already supplied it. */
export function PostBody({ blog, post, look }: PostBodyProps) {
  // An empty description counts as missing too. The status below then covers loading and failure,
  // and its text is for a reply that has arrived without a description.
  if (post.description) return <KivHtmlView html={post.description} look={look} />;
  return (
    <StateStatusBuilder controller={PostState(blog, post.id)}>
      {() => <KivText>مطلبی وجود ندارد</KivText>}
    </StateStatusBuilder>
  );
}
