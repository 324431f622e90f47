/*
 * Writes up to two facts as one text of at most two lines, each between its own marks.
 */
import type { ReactNode } from 'react';
import { Typography } from '@/design-system/Typography/Typography';
import { getTextMarks } from '@/utils/keepLeftToRight';
import { keepTogether } from '@/utils/keepTogether';

type Props = { children: ReactNode; more?: string };

/** A line of facts about the request: one part, or two side by side. */
export function InfoLine({ children, more }: Props) {
  const { start, open, close } = getTextMarks();
  // Past this point at least one part exists. The divider needs both: "A" and "B" give "A | B",
  // while "B" alone stays "B".
  if (!children && !more) return null;
  return (
    <Typography appearance="tertiary" numberOfLines={2}>
      {start}
      {open}
      {typeof children === 'string' ? keepTogether(children) : children}
      {close}
      {more ? `${children ? ' | ' : ''}${open}${keepTogether(more)}${close}` : null}
    </Typography>
  );
}
