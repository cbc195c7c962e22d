import { Fault } from './fault';

/** Asks for a file. An error, or a web page in place of the file, is a fault. */
export async function fetchFile(url: string, signal?: AbortSignal): Promise<Response> {
  const reply = await fetch(url, { signal });
  if (!reply.ok) throw new Fault('server', `HTTP status ${reply.status}`);
  const type = reply.headers.get('Content-Type') ?? '';
  if (type.startsWith('text/html'))
    throw new Fault('server', 'A web page came instead of the file.');
  return reply;
}
