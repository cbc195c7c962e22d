import { takeEarlyReply } from './earlyReply';

/** A reply that has been read to its end. */
interface Reply {
  status: number;
  statusText: string;
  text: string;
}

/** Sends a request and reads the reply. Rejects once nothing has arrived for `silenceMs`. */
export function exchange(url: string, request: RequestInit, silenceMs: number): Promise<Reply> {
  const aborter = new AbortController();
  return new Promise((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout>;
    const giveUp = () => {
      // The packed app sends requests natively, which ignores the abort signal.
      reject(new Error(`nothing arrived for ${silenceMs / 1000} s`));
      aborter.abort();
    };
    const onData = () => {
      clearTimeout(timer);
      timer = setTimeout(giveUp, silenceMs);
    };
    onData();
    const pending = takeEarlyReply(url) ?? fetch(url, { ...request, signal: aborter.signal });
    read(pending, onData)
      .finally(() => clearTimeout(timer))
      .then(resolve, reject);
  });
}

async function read(pending: Promise<Response>, onData: () => void): Promise<Reply> {
  const { body, status, statusText } = await pending;
  const reader = body?.getReader();
  const decoder = new TextDecoder();
  let text = '';
  for (let chunk = await reader?.read(); chunk?.value; chunk = await reader?.read()) {
    onData();
    text += decoder.decode(chunk.value, { stream: true });
  }
  return { status, statusText, text: text + decoder.decode() };
}
