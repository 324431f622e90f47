import type { QueryParams } from '@/core/http/encodeQuery';
import { apiGet } from '@/core/http/handleApi';
import { HALF_AN_HOUR } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';

type Named = { id: number; name: string };
type Translated = { id: number; name_i18n: string };

export type Nationality = Translated;
/** A field that the company has defined itself. */
export type CustomField = {
  id: number;
  name_en: string;
  name_ar?: string | null;
  data_type: string;
  custom_field_options?: { id: number; name_en: string; name_ar?: string | null }[] | null;
};
/** A type of document that the company keeps about its employees. */
export type EmploymentFileType = Translated & { with_expiry_date?: boolean };
export type PhoneCountry = { phone_code: string; name_en: string; name_ar: string };

/** The lists of options for forms about employees, by their name in the service. */
export type Lookups = {
  nationalities: Nationality;
  countries: PhoneCountry;
  /** Filtered by `country_type`. */
  banks: Translated;
  bank_country_types: Translated;
  identification_info_attachment_categories: { id: string; name_i18n: string };
  job_titles: Named;
  business_units: Named;
  locations: { id: number; address_i18n: string };
  /**
   * From here on, the lists can be filtered by legal entity, with `filter[organization_entity_id]`.
   */
  grades: Named;
  departments: Named;
  employment_types: Named;
  custom_fields: CustomField;
  employment_file_types: EmploymentFileType;
};

const PUBLIC = { template: 'public' };

const SOURCES: Record<keyof Lookups, [url: string, params?: QueryParams]> = {
  nationalities: ['nationalities'],
  countries: ['hr/countries', PUBLIC],
  banks: ['/finance/banks'],
  bank_country_types: ['constants'],
  identification_info_attachment_categories: ['constants'],
  job_titles: ['/job_titles', PUBLIC],
  business_units: ['/business_units', PUBLIC],
  locations: ['/locations', PUBLIC],
  grades: ['/grades', PUBLIC],
  departments: ['/departments', PUBLIC],
  employment_types: ['/employment_types', PUBLIC],
  custom_fields: ['/custom_fields', PUBLIC],
  employment_file_types: ['/employment_file_types', PUBLIC],
};

export function useLookup<Name extends keyof Lookups>(
  name: Name,
  params: QueryParams = {},
  { enabled = true } = {},
) {
  const [url, always] = SOURCES[name];
  return useQuery({
    queryKey: QueryKeys.lookups.list(name, params),
    queryFn: async () => {
      const { data } = await apiGet<{ data?: { [Key in Name]?: Lookups[Key][] } }>(url, {
        ...always,
        ...params,
      });
      return data?.[name] ?? [];
    },
    // Such lists hardly change while somebody uses the client.
    staleTime: HALF_AN_HOUR,
    enabled,
  });
}
