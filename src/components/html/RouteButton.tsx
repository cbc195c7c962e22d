import { useDesign } from '@/core/design/DesignContext';
import { KivRouter } from '@/core/router/kivRouter';
import { KivButton } from '../button/KivButton';

/** A button in a body that opens one of the app's routes, given in full. */
export function RouteButton({ route, title }: { route: string; title: string }) {
  const design = useDesign();
  return (
    <KivButton wide onTap={() => KivRouter.link({ prefix: '', design }, decoded(route))}>
      {title}
    </KivButton>
  );
}

/** Routes arrive percent-encoded. A malformed one is used as it is. */
function decoded(route: string): string {
  try {
    return decodeURIComponent(route);
  } catch {
    return route;
  }
}
