import { KivMainBox } from '@/components/card/KivCard';
import { KivHtmlView } from '@/components/html/KivHtmlView';
import type { PageProps } from '@/core/router/moduleTemplate';
import { Parent } from '@/skeletons/Parent';
import { plainSkeleton } from '../skeletons';

const { panel } = plainSkeleton.design;

/** Shows the description that the music page handed over, even after the next track has started. */
export default function DescriptionPage({ handed: html }: PageProps) {
  return (
    <Parent skeleton={plainSkeleton} title="توضیحات">
      <KivMainBox padding={28}>
        {typeof html === 'string' && (
          <KivHtmlView html={html} look={panel} linkColor={panel.highlightColor} />
        )}
      </KivMainBox>
    </Parent>
  );
}
