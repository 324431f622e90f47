/*
 * Wraps one part of a pay record in a titled section and passes the query and placeholder on to
 * RecordPart. The children double as the signal for content: falsy children mean there is nothing
 * to show.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  RecordPart,
  type RecordPartProps,
} from '@/components/frames/EmployeeRecordScreen/RecordPart';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';

/**
 * The callback and its label belong together: the button has an icon and no text, so openAllLabel
 * is its accessible name.
 */
type Props = RecordPartProps & {
  title: string;
  onOpenAll?: () => void;
  openAllLabel?: string;
  /** Without children, the section is hidden once its query has loaded. */
  children: ReactNode;
};

/** A section about an employee's pay, with its loading and error states. */
export function PaySection({ title, onOpenAll, openAllLabel, children, ...part }: Props) {
  const { query } = part;
  // A section without children stays while its first load runs or has failed, so the placeholder
  // or the error has a place. After a successful load with nothing to show, the title disappears
  // too.
  if (!children && !query.isLoading && !query.isLoadingError) return null;
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Typography variant="titleMedium" style={styles.title}>
          {title}
        </Typography>
        {children && onOpenAll && !query.isLoading ? (
          <Button
            variant="tertiary"
            iconLeading={IconEnum.ChevronRight}
            flipIconLeadingForRTL
            accessibilityLabel={openAllLabel}
            onPress={onOpenAll}
          />
        ) : null}
      </View>
      <RecordPart {...part}>{children}</RecordPart>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: 24 },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 40, marginBottom: 8 },
  title: { flex: 1 },
});
