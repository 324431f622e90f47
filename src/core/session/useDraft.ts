import { createPersonalStore } from './createPersonalStore';

const useDrafts = createPersonalStore<Record<string, unknown>>(() => ({}));

/**
 * What somebody types or picks, like `useState`, but it outlives the screen: whoever left before a
 * refusal came finds it there again. Clear it with `undefined` once it was taken.
 */
export function useDraft<Value>(name: string, initial: Value) {
  const value = useDrafts((drafts) => (drafts[name] ?? initial) as Value);
  const set = (next: Value | undefined) => useDrafts.setState({ [name]: next });
  return [value, set] as const;
}
