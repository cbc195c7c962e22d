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

/** The last search of a blog stays at hand, with the question that it answers. */
export const searchState = (blog: Blog) =>
  GlobalState.get(blog, 'search', () => makeSearchState(blog));

function makeSearchState(blog: Blog) {
  const question = new BlocSubject<Question>({ text: '', category: '' });
  const results = blogController(blog, BlogPosts, (page) => partsOf(question.value, page), {
    paging: postPages(),
  });
  const categories = new ApiBlocStateController({
    apiSetuper: { url: panelUrl(panelModule(blog), 'categoriesWithPosts'), schema: BlogFilter },
    request: () => null,
  });
  return {
    question,
    results,
    categories,
    /** A category that is chosen before there is a text waits for it. */
    async ask(part: Partial<Question>): Promise<void> {
      question.add({ ...question.value, ...part });
      if (question.value.text) await results.getWithLoading();
    },
  };
}

const partsOf = ({ text, category }: Question, page: number) => ({
  posts: { page, category, search: text },
});
