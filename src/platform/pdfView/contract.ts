import type { ReactElement, ReactNode } from 'react';

export type PdfViewProps = {
  /** A file that was just picked, or an address that may be opened. */
  uri: string;
  /** What the pages are called for those who can't see them. */
  label: string;
  /** Shown until the first page is there. */
  loader: ReactNode;
  /** The first page alone, which stands still like a picture. */
  isPicture?: boolean;
  /** Tells the size of the first page. */
  onLoad?: (size: { width: number; height: number }) => void;
  onError: (failure: unknown) => void;
};

/** The pages of a PDF, one at a time; a double tap or two fingers make them larger. */
export type PdfViewComponent = (props: PdfViewProps) => ReactElement;

/** A small preview needs more than the usual three to be read. */
export const MAX_ZOOM = 5;
