import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { usePermittedRequestEntities } from '@/data/requests/lists/permittedRequestEntities';
import { getRequestsListFiltersDefaultValues } from '@/data/requests/lists/requestListFilterValues';
import { useRequestFiltersStore } from '@/data/requests/lists/useRequestFiltersStore';
import { usePublicTemplatesQuery } from '@/data/requests/publicTemplates';

const TEMPLATES = { params: { 'filters[request_type]': true, 'filters[location]': true } };

/** The form of the filter sheet, and the company's own options for it. */
export function useRequestFilterForm() {
  // The options are read here, not only in the sheet: a query re-renders a component only for the
  // fields that it reads while rendering, and the closed sheet reads none.
  const { data, isLoading, error, refetch } = usePublicTemplatesQuery(TEMPLATES);
  const { request_type: customTypes, location: locations } = data ?? {};
  const { data: entities } = usePermittedRequestEntities();
  const [defaultValues] = useState(() => {
    const { formValuesSnapshot, mySearch, teamSearch } = useRequestFiltersStore.getState();
    const applied = { ...formValuesSnapshot, mySearch, teamSearch };
    return getRequestsListFiltersDefaultValues(customTypes, locations, applied, entities);
  });
  const form = useForm({ defaultValues });

  const { getValues, setValue } = form;
  useEffect(() => {
    if (!customTypes?.length && !locations?.length && !entities?.length) return;
    const { formValuesSnapshot: applied } = useRequestFiltersStore.getState();
    const current = getValues();
    // Selected options stay selected when the company's options load late or change.
    const rebuilt = getRequestsListFiltersDefaultValues(
      customTypes,
      locations,
      {
        types: { system: {}, custom: { ...applied.types.custom, ...current.types.custom } },
        locations: { ...applied.locations, ...current.locations },
        organizationEntities: { ...applied.organizationEntities, ...current.organizationEntities },
      },
      entities,
    );
    setValue('types.custom', rebuilt.types.custom);
    setValue('locations', rebuilt.locations);
    setValue('organizationEntities', rebuilt.organizationEntities);
  }, [customTypes, locations, entities, getValues, setValue]);

  return {
    form,
    lists: { customTypes, locations, entities },
    templates: { data, isLoading, error, refetch },
  };
}
