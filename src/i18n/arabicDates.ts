import arabic from 'dayjs/locale/ar-sa';
import { cardinalCategory } from './plurals';

/** Two have a word of their own; from eleven on, what is counted stands in the singular. */
const counted = (two: string, few: string, many: string) => (count: number) => {
  const category = cardinalCategory('ar', count);
  return category === 'two' ? two : `${count} ${category === 'few' ? few : many}`;
};

const AGES = {
  ...arabic.relativeTime,
  mm: counted('دقيقتين', 'دقائق', 'دقيقة'),
  hh: counted('ساعتين', 'ساعات', 'ساعة'),
  dd: counted('يومين', 'أيام', 'يومًا'),
  MM: counted('شهرين', 'أشهر', 'شهرًا'),
  yy: counted('سنتين', 'سنوات', 'سنة'),
};

/** The library's own afternoon begins at one o'clock, and it counts as English does. */
export const ARABIC_DATES = {
  ...arabic,
  // Functions are allowed there, which only the types don't know.
  relativeTime: AGES as unknown as typeof arabic.relativeTime,
  meridiem: (hour: number) => (hour < 12 ? 'ص' : 'م'),
  postformat: (text: string) => text.replaceAll(',', '،'),
};
