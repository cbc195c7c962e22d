import { KivMainBox } from '@/components/card/KivCard';
import { KivHtmlView } from '@/components/html/KivHtmlView';
import { useDesign } from '@/core/design/DesignContext';

export default function Description({ html }: { html: string }) {
  const { panel } = useDesign();
  return (
    <KivMainBox padding={16}>
      <KivHtmlView html={html} look={panel} />
    </KivMainBox>
  );
}
