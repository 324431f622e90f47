/*
 * Keeps the filters that the request lists use, apart from the form in which they are edited. Form
 * values are converted to list filters and compared with the applied ones, so that applying equal
 * filters changes nothing. Each tab has its own search text outside the applied filters, and
 * `getTabFilters` joins the two for a list.
 */
import { hashKey } from '@tanstack/react-query';
import { createPersonalStore } from '@/core/session/createPersonalStore';
import type { RequestListFilters } from './getRequestListQuery';
import {
  getDefaultRequestListFilters,
  getRequestListFiltersFromFormValues,
  type RequestListFilterFormValues,
} from './requestListFilterValues';

type Searches = Pick<RequestListFilterFormValues, 'mySearch' | 'teamSearch'>;
/**
 * The search texts are optional because `setFilters` strips them from the snapshot, whereas
 * `resetFilters` stores the values whole.
 */
type Snapshot = Omit<RequestListFilterFormValues, keyof Searches> & Partial<Searches>;

/**
 * The filters that are applied to the lists of the requests tab. The sheet's form may contain newer
 * values.
 */
type RequestFiltersState = Searches & {
  activeTab: 'my' | 'team';
  appliedFilters: RequestListFilters;
  /** The form's values when they were applied. */
  formValuesSnapshot: Snapshot;
  /** How often the filters were reset. */
  resets: number;
  setActiveTab: (tab: 'my' | 'team') => void;
  setFilters: (values: RequestListFilterFormValues) => void;
  resetFilters: (values: RequestListFilterFormValues) => void;
  setSearch: (text: string, which: keyof Searches) => void;
};

/**
 * `hashKey` sorts the keys of plain objects, so `{ a: 1, b: 2 }` equals `{ b: 2, a: 1 }`, but the
 * order inside arrays counts. It expects a query key, hence the wrapping arrays.
 */
const isSame = (one: RequestListFilters, other: RequestListFilters) =>
  hashKey([one]) === hashKey([other]);

const getDefaults = () => getRequestListFiltersFromFormValues(getDefaultRequestListFilters());

export const hasDefaultFilters = (filters: RequestListFilters) => isSame(filters, getDefaults());

export const useRequestFiltersStore = createPersonalStore<RequestFiltersState>((set, get) => ({
  activeTab: 'my',
  appliedFilters: getDefaults(),
  formValuesSnapshot: getDefaultRequestListFilters(),
  resets: 0,
  mySearch: '',
  teamSearch: '',
  setActiveTab: (activeTab) => {
    if (activeTab !== get().activeTab) set({ activeTab });
  },
  // The form's search texts are left out, so applying filters does not overwrite what `setSearch`
  // stored. With equal filters, the former snapshot stays too.
  setFilters: ({ mySearch: _my, teamSearch: _team, ...formValuesSnapshot }) => {
    const appliedFilters = getRequestListFiltersFromFormValues(formValuesSnapshot);
    if (!isSame(appliedFilters, get().appliedFilters)) set({ appliedFilters, formValuesSnapshot });
  },
  // Unlike `setFilters`, this writes without comparing, and `resets` goes up by one even if the
  // filters already had these values.
  resetFilters: (values) =>
    set({
      appliedFilters: getRequestListFiltersFromFormValues(values),
      formValuesSnapshot: values,
      resets: get().resets + 1,
      mySearch: values.mySearch,
      teamSearch: values.teamSearch,
    }),
  setSearch: (text, which) => set({ [which]: text }),
}));

/** The filters for the viewer's own list, or for that of the team. */
export const getTabFilters = (
  { appliedFilters, mySearch, teamSearch }: Searches & { appliedFilters: RequestListFilters },
  isTeam: boolean,
): RequestListFilters =>
  isTeam
    ? { ...appliedFilters, search: teamSearch }
    : { ...appliedFilters, approvers: null, search: mySearch };
