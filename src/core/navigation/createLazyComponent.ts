/**
 * Returns a getter for a screen's component. The first call loads the module; later calls return
 * the same component. If loading fails or the module has no default export, the next call tries
 * again.
 */
export function createLazyComponent<Component>(
  load: () => { default: Component },
): () => Component {
  let component: Component | undefined;
  return () => {
    component ??= load().default;
    return component;
  };
}
