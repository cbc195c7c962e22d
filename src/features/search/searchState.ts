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

/** The categories to filter by, and the one chosen last. An instance keeps it between visits. */
export class SearchFilter {
  chosen = '';
  readonly categories: ApiBlocStateController<FilterCategory[]>;

  constructor(request: ControllerOptions<FilterCategory[]>) {
    this.categories = new ApiBlocStateController(request);
  }
}

/** The state of one visit to a search page: it starts without text and results. */
export class SearchState<Res> {
  readonly query: BlocSubject<SearchQuery>;
  readonly results: ApiBlocStateController<Res>;

  /** `resultsOf` creates the controller of the results, which must call `query` for each request. */
  constructor(
    readonly filter: SearchFilter,
    resultsOf: (query: () => SearchQuery) => ApiBlocStateController<Res>,
  ) {
    this.query = new BlocSubject({ text: '', category: filter.chosen });
    this.results = resultsOf(() => this.query.value);
  }

  /** Changes the query, and requests its results unless the text is empty. */
  async submit(change: Partial<SearchQuery>): Promise<void> {
    const query = { ...this.query.value, ...change };
    this.query.add(query);
    this.filter.chosen = query.category;
    if (query.text) await this.results.getWithLoading();
  }
}
