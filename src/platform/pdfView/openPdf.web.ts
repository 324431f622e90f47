import type * as Reader from 'pdfjs-dist';

/** The PDF library is not bundled: `scripts/copyPdfReader.ts` copies its files into this folder. */
const FOLDER = '/pdf/';

let reader: Promise<typeof Reader> | undefined;

async function loadReader(): Promise<typeof Reader> {
  const address = `${FOLDER}build/pdf.min.mjs`;
  const loaded: typeof Reader = await import(/* @metro-ignore */ address);
  loaded.GlobalWorkerOptions.workerSrc = `${FOLDER}build/pdf.worker.min.mjs`;
  return loaded;
}

export type OpenedPdf = {
  document: Reader.PDFDocumentProxy;
  /** Of the first page, in points. */
  size: PageSize;
};
export type PageSize = { width: number; height: number };

export function getPageSize(page: Reader.PDFPageProxy): PageSize {
  const { width, height } = page.getViewport({ scale: 1 });
  return { width, height };
}

/** The document is closed when the signal is aborted. */
export async function openPdf(uri: string, signal: AbortSignal): Promise<OpenedPdf> {
  reader ??= loadReader();
  const loading = reader;
  const [{ getDocument }, data] = await Promise.all([
    loading.catch((failure) => {
      // After a failed import, the next PDF tries again.
      if (reader === loading) reader = undefined;
      throw failure;
    }),
    fetch(uri, { signal }).then((answer) => {
      if (!answer.ok) throw new Error(`Download failed with status ${answer.status}`);
      return answer.arrayBuffer();
    }),
  ]);
  signal.throwIfAborted();
  const folder = new URL(FOLDER, location.href).href;
  const task = getDocument({
    data,
    cMapUrl: `${folder}cmaps/`,
    iccUrl: `${folder}iccs/`,
    standardFontDataUrl: `${folder}standard_fonts/`,
    wasmUrl: `${folder}wasm/`,
  });
  signal.addEventListener('abort', () => void task.destroy());
  const document = await task.promise;
  return { document, size: getPageSize(await document.getPage(1)) };
}
