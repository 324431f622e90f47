import '@/platform/quickStart';
import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { registerRootComponent } from 'expo';
import { App } from '@/app/App';
import { startOpening } from '@/app/launch/openClient';
import { setUpProcess } from '@/app/setUpProcess';
import { initBackgroundNotificationListeners } from '@/core/push/pushRegistration';

dayjs.extend(utc);
initBackgroundNotificationListeners();
setUpProcess();
startOpening();
registerRootComponent(App);
