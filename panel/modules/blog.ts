/*
 * Serves any number of blogs from one set of endpoints. The module id that comes with a request
 * picks the blog, which is made on first use and then kept, so its comments and votes last between
 * requests.
 */
import * as v from 'valibot';
import { type Blog, makeBlog } from '../content/blog.ts';
import { type Endpoints, posted } from '../endpoint.ts';
import { AddCommentRequest, BlogRequest, VoteRequest } from './blog.requests.ts';
import { page } from './requestParts.ts';
import { slideshow } from './slideshow.ts';

export function blogEndpoints(): Endpoints {
  const blogs = new Map<string, Blog>();
  const blogOf = (moduleId: string): Blog => {
    // The right side runs only for an id not seen before. Making a new blog on each call would
    // lose the comments added so far.
    const blog = blogs.get(moduleId) ?? makeBlog(moduleId);
    blogs.set(moduleId, blog);
    return blog;
  };
  return {
    blogGeneral: posted(BlogRequest, (request, moduleId) => answer(request, blogOf(moduleId))),
    categoriesWithPosts: posted(v.null(), (_, moduleId) => ({
      categoriesWithPosts: blogOf(moduleId).categoriesWithPosts(''),
    })),
    onlineSlideshow: slideshow((moduleId) => blogOf(moduleId).slides()),
    'comments/add': posted(AddCommentRequest, ({ comment }, moduleId) =>
      blogOf(moduleId).comments.add(comment),
    ),
    'comments/likeDislike': posted(VoteRequest, ({ likeDislike }, moduleId) =>
      blogOf(moduleId).comments.vote(likeDislike),
    ),
  };
}

/** Returns each requested section under the same key as in the request. */
function answer(request: BlogRequest, blog: Blog): Record<string, unknown> {
  const { topicPost, setting, categories, oneCategory, posts, post, commentOfPost } = request;
  // The request's "categoriesWithPosts" is not read: the schema accepts it only together with
  // "categories", and only the latter has the parent id that both sections need. Sections not
  // requested stay undefined.
  return {
    topicPost: topicPost && blog.topPosts(),
    setting: setting && { topic_post_text: 'برگزیده‌ها', topic_post_img: null },
    categoriesWithPosts: categories && blog.categoriesWithPosts(categories.parentCatId),
    categories: categories && blog.categoriesUnder(categories.parentCatId),
    oneCategory: oneCategory && blog.category(oneCategory.catId),
    posts: posts && page(blog.postsOf(posts.catId, posts.search), posts),
    post: post && blog.post(post.postId),
    commentOfPost: commentOfPost && page(blog.comments.of(commentOfPost.postId), commentOfPost),
  };
}
