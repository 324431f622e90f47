import { setTimeout as wait } from 'node:timers/promises';
import { performanceNow } from '../becomePhone.ts';
import { openAlerts } from '../native/systemAlerts.ts';
import { PRIORITIES, tellView } from '../view/events.ts';
import { isInput, type Properties, type ViewNode } from '../view/ViewNode.ts';
import { appears } from './appears.ts';
import { getName, see, seeTexts, seeWithinReach } from './see.ts';

/** A string has to match the whole text, a regular expression any part of it. */
export type Name = string | RegExp;

const isNamed = (text: string, name: Name) =>
  typeof name === 'string' ? text === name : name.test(text);

export const sees = async (text: Name) =>
  void (await appears(text, () => seeTexts().find((shown) => isNamed(shown, text))));

/** Finds a view by its name. If several have the same name, the topmost one is returned. */
function find(name: Name, isWanted: (node: ViewNode) => boolean) {
  const seen = see();
  return seeWithinReach().findLast((node) => isWanted(node) && isNamed(getName(node, seen), name));
}

const isPressable = ({ properties }: ViewNode) =>
  !!properties.accessible &&
  !(properties.accessibilityState as { disabled?: boolean } | undefined)?.disabled;

/** Sends a touch event of one finger in the middle of the view. */
function touch(node: ViewNode, type: 'topTouchStart' | 'topTouchEnd') {
  const { pageX = 0, pageY = 0, width = 0, height = 0 } = node.frame ?? {};
  const finger = {
    identifier: 0,
    target: node.tag,
    timestamp: performanceNow(),
    pageX: pageX + width / 2,
    pageY: pageY + height / 2,
    locationX: width / 2,
    locationY: height / 2,
  };
  const touches = type === 'topTouchEnd' ? [] : [finger];
  const event = { ...finger, touches, changedTouches: [finger], targetTouches: touches };
  tellView(node, type, event, PRIORITIES.press);
}

/** Waits until something of this name can be pressed, and presses it. */
export async function press(name: Name) {
  const target = await appears(name, () => {
    const alert = openAlerts.at(-1);
    if (!alert) return find(name, isPressable);
    const button = alert.texts.find((text) => isNamed(text, name));
    return button === undefined ? undefined : { alert, button };
  });
  if ('alert' in target) return target.alert.press(target.button);
  touch(target, 'topTouchStart');
  await wait(30);
  touch(target, 'topTouchEnd');
  await wait(100);
}

let edits = 0;

export async function type(name: Name, text: string) {
  const field = await appears(name, () => find(name, isInput));
  const tell = (event: string, data: Properties = {}) =>
    tellView(field, event, { ...data, target: field.tag }, PRIORITIES.press);
  edits += 1;
  tell('topFocus');
  tell('topChange', { text, eventCount: edits });
  tell('topEndEditing', { text });
  tell('topBlur');
  await wait(60);
}
