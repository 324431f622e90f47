/*
 * Loads one request and draws its summary, optional sections and footer. The outer component waits
 * for the record and settles the request's type; the inner one then fetches the matching view and
 * calls it with the record and a viewer object. Splitting them means the view is looked up once
 * the type is known.
 */
import { use } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { RefreshControl } from '@/components/RefreshControl/RefreshControl';
import { getPath } from '@/core/telemetry/getPath';
import { getScreen } from '@/core/telemetry/getScreen';
import type { RequestDetails, RequestDetailsParams } from '@/data/requests/RequestDetails';
import { useRequestDetailsQuery } from '@/data/requests/requestQueries';
import { usePageView } from '@/data/session/usePageView';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useTranslation } from '@/i18n/useTranslation';
import { PropertyList } from './properties/PropertyList';
import { RequestDetailsFooter } from './RequestDetailsFooter';
import type { RequestDetailsView } from './RequestDetailsView';
import { loadRequestDetailsView } from './requestDetailsViews';

/** The parameters of both tabs. The employee's id is resolved, so that all share one cached record. */
export type RequestsV2DetailsTabParams = {
  requestId: number;
  employeeId: number;
  /** For a record that doesn't name its kind. */
  requestType?: string;
  sehaHrList?: boolean;
};

type Props = { route: { params: RequestsV2DetailsTabParams } };

/** The details tab of every kind: the kind's view says what stands in it. */
export function RequestDetailsTab({ route }: Props) {
  const { requestId, employeeId, requestType = '', sehaHrList } = route.params;
  const requestParams = { request_id: requestId, employee_id: employeeId };
  // The footer's mutation gets the same `requestParams` as this query, so keep the two in step.
  const { data, refetch } = useRequestDetailsQuery(requestParams);
  // The screen around the tabs shows what is loading or has failed.
  if (!data?.id) return null;
  // The record's own type wins. `||` also passes over an empty one, so a record with null or '' as
  // its type is shown by the type from the route.
  return (
    <RequestDetailsContent
      details={data}
      requestType={data.request_type || requestType}
      requestParams={requestParams}
      isFromTeamList={sehaHrList === true}
      refresh={refetch}
    />
  );
}

type ContentProps = {
  details: RequestDetails;
  requestType: string;
  requestParams: RequestDetailsParams;
  isFromTeamList: boolean;
  refresh: () => Promise<unknown>;
};

function RequestDetailsContent({ details, requestType, requestParams, ...others }: ContentProps) {
  const { t } = useTranslation();
  // `use` suspends until the view's module has arrived, so a `Suspense` boundary must stand above.
  // A failed load is thrown to the nearest error boundary.
  const view = use(loadRequestDetailsView(requestType));
  // For a kind that has no view the promise resolves to undefined, and neither content nor footer
  // is drawn.
  if (!view) return null;
  const { page, getSummary, Sections } = view;
  // `others` holds `isFromTeamList` and `refresh`; with `t` added it has the shape of
  // `RequestViewer`.
  const viewer = { ...others, t };
  return (
    <View style={styles.tab}>
      <PageView page={page} key={details.id} />
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl onRefresh={others.refresh} />}
      >
        <PropertyList items={getSummary(details, viewer)} />
        {Sections ? <Sections details={details} viewer={viewer} /> : null}
      </ScrollView>
      <RequestDetailsFooter data={details} requestParams={requestParams} />
    </View>
  );
}

/**
 * A component of its own, because its hook couldn't be called after the early return above. Its
 * key, the request's id, mounts it afresh when another request is shown.
 */
function PageView({ page }: Pick<RequestDetailsView, 'page'>) {
  usePageView(getScreen[page], getPath[page]);
  return null;
}

/**
 * `flexGrow` lets short content fill the height, while long content still scrolls.
 */
const styles = StyleSheet.create({
  tab: { flex: 1 },
  content: { flexGrow: 1, padding: layoutPadding, gap: 24 },
});
