/*
 * Checks which handler a pressed notification reaches, by letting each handler record a place.
 */
import { expect, test } from 'vitest';
import { routeNotificationData } from './routeNotificationData';

test.each([
  [{ category_type: 'attendance_reminder', notification_type: 'after_shift_ends' }, ['stay']],
  [{ category_type: 'attendance_reminder', notification_type: 'weekly_summary' }, []],
  [{ category_type: 'announcements' }, ['announcements']],
  [{ category_type: 'admin_announcement' }, ['announcements']],
  [{ category_type: 'survey', survey_id: '7' }, ['survey 7']],
  [{ category_type: 'survey' }, ['inbox survey']],
  [{}, ['inbox undefined']],
])('pressing a notification with %j leads to %j', (data, places) => {
  // Comparing the whole list also catches a second call, and an empty list proves that no handler
  // ran, as for the "weekly_summary" reminder.
  const opened: string[] = [];
  routeNotificationData(data, {
    onAttendanceReminder: () => opened.push('stay'),
    onAnnouncement: () => opened.push('announcements'),
    onSurvey: (id) => opened.push(`survey ${id}`),
    onGeneral: (category) => opened.push(`inbox ${category}`),
  });
  // A survey without an id is expected in the inbox.
  expect(opened).toEqual(places);
});
