import { expectFile, TELLING_LENGTH } from './expectFile';
import { transfer } from './transfers';

/** In ms. As long as any other request may take for its whole response. */
const LONGEST_SILENCE = 30_000;

/** The phone's types don't know `ReadableStream`. */
type Body = { getReader: () => { read: () => Promise<{ done: boolean; value?: Uint8Array }> } };

type Answer = {
  ok: boolean;
  status: number;
  headers: { get: (name: string) => string | null };
  body: Body | null;
};

function join(pieces: readonly Uint8Array[]): Uint8Array<ArrayBuffer> {
  const whole = new Uint8Array(pieces.reduce((size, { length }) => size + length, 0));
  let start = 0;
  for (const piece of pieces) {
    whole.set(piece, start);
    start += piece.length;
  }
  return whole;
}

/**
 * Downloads a file. A large one may take long on a slow line, so there is no limit for the whole
 * download: it fails when nothing has arrived for half a minute.
 */
export const fetchFile = (address: string, ask: (signal: AbortSignal) => Promise<Answer>) =>
  transfer(async () => {
    const controller = new AbortController();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(() => controller.abort(), LONGEST_SILENCE);
    };
    try {
      wait();
      const answer = await ask(controller.signal);
      if (!answer.ok) throw new Error(`Download failed with status ${answer.status}`);
      const pieces: Uint8Array[] = [];
      const reader = answer.body?.getReader();
      for (let next = await reader?.read(); next?.value; next = await reader?.read()) {
        pieces.push(next.value);
        wait();
      }
      const bytes = join(pieces);
      const mimeType = answer.headers.get('content-type') ?? '';
      const beginning = String.fromCharCode(...bytes.subarray(0, TELLING_LENGTH));
      expectFile(address, mimeType, beginning);
      return { bytes, mimeType };
    } finally {
      clearTimeout(timer);
    }
  });
