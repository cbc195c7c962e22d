/*
 * Answers the app's API, media and bank requests over HTTP on the loopback address, keeping its
 * state in memory. A request passes through `answer`, which handles CORS, control calls and
 * injected troubles before it looks up an endpoint by address. The stores, accounts, bank and
 * uploads are created once per start and handed to the endpoint groups that must share them. Code
 * on the way may throw a `Refusal` to end the request with its own status; another error becomes a
 * 500.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { gzipSync } from 'node:zlib';
import { readSettings } from '../scripts/settings.ts';
import { findTarget } from './address.ts';
import { Bank } from './bank.ts';
import { Accounts } from './content/accounts.ts';
import { goodsStock } from './content/shop/goods.ts';
import { Store } from './content/shop/store.ts';
import { videoStock } from './content/shop/videos.ts';
import type { Endpoints } from './endpoint.ts';
import { sendMedia } from './media.ts';
import { aboutEndpoints } from './modules/about.ts';
import { accountEndpoints } from './modules/account.ts';
import { albumEndpoints } from './modules/album.ts';
import { blogEndpoints } from './modules/blog.ts';
import {
  expectViewer,
  goodsCheckoutEndpoints,
  videoCheckoutEndpoints,
} from './modules/checkout.ts';
import { galleryEndpoints } from './modules/gallery.ts';
import { menuEndpoints } from './modules/menu.ts';
import { pollEndpoints } from './modules/poll.ts';
import { shopEndpoints } from './modules/shop.ts';
import { supportEndpoints } from './modules/support.ts';
import { upgradeEndpoints } from './modules/upgrade.ts';
import { Refusal } from './refusal.ts';
import { type Trouble, Troubles } from './trouble.ts';
import { uploads } from './uploads.ts';

export interface PanelOptions {
  /** 0 takes any free port. */
  port: number;
  /**
   * Gets a line for each endpoint reply and each failure; the account endpoints write to it as
   * well.
   */
  log?: (line: string) => void;
}

export interface Panel {
  /**
   * Has no slash at the end, so callers append a path such as `/control`.
   */
  url: string;
  /** Delays or fails the next matching calls; see `Trouble`. */
  trouble(trouble: Trouble): void;
  stop(): Promise<void>;
}

const cors = {
  'Access-Control-Allow-Origin': '*',
  'Timing-Allow-Origin': '*',
};

/**
 * A JSON content type makes browsers ask first, so `Content-Type` has to be allowed here. The
 * answer may be kept for 7200 seconds, which is two hours.
 */
const preflight = {
  'Access-Control-Allow-Methods': 'GET, POST, DELETE',
  'Access-Control-Allow-Headers': 'Content-Type',
  'Access-Control-Max-Age': '7200',
};

