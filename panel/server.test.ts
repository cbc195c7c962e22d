// @vitest-environment node
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { readSettings } from '../scripts/settings';
import { directories } from '../src/catalogue/directories';
import { guestUser, sampleUser } from './content/accounts';
import { idOf } from './content/ids';
import { type Panel, startPanel } from './server';

/**
 * The panel reads its token from the 'development' settings, so both modes must give the same
 * value for these requests to be accepted.
 */
const token = readSettings('test').VITE_APP_TOKEN;
const directory = 'xn_vardenoy';
/**
 * The computed key picks the entry named by `directory` and calls it `blog`; the entry `ost`
 * becomes `longBlog`, which the paging test uses.
 */
const { ost: longBlog, [directory]: blog } = directories.Blog;
const account = directories.LoginRegister.xn_ymcds4a;

let panel: Panel;
/**
 * Shared by the tests below: the refusal tests read its last line, and the reset test searches the
 * whole of it for a code.
 */
const log: string[] = [];
// One panel serves the whole file, so a comment, a vote or a changed password stays in place for
// the tests that follow.
beforeAll(async () => {
  panel = await startPanel({ port: 0, log: (line) => log.push(line) });
});
afterAll(() => panel.stop());

const json = { 'Content-Type': 'application/json' };
/**
 * Leaves the token to the caller, so that the refusal tests can send it wrong, misplaced or with
 * something after it.
 */
const post = (path: string, body: string, headers: HeadersInit = json) =>
  fetch(`${panel.url}/api/app/${path}`, { method: 'POST', headers, body });

/**
 * For calls that must succeed: it appends the token and expects status 200. The reply is parsed
 * before the status is checked, so a failing test can show the panel's own error text.
 */
async function ask(path: string, body: unknown) {
  const reply = await post(`${path}/${token}`, JSON.stringify(body));
  const data = await reply.json();
  expect(reply.status, data.error).toBe(200);
  return data;
}

/**
 * The base list request, which tests spread and override. No search is written as null, because an
 * empty text is refused with a 400.
 */
const posts = { page: 1, limit: 20, catId: '', sort: { date: -1 }, search: null };
/**
 * The order of these keys matters: a body with `setting` before `topicPost` is refused.
 */
const home = {
  topicPost: {},
  setting: {},
  categoriesWithPosts: {},
  categories: { parentCatId: '' },
  posts,
};
const general = `Blog/blogGeneral/${blog}`;
/**
 * `idOf` must give the panel and the test the same id for the same directory and number, so no
 * request is needed to find a post.
 */
const postId = idOf('post', directory, 3);

describe('refuses', () => {
  // Removing `categoriesWithPosts` leaves `categories` without its partner, which makes the body
  // for the 'categories alone' row.
  const { categoriesWithPosts, ...onlyCategories } = home;
  const vote = `general/comments/likeDislike/Blog/${blog}/${token}`;
  // A row holds its title, path, raw body, expected status and a part of the error message. Bodies
  // are text rather than objects so that broken JSON and a chosen key order can be sent as they
  // are.
  it.each([
    ['a slash after the token', `${general}/${token}/`, '{}', 404, 'wrong form'],
    ['a query', `${general}/${token}?page=1`, '{}', 403, 'wrong app token'],
    ['another token', `${general}/abc`, '{}', 403, 'wrong app token'],
    ['a module of another type', `Menu/onlineSlideshow/${blog}/${token}`, 'null', 404, 'no module'],
    ['an unknown endpoint', `Blog/shopGeneral/${blog}/${token}`, '{}', 404, 'no endpoint'],
    ['a body that is not JSON', `${general}/${token}`, '{posts}', 400, 'not JSON'],
    ['an unknown key', `${general}/${token}`, '{"onePost":{}}', 400, 'onePost'],
    [
      'an unknown key in one of several requests',
      `Support/supportGeneral/${directories.Support.xn_ymcch3cvg9q0ud}/${token}`,
      '{"department":"all","page":1,"shouldAppend":"false"}',
      400,
      'page',
    ],
    ['keys out of order', `${general}/${token}`, '{"setting":{},"topicPost":{}}', 400, 'key order'],
    ['categories alone', `${general}/${token}`, JSON.stringify(onlyCategories), 400, 'go together'],
    [
      'a page number as text',
      `${general}/${token}`,
      JSON.stringify({ posts: { ...posts, page: '1' } }),
      400,
      'posts.page',
    ],
    [
      'an empty search text',
      `${general}/${token}`,
      JSON.stringify({ posts: { ...posts, search: '' } }),
      400,
      'posts.search',
    ],
    ['a slideshow asked for with {}', `Blog/onlineSlideshow/${blog}/${token}`, '{}', 400, 'null'],
    [
      'a like together with a dislike',
      vote,
      `{"likeDislike":{"comment_id":"${postId}","like":1,"dislike":1}}`,
      400,
      'exclude',
    ],
  ])('%s', async (_, path, body, status, message) => {
    // Uses `post`, since `ask` would fail on a status other than 200.
    const reply = await post(path, body);
    // Status and message are compared in one step, so a failure shows both at once.
    expect([reply.status, (await reply.json()).error]).toEqual([
      status,
      expect.stringContaining(message),
    ]);
    // The panel logs a failure before it sends the reply, so by now the last line belongs to this
    // request.
    expect(log.at(-1)).toContain(message);
    expect(log.at(-1)).not.toContain(token);
  });

  // The address and body are otherwise valid, which leaves the content type as the reason for the
  // refusal.
  it('another content type', async () => {
    const reply = await post(`${general}/${token}`, '{}', { 'Content-Type': 'text/plain' });
    expect(reply.status).toBe(415);
  });
});

