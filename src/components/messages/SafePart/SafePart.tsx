import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/core/errors/ErrorBoundary';

type Props = {
  /** The record that is drawn: a fresh one is tried again. */
  subject?: unknown;
  draw: () => ReactNode;
};

const Drawn = ({ draw }: Pick<Props, 'draw'>) => draw();

/** A row, card or section that is left out when its record can't be drawn. */
export const SafePart = ({ subject, draw }: Props) => (
  <ErrorBoundary source="Raziziru Part" subject={subject} fallback={() => null}>
    <Drawn draw={draw} />
  </ErrorBoundary>
);
