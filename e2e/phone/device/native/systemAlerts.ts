/*
 * Keeps the alerts that the client opens in a shared list, where they stay until one of their
 * buttons is pressed. A press removes the alert and reports the button's number to the client
 * through `onAction`.
 */
import { constants, type Members, standIn } from './standIn.ts';

/** An alert that the system draws above the client. */
type SystemAlert = { texts: string[]; press: (button: string) => void };

/** The topmost alert is the last one. */
export const openAlerts: SystemAlert[] = [];

const BUTTONS = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };

type OnAction = (action: string, button: number) => void;

function showAlert(config: Members, _onError: unknown, onAction: OnAction) {
  const buttons = Object.entries(BUTTONS).filter(([name]) => config[name]);
  const alert: SystemAlert = {
    texts: [config.title, config.message, ...buttons.map(([name]) => config[name])]
      .filter(Boolean)
      .map(String),
    press: (text) => {
      const [, number] = buttons.find(([name]) => config[name] === text) ?? [];
      // The title and message are among the texts too, but pressing them matches no button and
      // leaves the alert open.
      if (number === undefined) return;
      openAlerts.splice(openAlerts.indexOf(alert), 1);
      onAction('buttonClicked', number);
    },
  };
  openAlerts.push(alert);
}

export const dialogManager = () =>
  standIn({
    ...constants({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...BUTTONS }),
    showAlert,
  });
