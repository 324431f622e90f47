/*
 * Hands the queue's open alert to the system's dialog, one at a time. Closing it changes the
 * queue, which brings up the next.
 */
import { Alert } from 'react-native';
import { AlertQueue, type QueuedAlert } from './AlertQueue';
import type { Alerts } from './contract';

const queue = new AlertQueue();
let shown: QueuedAlert | undefined;

queue.subscribe(() => {
  const alert = queue.getOpen();
  // The queue also reports alerts added behind the open one, which must not be drawn a second
  // time.
  if (!alert || alert === shown) return;
  shown = alert;
  const { title, message, buttons, options } = alert;
  Alert.alert(
    title,
    message,
    buttons.length === 0
      ? [{ text: 'OK', onPress: () => queue.close(alert) }]
      : buttons.map((button) => ({ ...button, onPress: () => queue.close(alert, button) })),
    { cancelable: options.cancelable ?? true, onDismiss: () => queue.close(alert) },
  );
});

export const alerts: Alerts = queue;

/** The system draws the alerts of a phone. */
export const AlertHost = () => null;
