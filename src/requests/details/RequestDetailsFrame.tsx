import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { RefreshControl } from '@/components/lists/RefreshControl/RefreshControl';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { RequestsV2DetailsSummary } from './blocks/RequestsV2DetailsSummary';
import { RequestsV2DetailsInfoFooter } from './footer/RequestsV2DetailsInfoFooter';
import { useOpenRequest } from './OpenRequestContext';
import type { RequestDetailsProperty } from './properties/RequestDetailsProperty';

export type RequestDetailsFrameProps = {
  /** A notice above all other content. */
  notice?: ReactNode;
  /** The main facts, shown below the employee. */
  summary: readonly RequestDetailsProperty[];
  /** Sections below the summary, from `blocks/`. Sections without content hide themselves. */
  children?: ReactNode;
};

/** The layout of a request's details. The kind provides the content. */
export function RequestDetailsFrame({ notice, summary, children }: RequestDetailsFrameProps) {
  const { details, refetch } = useOpenRequest();

  return (
    <ScreenLayout topBarElement={false}>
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

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: layoutPadding, gap: 24 },
});
