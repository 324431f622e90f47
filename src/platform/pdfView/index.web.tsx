/*
 * Opens the PDF and measures the available area, and renders the pages once both are known. The
 * loader lies over them until one page reports that it is drawn. All pages share one zoom factor
 * and one scrolling element, while each page decides by its distance from the visible area whether
 * to render.
 */
import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { PdfViewComponent, PdfViewProps } from './contract';
import { type OpenedPdf, openPdf, type PageSize } from './openPdf.web';
import { PdfPage } from './PdfPage.web';
import { useZoom } from './useZoom.web';

export const PdfView: PdfViewComponent = ({ loader, ...props }) => {
  const { uri, onLoad, onError } = props;
  // Kept with its address: after `uri` changes, the old document is being closed and must not be
  // rendered again.
  const [pdf, setPdf] = useState<OpenedPdf & { uri: string }>();
  const [view, setView] = useState<PageSize>();
  // The address whose page was drawn, not a flag, so a new `uri` brings the loader back without a
  // reset.
  const [drawn, setDrawn] = useState<string>();
  // Effect events let the parent pass new callbacks on each render without the document being
  // opened again.
  const sayLoaded = useEffectEvent((size: PageSize) => onLoad?.(size));
  const fail = useEffectEvent(onError);

  useEffect(() => {
    const closing = new AbortController();
    openPdf(uri, closing.signal).then(
      (opened) => {
        // Opening may still succeed after the abort, but that document is already being destroyed.
        if (closing.signal.aborted) return;
        setPdf({ ...opened, uri });
        sayLoaded(opened.size);
      },
      (failure) => {
        if (!closing.signal.aborted) fail(failure);
      },
    );
    // Ends a running download and also closes a document that is already open, both on a new `uri`
    // and on unmounting.
    return () => closing.abort();
  }, [uri]);

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setView({ width: layout.width, height: layout.height });

  return (
    <View style={styles.fill} onLayout={measure}>
      {pdf?.uri === uri && view ? (
        <Pages key={uri} {...props} pdf={pdf} view={view} onDrawn={() => setDrawn(uri)} />
      ) : null}
      {drawn === uri ? null : <View style={styles.loader}>{loader}</View>}
    </View>
  );
};

type PagesProps = Omit<PdfViewProps, 'loader'> & {
  pdf: OpenedPdf;
  view: PageSize;
  onDrawn: () => void;
};

/**
 * Keyed by `uri` in the parent, so another document starts unzoomed and at the top. Snapping to
 * pages is switched off while zoomed, because it would pull an enlarged page away from the part
 * being read.
 */
function Pages({ pdf, view, label, isPicture = false, onDrawn, onError }: PagesProps) {
  const scroller = useRef<HTMLDivElement>(null);
  const zoom = useZoom(scroller, !isPicture);
  const { document, size } = pdf;
  const count = isPicture ? 1 : document.numPages;
  return (
    <div
      ref={scroller}
      dir="ltr"
      style={{
        ...SCROLLER,
        ...(isPicture && { overflow: 'hidden', pointerEvents: 'none' }),
        scrollSnapType: zoom > 1 ? 'none' : 'y mandatory',
      }}
    >
      {Array.from({ length: count }, (_page, index) => (
        <PdfPage
          key={index}
          document={document}
          number={index + 1}
          label={count > 1 ? `${label} ${index + 1}/${count}` : label}
          view={view}
          usualSize={size}
          zoom={zoom}
          onDrawn={onDrawn}
          onError={onError}
        />
      ))}
    </div>
  );
}

/** Touches scroll the pages but not the screen behind them; pinching is left to `useZoom`. */
const SCROLLER: CSSProperties = {
  position: 'absolute',
  inset: 0,
  overflow: 'auto',
  overscrollBehavior: 'contain',
  touchAction: 'pan-x pan-y',
  display: 'flex',
  flexDirection: 'column',
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
