/*
 * Starting values for the notification lists: all, requests and updates, each with its own
 * pagination.
 */
import { createAnswerReducer } from '@/core/store/createAnswerReducer';

/**
 * The three paginations start as this same object, so it must not be changed in place.
 */
const FIRST_PAGE = {
  current_page: 1,
  next_page: null,
  previous_page: null,
  total_pages: 0,
  per_page: 15,
  total_entries: 0,
};

export const notificationRequest = createAnswerReducer({
  fetching: false,
  refreshing: false,
  all_notification: [],
  allNotificationPagination: FIRST_PAGE,
  requests_notifications: [],
  requestsPagination: FIRST_PAGE,
  updates_notifications: [],
  updatesPagination: FIRST_PAGE,
  has_old_notification: false,
  is_old_notifications: false,
  nextPage: 1,
  total_pages: 0,
  web_notification_status: {},
  unreadNotifications: null,
});
