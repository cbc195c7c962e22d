import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons';
import { type ReactNode, useEffect, useRef } from 'react';
import { KivIconButton } from '@/components/button/KivIconButton';
import { PanelSlideshow } from '@/components/slideshow/PanelSlideshow';
import { ReachEnd } from '@/components/status/ReachEnd';
import { KivRouter } from '@/core/router/kivRouter';
import { useLink } from '@/core/router/useLink';
import type { ApiBlocStateController } from '@/core/state/stateController';
import { MenuButton, Parent } from '@/skeletons/Parent';
import { blogPages } from '../blogPages';
import type { Blog, BlogPageKind } from '../record';
import { blogState } from '../states';
import { PageStatus } from './PageStatus';

interface BlogPageProps<Res> {
  blog: Blog;
  kind: BlogPageKind;
  state: ApiBlocStateController<Res>;
  /** Without one the page has no bar. */
  title?: string;
  actions?: ReactNode;
  /** Begins with the blog's slides. */
  slideshow?: boolean;
  children: (resData: Res) => ReactNode;
}

/** A page that shows what one request brings: it refreshes, tries again and goes on at its end. */
export function BlogPage<Res>({
  blog,
  kind,
  state,
  title,
  actions = <SearchAndMenu />,
  slideshow = false,
  children,
}: BlogPageProps<Res>) {
  useEffect(() => preparePages(blog), [blog]);
  const slides = useSlides(blog, slideshow);
  const refresh = async () => {
    const outcomes = await Promise.all([
      state.getWithCurrentState(),
      slides?.getWithCurrentState(),
    ]);
    return !outcomes.includes(false);
  };
  return (
    <Parent
      skeleton={blog.skeletons[kind]}
      title={title}
      bare={title === undefined}
      actions={actions}
      onRefresh={refresh}
    >
      <PageStatus state={state}>
        {(resData) => (
          <>
            {slides && <PanelSlideshow controller={slides} height={blog.mediaHeight} />}
            {children(resData)}
          </>
        )}
      </PageStatus>
      <ReachEnd controller={state} />
    </Parent>
  );
}

/** The blog's other pages come while the reader chooses. Most taps lead to a post. */
function preparePages({ directory }: Blog): void {
  const kinds = ['post', ...Object.keys(blogPages)];
  KivRouter.prepare(kinds.map((kind) => `module/${directory}/${kind}`));
}

/** Slides are asked for on each visit, not on a return to it; the known ones show meanwhile. */
function useSlides(blog: Blog, wanted: boolean) {
  const slides = wanted ? blogState.slideshow(blog) : undefined;
  const asked = useRef(false);
  useEffect(() => {
    if (asked.current) return;
    asked.current = true;
    void (slides?.resData ? slides.getWithCurrentState() : slides?.getFirstWithLoading());
  }, [slides]);
  return slides;
}

function SearchAndMenu() {
  const link = useLink();
  return (
    <>
      <KivIconButton icon={faMagnifyingGlass} label="جستجو" onClick={() => link('this/search')} />
      <MenuButton />
    </>
  );
}
