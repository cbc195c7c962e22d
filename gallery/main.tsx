import '@/components/global.css';
import { createRoot } from 'react-dom/client';
import { PageStackView } from '@/core/navigation/PageStackView';
import { KivRouter, pageStack } from '@/core/router/kivRouter';
import { Gallery } from './Gallery';
import type { Shelf } from './shelf';

const files = import.meta.glob<{ default: Shelf }>('./*.gallery.tsx', { eager: true });
const shelves = Object.values(files).map((file) => file.default);

/** The gallery is a page on the stack, so that sheets and viewers open over it as in the app. */
const Page = () => (
  <div style={{ blockSize: '100%', overflowY: 'auto' }}>
    <Gallery shelves={shelves} />
  </div>
);

const template = {
  directories: ['gallery'],
  pages: { main: { args: 0, view: async () => ({ default: Page }) } },
  instance: async (directory: string) => ({ directory, id: directory }),
};

KivRouter.setup({ templates: [template] });
pageStack.start('module/gallery/main');

createRoot(document.getElementById('gallery') as HTMLElement).render(
  <PageStackView stack={pageStack} waiting={null} failed={() => 'See the console.'} />,
);
