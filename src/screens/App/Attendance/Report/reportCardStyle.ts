/*
 * Spacing and outline shared by the report cards; `outlinedBox` comes last, so its values win over
 * those above it.
 */
import { outlinedBox } from '@/design-system/layout/outlinedBox';

export const reportCardStyle = {
  gap: 12,
  padding: 16,
  ...outlinedBox,
} as const;
