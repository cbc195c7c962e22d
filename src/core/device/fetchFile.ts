import { Fault } from './fault';

/** Fetches a file. Throws a `Fault` on an error status, or if the server returns an HTML page. */
export async function fetchFile(url: string, signal?: AbortSignal): Promise<Response> {
  const reply = await fetch(url, { signal });
  if (!reply.ok) throw new Fault('server', `HTTP status ${reply.status}`);
  const type = reply.headers.get('Content-Type') ?? '';
  if (type.startsWith('text/html')) throw new Fault('server', 'Expected a file, got an HTML page.');
  return reply;
}
