/** Returns `value` if the condition is truthy. Without a condition, the value itself is tested. */
export function getValueIfTruthy<T>(value: T, ...condition: [] | [condition: unknown]) {
  const decides = condition.length > 0 && condition[0] !== undefined ? condition[0] : value;
  return decides ? value : undefined;
}

/** Like `getValueIfTruthy`, for a value that is expensive to compute. */
export function computeValueIfTruthy<T>(
  produce: (() => T) | undefined,
  ...condition: [] | [condition: unknown]
): T | undefined {
  return getValueIfTruthy(produce, ...condition)?.();
}

export const capitalize = <T extends string>(text: T) =>
  (text.charAt(0).toUpperCase() + text.slice(1)) as Capitalize<T>;

export const uncapitalize = <T extends string>(text: T) =>
  (text.charAt(0).toLowerCase() + text.slice(1)) as Uncapitalize<T>;
