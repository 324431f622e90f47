/**
 * A getter for a screen's component: the first call loads its module, later ones answer the same
 * component. Nothing is kept while loading fails or the module has no default export.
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
