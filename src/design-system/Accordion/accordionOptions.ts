/*
 * Names the accordion's sizes, variants and types, with their defaults and the text styles of each
 * size. The size and variant types are derived from the lists, so a new size in the list makes the
 * compiler ask for its row in the text table.
 */
import type { TypographyVariant } from '../Typography/useTypographyVariantStyles';

/**
 * The themed styles loop over this list to create the keys of each size.
 */
export const ACCORDION_SIZE_LIST = ['xs', 's', 'm', 'l'] as const;
export const ACCORDION_VARIANT_LIST = ['outlined', 'borderless'] as const;

export type AccordionSize = (typeof ACCORDION_SIZE_LIST)[number];
export type AccordionVariant = (typeof ACCORDION_VARIANT_LIST)[number];
/** Whether one section may be open at a time, or several. */
export type AccordionType = 'single' | 'multiple';

export const ACCORDION_DEFAULT_SIZE: AccordionSize = 'm';
export const ACCORDION_DEFAULT_VARIANT: AccordionVariant = 'outlined';
export const ACCORDION_DEFAULT_TYPE: AccordionType = 'single';

type TextVariants = Record<'title' | 'description' | 'content', TypographyVariant>;

export const ACCORDION_TEXT_VARIANTS: Record<AccordionSize, TextVariants> = {
  xs: { title: 'labelSmall', description: 'bodySmall', content: 'bodySmall' },
  s: { title: 'titleSmall', description: 'bodySmall', content: 'bodySmall' },
  m: { title: 'titleMedium', description: 'bodyMedium', content: 'bodyMedium' },
  l: { title: 'titleLarge', description: 'bodyLarge', content: 'bodyLarge' },
};
