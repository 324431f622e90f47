/*
 * Tests the `Toast` functions together with the real queue, without rendering anything. The queue
 * is shared by all tests, so it is emptied after each. As no `ToastItem` is mounted, closed toasts
 * are marked as leaving but stay in the queue, and no timer closes a toast.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Toast } from './Toast';
import {
  closeReadToasts,
  closeToastsAbout,
  coverToasts,
  getToasts,
  removeToast,
} from './toastQueue';

// `removeToast` takes a toast out at once, whereas closing would leave it for the next test. Each
// removal creates a new array, so the loop isn't disturbed.
afterEach(() => {
  for (const { id } of getToasts()) removeToast(id);
});

/**
 * The toasts that haven't been closed, for tests in which closed ones are still in the queue.
 */
const getStaying = () => getToasts().filter((toast) => !toast.isLeaving);

it('a toast has the appearance of the function that was called, whatever its options say', () => {
  // A variable, because TypeScript would reject the extra `appearance` in an object literal passed
  // directly.
  const options = { description: 'Saved', appearance: 'success' } as const;
  Toast.danger(options);
  expect(getToasts()).toMatchObject([
    { duration: 5000, position: 'top', swipeToDismiss: true, content: { appearance: 'danger' } },
  ]);
});

it('a toast without `autoDismiss` stays, even if `autoCloseMs` is set', () => {
  Toast.show({ title: 'Wait', autoDismiss: false, autoCloseMs: 10 });
  expect(getToasts()[0]?.duration).toBe(Number.POSITIVE_INFINITY);
});

it('`dismiss` closes the toast with the given id, and none without an id; `dismissAll` closes all', () => {
  const first = Toast.info({ title: '1' });
  Toast.info({ title: '2' });
  Toast.dismiss();
  expect(getStaying()).toHaveLength(2);
  Toast.dismiss(first);
  expect(getStaying().map((toast) => toast.content.title)).toEqual(['2']);
  Toast.dismissAll();
  expect(getStaying()).toEqual([]);
});

it("a repeated text doesn't add or prolong a toast until it has been shown for two seconds", () => {
  // The fake clock also drives `Date.now()`, from which the queue tells whether a toast has been
  // read.
  vi.useFakeTimers();
  const first = Toast.danger({ description: 'No connection' });
  const [{ key, shownAt } = {}] = getToasts();
  vi.advanceTimersByTime(1500);
  // After 1500 ms the toast is unread. The text counts as the same although it is now a title, so
  // the first id is returned.
  expect(Toast.warning({ title: 'No connection' })).toBe(first);
  expect(getToasts()).toMatchObject([{ key, shownAt }]);
  // Now 3000 ms have passed, more than the 2000 ms for reading, so the repetition gets a new key
  // and time.
  vi.advanceTimersByTime(1500);
  Toast.danger({ description: 'No connection' });
  expect(getToasts()).toMatchObject([{ shownAt: Date.now() }]);
  expect(getToasts()[0]?.key).not.toBe(key);
  vi.useRealTimers();
});

it('a success replaces the previous success, but no error', () => {
  Toast.success({ description: 'Claim saved' });
  Toast.danger({ description: 'Not sent' });
  Toast.success({ description: 'Report sent' });
  // The replaced success is dropped from the queue at once, not marked as leaving, so `getToasts`
  // suffices here.
  expect(getToasts().map(({ content }) => content.description)).toEqual([
    'Not sent',
    'Report sent',
  ]);
});

it('an error toast closes when the same action is tried again', () => {
  Toast.danger({ description: 'Not sent', about: 'comment' });
  Toast.danger({ description: 'Not approved', about: 'approval' });
  closeToastsAbout('comment');
  expect(getStaying().map(({ content }) => content.description)).toEqual(['Not approved']);
});

it('a fourth toast closes the oldest', () => {
  for (const title of ['1', '2', '3', '4']) Toast.info({ title });
  expect(getStaying().map((toast) => toast.content.title)).toEqual(['2', '3', '4']);
});

it('on a new screen, toasts close that have been shown for two seconds and close by themselves', () => {
  vi.useFakeTimers();
  Toast.danger({ description: 'No such account' });
  Toast.success({ description: 'Code sent' });
  Toast.warning({ description: 'Out of range', autoDismiss: false });
  vi.advanceTimersByTime(2500);
  // This is the fourth open toast, so the limit of three already closes "No such account". Of the
  // rest, "Code sent" has been read, "Out of range" never counts as read, and this one is new.
  Toast.danger({ description: 'Not saved' });
  closeReadToasts();
  expect(getStaying().map(({ content }) => content.description)).toEqual([
    'Out of range',
    'Not saved',
  ]);
  vi.useRealTimers();
});

it('when nothing covers the toasts any more, one that was closing takes no place above the others', () => {
  Toast.danger({ description: 'Not approved', about: 'approval' });
  closeToastsAbout('approval');
  const uncover = coverToasts();
  Toast.danger({ description: 'No answer' });
  uncover();
  // Checks the whole queue, because uncovering must remove the leaving toast, not just keep it
  // marked.
  expect(getToasts().map(({ content }) => content.description)).toEqual(['No answer']);
});
