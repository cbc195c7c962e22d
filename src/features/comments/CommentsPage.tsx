import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { KivButton } from '@/components/button/KivButton';
import type { DesignBox } from '@/core/design/design';
import { Parent, type ParentProps } from '@/skeletons/Parent';
import styles from './CommentsPage.module.css';
import { useWriteComment } from './useWriteComment';

interface CommentsPageProps extends Omit<ParentProps, 'onRefresh'> {
  /** The comments' controller, for pull-to-refresh. */
  controller: { getWithCurrentState: () => Promise<boolean> };
}

/** A page of its own for a `CommentList`, with room below it for the floating button. */
export function CommentsPage({ controller, children, ...parent }: CommentsPageProps) {
  return (
    <Parent {...parent} onRefresh={() => controller.getWithCurrentState()}>
      <div className={styles.page}>{children}</div>
    </Parent>
  );
}

/**
 * Opens the add-comment page at `route`, or asks the user to sign in. A floating button passes its own
 * look and has an icon.
 */
export function CreateCommentButton({ route, options }: { route: string; options?: DesignBox }) {
  return (
    <KivButton options={options} icon={options && faPlus} onTap={useWriteComment(route)}>
      ایجاد نظر
    </KivButton>
  );
}
