import { useEffectEvent, useId, useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import { tText } from '@/i18n/i18n';
import { DOUBLE_PRESS } from '@/utils/doublePress';
import { onBackPress } from '../lifecycle/backPresses.web';
import { useStrayPresses } from '../shared/useStrayPresses.web';
import type { QueuedAlert } from './AlertQueue';
import { ALERT_STYLES } from './alertStyles.web';
import type { AlertButton } from './contract';
import { queue } from './queue.web';

/** Longer labels get a row of their own. */
const LONGEST_SIDE_BY_SIDE = 14;

/** Draws the open alert above everything else, whatever screen is shown. */
export function AlertHost() {
  const alert = useSyncExternalStore(queue.subscribe, queue.getOpen, queue.getOpen);
  // The second press of a double press must not hit a button of the next alert or the screen below.
  useStrayPresses({ key: alert && getKey(alert), index: 0 });
  return alert ? <AlertCard key={getKey(alert)} alert={alert} /> : null;
}

const keys = new WeakMap<QueuedAlert, number>();
let lastKey = 0;

function getKey(alert: QueuedAlert): number {
  const key = keys.get(alert) ?? ++lastKey;
  keys.set(alert, key);
  return key;
}

function AlertCard({ alert }: { alert: QueuedAlert }) {
  const dialog = useRef<HTMLDialogElement>(null);
  const openedAt = useRef(0);
  const id = useId();
  const { title, message, options } = alert;
  const buttons: readonly AlertButton[] = alert.buttons.length
    ? alert.buttons
    : [{ text: tText('ok', { defaultText: 'OK' }) }];
  const isStacked =
    buttons.length > 2 || buttons.some(({ text }) => text.length > LONGEST_SIDE_BY_SIDE);

  const dismiss = useEffectEvent(() => {
    if (options.cancelable ?? true) queue.close(alert);
    return true;
  });

  useLayoutEffect(() => {
    const element = dialog.current;
    element?.showModal();
    // The first button has the focus, with a ring as if somebody had chosen it with the keyboard.
    element?.focus();
    openedAt.current = Date.now();
    const stop = onBackPress(() => dismiss());
    return () => {
      stop();
      // `close()` gives the focus back to the element that had it, but only while the dialog is
      // mounted.
      element?.close();
    };
  }, []);

  return (
    <>
      <style href="alerts" precedence="low">
        {ALERT_STYLES}
      </style>
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: Escape arrives as a back press. */}
      <dialog
        ref={dialog}
        role="alertdialog"
        tabIndex={-1}
        className="alert"
        aria-labelledby={title ? `${id}title` : `${id}message`}
        aria-describedby={message ? `${id}message` : undefined}
        onCancel={(event) => event.preventDefault()}
        onClick={(event) => {
          const isOutside = event.target === event.currentTarget;
          if (isOutside && Date.now() - openedAt.current > DOUBLE_PRESS) dismiss();
        }}
      >
        <div className="alert-card">
          {title ? (
            <h2 id={`${id}title`} dir="auto">
              {title}
            </h2>
          ) : null}
          {message ? (
            <p id={`${id}message`} dir="auto">
              {message}
            </p>
          ) : null}
          <div className={isStacked ? 'alert-buttons alert-stacked' : 'alert-buttons'}>
            {buttons.map((button) => (
              <button
                key={button.text}
                type="button"
                className={`alert-${button.style ?? 'default'}`}
                onClick={() => queue.close(alert, button)}
              >
                {button.text}
              </button>
            ))}
          </div>
        </div>
      </dialog>
    </>
  );
}
