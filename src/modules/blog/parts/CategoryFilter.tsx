import { useId } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { useController } from '@/core/page/useController';
import type { ApiBlocStateController } from '@/core/state/stateController';
import type { Blog } from '../record';
import type { BlogFilter } from '../replies';
import styles from './CategoryFilter.module.css';

interface CategoryFilterProps {
  controller: ApiBlocStateController<BlogFilter>;
  layout: Blog['layouts']['search'];
  /** A category's id; the empty text stands for all of them. */
  chosen: string;
  /** Also for the chosen one: the text may have changed since. */
  onChoose: (category: string) => void;
}

/** The search works without it: while there are no categories, nothing takes its place. */
export function CategoryFilter({ controller, layout, chosen, onChoose }: CategoryFilterProps) {
  const { button } = useDesign();
  const group = useId();
  const categories = useController(controller).resData?.categoriesWithPosts ?? [];
  if (categories.length === 0) return null;
  return (
    <fieldset className={styles[layout]} style={designStyle(button)} aria-label="دسته">
      {[{ id: '', name: 'همه' }, ...categories].map(({ id, name }) => (
        <label key={id} className={styles.chip}>
          <input
            type="radio"
            name={group}
            checked={id === chosen}
            readOnly
            onClick={() => onChoose(id)}
          />
          <span>{name}</span>
        </label>
      ))}
    </fieldset>
  );
}
