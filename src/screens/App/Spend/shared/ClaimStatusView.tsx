/*
 * Turns a status into a badge whose colours come from a fixed table and whose text comes from the
 * caller.
 */
import { Badge, type BadgeProps } from '@/design-system/Badge/Badge';

type Look = Pick<BadgeProps, 'variant' | 'appearance'>;

/**
 * Keys must be lower case, because the status is lowered before the lookup.
 */
const LOOKS: Record<string, Look> = {
  draft: { variant: 'secondary', appearance: 'info' },
  adjusted: { variant: 'secondary', appearance: 'warning' },
  in_review: { variant: 'primary', appearance: 'info' },
  paid: { variant: 'primary', appearance: 'success' },
  approved: { variant: 'secondary', appearance: 'success' },
  rejected: { variant: 'secondary', appearance: 'danger' },
};

type Props = { statusType?: string; statusTitleI18n: string };

/** The status of a claim or report. */
export function ClaimStatusView({ statusType = '', statusTitleI18n }: Props) {
  // "IN_REVIEW" finds `in_review`. A missing or unlisted status looks like a draft but keeps its
  // own text.
  const look = LOOKS[statusType.toLowerCase()] ?? LOOKS.draft;
  return <Badge {...look} size="m" text={statusTitleI18n} />;
}
