import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { RefreshControl } from '@/components/RefreshControl/RefreshControl';
import { ScreenLayout } from '@/components/ScreenLayout/ScreenLayout';
import { getPath } from '@/core/telemetry/getPath';
import { getScreen } from '@/core/telemetry/getScreen';
import { usePageView } from '@/data/session/usePageView';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/utils/errorMessages';
import { RequestsV2DetailsSummary } from './blocks/RequestsV2DetailsSummary';
import { RequestsV2DetailsInfoFooter } from './footer/RequestsV2DetailsInfoFooter';
import { useOpenRequest } from './OpenRequestContext';
import type { RequestDetailsProperty } from './properties/RequestDetailsProperty';

type Props = {
  /** Under this name page views report the details. */
  page: keyof typeof getScreen & keyof typeof getPath;
  /** Tells the kind's variants apart in page views, such as the type of a leave. */
  pageVariant?: string;
  /** The main facts, below the person who asks. */
  summary: readonly RequestDetailsProperty[];
  /** The sections that follow, from `blocks/`: each hides itself when it has nothing to say. */
  children?: ReactNode;
};

/** The details of every kind: the kind says what stands in them. */
export function RequestDetailsFrame({ page, pageVariant, summary, children }: Props) {
  const { t } = useTranslation();
  const { details, refetch } = useOpenRequest();

  async function refresh() {
    const { error } = await refetch();
    if (error) Toast.danger({ title: getErrorMessage(error, t('something_went_wrong_try_again')) });
  }

  const variant = pageVariant === undefined ? '' : ` - {${pageVariant}}`;
  usePageView(`${getScreen[page]}${variant}`, getPath[page]);
  return (
    <ScreenLayout topBarElement={false}>
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl onRefresh={refresh} />}
      >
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
