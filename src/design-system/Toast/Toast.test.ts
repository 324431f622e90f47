import { afterEach, expect, it, vi } from 'vitest';
import { Toast } from './Toast';
import { closeReadFailures, getToasts, removeToast } from './toastQueue';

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

it('says the same thing once, with its time started anew', () => {
  const first = Toast.danger({ description: 'No connection' });
  expect(Toast.warning({ title: 'No connection' })).toBe(first);
  expect(getToasts()).toMatchObject([{ round: 1 }]);
  Toast.dismiss(first);
  expect(Toast.danger({ description: 'No connection' })).not.toBe(first);
});

it('lets the oldest make room', () => {
  for (const title of ['1', '2', '3', '4']) Toast.info({ title });
  expect(getStaying().map((toast) => toast.content.title)).toEqual(['2', '3', '4']);
});

it('takes a failure that has been read off the next screen, and nothing else', () => {
  vi.useFakeTimers();
  Toast.danger({ description: 'No such account' });
  Toast.success({ description: 'Code sent' });
  vi.advanceTimersByTime(2500);
  Toast.danger({ description: 'Not saved' });
  closeReadFailures();
  expect(getStaying().map(({ content }) => content.description)).toEqual([
    'Code sent',
    'Not saved',
  ]);
  vi.useRealTimers();
});
