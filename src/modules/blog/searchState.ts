import { panelUrl } from '@/core/api/panelUrl';
import { GlobalState } from '@/core/state/globalState';
import { ApiBlocStateController } from '@/core/state/stateController';
import { BlocSubject } from '@/core/state/subject';
import type { Blog } from './record';
import { BlogFilter, BlogPosts } from './replies';
import { blogController, panelModule, postPages } from './states';

interface Question {
  text: string;
  /** The category that the posts must be in; the empty text stands for all of them. */
  category: string;
}

/** The categories of a blog's search, and the one chosen last, stay from visit to visit. */
const filterOf = (blog: Blog) =>
  GlobalState.get(blog, 'search', () => ({
    chosen: '',
    categories: new ApiBlocStateController({
      apiSetuper: { url: panelUrl(panelModule(blog), 'categoriesWithPosts'), schema: BlogFilter },
      request: () => null,
      hasData: ({ categoriesWithPosts }) => categoriesWithPosts.length > 0,
    }),
  }));

/** For one visit of the search page: it begins without a text, and so without results. */
export function searchState(blog: Blog) {
  const filter = filterOf(blog);
  const question = new BlocSubject<Question>({ text: '', category: filter.chosen });
  const results = blogController(blog, BlogPosts, (page) => partsOf(question.value, page), {
    paging: postPages(),
  });
  /** A category that is chosen before there is a text waits for it. */
  const ask = async (part: Partial<Question>): Promise<void> => {
    question.add({ ...question.value, ...part });
    filter.chosen = question.value.category;
    if (question.value.text) await results.getWithLoading();
  };
  return { question, results, categories: filter.categories, ask };
}

const partsOf = ({ text, category }: Question, page: number) => ({
  posts: { page, category, search: text },
});
