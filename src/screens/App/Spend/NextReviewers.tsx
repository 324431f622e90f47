/*
 * Shows the roles that have to approve a report next, from a query that the caller owns and passes
 * in. The states are checked in a fixed order: loading gives a skeleton, missing data a failure
 * with a retry, and an empty list either nothing or the caller's text. Past those checks, the
 * heading and the rows are drawn.
 */
import { StyleSheet, View } from 'react-native';
import { useHomeCardSkeletonStyles } from '@/components/lists/Carousel/useHomeCardSkeletonStyles';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import type { ApplicableApproval } from '@/data/spend/SpendRecords';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Separator } from '@/design-system/Separator/Separator';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';

type Props = {
  /**
   * Just the four members used here, so that any query result with this shape fits.
   */
  query: {
    data: readonly ApplicableApproval[] | undefined;
    isLoading: boolean;
    error: unknown;
    refetch: () => unknown;
  };
  title: string;
  /** Shown when there are no reviewers. Without it, nothing is shown then. */
  emptyText?: string;
};

const { flexShrink, gap12, mt16, rowCenter } = layoutSharedStyles;

/** Who decides on a report after this step. */
export function NextReviewers({ query, title, emptyText }: Props) {
  const { data: reviewers, isLoading, error, refetch } = query;
  // Has to come first, because data is also undefined during the first load and would otherwise
  // look like a failure.
  if (isLoading) return <AwaitedReviewer />;
  // Tests the data rather than the error: reviewers that are already there stay visible even if a
  // later refetch fails.
  if (!reviewers) return <LoadFailure isSmall error={error} onRetry={() => void refetch()} />;
  // Returning before the `View` also leaves out the separator and the title, so no empty section
  // remains.
  if (reviewers.length === 0 && !emptyText) return null;
  return (
    <View>
      <Separator style={mt16} />
      <Typography variant="titleMedium" appearance="secondary" style={mt16}>
        {title}
      </Typography>
      {reviewers.length === 0 ? (
        <Typography appearance="secondary" style={mt16}>
          {emptyText}
        </Typography>
      ) : null}
      {reviewers.map(({ approver_role }, index) => (
        <View key={index} style={[rowCenter, gap12, mt16]}>
          <Avatar variant="icon" icon={IconEnum.User} size="l" />
          <Typography variant="labelMedium" style={flexShrink}>
            {approver_role}
          </Typography>
        </View>
      ))}
    </View>
  );
}

/**
 * Stands in for a single row, as the number of reviewers isn't known yet.
 */
function AwaitedReviewer() {
  const { themedStyles } = useHomeCardSkeletonStyles();
  return (
    <View style={[rowCenter, gap12, styles.awaited]}>
      <Skeleton borderRadius="full" style={themedStyles.avatar} />
      <Skeleton typographyVariant="labelMedium" borderRadius="l" width={100} />
    </View>
  );
}

const styles = StyleSheet.create({ awaited: { marginTop: 24 } });
