/*
 * Renders an HTML string with the panel look of the current design, inside padding that the caller
 * chooses.
 */
import { KivHtmlView } from '@/components/html/KivHtmlView';
import { useDesign } from '@/core/design/DesignContext';

export default function Description({ html, padding }: { html: string; padding: string }) {
  const { panel } = useDesign();
  return (
    <div style={{ padding }}>
      <KivHtmlView html={html} look={panel} />
    </div>
  );
}
