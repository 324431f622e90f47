import { assertNever } from '@/core/logging/assertNever';
import { convertArrayToRecord } from '@/utils/convertArrayToRecord';
import { isNumberID } from '@/utils/texts';
import { REQ_STATUS_FILTER, REQ_TYPE_FILTER } from '../requestFilters';
import { selectedRequestTypes } from '../selectedRequestTypes';
import type { RequestListFilters } from './getRequestListQuery';

/** Whether each option is chosen, by its id as a string. */
export type Flags = Record<string, boolean>;

/** The values of the filter sheet and of the two search fields in the requests tab. */
export type RequestListFilterFormValues = {
  /** The text that filters the options in the sheet. */
  filtersSearch: string;
  mySearch: string;
  teamSearch: string;
  sort: 'desc' | 'asc';
  approver: 'self' | 'others' | null;
  types: { system: Flags; custom: Flags };
  locations: Flags;
  organizationEntities: Flags;
  statuses: Flags;
};

type Option = { id: number | string };
type Options = readonly Option[] | null | undefined;

/** One flag for each existing option. Options that no longer exist are dropped. */
const toFlags = (keys: readonly (number | string)[], previous: Flags | undefined): Flags =>
  convertArrayToRecord({ array: keys, valueSelector: (key) => previous?.[key] === true });

const idsOf = (options: Options) => (options ?? []).map(({ id }) => id);
const valuesOf = (options: readonly { value: string }[]) => options.map(({ value }) => value);

export function getRequestsListFiltersDefaultValues(
  customTypes?: Options,
  locations?: Options,
  previous?: Partial<RequestListFilterFormValues> | null,
  entities?: Options,
): RequestListFilterFormValues {
  return {
    filtersSearch: previous?.filtersSearch || '',
    mySearch: previous?.mySearch || '',
    teamSearch: previous?.teamSearch || '',
    sort: previous?.sort || 'desc',
    approver: previous?.approver || null,
    types: {
      system: toFlags(valuesOf(REQ_TYPE_FILTER), previous?.types?.system),
      custom: toFlags(idsOf(customTypes), previous?.types?.custom),
    },
    locations: toFlags(idsOf(locations), previous?.locations),
    organizationEntities: toFlags(idsOf(entities), previous?.organizationEntities),
    statuses: toFlags(valuesOf(REQ_STATUS_FILTER), previous?.statuses),
  };
}

/** By default, the lists show pending requests. */
export const getDefaultRequestListFilters = (): RequestListFilterFormValues =>
  getRequestsListFiltersDefaultValues(null, null, { statuses: { Pending: true } });

const chosen = (flags: Flags | undefined): string[] =>
  Object.entries(flags ?? {}).flatMap(([key, isChosen]) => (isChosen ? key : []));

/**
 * Class names of built-in kinds, and ids of kinds that the company has defined, sorted as strings.
 */
export function getFilterValuesFromTypesFormRecord(record: Flags): string[] {
  return chosen(record)
    .flatMap((key) => {
      if (isNumberID(key)) return key;
      const names = selectedRequestTypes([key]);
      if (names.length === 0) assertNever(key as never);
      return names;
    })
    .sort();
}

/**
 * Converts the form's values to filters. Equal choices give equal filters, and thereby the same
 * cached list.
 */
export function getRequestListFiltersFromFormValues(
  values: Omit<RequestListFilterFormValues, 'mySearch' | 'teamSearch'>,
): RequestListFilters {
  const entities = chosen(values.organizationEntities);
  return {
    params: {
      'filter[request_type][]': getFilterValuesFromTypesFormRecord(values.types.system),
      'filter[request_type_id][]': getFilterValuesFromTypesFormRecord(values.types.custom),
      'filter[location_id][]': chosen(values.locations),
      'filter[status][]': chosen(values.statuses),
      ...(entities.length > 0 && { 'filter[organization_entity_id][]': entities }),
    },
    sort: values.sort,
    approvers: values.approver,
  };
}
