/**
 * Makes `Date` follow the world's clock. The page gets this function as source text, so it must not
 * use anything from outside itself.
 */
export function followClock(worldTime: number, tolerance: number) {
  const PageDate = Date;
  const offset = worldTime - PageDate.now();
  if (Math.abs(offset) < tolerance) return;
  globalThis.Date = new Proxy(PageDate, {
    construct: (target, parameters, newTarget) =>
      parameters.length === 0
        ? Reflect.construct(target, [target.now() + offset], newTarget)
        : Reflect.construct(target, parameters, newTarget),
    apply: (target) => new target(target.now() + offset).toString(),
    get: (target, name) =>
      name === 'now' ? () => target.now() + offset : Reflect.get(target, name),
  });
}
