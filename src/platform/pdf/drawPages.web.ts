import type { PdfPage } from './writePdf.web';

/** Pixels for each point: sharp enough to print. */
const SCALE = 2;

type Size = { width: number; height: number };

function withoutScripts(html: string): string {
  const content = new DOMParser().parseFromString(html, 'text/html');
  for (const script of content.querySelectorAll('script')) script.remove();
  return `<!doctype html>${content.documentElement.outerHTML}`;
}

/** Lays the document out in a frame, which would run no scripts either. */
async function layOut(html: string, { width, height }: Size): Promise<HTMLIFrameElement> {
  const frame = document.createElement('iframe');
  frame.setAttribute('sandbox', 'allow-same-origin');
  frame.setAttribute('aria-hidden', 'true');
  frame.style.cssText = `position:fixed;top:0;left:-10000px;border:0;width:${width}px;height:${height}px`;
  frame.srcdoc = withoutScripts(html);
  const loaded = new Promise((resolve) => {
    frame.onload = resolve;
  });
  document.body.append(frame);
  await loaded;
  return frame;
}

/** An SVG picture can hold a laid-out document, as long as nothing in it has to be fetched. */
function toPicture(content: Document, { width }: Size, height: number): Promise<HTMLImageElement> {
  const markup = new XMLSerializer().serializeToString(content.documentElement);
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">` +
    `<foreignObject width="100%" height="100%">${markup}</foreignObject></svg>`;
  return new Promise((resolve, reject) => {
    const image = new Image(width, height);
    image.onload = () => resolve(image);
    image.onerror = () => reject(new Error('The document could not be drawn'));
    image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
  });
}

async function drawPage(picture: HTMLImageElement, size: Size, top: number): Promise<PdfPage> {
  const pixels = { width: Math.round(size.width * SCALE), height: Math.round(size.height * SCALE) };
  const canvas = new OffscreenCanvas(pixels.width, pixels.height);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser can not draw');
  context.fillStyle = '#fff';
  context.fillRect(0, 0, pixels.width, pixels.height);
  context.scale(SCALE, SCALE);
  context.drawImage(picture, 0, -top);
  const blob = await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.9 });
  return { jpeg: new Uint8Array(await blob.arrayBuffer()), pixels };
}

export async function drawPages(html: string, size: Size): Promise<PdfPage[]> {
  const frame = await layOut(html, size);
  try {
    const content = frame.contentDocument;
    if (!content) throw new Error('The document could not be laid out');
    const height = Math.max(size.height, content.documentElement.scrollHeight);
    const picture = await toPicture(content, size, height);
    const pages: PdfPage[] = [];
    for (let top = 0; top < height; top += size.height) {
      pages.push(await drawPage(picture, size, top));
    }
    return pages;
  } finally {
    frame.remove();
  }
}
