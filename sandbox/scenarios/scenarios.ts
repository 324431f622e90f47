import type { World } from '../world/World.ts';
import { demo } from './demo.ts';

/** Starting worlds by the name that the control call gives. */
export const scenarios: Record<string, (world: World) => void> = { demo };
