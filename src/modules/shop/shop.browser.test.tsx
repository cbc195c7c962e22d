/*
 * Drives the pages of both shops in a browser, through router links, and checks what they send and
 * show. A stubbed `fetch` records the requests to the current test's shops and answers with
 * `reply`, overlaid by what `answer` returns. The router and the page stack are set up once and
 * live on through the tests, while `turn` goes up before each test to give it unused shops. A test
 * opens a page, swaps `answer` to steer later replies, then compares the recorded bodies or waits
 * for elements.
 */
import { afterEach, beforeAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { goodsShop, videoShop } from '@/catalogue/shops';
import { swipe } from '@/components/testing/finger';
import { loadPages, show } from '@/components/testing/stage';
import { PageStackView } from '@/core/navigation/PageStackView';
import { KivRouter, pageStack } from '@/core/router/kivRouter';
import { moduleTemplate } from '@/core/router/moduleTemplate';
import { dropUserState } from '@/core/state/globalState';
import { categoryState } from './category/categoryState';
import { goodsShopPages, videoShopPages } from './shopPages';

/**
 * `endpoint` is '' for a URL that the pattern in `fetch` doesn't match. `body` stays raw text, so
 * comparing it also checks the order of the keys.
 */
interface Call {
  endpoint: string;
  body: string;
}

const product = { id: 'p1', title: 'ماگ آبی', real_price: 1500 };
/**
 * One reply serves all endpoints, because a valibot object schema ignores the keys it doesn't
 * list.
 */
const reply = {
  status: true,
  setting: { min_price: 100, max_price: 900, special_active: '1' },
  categories: [{ id: 'c2', name: 'ماگ' }],
  oneCategory: { id: 'c1', name: 'خانه' },
  products: [product],
  product,
  specialProducts: { special: [] },
};

let calls: Call[];
/**
 * Returns the top-level keys to replace in `reply`, or undefined for a status 500. The overlay is
 * shallow: a `product` given here replaces the whole product.
 */
let answer: (call: Call) => object | undefined;

/** Each test gets new shops, because controllers cache their replies and boxes outlive a test. */
let turn = 0;
const shops = { goods: goodsShop, video: videoShop };
type Kind = keyof typeof shops;
/**
 * In the third test the goods shop gets "goods3" as both `directory` and `id`. Calls within one
 * test return different objects with the same ids.
 */
const shopOf = (kind: Kind, directory = kind + turn) => ({
  ...shops[kind],
  directory,
  id: directory,
});
/**
 * The result of the link is dropped, so a test has to wait for something on the new page before it
 * goes on.
 */
const open = (kind: Kind, route: string) =>
  void KivRouter.link({ prefix: '' }, `module/${kind}${turn}/${route}`);

beforeAll(async () => {
  await loadPages({ ...goodsShopPages, ...videoShopPages });
  // Registers the directories 0 to 49 of a shop. `turn` is 1 in the first test, so a file with
  // more than 49 tests needs a longer list.
  const template = (kind: Kind, pages: typeof goodsShopPages) =>
    moduleTemplate({
      pages,
      directories: Array.from({ length: 50 }, (_, number) => kind + number),
      instance: async (directory) => shopOf(kind, directory),
    });
  KivRouter.setup({
    templates: [template('goods', goodsShopPages), template('video', videoShopPages)],
  });
  // The stack needs a first page. It belongs to "goods0", which no test uses, as `turn` is raised
  // before the first one.
  pageStack.start('module/goods0/add_comment/p0/false');
}, 120_000);

// `turn` has to rise before `show` renders the stack, so that requests from the page left by the
// previous test don't match the new number and stay out of `calls`.
beforeEach(() => {
  turn++;
  calls = [];
  answer = () => ({});
  vi.stubGlobal('fetch', async (url: string, { body }: RequestInit) => {
    // Takes the segment after the module's own, with or without "general/" before it:
    // "/api/app/x/shopGeneral" gives "shopGeneral".
    const [, endpoint = ''] = /api\/app\/(?:general\/)?\w+\/(\w+)/.exec(url) ?? [];
    const call = { endpoint, body: String(body) };
    // The previous test's page is shown until this test has opened its own.
    if (new RegExp(`/(goods|video)${turn}/`).test(url)) calls.push(call);
    // Runs after the call is recorded, so an `answer` that reads `calls.length` sees 1 during the
    // first request.
    const changes = answer(call);
    return changes ? Response.json({ ...reply, ...changes }) : new Response('', { status: 500 });
  });
  vi.spyOn(console, 'error').mockImplementation(() => {});
  show(<PageStackView stack={pageStack} waiting={null} failed={() => null} />);
});

afterEach(() => vi.unstubAllGlobals());

const button = (name: string | RegExp) => page.getByRole('button', { name });
const expectAlert = (text: string) =>
  expect.element(page.getByRole('alert')).toHaveTextContent(text);
/**
 * The bodies sent to one endpoint, in the order of the calls.
 */
const sentTo = (wanted: string) =>
  calls.filter(({ endpoint }) => endpoint === wanted).map(({ body }) => body);

/**
 * These pieces of JSON follow the key order of `ShopReq` and leave out the outer braces, which the
 * test adds. Parts that are undefined there vanish in JSON, whereas `categoriesWithProducts` is
 * sent with every request.
 */
const always = '"categoriesWithProducts":{}';
const withSetting = `"setting":{},${always}`;
const offers = `"specialProducts":{},${always}`;
const under = (id: string) => `"categories":{"parentCatId":"${id}"}`;
const ofCategory = `${under('c1')},"oneCategory":{"catId":"c1"}`;
const list = (limit: number, id = '') =>
  `{"page":1,"limit":${limit},"catId":"${id}","filter":null,"sort":{"date":-1},"search":null}`;
const home = `${withSetting},${under('')},"products":${list(10)}`;
const one = '"product":{"productId":"p1","userId":""}';
const comments = `${one},"commentOfProduct":{"page":1,"limit":20,"productId":"p1"}`;

// A row holds the shop, the route and the bodies in the order they are sent. Two bodies mean two
// requests: the home page, for example, asks for its offers separately.
test.each<[Kind, string, string[]]>([
  ['goods', 'main', [home, offers]],
  ['video', 'main', [`${home},"freeProducts":${list(10)}`, offers]],
  ['goods', 'category/c1/x/true', [`${withSetting},${ofCategory},"products":${list(20, 'c1')}`]],
  ['goods', 'sub_category/c1/true', [`${withSetting},${ofCategory},"products":${list(5, 'c1')}`]],
  ['goods', 'category_list', [`${always},${under('')}`]],
  ['goods', 'sub_category_list/c1/x', [`${always},${ofCategory}`]],
  ['video', 'sub_category_list/c1/x', [`${always},${under('c1')}`]],
  ['goods', 'last_products', [`${always},"products":${list(20)}`]],
  ['video', 'last_products', [`${withSetting},"products":${list(20)}`]],
  ['video', 'free_products', [`${withSetting},"freeProducts":${list(20)}`]],
  ['goods', 'special', [`"specialProducts":{},${withSetting}`]],
  ['video', 'special', [offers]],
  ['video', 'product/p1', [`${withSetting},${one}`, `${always},${one}`]],
  ['goods', 'product_desc/p1', [`${always},${one}`]],
  ['goods', 'comments_tab/p1', [`${withSetting},${comments}`]],
  ['goods', 'comment/p1', [`${always},${comments}`]],
])('the %s shop sends the exact requests for %s', async (kind, route, bodies) => {
  open(kind, route);
  await expect.poll(() => sentTo('shopGeneral')).toEqual(bodies.map((body) => `{${body}}`));
});

test('every page of a category carries the filter, and only a successful refresh drops it', async () => {
  const queries = () => sentTo('shopGeneral').map((body) => JSON.parse(body).products);
  // As many products as the category requests per page, so that a second page can follow. The ids
  // differ because lists know their items by id.
  const fullPage = () =>
    Array.from({ length: 20 }, () => ({ ...product, id: crypto.randomUUID() }));
  open('goods', 'category/c1/x/false');
  await button('مرتب سازی').click();
  await page.getByText('ارزان ترین').click();
  await button('اعمال فیلتر').click();
  await button('جستجوی پیشرفته').click();
  // The name matches the upper handle of the price range. One press of the arrow key takes it from
  // 900 to 880, the `max` expected below.
  const highest = page.getByRole('slider', { name: /، تا/ });
  await expect.element(highest).toBeInTheDocument();
  highest.element().focus();
  await userEvent.keyboard('{ArrowDown}');
  // Set before the filter is applied, so that the filtered first page is already a full one.
  answer = () => ({ products: fullPage() });
  await button('اعمال فیلتر').click();
  await expect.element(button('ارزان ترین')).toBeVisible();
  // Gets the state that the open page uses, although `shopOf` builds a new shop object: the page 2
  // requested through it carries the filter chosen on the page.
  const state = categoryState(shopOf('goods'), 'c1');
  await state.list.getNextPage();
  const filter = { price: { min: 100, max: 880 }, sort: 'cheap' };
  // The four queries are the first visit, the sort alone with the full price range of the setting,
  // sort and price together, and the next page.
  expect(queries()).toMatchObject([
    { page: 1, filter: null },
    { page: 1, filter: { price: { min: 100, max: 900 }, sort: 'cheap' } },
    { page: 1, filter, sort: { date: -1 } },
    { page: 2, filter },
  ]);

  // After a failed refresh the button still names the chosen sort. After the successful one below
  // it has its neutral label again, and the last query has no filter.
  answer = () => undefined;
  await state.refresh();
  await expect.element(button('ارزان ترین')).toBeVisible();
  answer = () => ({});
  await state.refresh();
  await expect.element(button('مرتب سازی')).toBeVisible();
  expect(queries().at(-1)).toMatchObject({ page: 1, filter: null });
});

test('offers that end reload once, even if the panel goes on listing them', async () => {
  // Two offers end at the same moment, which must cause one reload and not two. The third runs on
  // for 100 seconds and serves as a clock.
  const special = (timer: number) => [
    { ...product, timer },
    { ...product, id: 'p2', timer },
    { ...product, id: 'p3', timer: 100 },
  ];
  // The first reply gives the two offers one second, and later replies give them 0, as a panel
  // does that still lists ended offers.
  answer = () => ({ specialProducts: { special: special(calls.length > 1 ? 0 : 1) } });
  open('video', 'special');
  await expect.poll(() => calls.length, { timeout: 10_000 }).toBe(2);
  const running = page.getByRole('timer').last();
  // The reload restarts the third offer at 100 seconds, or 01:40. Waiting until it shows 01:37 or
  // less leaves over two seconds in which a wrong further reload would be recorded.
  await expect.element(running, { timeout: 10_000 }).toHaveTextContent(/۰۱ : ۳[۰-۷]$/);
  // Unlike the first request, the reload also asks for the setting.
  expect(sentTo('shopGeneral')).toEqual([`{${offers}}`, `{"specialProducts":{},${withSetting}}`]);
});

test('offers are requested at each visit, not on a return, and outlast a failure until one ends', async () => {
  const timer = page.getByRole('timer');
  answer = () => ({ specialProducts: { special: [{ ...product, timer: 100 }] } });
  open('video', 'special');
  await expect.element(timer).toBeVisible();
  open('video', 'add_comment/p1/false');
  await expect.element(timer).not.toBeInTheDocument();
  // Going back must not send a request. The count of 2 below is made up of the two times that the
  // offers were opened.
  pageStack.pop();
  await expect.element(timer).toBeVisible();
  answer = () => undefined;
  open('video', 'special');
  await expect.poll(() => calls.length).toBe(2);
  await expect.element(timer).toBeVisible();
  // Moves the clock past the end of the 100-second offer. Only `Date` is faked, so real timers go
  // on driving the page and the polling.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 100_000 });
  onTestFinished(() => void vi.useRealTimers());
  await expect.element(button('تلاش دوباره')).toBeVisible();
});

test("a tapped product shows the card's data while its request fails, and can be retried", async () => {
  open('goods', 'last_products');
  await expect.element(button(/ماگ آبی/)).toBeVisible();
  answer = () => undefined;
  await button(/ماگ آبی/).click();
  // Title and price come from the tapped card, 1500 being shown in Persian digits, and the error
  // follows them. The cart button has to wait for the real reply.
  await expect.element(page.getByRole('article')).toHaveTextContent(/ماگ آبی.*۱٬۵۰۰ تومان.*خطا/);
  await expect.element(button('افزودن به سبد خرید')).not.toBeInTheDocument();
  answer = () => ({});
  await button('تلاش دوباره').click();
  await expect.element(button('افزودن به سبد خرید')).toBeVisible();
});

test('a refresh of a product resets the variant, and a bought video loses its cart button', async () => {
  // Pulls the page down by 200 pixels, which triggers its refresh.
  const refresh = () => swipe({ x: 30, y: 100 }, { x: 30, y: 300 });
  const sizes = [{ id: 's1', title: 'اندازه', details: ['کوچک', 'بزرگ'] }];
  answer = () => ({ product: { ...product, property: sizes } });
  open('goods', 'product/p1');
  await page.getByText('بزرگ').click();
  await refresh();
  // The first text, "کوچک", is the default choice, so seeing it checked again shows that the
  // tapped "بزرگ" was dropped.
  await expect.element(page.getByRole('radio', { name: 'کوچک' })).toBeChecked();

  open('video', 'product/p1');
  await expect.element(button('افزودن به سبد خرید')).toBeVisible();
  await expect.element(page.getByText('هیچ ویدئویی وجود ندارد')).toBeVisible();
  answer = () => ({ product: { ...product, userPurchasedItem: true } });
  await refresh();
  await expect.element(button('افزودن به سبد خرید')).not.toBeInTheDocument();
});

test("an app store's gateway allows one product in the cart", async () => {
  // Echoes the requested id, so that p1 and p2 arrive as different products. A body without a
  // `product` part would throw here.
  answer = ({ body }) => ({
    setting: { gateways: { myket: { use: '1' } } },
    product: { ...product, id: JSON.parse(body).product.productId },
  });
  // The first product is added and the second refused, so the cart button shows one item in both
  // rounds.
  for (const [id, message] of [
    ['p1', 'این محصول به سبد خرید شما اضافه شد'],
    ['p2', 'امکان افزودن بیش از یک محصول'],
  ] as const) {
    open('video', `product/${id}`);
    await button('افزودن به سبد خرید').click();
    await expectAlert(message);
    await expect.element(button('سبد خرید، 1 کالا')).toBeVisible();
  }
});

test('a product is kept between visits, until a payment may have changed it', async () => {
  // Opens the product, leaves it for the comment form and returns the number of product requests
  // so far, without those for comments.
  const visit = async () => {
    open('goods', 'product/p1');
    await expect.element(button('افزودن به سبد خرید')).toBeVisible();
    open('goods', 'add_comment/p1/false');
    await expect.element(button('ایجاد نظر').last()).toBeVisible();
    // Without this wait, the next visit could find the cart button of the page that is still
    // leaving.
    await expect.element(button('افزودن به سبد خرید')).not.toBeInTheDocument();
    return calls.filter(({ body }) => !body.includes('commentOfProduct')).length;
  };
  expect([await visit(), await visit()]).toEqual([1, 1]);
  // Stands in for a payment. The count rises from 1 to 2 on the next visit and stays there on the
  // one after.
  dropUserState(shopOf('goods'));
  expect([await visit(), await visit()]).toEqual([2, 2]);
});

test('a comment can be written while the others fail to load', async () => {
  // Fails the requests for comments and lets the product itself load.
  answer = ({ body }) => (body.includes('commentOfProduct') ? undefined : {});
  open('goods', 'product/p1');
  await expect.element(button('تلاش دوباره')).toBeVisible();
  await expect.element(button('ایجاد نظر')).toBeVisible();
});

async function writeComment(kind: Kind, route: string) {
  // The form may look like the page before it. Waiting for a new top page, and then for exactly
  // two text boxes, makes sure that the new form is the one filled in.
  const before = pageStack.top;
  open(kind, route);
  await expect.poll(() => pageStack.top).not.toBe(before);
  await expect.poll(() => page.getByRole('textbox').elements()).toHaveLength(2);
  await page.getByRole('textbox', { name: /^نام/ }).fill('سارا');
  await page.getByRole('textbox', { name: /متن نظر/ }).fill('عالی بود');
}

test.each<Kind>(['goods', 'video'])('a buyer rates a product of the %s shop once', async (kind) => {
  const stars = page.getByRole('slider');
  const send = () => button('ایجاد نظر').click();
  const sendAndLeave = async () => {
    const form = pageStack.top;
    await send();
    await expect.poll(() => pageStack.top).not.toBe(form);
    await expectAlert('نظر شما با موفقیت ثبت شد');
  };
  // Puts a page beneath the form, to which a sent form can return.
  open(kind, 'category_list');
  await expect.element(button('ماگ')).toBeVisible();
  await writeComment(kind, 'add_comment/p1/true');
  // Sent with the stars untouched, so the buyer is asked for a rating and nothing is stored yet.
  await send();
  await expectAlert('به محصول خریداری شده ی خود امتیاز دهید');

  // The comment is stored but the vote fails, so the retry sends only the vote.
  answer = ({ endpoint }) => ({ status: endpoint === 'add' ? 'success' : 'error' });
  await stars.fill('4');
  await send();
  await expectAlert('لطفا دوباره تلاش کنید');
  answer = () => ({ status: 'success' });
  await sendAndLeave();
  const vote = '{"vote":{"productId":"p1","vote":"4.0"}}';
  // The failed vote and its retry make two identical requests, but the comment was sent once. The
  // 4 stars go out as the string "4.0".
  expect(sentTo('addVote')).toEqual([vote, vote]);
  expect(sentTo('add')).toEqual([
    '{"comment":{"refId":"p1","comment":"عالی بود","username":"سارا","userId":""}}',
  ]);

  // A second comment on the same product finds the stars locked at 4. It adds one to the comments,
  // 2 in all, and nothing to the votes.
  await writeComment(kind, 'add_comment/p1/true');
  await expect.element(stars).toBeDisabled();
  await expect.element(stars).toHaveValue('4');
  await sendAndLeave();
  expect([sentTo('add').length, sentTo('addVote').length]).toEqual([2, 2]);

  // The lock belongs to the product: p2 starts at 0 and can be rated.
  await writeComment(kind, 'add_comment/p2/true');
  await expect.element(stars).toBeEnabled();
  await expect.element(stars).toHaveValue('0');
});
