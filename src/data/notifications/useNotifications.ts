/*
 * Connects push messages to the rest of the client while a component is mounted. Starting up
 * handles the message that opened the client, asks for permission and registers the device;
 * subscribing covers presses, messages that arrive in the foreground and new FCM tokens. Opened
 * and pressed messages end in the same `route` callback, which starts its own data updates before
 * it calls the caller's handlers. An arriving message goes through the same router with quieter
 * handlers, so no screen opens until it is pressed.
 */
import { useEffect, useEffectEvent } from 'react';
import { getBrandForSlug } from '@/core/company/tenantBrands';
import { useCompanyStore } from '@/core/company/useCompanyStore';
import { checkHMS } from '@/core/device/getIsHuawei';
import { jLogger } from '@/core/logging/jLogger';
import { registerFirebasePush, registerHuaweiPush } from '@/core/push/pushRegistration';
import { checkNotificationPermission, submitFCMTokenToBackend } from '@/core/push/pushTokenApi';
import { emptyLists } from '@/core/query/pages';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { rememberPerson } from '@/core/session/forgetPerson';
import { expectNewAnnouncement, loadNewAnnouncement } from '@/data/announcements/newAnnouncements';
import { noteReportedRequest } from '@/data/requests/lists/useReportedRequests';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { localNotifications } from '@/platform/localNotifications';
import { push } from '@/platform/push';
import type { PushMessage, PushNotificationData } from '@/platform/push/contract';
import type { SessionEmployee } from '../session/SessionEmployee';
import { type NotificationTapHandlers, routeNotificationData } from './routeNotificationData';

type Route = (data: PushNotificationData | undefined) => void;

const requestUserPermission = async () =>
  (await push.requestNotificationPermission()) === 'granted';

/**
 * The system shows messages only while the client is in the background. Otherwise the client has to
 * show them itself.
 */
async function displayLocalNotification({ messageId, notification, data }: PushMessage) {
  const { title = '', body = '' } = notification ?? {};
  // A title or a body alone is enough. A message with neither stops here, before the permission is
  // requested.
  if (!(title || body) || !(await requestUserPermission())) return;
  await localNotifications.displayNotification({
    id: messageId,
    title,
    body,
    data,
    smallIcon: getBrandForSlug(useCompanyStore.getState().slug).notificationIcon,
  });
}

async function initializeNotifications(employee: SessionEmployee, route: Route): Promise<void> {
  // Has to be taken before the first `await`. The permission prompt can stay open for long, and if
  // the person has left by then, the device must not be registered for them.
  const isStillHere = rememberPerson();
  try {
    await localNotifications.setBadgeCount(0);
    // Opened before the permission is requested, because the prompt would cover the screen that the
    // notification opens.
    route((await push.getInitialNotification())?.data);
    const isGranted = await requestUserPermission();
    await localNotifications.createDefaultChannel();
    if (!isStillHere()) return;
    // A refusal skips only this registration; the permission check for the employee still runs.
    if (isGranted) await registerFirebasePush(employee);
    await checkNotificationPermission(employee.id);
  } catch (failure) {
    // The caller doesn't await this function, so failures end here. A step that fails also skips
    // the steps after it.
    jLogger.error(failure, 'Starting notifications failed');
  }
}

function subscribeForNotifications(route: Route): () => void {
  const removers = [
    push.onOpened(({ data }) => route(data)),
    localNotifications.onPress(({ id, data }) => {
      // A press without an id is ignored altogether: it is neither routed nor cancelled.
      if (!id) return;
      route(data);
      localNotifications.cancelNotification(id).catch((failure) => jLogger.warn(failure));
    }),
    push.onMessage((message) => {
      routeNotificationData(message.data ?? {}, {
        onAttendanceReminder: () => {},
        // On arrival an announcement is only expected; `route` loads it once the message is
        // pressed.
        onAnnouncement: () => expectNewAnnouncement(queryClient),
        onSurvey: () => {},
        onGeneral: noteReportedRequest,
      });
      displayLocalNotification(message).catch((failure) => jLogger.warn(failure));
    }),
    push.onTokenRefresh('fcm', (token) => void submitFCMTokenToBackend(token)),
  ];
  return () => {
    for (const remove of removers) remove();
  };
}

/**
 * While the caller is mounted, registers the device for the signed-in employee's push messages,
 * shows them, and opens those that are pressed.
 */
export function useNotifications(handlers: NotificationTapHandlers): void {
  const employee = useCurrentUser();
  const employeeId = employee?.id;
  const route = useEffectEvent((data: PushNotificationData | undefined) => {
    if (!data) return;
    routeNotificationData(data, {
      ...handlers,
      // This entry and `onGeneral` have to follow the spread: they replace the caller's handlers
      // and call them as their last step.
      onAnnouncement: () => {
        loadNewAnnouncement(queryClient);
        handlers.onAnnouncement();
      },
      onGeneral: (category) => {
        noteReportedRequest();
        void emptyLists(queryClient, QueryKeys.notifications.all());
        handlers.onGeneral(category);
      },
    });
  });
  const start = useEffectEvent(() => {
    if (!employee) return;
    void initializeNotifications(employee, (data) => route(data));
    // Runs beside `initializeNotifications`, so it doesn't wait for the permission or depend on
    // the answer.
    if (checkHMS()) void registerHuaweiPush(employee);
  });

  // Depends on the id alone, so a new employee object with the same id doesn't register again. The
  // effect events read the latest employee and handlers without being dependencies. When the id
  // changes, the returned cleanup removes the old listeners first.
  useEffect(() => {
    if (employeeId === undefined) return;
    start();
    return subscribeForNotifications((data) => route(data));
  }, [employeeId]);
}
