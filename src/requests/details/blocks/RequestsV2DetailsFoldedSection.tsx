/*
 * Wraps content in an accordion with a single item, inside the usual section frame. The title goes
 * to the accordion's header instead of the frame, so it stays visible while the content is folded.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AccordionContent } from '@/design-system/Accordion/AccordionContent';
import { AccordionHeader } from '@/design-system/Accordion/AccordionHeader';
import { AccordionItem } from '@/design-system/Accordion/AccordionItem';
import { AccordionRoot } from '@/design-system/Accordion/AccordionRoot';
import { Badge } from '@/design-system/Badge/Badge';
import { RequestsV2DetailsSection } from './RequestsV2DetailsSection';

type Props = {
  title: string;
  /**
   * Zero is shown as a badge too; only an undefined count leaves it out.
   */
  count?: number;
  /**
   * Read as the accordion's default value, so changing it later doesn't open or close the section.
   */
  isOpenAtFirst?: boolean;
  children: ReactNode;
};

/**
 * The root opens the item whose value equals its default, so both have to use this same constant.
 */
const ONLY_ITEM = 'section';

/** A section for details that few people need. It is collapsed by default. */
export function RequestsV2DetailsFoldedSection({
  title,
  count,
  isOpenAtFirst = false,
  children,
}: Props) {
  return (
    <RequestsV2DetailsSection>
      <AccordionRoot
        variant="borderless"
        size="m"
        defaultValue={isOpenAtFirst ? ONLY_ITEM : undefined}
      >
        <AccordionItem value={ONLY_ITEM}>
          <AccordionHeader
            style={styles.aligned}
            title={title}
            trailingSlot={count === undefined ? null : <Badge text={count} />}
          />
          <AccordionContent style={[styles.aligned, styles.content]}>{children}</AccordionContent>
        </AccordionItem>
      </AccordionRoot>
    </RequestsV2DetailsSection>
  );
}

const styles = StyleSheet.create({
  // Aligned with the facts above and below.
  aligned: { paddingHorizontal: 0 },
  content: { gap: 24 },
});
