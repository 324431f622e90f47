import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/core/errors/ErrorBoundary';

type Props = {
  /** The record to render. When it changes after an error, rendering is tried again. */
  subject?: unknown;
  draw: () => ReactNode;
};

const Drawn = ({ draw }: Pick<Props, 'draw'>) => draw();

/**
 * Leaves out a row, card or section that throws while rendering, instead of losing the whole
 * screen.
 */
export const SafePart = ({ subject, draw }: Props) => (
  <ErrorBoundary source="Raziziru Part" subject={subject} fallback={() => null}>
    <Drawn draw={draw} />
  </ErrorBoundary>
);
