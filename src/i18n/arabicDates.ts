import arabic from 'dayjs/locale/ar-sa';
import { cardinalCategory } from './plurals';

/** Arabic has a separate word for two of a unit, and uses the singular from eleven on. */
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

/**
 * In the library's Arabic locale, PM starts at one o'clock, and plural forms follow English rules.
 */
export const ARABIC_DATES = {
  ...arabic,
  // The library also accepts functions here, but its types don't.
  relativeTime: AGES as unknown as typeof arabic.relativeTime,
  meridiem: (hour: number) => (hour < 12 ? 'ص' : 'م'),
  postformat: (text: string) => text.replaceAll(',', '،'),
};
