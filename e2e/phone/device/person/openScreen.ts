import type { Fiber } from '../view/ViewNode.ts';
import { appears, rest } from './appears.ts';
import { see } from './see.ts';

type Navigation = {
  getRootState: () => object;
  resetRoot: (state: object) => void;
  navigate: (route: string, parameters?: object) => void;
  getCurrentRoute: () => { name: string } | undefined;
};

/**
 * Finds the navigation object among the components around the topmost view. It can't be imported:
 * the modules of a release build have no names.
 */
function findNavigation(): Navigation | undefined {
  for (let at: Fiber | null | undefined = see().at(-1)?.fiber; at; at = at.return)
    if (at.ref && 'resetRoot' in Object(at.ref)) return at.ref as Navigation;
  return undefined;
}

let start: object | undefined;

/** Opens a screen above the one that the client started with, and returns its texts. */
export async function openScreen(route: string, parameters?: object): Promise<string[]> {
  const navigation = await appears('The way to the screens', findNavigation);
  start ??= navigation.getRootState();
  navigation.resetRoot(start);
  await rest();
  navigation.navigate(route, parameters);
  return rest();
}
