import type { ReactElement, ReactNode } from 'react';

export type PdfViewProps = {
  /** A file that was just picked, or an address that may be opened. */
  uri: string;
  /** Name of the pages for screen readers. */
  label: string;
  /** Shown until the first page is there. */
  loader: ReactNode;
  /** Shows only the first page, without scrolling and zoom. */
  isPicture?: boolean;
  /** Tells the size of the first page. */
  onLoad?: (size: { width: number; height: number }) => void;
  onError: (failure: unknown) => void;
};

/** The pages of a PDF, one at a time; a double tap or two fingers make them larger. */
export type PdfViewComponent = (props: PdfViewProps) => ReactElement;

/** The library's default of 3 is too little to read a page in a small preview. */
export const MAX_ZOOM = 5;
