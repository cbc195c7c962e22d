/*
 * Shows one shelf of component samples under a chosen skeleton's design and text size. The three
 * choices live in the query string, which is read once when the module loads. Changing a choice
 * submits the form and reloads the page, so the components need no state of their own. The design
 * reaches the samples through `DesignContext`.
 */
import { DesignContext } from '@/core/design/DesignContext';
import { cssColor } from '@/core/design/designStyle';
import { surfaceOf } from '@/core/design/surface';
import { defineSkeleton, type Skeleton } from '@/skeletons/skeleton';
import { theme_7 } from '@/skeletons/themes/theme_7';
import { theme_9 } from '@/skeletons/themes/theme_9';
import { theme_13 } from '@/skeletons/themes/theme_13';
import { theme_14 } from '@/skeletons/themes/theme_14';
import styles from './Gallery.module.css';
import type { Shelf } from './shelf';

const defaultSkeleton = defineSkeleton({ frame: { backgroundColor: 0xfffcfcfc } });

/** A light, a dark and some colourful skeletons. */
const skeletons: Record<string, Skeleton> = {
  default: defaultSkeleton,
  theme_13,
  theme_14,
  theme_9,
  theme_7,
};

/** The selection is kept in the URL, so that a view can be linked to and reloaded. */
const chosen = new URLSearchParams(location.search);

// Simulates the system font size setting.
document.documentElement.style.fontSize = chosen.get('text') ?? '';

export function Gallery({ shelves }: { shelves: Shelf[] }) {
  // An unknown or absent name falls back to the first shelf. With no shelves at all this is
  // undefined, and the page renders no parts.
  const shelf = shelves.find(({ name }) => name === chosen.get('shelf')) ?? shelves[0];
  const { design } = skeletons[chosen.get('skeleton') ?? ''] ?? defaultSkeleton;
  const pageStyle = {
    backgroundColor: cssColor(surfaceOf(design)),
    color: cssColor(design.main.titleColor),
  };
  return (
    <DesignContext value={design}>
      <form className={styles.choice} dir="ltr">
        <Choice name="shelf" options={shelves.map(({ name }) => name)} />
        <Choice name="skeleton" options={Object.keys(skeletons)} />
        <Choice name="text" options={['100%', '130%', '200%']} />
      </form>
      <main className={styles.phone} style={pageStyle}>
        {Object.entries(shelf?.parts ?? {}).map(([name, part]) => (
          <section key={name}>
            <h2 className={styles.name}>{name}</h2>
            {part}
          </section>
        ))}
      </main>
    </DesignContext>
  );
}

/**
 * The select is uncontrolled. Submitting its form sends all three named selects as a GET query, so
 * changing one keeps the other two, and the reloaded page takes its `defaultValue` from the new
 * URL.
 */
function Choice({ name, options }: { name: string; options: string[] }) {
  return (
    <select
      name={name}
      aria-label={name}
      defaultValue={chosen.get(name) ?? options[0]}
      onChange={(event) => event.target.form?.submit()}
    >
      {options.map((option) => (
        <option key={option}>{option}</option>
      ))}
    </select>
  );
}
