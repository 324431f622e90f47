/*
 * Builds what the filter bar of a request list needs: `filters` holds the order and the titles of
 * the entries, `extraData` the choices behind each one, and `filterConst` is the key that joins
 * the two. Status, sort and approver choices are constants, whereas custom request types and
 * locations come from the public templates query and are left out until it has data.
 */
import { getAddress } from '@/data/punch/getAddress';
import { usePublicTemplatesQuery } from '@/data/requests/publicTemplates';
import {
  APPROVALS_FILTER,
  REQ_STATUS_FILTER,
  REQ_TYPE_FILTER,
  SORT_FILTER,
} from '@/data/requests/requestFilters';
import { useTranslation } from '@/i18n/useTranslation';
import type { FilterConfigs, FilterEntry } from '../../widgets/Filter/buildFilterConfig';

const TEMPLATES = {
  params: {
    'filters[area]': true,
    'filters[business_unit]': true,
    'filters[department][hierarchical]': false,
    'filters[employment_type]': true,
    'filters[location]': true,
    'filters[request_type]': true,
  },
};

const several = { type: 'MULTIPLE_SELECTION', includeSelectAll: true } as const;
const one = { type: 'SINGLE_SELECTION', includeSelectAll: false } as const;

/**
 * The filters above a list of requests. The team's list starts with the requests that wait for the
 * viewer's decision.
 */
export function useRequestFilters(isTeam: boolean, approvers: string | null | undefined) {
  const { t, locale } = useTranslation();
  const { data } = usePublicTemplatesQuery(TEMPLATES);
  const customTypes = data?.request_type ?? [];
  const locations = data?.location ?? [];
  // False for the team's list, whose status, sort and approvers have defaults in `getListFilters`;
  // type and location start without a selection in both lists.
  const noInitialSelected = !isTeam;
  // `approvers` is configured for both lists, but only the team's list gets an entry in `filters`
  // for it. Ids become strings, so 12 turns into '12'. A location without a translated address is
  // labelled by `getAddress`.
  const extraData: FilterConfigs = {
    status: { ...several, noInitialSelected, selections: REQ_STATUS_FILTER },
    type: {
      ...several,
      noInitialSelected: true,
      selections: [
        ...REQ_TYPE_FILTER,
        ...customTypes.map(({ id, name_i18n = '' }) => ({
          value: String(id),
          label: name_i18n,
          isCustom: true,
        })),
      ],
    },
    sort: { ...one, noInitialSelected, selections: SORT_FILTER },
    approvers: { ...one, noInitialSelected, selections: APPROVALS_FILTER },
    location: {
      ...several,
      noInitialSelected: true,
      selections: locations.map((location) => ({
        value: String(location.id),
        label: location.address_i18n || getAddress(location, locale),
        isCustom: true,
      })),
    },
  };
  // The title of the approvers entry follows the applied value: 'self' gives 'my_approvals',
  // anything else, null included, gives 'team_requests'.
  const filters: FilterEntry[] = [
    { filterConst: 'status', title: t('status') },
    { filterConst: 'type', title: t('type') },
    { filterConst: 'sort', title: t('sort') },
    ...(isTeam
      ? [
          {
            filterConst: 'approvers',
            title: t(approvers === 'self' ? 'my_approvals' : 'team_requests'),
          },
        ]
      : []),
    { filterConst: 'location', title: t('location') },
  ];
  return { filters, extraData };
}
