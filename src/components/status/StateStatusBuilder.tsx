import type { ReactNode } from 'react';
import { useController } from '@/core/page/useController';
import type { ApiBlocStateController } from '@/core/state/stateController';
import { useSubject } from '@/core/state/subject';
import { PreLoader } from '../loader/PreLoader';
import { KivErrorWithImage } from './KivErrorWithImage';

interface LoadStatusProps<Res> {
  controller: ApiBlocStateController<Res>;
  /** Replaces the usual error message. */
  errorText?: string;
  /** Replaces the usual retry, which sends the same request again. */
  onRetry?: () => void;
  /** Replaces the usual loading animation. */
  loader?: ReactNode;
}

interface StateStatusBuilderProps<Res> extends LoadStatusProps<Res> {
  children: (resData: Res) => ReactNode;
}

/** Loads and renders a controller's data, or else a loader or an error with a retry button. */
export function StateStatusBuilder<Res>({ children, ...props }: StateStatusBuilderProps<Res>) {
  const { resData } = useController(props.controller);
  return resData === undefined ? <LoadStatus {...props} /> : children(resData);
}

/** What a page shows in place of a controller's data: a loader, or an error with a retry button. */
export function LoadStatus<Res>({
  controller,
  errorText = 'خطا! لطفا دوباره تلاش کنید.',
  onRetry = () => void controller.getWithLoading(),
  loader = <PreLoader padding={48} />,
}: LoadStatusProps<Res>) {
  const { status, unreachable } = useSubject(controller.subject);
  if (status !== 'error') return loader;
  return (
    <KivErrorWithImage
      message={errorText}
      reason={unreachable ? 'این بخش به اینترنت نیاز دارد.' : undefined}
      onRetry={onRetry}
    />
  );
}
