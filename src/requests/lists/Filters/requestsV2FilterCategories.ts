import type { RequestListFilterFormValues } from '@/data/requests/lists/requestListFilterValues';
import {
  APPROVALS_FILTER,
  type FilterOption,
  REQ_STATUS_FILTER,
  REQ_TYPE_FILTER,
  SORT_FILTER,
} from '@/data/requests/requestFilters';
import type { TranslationKey } from '@/i18n/i18n';

export type FilterCategoryKey = Exclude<
  keyof RequestListFilterFormValues,
  'filtersSearch' | 'mySearch' | 'teamSearch'
>;

type FilterCategory = {
  /** The field of the filter's form that it edits. */
  fieldPath: FilterCategoryKey;
  type: 'checkbox' | 'radio';
  /** A choice that can be taken back. */
  nullable?: boolean;
  labelKey: TranslationKey;
  /** Those of the company's own lists are added when they have arrived. */
  options?: readonly FilterOption[];
};

/** What the lists of requests can be narrowed by, in the order of the sheet. */
export const requestsV2FilterCategories: readonly FilterCategory[] = [
  { fieldPath: 'types', type: 'checkbox', labelKey: 'label.type', options: REQ_TYPE_FILTER },
  {
    fieldPath: 'statuses',
    type: 'checkbox',
    labelKey: 'label.status',
    options: REQ_STATUS_FILTER,
  },
  { fieldPath: 'locations', type: 'checkbox', labelKey: 'label.location' },
  {
    fieldPath: 'organizationEntities',
    type: 'checkbox',
    labelKey: 'employee.requests.filter.organization_entity',
  },
  { fieldPath: 'sort', type: 'radio', labelKey: 'label.sort', options: SORT_FILTER },
  {
    fieldPath: 'approver',
    type: 'radio',
    nullable: true,
    labelKey: 'label.approver',
    options: APPROVALS_FILTER,
  },
];
