import type { ModuleInstance } from '@/core/router/moduleTemplate';
import { GlobalState } from '@/core/state/globalState';
import { ApiBlocStateController, type ControllerOptions } from '@/core/state/stateController';
import { BlocSubject } from '@/core/state/subject';

/** What was submitted, as opposed to what the field holds now. */
export interface SearchQuery {
  text: string;
  /** A category's id, or an empty string for all categories. */
  category: string;
}

export interface FilterCategory {
  id: string;
  name: string;
}

interface SearchRequests<Res> {
  /** The request for the categories to filter by. */
  categories: ControllerOptions<FilterCategory[]>;
  /** Creates the controller of the results. It must call `query` for each request. */
  results: (query: () => SearchQuery) => ApiBlocStateController<Res>;
}

/**
 * The state of one visit to a search page: it starts without text and results. The categories and
 * the one chosen last are kept between visits.
 */
export class SearchState<Res> {
  readonly query: BlocSubject<SearchQuery>;
  readonly results: ApiBlocStateController<Res>;
  readonly filter: { chosen: string; categories: ApiBlocStateController<FilterCategory[]> };

  constructor(instance: ModuleInstance, { categories, results }: SearchRequests<Res>) {
    this.filter = GlobalState.get(instance, 'search', () => ({
      chosen: '',
      categories: new ApiBlocStateController(categories),
    }));
    this.query = new BlocSubject({ text: '', category: this.filter.chosen });
    this.results = results(() => this.query.value);
  }

  /** Changes the query, and requests its results unless the text is empty. */
  async submit(change: Partial<SearchQuery>): Promise<void> {
    const query = { ...this.query.value, ...change };
    this.query.add(query);
    this.filter.chosen = query.category;
    if (query.text) await this.results.getWithLoading();
  }
}
