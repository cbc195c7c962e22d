import { DesignContext } from '@/core/design/DesignContext';
import { cssColor } from '@/core/design/designStyle';
import { designOf, type SkeletonName } from '@/skeletons/designs';
import styles from './Gallery.module.css';
import type { Shelf } from './shelf';

/** One of each kind: light, dark, colourful. */
const skeletons: SkeletonName[] = [
  'default',
  'theme_13',
  'theme_14',
  'theme_9',
  'theme_7',
  'default_VideoShop_videos_structure1',
];

/** The choice stands in the address, so that a view can be linked to, and reloaded. */
const chosen = new URLSearchParams(location.search);

// As the size of texts that the user sets for the system does.
document.documentElement.style.fontSize = chosen.get('text') ?? '';

export function Gallery({ shelves }: { shelves: Shelf[] }) {
  const shelf = shelves.find(({ name }) => name === chosen.get('shelf')) ?? shelves[0];
  const design = designOf((chosen.get('skeleton') as SkeletonName) ?? 'default');
  const ground = {
    backgroundColor: cssColor(design.main.backgroundColor),
    color: cssColor(design.main.titleColor),
  };
  return (
    <DesignContext value={design}>
      <form className={styles.choice} dir="ltr">
        <Choice name="shelf" options={shelves.map(({ name }) => name)} />
        <Choice name="skeleton" options={skeletons} />
        <Choice name="text" options={['100%', '130%', '200%']} />
      </form>
      <main className={styles.phone} style={ground}>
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
