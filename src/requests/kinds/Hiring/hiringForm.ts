import {
  createHiringRequestAPI,
  updateHiringRequestAPI,
} from '@/data/requests/hiring/hiringRequestActions';
import { toWesternDigits } from '@/utils/digits';
import type { RequestFormSettings } from '../../form/RequestFormSettings';

/** Fields whose values are chosen from the company's lists. */
const CHOICES = [
  'location_id',
  'employment_type_id',
  'business_unit_id',
  'department_id',
  'hiring_manager_id',
] as const;

export type HiringChoice = (typeof CHOICES)[number];
/** Ids as text, as fields keep them; empty while nothing is chosen. */
export type HiringChoices = Record<HiringChoice, string>;

type HiringValues = HiringChoices & {
  titleEn: string;
  titleAr: string;
  vacancies: string;
  startDay: string;
  description: string;
  /** Who files the request, also when it is for somebody else. */
  filedBy?: number;
};

type HiringDetails = Partial<Record<HiringChoice, number | null>> & {
  title_en?: string | null;
  title_ar?: string | null;
  no_of_vacancies?: number | null;
  description?: string | null;
};

const forChoices = <Value>(get: (name: HiringChoice) => Value) =>
  Object.fromEntries(CHOICES.map((name) => [name, get(name)])) as Record<HiringChoice, Value>;

/** Clears choices that the company no longer offers. Without its list, a choice is kept. */
export const keepOffered = (
  chosen: HiringChoices,
  lists: Partial<Record<HiringChoice, readonly { id: number }[]>>,
): HiringChoices =>
  forChoices((name) => {
    const isOffered = lists[name]?.some(({ id }) => String(id) === chosen[name]) ?? true;
    return isOffered ? chosen[name] : '';
  });

export const hiringForm: RequestFormSettings<
  HiringValues,
  { hiring_request: object },
  HiringDetails
> = {
  page: 'HiringRequestSubmission',
  empty: {
    titleEn: '',
    titleAr: '',
    vacancies: '',
    startDay: '',
    description: '',
    ...forChoices(() => ''),
  },
  takeOver: (hiring) => {
    return {
      titleEn: hiring.title_en ?? '',
      titleAr: hiring.title_ar ?? '',
      vacancies: String(hiring.no_of_vacancies ?? ''),
      // Starts empty: the service keeps the stored day unless another one is sent.
      startDay: '',
      description: hiring.description ?? '',
      ...forChoices((name) => String(hiring[name] ?? '')),
    };
  },
  getBody: (hiring, attachments) => ({
    hiring_request: {
      no_of_vacancies: toWesternDigits(hiring.vacancies),
      title_ar: hiring.titleAr,
      title_en: hiring.titleEn,
      request_type: 'HiringRequest',
      employee_id: hiring.filedBy,
      start_date: hiring.startDay || undefined,
      description: hiring.description || undefined,
      ...forChoices((name) => Number(hiring[name]) || undefined),
      reason: hiring.reason || undefined,
      attachments,
    },
  }),
  create: ({ attribute: { employee_id, ...ids }, body }) =>
    createHiringRequestAPI({ ...body, ...ids, userId: employee_id }),
  update: ({ attribute: { employee_id, ...ids }, body }) =>
    updateHiringRequestAPI({ ...body, ...ids, userId: employee_id }),
  stays: { afterCreate: 2000, afterUpdate: 2000 },
};
