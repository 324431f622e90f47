import { afterEach, expect, it, vi } from 'vitest';
import { Toast } from './Toast';
import { closeReadToasts, closeToastsAbout, getToasts, removeToast } from './toastQueue';

afterEach(() => {
  for (const { id } of getToasts()) removeToast(id);
});

const getStaying = () => getToasts().filter((toast) => !toast.isLeaving);

it('shows what is asked for, with the appearance of the call', () => {
  const options = { description: 'Saved', appearance: 'success' } as const;
  Toast.danger(options);
  expect(getToasts()).toMatchObject([
    { duration: 5000, position: 'top', swipeToDismiss: true, content: { appearance: 'danger' } },
  ]);
});

it('keeps a toast that must be closed by hand, whatever time it names', () => {
  Toast.show({ title: 'Wait', autoDismiss: false, autoCloseMs: 10 });
  expect(getToasts()[0]?.duration).toBe(Number.POSITIVE_INFINITY);
});

it('dismisses one toast by its identity, none without, all when told so', () => {
  const first = Toast.info({ title: '1' });
  Toast.info({ title: '2' });
  Toast.dismiss();
  expect(getStaying()).toHaveLength(2);
  Toast.dismiss(first);
  expect(getStaying().map((toast) => toast.content.title)).toEqual(['2']);
  Toast.dismissAll();
  expect(getStaying()).toEqual([]);
});

it('says the same thing once, for its own time, and anew when it had been read', () => {
  vi.useFakeTimers();
  const first = Toast.danger({ description: 'No connection' });
  const [{ key, shownAt } = {}] = getToasts();
  vi.advanceTimersByTime(1500);
  expect(Toast.warning({ title: 'No connection' })).toBe(first);
  expect(getToasts()).toMatchObject([{ key, shownAt }]);
  vi.advanceTimersByTime(1500);
  Toast.danger({ description: 'No connection' });
  expect(getToasts()).toMatchObject([{ shownAt: Date.now() }]);
  expect(getToasts()[0]?.key).not.toBe(key);
  vi.useRealTimers();
});

it('puts a success in the place of the last one, never of a failure', () => {
  Toast.success({ description: 'Claim saved' });
  Toast.danger({ description: 'Not sent' });
  Toast.success({ description: 'Report sent' });
  expect(getToasts().map(({ content }) => content.description)).toEqual([
    'Not sent',
    'Report sent',
  ]);
});

it('takes back that something failed when it is tried again', () => {
  Toast.danger({ description: 'Not sent', about: 'comment' });
  Toast.danger({ description: 'Not approved', about: 'approval' });
  closeToastsAbout('comment');
  expect(getStaying().map(({ content }) => content.description)).toEqual(['Not approved']);
});

it('lets the oldest make room', () => {
  for (const title of ['1', '2', '3', '4']) Toast.info({ title });
  expect(getStaying().map((toast) => toast.content.title)).toEqual(['2', '3', '4']);
});

it('takes what has been read off the next screen, and nothing else', () => {
  vi.useFakeTimers();
  Toast.danger({ description: 'No such account' });
  Toast.success({ description: 'Code sent' });
  Toast.warning({ description: 'Out of range', autoDismiss: false });
  vi.advanceTimersByTime(2500);
  Toast.danger({ description: 'Not saved' });
  closeReadToasts();
  expect(getStaying().map(({ content }) => content.description)).toEqual([
    'Out of range',
    'Not saved',
  ]);
  vi.useRealTimers();
});
