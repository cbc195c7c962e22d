import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { findTarget } from './address.ts';
import type { Endpoints } from './endpoint.ts';
import { sendMedia } from './media.ts';
import { blogEndpoints } from './modules/blog.ts';
import { menuEndpoints } from './modules/menu.ts';
import { Refusal } from './refusal.ts';
import { type Trouble, Troubles } from './trouble.ts';

export interface PanelOptions {
  /** 0 takes any free port. */
  port: number;
  /** The app token that every address must end with. */
  token: string;
  log?: (line: string) => void;
}

export interface Panel {
  url: string;
  /** Makes the next calls slow or fail; see Trouble. */
  trouble(trouble: Trouble): void;
  stop(): Promise<void>;
}

const cors = {
  'Access-Control-Allow-Origin': '*',
  'Timing-Allow-Origin': '*',
};

const preflight = {
  'Access-Control-Allow-Methods': 'GET, POST',
  'Access-Control-Allow-Headers': 'Content-Type',
  'Access-Control-Max-Age': '7200',
};

/** Starts a panel with fresh content: votes and comments last until it stops. */
export async function startPanel({ port, token, log = console.log }: PanelOptions): Promise<Panel> {
  const troubles = new Troubles();
  const modules: Record<string, Endpoints> = { Blog: blogEndpoints(), Menu: menuEndpoints() };

  async function answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { method = '', url = '', headers } = request;
    for (const [name, value] of Object.entries(cors)) response.setHeader(name, value);
    if (method === 'OPTIONS') return void response.writeHead(204, preflight).end();
    if (url.startsWith('/media/')) return sendMedia(request, response);
    const body = await readBody(request);
    if (url === '/control') return void send(response, 200, control(method, body, troubles));
    const trouble = troubles.take(url);
    await wait(trouble?.delay);
    if (trouble?.body !== undefined)
      return void response.writeHead(trouble.status ?? 200).end(trouble.body);
    if (trouble?.status) throw new Refusal(trouble.status, 'told to fail');
    const target = findTarget(url, token, modules);
    const reply = await target.endpoint({ method, headers, body, moduleId: target.moduleId });
    log(`200 ${target.name}`);
    send(response, 200, reply, `http://${headers.host}`);
  }

  const server = createServer((request, response) =>
    answer(request, response).catch((error: unknown) => {
      const status = error instanceof Refusal ? error.status : 500;
      const message = error instanceof Refusal ? error.message : String(error);
      log(`${status} ${request.method} ${request.url?.replace(token, 'TOKEN')}: ${message}`);
      send(response, status, { error: message });
    }),
  );
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, resolve));
  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    trouble: (trouble) => troubles.add(trouble),
    stop: () => {
      server.closeAllConnections();
      return new Promise((resolve) => server.close(() => resolve()));
    },
  };
}

async function readBody(request: IncomingMessage): Promise<Buffer> {
  const pieces: Buffer[] = [];
  for await (const piece of request) pieces.push(piece);
  return Buffer.concat(pieces);
}

/** Content names its pictures and files by path; the app gets whole addresses. */
function send(response: ServerResponse, status: number, reply: unknown, origin = ''): void {
  const text = JSON.stringify(reply).replaceAll('/media/', `${origin}/media/`);
  response.writeHead(status, { 'Content-Type': 'application/json; charset=utf-8' }).end(text);
}

function control(method: string, body: Buffer, troubles: Troubles): unknown {
  if (method === 'DELETE') troubles.clear();
  else troubles.add(JSON.parse(body.toString()));
  return { status: 'success' };
}
