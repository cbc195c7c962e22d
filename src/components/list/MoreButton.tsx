import { useDesign } from '@/core/design/DesignContext';
import { useLink } from '@/core/router/useLink';
import { KivButton } from '../button/KivButton';

interface MoreButtonProps {
  route: string;
  /** Swaps the button's text and background colours. */
  inverted?: boolean;
  children: string;
}

/** The last item of a strip: opens the page with the full list. */
export function MoreButton({ route, inverted, children }: MoreButtonProps) {
  const { button } = useDesign();
  const link = useLink();
  const swapped = { textColor: button.backgroundColor, backgroundColor: button.textColor };
  return (
    <KivButton options={inverted ? { ...button, ...swapped } : button} onTap={() => link(route)}>
      {children}
    </KivButton>
  );
}
