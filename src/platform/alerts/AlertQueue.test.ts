/*
 * Checks the queue's order, its handling of duplicates and its closing of alerts, without drawing
 * anything.
 */
import { expect, test } from 'vitest';
import { AlertQueue } from './AlertQueue';

test('alerts are shown one after the other, and identical ones only once', () => {
  const queue = new AlertQueue();
  queue.alert('Session expired');
  queue.alert('Session expired');
  queue.alert('Delete?', '', [{ text: 'Yes' }]);
  queue.alert('Delete?', '', [{ text: 'No' }]);

  const titles = [];
  // Each pass must close the open alert, or the loop would never end. Four calls leave three
  // alerts, since differing button texts make two alerts distinct.
  for (let open = queue.getOpen(); open; open = queue.getOpen()) {
    titles.push([open.title, open.buttons[0]?.text]);
    queue.close(open);
  }
  expect(titles).toEqual([
    ['Session expired', undefined],
    ['Delete?', 'Yes'],
    ['Delete?', 'No'],
  ]);
});

test('a button may show its own alert again, and a second press on it does nothing', () => {
  const queue = new AlertQueue();
  let answers = 0;
  const ask = () => {
    queue.alert('Retry?', '', [{ text: 'Yes', onPress: () => ++answers < 2 && ask() }]);
  };
  ask();
  const first = queue.getOpen();
  if (!first) throw new Error('no alert');
  queue.close(first, first.buttons[0]);
  // `first` has already left the queue. The alert now open is another object with the same text,
  // so this call doesn't answer it.
  queue.close(first, first.buttons[0]);
  expect(answers).toBe(1);
  expect(queue.getOpen()?.title).toBe('Retry?');
});
