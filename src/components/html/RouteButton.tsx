import { useDesign } from '@/core/design/DesignContext';
import { KivRouter } from '@/core/router/kivRouter';
import { KivButton } from '../button/KivButton';

/** A button of a body: it follows a route of the app, which the body writes in full. */
export function RouteButton({ route, title }: { route: string; title: string }) {
  const design = useDesign();
  return (
    <KivButton wide onTap={() => KivRouter.link({ prefix: '', design }, decoded(route))}>
      {title}
    </KivButton>
  );
}

/** Routes come percent-encoded; one with a lone "%" is meant as it stands. */
function decoded(route: string): string {
  try {
    return decodeURIComponent(route);
  } catch {
    return route;
  }
}
