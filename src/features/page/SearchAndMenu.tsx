import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons';
import { use } from 'react';
import { KivIconButton } from '@/components/button/KivIconButton';
import { KivRouter } from '@/core/router/kivRouter';
import { LinkPrefix } from '@/core/router/linkPrefix';
import { useLink } from '@/core/router/useLink';
import { MenuButton } from '@/skeletons/Parent';

/** Opens the module's search page. A module without one has no button. */
function SearchButton() {
  const prefix = use(LinkPrefix);
  const link = useLink();
  const route = 'this/search';
  if (!KivRouter.hasPage(prefix, route)) return null;
  return <KivIconButton icon={faMagnifyingGlass} label="جستجو" onClick={() => link(route)} />;
}

/** The usual actions of an app bar. */
export function SearchAndMenu() {
  return (
    <>
      <SearchButton />
      <MenuButton />
    </>
  );
}
