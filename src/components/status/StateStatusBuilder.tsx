import type { ReactNode } from 'react';
import { useController } from '@/core/page/useController';
import type { ApiBlocStateController } from '@/core/state/stateController';
import { PreLoader } from '../loader/PreLoader';
import { KivErrorWithImage } from './KivErrorWithImage';

interface StateStatusBuilderProps<Res> {
  controller: ApiBlocStateController<Res>;
  children: (resData: Res) => ReactNode;
}

/**
 * Renders a controller's data, or else a loader or an error with a retry button. Loaded data stays
 * visible when a refresh fails.
 */
export function StateStatusBuilder<Res>({ controller, children }: StateStatusBuilderProps<Res>) {
  const { status, resData, unreachable } = useController(controller);
  if (resData !== undefined) return children(resData);
  if (status !== 'error') return <PreLoader padding={48} />;
  return (
    <KivErrorWithImage
      message="خطا! لطفا دوباره تلاش کنید."
      reason={unreachable ? 'این بخش به اینترنت نیاز دارد.' : undefined}
      onRetry={() => void controller.getWithLoading()}
    />
  );
}
