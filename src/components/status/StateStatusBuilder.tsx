import type { ReactNode } from 'react';
import { useController } from '@/core/page/useController';
import type { ApiBlocStateController } from '@/core/state/stateController';
import { PreLoader } from '../loader/PreLoader';
import { KivErrorWithImage } from './KivErrorWithImage';

interface StateStatusBuilderProps<Res> {
  controller: ApiBlocStateController<Res>;
  /** Replaces the usual error message. */
  errorText?: string;
  children: (resData: Res) => ReactNode;
}

/**
 * Renders a controller's data, or else a loader or an error with a retry button. Loaded data stays
 * visible when a refresh fails.
 */
export function StateStatusBuilder<Res>(props: StateStatusBuilderProps<Res>) {
  const { controller, errorText = 'خطا! لطفا دوباره تلاش کنید.', children } = props;
  const { status, resData, unreachable } = useController(controller);
  if (resData !== undefined) return children(resData);
  if (status !== 'error') return <PreLoader padding={48} />;
  return (
    <KivErrorWithImage
      message={errorText}
      reason={unreachable ? 'این بخش به اینترنت نیاز دارد.' : undefined}
      onRetry={() => void controller.getWithLoading()}
    />
  );
}
