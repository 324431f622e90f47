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
  /** Field of the filter form that holds the category's values. */
  fieldPath: FilterCategoryKey;
  type: 'checkbox' | 'radio';
  /** The selected option can be deselected again. */
  nullable?: boolean;
  labelKey: TranslationKey;
  /** Fixed options. The company's own ones are added once they have loaded. */
  options?: readonly FilterOption[];
};

/** The categories by which requests can be filtered, in the order of the sheet. */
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
