import dayjs from 'dayjs';
import { atHour } from '../TimePicker/atHour';

/**
 * Reads a text such as "07:45 PM" or "19:45" as a time of today; without a valid one, returns now.
 */
export function getOpeningTime(text: string | null | undefined): Date {
  const [hourText = '', minuteText = '', ...more] = (text ?? '').split(':');
  const hours = Number.parseInt(hourText, 10);
  const minutes = Number.parseInt(minuteText, 10);
  if (more.length > 0 || Number.isNaN(hours) || Number.isNaN(minutes)) return new Date();
  const marker = minuteText.trim().split(/\s+/)[1]?.toUpperCase();
  const isHalfDay = marker === 'AM' || marker === 'PM';
  const hour = isHalfDay ? hours % 12 : hours;
  return atHour(dayjs().startOf('day'), marker === 'PM' ? hour + 12 : hour)
    .minute(minutes)
    .toDate();
}