it('serves every blog, and all the media that it refers to', async () => {
  // A set, because blogs may refer to the same file and one fetch of it is enough.
  const files = new Set<string>();
  for (const id of Object.values(directories.Blog)) {
    const reply = await ask(`Blog/blogGeneral/${id}`, home);
    expect(reply.posts).toHaveLength(20);
    expect(reply.topicPost).not.toHaveLength(0);
    expect(reply.categories).not.toHaveLength(0);
    // Searches the reply as JSON text, so links nested at any depth or inside HTML are found. A
    // quote or backslash ends a match, which keeps it within one string.
    for (const [file] of JSON.stringify(reply).matchAll(/http:[^"\\]+\/media\/[\w.-]+/g))
      files.add(file);
  }
  // Without this, a pattern that matched nothing would leave the next loop empty and the test
  // would pass.
  expect(files.size).toBeGreaterThan(20);
  for (const file of files) expect((await fetch(file)).status, file).toBe(200);
});

it('pages through a long list without repeats, newest first', async () => {
  const seen: { id: string; date_gregorian: string }[] = [];
  // Goes on while the pages so far were full. With 1000 posts, pages 1 to 50 bring 20 each, page
  // 51 still meets the condition (50 * 20) and its empty list breaks the loop. A short page ends
  // it as well.
  for (let page = 1; seen.length === (page - 1) * 20; page++) {
    const reply = await ask(`Blog/blogGeneral/${longBlog}`, { posts: { ...posts, page } });
    if (reply.posts.length === 0) break;
    seen.push(...reply.posts);
  }
  // Repeated ids collapse in the set, so a post listed twice in place of another would bring the
  // size below 1000.
  expect(new Set(seen.map(({ id }) => id)).size).toBe(1000);
  const dates = seen.map(({ date_gregorian }) => date_gregorian);
  // The dates are compared as text. `toSorted` works on a copy, so the received order stays intact
  // for the comparison, and equal dates cannot upset it.
  expect(dates).toEqual(dates.toSorted().reverse());
});

it('filters posts by category, including sub-categories, and by search text', async () => {
  // The limit is raised from 20 to 100 so that the sub-category's posts are not pushed to a later
  // page of the parent's list.
  const listed = (part: object) => ask(general, { posts: { ...posts, limit: 100, ...part } });
  const [parent, child, empty] = [1, 7, 6].map((number) => idOf('category', directory, number));
  const [above, below, none] = await Promise.all(
    [parent, child, empty].map((catId) => listed({ catId })),
  );
  // An empty `below` would satisfy this check too, which is why its length is tested separately.
  expect(above.posts).toEqual(expect.arrayContaining(below.posts));
  expect(above.posts.length).toBeGreaterThan(below.posts.length);
  expect(below.posts).not.toHaveLength(0);
  expect(none.posts).toHaveLength(0);
  const found = await listed({ search: 'رادیو/تلویزیون' });
  expect(found.posts.map(({ id }: { id: string }) => id)).toEqual([idOf('post', directory, 5)]);
});

it('keeps comments and votes; a vote counts once and can be withdrawn', async () => {
  // Reads the comments afresh through the blog endpoint, so the test sees what the panel has kept
  // and not the reply to a vote.
  const comments = async () => {
    const commentOfPost = { page: 1, limit: 50, postId };
    return (await ask(general, { post: { postId }, commentOfPost })).commentOfPost;
  };
  // The count is compared with this earlier one, so the test does not depend on how many comments
  // the post starts with.
  const before = await comments();
  const comment = { refId: postId, comment: 'سلام', username: 'نیلا', userId: 'd1' };
  const { comment_id } = await ask(`general/comments/add/Blog/${blog}`, { comment });
  const vote = (like: number, dislike: number) =>
    ask(`general/comments/likeDislike/Blog/${blog}`, {
      likeDislike: { comment_id, like, dislike },
    });
  const votes: number[][] = [];
  // 1 sets a vote and -1 takes it away. The steps are a like, the same like again, a change to a
  // dislike, then a withdrawal. They run one after another because each result builds on the one
  // before.
  for (const [likes = 0, dislikes = 0] of [
    [1, -1],
    [1, -1],
    [-1, 1],
    [-1, -1],
  ]) {
    await vote(likes, dislikes);
    // The new comment is the last in the list, so `at(-1)` finds it as long as the post has no
    // more than the 50 comments requested.
    const { like, dislike } = (await comments()).at(-1);
    votes.push([like, dislike]);
  }
  expect(votes).toEqual([
    [1, 0],
    [1, 0],
    [0, 1],
    [0, 0],
  ]);
  const after = await comments();
  expect(after).toHaveLength(before.length + 1);
  expect(after.at(-1)).toMatchObject({ id: comment_id, text: 'سلام', username: 'نیلا' });
});

it('signs the sample user in, and refuses an unknown session with a readable reply', async () => {
  const rest = { active_type_account: 'withoutActive', uuid: '', shouldAppend: 'false' };
  const { login_info } = await ask(`LoginRegister/login/${account}`, {
    username: 'sample',
    password: 'sample123',
    uuid: '',
    active_type_account: 'withoutActive',
    shouldAppend: 'false',
  });
  // Varies the session key alone; the user and access date come from the login reply.
  const check = (session_key: string) =>
    ask(`LoginRegister/checkUserAccessDate/${account}`, {
      user_id: login_info.user_id,
      session_key,
      date_access: login_info.date_access,
      ...rest,
    });
  expect((await check(login_info.session_key)).status).toBe('success');
  // `ask` also checks for status 200 here: an unknown session is reported inside the reply, not as
  // an HTTP error.
  expect(await check('old')).toMatchObject({ status: 'failed', login_info: {} });
});

it('logs a reset code, and accepts it once', async () => {
  const rest = { username: 'guest', active_type_account: 'withoutActive' };
  const call = (endpoint: string, more?: object) =>
    ask(`LoginRegister/${endpoint}/${account}`, { ...rest, ...more, shouldAppend: 'false' });
  await call('forgotPassword');
  // The code appears in the log and not in the reply, so it has to be read from there.
  const key = /reset code for "guest" is (\d+)/.exec(log.join())?.[1];
  const change = async (key?: string) =>
    (await call('changePassword', { new_password: 'another', key })).status;
  // The calls run from left to right, and the order matters. The wrong key must not use up the
  // code, the right key then works, and the same key fails the second time.
  expect([await change('1'), await change(key), await change(key)]).toEqual([
    'failed',
    'success',
    'failed',
  ]);
});

// The third row pairs a user with that user's own session key, but the ticket belongs to someone
// else, hence 404 and not 401.
it.each([
  ['its owner', sampleUser.id, 'sample-session', 200],
  ['a wrong session key', sampleUser.id, 'guest-session', 401],
  ['another user', guestUser.id, 'guest-session', 404],
])('answers a ticket request of %s accordingly', async (_, user_id, session_key, status) => {
  const shouldAppend = 'false';
  const ticket = { user_id, session_key, ticket_id: idOf('support', 'ticket', 1), shouldAppend };
  const path = `Support/supportGeneral/${directories.Support.xn_ymcch3cvg9q0ud}/${token}`;
  expect((await post(path, JSON.stringify({ ticket, shouldAppend }))).status).toBe(status);
});

it('serves an uploaded file, and byte ranges of it', async () => {
  const body = new FormData();
  // The file has a .png name but a general type, and its ten digits make a byte's position equal
  // to its value.
  body.append('upload', new File(['0123456789'], 'me.png', { type: 'application/octet-stream' }));
  const address = `${panel.url}/api/app/general/uploads/single/LoginRegister/${account}/${token}`;
  // No headers are given, so `fetch` writes the multipart type with its boundary; the JSON default
  // of `post` would hide it.
  const { link } = await (await fetch(address, { method: 'POST', body })).json();
  // Both ends of a range are included: 3-5 is three bytes, '345', out of 10.
  const part = await fetch(link, { headers: { Range: 'bytes=3-5' } });
  expect([part.status, part.headers.get('content-range'), await part.text()]).toEqual([
    206,
    'bytes 3-5/10',
    '345',
  ]);
});

it('injects failures for the given number of calls', async () => {
  // One trouble is added by method and the next over HTTP, so both ways in are covered. This one
  // is used up after a single call, while the other has no `times` and lasts until the DELETE.
  panel.trouble({ match: 'onlineSlideshow', status: 503, times: 1 });
  const control = (method: string, body?: string) =>
    fetch(`${panel.url}/control`, { method, body });
  await control('POST', '{"match":"blogGeneral","body":"<html>"}');
  const texts = async () =>
    Promise.all(
      [general, general, `Blog/onlineSlideshow/${blog}`].map(async (path) => {
        const reply = await post(`${path}/${token}`, path === general ? '{}' : 'null');
        // Six characters are enough to tell the replies apart: `{"erro` starts an error and
        // `{"stat` a normal slideshow reply.
        return `${reply.status} ${(await reply.text()).slice(0, 6)}`;
      }),
    );
  expect(await texts()).toEqual(['200 <html>', '200 <html>', '503 {"erro']);
  await control('DELETE');
  expect(await texts()).toEqual(['200 {}', '200 {}', '200 {"stat']);
});
