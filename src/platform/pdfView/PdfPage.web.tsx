import type { PDFDocumentProxy } from 'pdfjs-dist';
import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';
import { getPageSize, type PageSize } from './openPdf.web';

type Props = {
  document: PDFDocumentProxy;
  number: number;
  label: string;
  /** Size of the visible area, into which one page fits. */
  view: PageSize;
  /** Size of the first page, assumed for this one until it has loaded. */
  usualSize: PageSize;
  zoom: number;
  onDrawn: () => void;
  onError: (failure: unknown) => void;
};

/** Rendered at the screen's resolution while the page is visible or next to a visible one. */
export function PdfPage({
  document: pdf,
  number,
  label,
  view,
  usualSize,
  zoom,
  onDrawn,
  onError,
}: Props) {
  const sheet = useRef<HTMLDivElement>(null);
  const isNear = useIsNear(sheet);
  const [size, setSize] = useState(usualSize);
  const drawnZoom = useSettled(zoom);
  const sayDrawn = useEffectEvent(onDrawn);
  const fail = useEffectEvent(onError);

  const fit = Math.min(view.width / size.width, view.height / size.height);
  const scale = fit * drawnZoom * devicePixelRatio;
  useEffect(() => {
    const place = sheet.current;
    if (!isNear || !place) return;
    let cancel = () => {};
    let isWanted = true;
    const draw = async () => {
      const page = await pdf.getPage(number);
      const own = getPageSize(page);
      setSize((known) => (known.width === own.width && known.height === own.height ? known : own));
      if (!isWanted) return;
      const viewport = page.getViewport({ scale });
      const canvas = document.createElement('canvas');
      canvas.width = Math.floor(viewport.width);
      canvas.height = Math.floor(viewport.height);
      // No touch may start on the canvas: the next rendering replaces it, and `touchend` would be
      // lost.
      canvas.style.cssText = 'display:block;width:100%;height:100%;pointer-events:none';
      const drawing = page.render({ canvas, viewport });
      cancel = () => drawing.cancel();
      await drawing.promise;
      // The previous canvas stays until the sharper one is complete.
      place.replaceChildren(canvas);
      sayDrawn();
    };
    draw().catch((failure) => {
      if (isWanted) fail(failure);
    });
    return () => {
      isWanted = false;
      cancel();
    };
  }, [pdf, number, scale, isNear]);

  useEffect(() => {
    if (!isNear) sheet.current?.replaceChildren();
  }, [isNear]);

  const width = size.width * fit * zoom;
  const height = size.height * fit * zoom;
  const place = { width: Math.max(view.width, width), height: Math.max(view.height, height) };
  return (
    <div style={{ ...PLACE, ...place }}>
      <div ref={sheet} role="img" aria-label={label} style={{ ...SHEET, width, height }} />
    </div>
  );
}

const PLACE: CSSProperties = {
  flex: 'none',
  display: 'grid',
  placeItems: 'center',
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
};
const SHEET: CSSProperties = { background: '#fff' };

function useIsNear(element: React.RefObject<HTMLElement | null>): boolean {
  const [isNear, setIsNear] = useState(false);
  useEffect(() => {
    const sheet = element.current;
    if (!sheet) return;
    const root = sheet.parentElement?.parentElement;
    const observer = new IntersectionObserver(
      (entries) => setIsNear(entries.at(-1)?.isIntersecting ?? false),
      { root, rootMargin: '100%' },
    );
    observer.observe(sheet);
    return () => observer.disconnect();
  }, [element]);
  return isNear;
}

/** While somebody zooms, the canvas is only stretched; the page is rendered again afterwards. */
function useSettled(value: number): number {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), 150);
    return () => clearTimeout(timer);
  }, [value]);
  return settled;
}
