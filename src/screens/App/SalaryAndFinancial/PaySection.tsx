import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RecordQuery } from '@/components/frames/EmployeeRecordScreen/RecordContent';
import { DetailRowSkeleton } from '@/components/lists/DetailRowItem/DetailRowSkeleton';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';

type Props = {
  title: string;
  query: RecordQuery & { data?: unknown };
  /** How many rows it usually has. */
  rows?: number;
  onOpenAll?: () => void;
  openAllLabel?: string;
  /** Nothing leaves the section out. */
  children: ReactNode;
};

/** One part of somebody's pay, in each state of its query. */
export function PaySection({ title, query, rows = 1, onOpenAll, openAllLabel, children }: Props) {
  const hasFailed = query.error && !query.data;
  if (!children && !query.isLoading && !hasFailed) return null;
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Typography variant="titleLarge" style={styles.title}>
          {title}
        </Typography>
        {children && onOpenAll ? (
          <Button
            variant="tertiary"
            iconLeading={IconEnum.ChevronRight}
            flipIconLeadingForRTL
            accessibilityLabel={openAllLabel}
            onPress={onOpenAll}
          />
        ) : null}
      </View>
      {query.isLoading &&
        // biome-ignore lint/suspicious/noArrayIndexKey: placeholders are all alike
        Array.from({ length: rows }, (_, index) => <DetailRowSkeleton key={index} />)}
      {hasFailed ? (
        <LoadFailure isSmall error={query.error} onRetry={() => void query.refetch()} />
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: 24 },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 40, marginBottom: 8 },
  title: { flex: 1 },
});
