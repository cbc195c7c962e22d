import '@/components/global.css';
import { createRoot } from 'react-dom/client';
import { Gallery } from './Gallery';
import type { Shelf } from './shelf';

const files = import.meta.glob<{ default: Shelf }>('./*.gallery.tsx', { eager: true });
const shelves = Object.values(files).map((file) => file.default);

createRoot(document.getElementById('gallery') as HTMLElement).render(<Gallery shelves={shelves} />);