/** Starts a panel with fresh content: votes and comments last until it stops. */
export async function startPanel({ port, log = console.log }: PanelOptions): Promise<Panel> {
  const { VITE_APP_TOKEN: token = '', VITE_VIP_ROLE_ID: vipRoleId = '' } =
    readSettings('development');
  const troubles = new Troubles();
  const accounts = new Accounts(vipRoleId);
  const bank = new Bank();
  // The upload endpoints and `sendMedia` share this map, which lets an uploaded file be fetched
  // again under `/media/`.
  const uploaded = new Map<string, Buffer>();
  const upload = { 'uploads/single': uploads(uploaded) };
  // The same store goes to the shop and the checkout endpoints, so both work on one stock. Videos
  // have a separate one.
  const goods = new Store(goodsStock());
  const videos = new Store(videoStock());
  // The keys are the first part of an endpoint's address: `Blog/blogGeneral/...` looks in `Blog`.
  // Where groups are spread together, a later one replaces an equal name.
  const modules: Record<string, Endpoints> = {
    Blog: blogEndpoints(),
    AlbumMusic: albumEndpoints(),
    Menu: menuEndpoints(),
    Shopping: { ...shopEndpoints(goods), ...goodsCheckoutEndpoints(goods, bank) },
    VideoShop: { ...shopEndpoints(videos), ...videoCheckoutEndpoints(videos, bank) },
    LoginRegister: {
      ...accountEndpoints(accounts, log),
      ...upgradeEndpoints(accounts, bank),
      ...upload,
    },
    Support: { ...supportEndpoints(accounts), ...upload },
    Polling: pollEndpoints(),
    GalleryOnline: galleryEndpoints(),
    AboutUs: aboutEndpoints(),
  };

  async function answer(request: IncomingMessage, response: ServerResponse): Promise<unknown> {
    const { method = '', url = '', headers } = request;
    // Set before anything can throw, so that a page on another origin can read refusals too.
    for (const [name, value] of Object.entries(cors)) response.setHeader(name, value);
    if (method === 'OPTIONS') return response.writeHead(204, preflight).end();
    const body = await readBody(request);
    // Comes before the troubles, so that a trouble matching many addresses cannot block the call
    // that clears it.
    if (url === '/control') return send(response, 200, control(method, body, troubles));
    // A true result means the request has been dealt with, and nothing more may be sent.
    if (await troubles.apply(url, response)) return;
    // Must stay above the general media line, which would otherwise send the clip before the
    // viewer is checked.
    if (url.startsWith('/media/clip.mp4?')) expectViewer(url, token, accounts);
    if (url.startsWith('/media/')) return sendMedia(request, response, uploaded);
    if (url.startsWith('/bank/')) return bank.serve(request, response);
    const { name, moduleId, query, endpoint } = findTarget(url, token, modules);
    const reply = await endpoint({ method, headers, body, moduleId, query });
    log(`200 ${name}`);
    send(response, 200, reply);
  }

  const server = createServer((request, response) =>
    answer(request, response).catch((error: unknown) => {
      const status = error instanceof Refusal ? error.status : 500;
      const message = error instanceof Refusal ? error.message : String(error);
      // A pay request's query holds the buyer's details.
      const path = request.url?.split('?')[0]?.replace(token, 'TOKEN');
      log(`${status} ${request.method} ${path}: ${message}`);
      send(response, status, { error: message });
    }),
  );
  // Without the error handler, a port already in use would leave the promise pending instead of
  // rejecting it.
  await new Promise<void>((resolve, reject) =>
    server.once('error', reject).listen(port, '127.0.0.1', resolve),
  );
  // Built after listening has begun, because with port 0 the real port is not known earlier.
  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    trouble: (trouble) => troubles.add(trouble),
    stop: () => {
      // `close` waits for open connections, and clients keep theirs alive, so these are ended
      // first.
      server.closeAllConnections();
      return new Promise((resolve) => server.close(() => resolve()));
    },
  };
}

/**
 * Collects the whole body in memory; a request without one gives an empty buffer.
 */
async function readBody(request: IncomingMessage): Promise<Buffer<ArrayBuffer>> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  return Buffer.concat(chunks);
}

/** Sends JSON, expanding the content's media paths to absolute URLs. */
function send(response: ServerResponse, status: number, reply: unknown): void {
  const { host, 'accept-encoding': encodings = '' } = response.req.headers;
  const text = JSON.stringify(reply).replaceAll('/media/', `http://${host}/media/`);
  const zipped = encodings.includes('gzip');
  response.setHeader('Content-Type', 'application/json; charset=utf-8');
  if (zipped) response.setHeader('Content-Encoding', 'gzip');
  response.writeHead(status).end(zipped ? gzipSync(text) : text);
}

function control(method: string, body: Buffer, troubles: Troubles): unknown {
  // DELETE drops all troubles; other methods add the one in the body, which must be JSON because a
  // parse error ends in a 500.
  if (method === 'DELETE') troubles.clear();
  else troubles.add(JSON.parse(body.toString()));
  return { status: 'success' };
}
