import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { registerRootComponent } from 'expo';
import { App } from '@/app/App';
import { initBackgroundNotificationListeners } from '@/core/push/pushRegistration';

dayjs.extend(utc);
initBackgroundNotificationListeners();
registerRootComponent(App);
