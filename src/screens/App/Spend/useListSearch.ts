import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';

/** The search field of a spend list. Clearing it also resets the filters. */
export function useListSearch(resetFilters?: () => void) {
  const { t } = useTranslation();
  const [search, setSearch] = useState('');
  const [typed, setTyped] = useState('');
  const [resets, setResets] = useState(0);
  const clear = () => {
    setSearch('');
    setTyped('');
    setResets(resets + 1);
    resetFilters?.();
  };
  return {
    /** Without the space that keyboards add after a suggested word. */
    search: search.trim(),
    typed,
    clear,
    /** Props for the search field of `PagedList`. */
    field: {
      value: search,
      onSearch: setSearch,
      onType: setTyped,
      onClear: resetFilters,
      resets,
      delay: 500,
      placeholder: t('spend.placeholder.search'),
    },
  };
}
