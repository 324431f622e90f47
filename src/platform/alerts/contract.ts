export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

export type AlertOptions = {
  /** Whether the alert closes without a button (tap outside, back). True when absent. */
  cancelable?: boolean;
  onDismiss?: () => void;
};

export type Alerts = {
  /**
   * Shows a system alert above everything, from anywhere (store, HTTP client, screens).
   * Without buttons it offers "OK". An alert equal to one that is open or waiting is not added.
   */
  alert: (
    title: string,
    message?: string,
    buttons?: readonly AlertButton[],
    options?: AlertOptions,
  ) => void;
  /** Drops every alert. The open one stays on a phone's screen, but its buttons no longer do anything. */
  clear: () => void;
};
