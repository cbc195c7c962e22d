import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons';
import { KivIconButton } from '@/components/button/KivIconButton';
import { useLink } from '@/core/router/useLink';
import { MenuButton } from '@/skeletons/Parent';

/** Opens the search page of the current module. */
function SearchButton() {
  const link = useLink();
  return (
    <KivIconButton icon={faMagnifyingGlass} label="جستجو" onClick={() => link('this/search')} />
  );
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
