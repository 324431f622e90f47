import { useMinuteTick } from '@/core/clock/clockTicks';
import { getAge, notBefore } from '@/utils/getAge';

/**
 * "3 hours ago" in the language of the app. Updated every minute, because tabs stay open for days.
 */
export const useAge = (moment: string | null | undefined): string =>
  getAge(moment, notBefore(moment, useMinuteTick(true)));
