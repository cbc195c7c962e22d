import type { Figures } from './measures.ts';

export type Variant = 'static' | 'app';

/** Collects the figures of all rounds, and prints their medians. */
export class Table {
  #figures = new Map<string, Record<Variant, number[]> & { limit: string }>();

  add(trial: string, variant: Variant, figures: Figures, limits: Record<string, string>): void {
    for (const [figure, value] of Object.entries(figures)) {
      const name = `${trial}: ${figure}`;
      const known = this.#figures.get(name) ?? { static: [], app: [], limit: limits[figure] ?? '' };
      known[variant].push(value);
      this.#figures.set(name, known);
    }
  }

  /** Prints each figure beside the app's limit for it, if it has one. */
  print(): void {
    const rows = [...this.#figures].map(([name, figures]) => {
      const baseline = median(figures.static);
      const app = median(figures.app);
      const ratio = baseline && app !== undefined ? (app / baseline).toFixed(2) : '';
      return [name, { static: baseline ?? '', app: app ?? '', ratio, limit: figures.limit }];
    });
    console.table(Object.fromEntries(rows));
  }
}

/** Undefined without values: the trial has no static page, or it failed in every round. */
function median(values: number[]): number | undefined {
  const sorted = values.toSorted((a, b) => a - b);
  const middle = sorted[Math.floor(sorted.length / 2)];
  return middle && Math.round(middle);
}
