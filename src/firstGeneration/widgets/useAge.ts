import { useMinuteTick } from '@/core/clock/clockTicks';
import { getAge, notBefore } from '@/utils/getAge';

/** "3 hours ago", and an hour later "4 hours ago": the tabs stay open for days. */
export const useAge = (moment: string | null | undefined): string =>
  getAge(moment, notBefore(moment, useMinuteTick(true)));
