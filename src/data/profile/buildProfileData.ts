import dayjs, { type Dayjs } from 'dayjs';
import { type Translate, t as translate } from '@/i18n/i18n';
import { countDays } from '@/utils/countDays';
import { getUsualName } from '@/utils/personNames';
import type { ViewedEmployee } from './ViewedEmployee';

export type ProfileHeaderData = {
  name: string;
  /** Job title and time at the company; may be empty. */
  subtitle: string;
  avatarUrl?: string;
  /** Set in the week before a work anniversary. */
  note?: string;
};

const DAYS_AHEAD = 7;

function getTenure({ joining_date, organization }: ViewedEmployee, t: Translate, now: Dayjs) {
  const company = organization?.name_i18n ?? '';
  const count = joining_date ? now.diff(joining_date, 'year') : 0;
  return count > 0 ? t('label.years_at_company', { count, company }) : '';
}

function getAnniversaryNote(joiningDate: string, t: Translate, now: Dayjs): string | undefined {
  const today = now.startOf('day');
  const joined = dayjs(joiningDate).startOf('day');
  // An employee who joined on 29 February celebrates on the 28th in other years.
  const thisYear = joined.year(today.year());
  const next = thisYear.isBefore(today) ? joined.year(today.year() + 1) : thisYear;
  const days = countDays(today, next);
  if (days === 0) return t('home.greetings.work_anniversary_today').trim();
  return days <= DAYS_AHEAD ? t('home.greetings.anniversary_next_week').trim() : undefined;
}

/** The contents of a profile's header. */
export function buildProfileData(
  employee: ViewedEmployee | undefined,
  t: Translate = translate,
  now = dayjs(),
): ProfileHeaderData {
  if (!employee) return { name: '', subtitle: '' };
  const { job_title, job_title_i18n, avatar_thumb, joining_date } = employee;
  const title = job_title?.name_i18n || job_title_i18n;
  return {
    name: getUsualName(employee),
    subtitle: [title, getTenure(employee, t, now)].filter(Boolean).join(' | '),
    avatarUrl: avatar_thumb || undefined,
    note: joining_date ? getAnniversaryNote(joining_date, t, now) : undefined,
  };
}
