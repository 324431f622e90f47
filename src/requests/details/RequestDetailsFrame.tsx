import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { RefreshControl } from '@/components/lists/RefreshControl/RefreshControl';
import { getPath } from '@/core/telemetry/getPath';
import { getScreen } from '@/core/telemetry/getScreen';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { RequestsV2DetailsSummary } from './blocks/RequestsV2DetailsSummary';
import { RequestsV2DetailsInfoFooter } from './footer/RequestsV2DetailsInfoFooter';
import { useOpenRequest } from './OpenRequestContext';
import type { RequestDetailsProperty } from './properties/RequestDetailsProperty';

type DetailsPage = keyof typeof getScreen & keyof typeof getPath;

export type RequestDetailsFrameProps = {
  /** Under this name page views report the details; a few kinds aren't reported. */
  page?: DetailsPage;
  /** Tells the kind's variants apart in page views, such as the type of a leave. */
  pageVariant?: string;
  /** In whose name; by default the reader's. */
  pageEmployeeId?: number;
  /** What has to be known first, above everything else. */
  notice?: ReactNode;
  /** The main facts, below the person who asks. */
  summary: readonly RequestDetailsProperty[];
  /** The sections that follow, from `blocks/`: each hides itself when it has nothing to say. */
  children?: ReactNode;
};

/** The details of every kind: the kind says what stands in them. */
export function RequestDetailsFrame({
  page,
  pageVariant,
  pageEmployeeId,
  notice,
  summary,
  children,
}: RequestDetailsFrameProps) {
  const { details, refetch } = useOpenRequest();

  return (
    <ScreenLayout topBarElement={false}>
      {page ? <PageView page={page} variant={pageVariant} employeeId={pageEmployeeId} /> : null}
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl onRefresh={refetch} />}
      >
        {notice}
        <RequestsV2DetailsSummary data={details} items={summary} />
        {children}
      </ScrollView>
      <RequestsV2DetailsInfoFooter />
    </ScreenLayout>
  );
}

type PageViewProps = { page: DetailsPage; variant?: string; employeeId?: number };

function PageView({ page, variant, employeeId }: PageViewProps) {
  const readerId = useCurrentUser((user) => user?.id);
  const addition = variant === undefined ? '' : ` - {${variant}}`;
  usePageView(`${getScreen[page]}${addition}`, getPath[page], employeeId ?? readerId);
  return null;
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: layoutPadding, gap: 24 },
});
