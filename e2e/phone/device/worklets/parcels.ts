import { shareHandle } from '../view/handles.ts';
import type { Callable, World } from './World.ts';

/** A value that is passed between the two contexts. Either can unpack it. */
export type Parcel = {
  unpack: (world: World) => unknown;
  /**
   * Holds the content of a value that both contexts can read and write. Other parcels have no cell.
   */
  cell?: { content: unknown };
};

const parcels = new WeakMap<object, Parcel>();

export const plain = (value: unknown): Parcel => ({ unpack: () => value });

/** Creates the object by which JavaScript refers to a parcel. */
export function refer(world: World, parcel: Parcel): object {
  const reference = new world.global.Object();
  Object.defineProperty(reference, '__serializableRef', { value: true });
  parcels.set(reference, parcel);
  return reference;
}

export function open(reference: unknown): Parcel {
  if (reference === undefined) return plain(undefined);
  const parcel = parcels.get(Object(reference));
  if (!parcel) throw new Error(`${String(reference)} was not packed for the other world`);
  return parcel;
}

export const isPacked = (value: unknown) => parcels.has(Object(value));

/** Makes another object refer to the same parcel. */
export const label = <Value extends object>(object: Value, parcel: Parcel): Value => {
  parcels.set(object, parcel);
  return object;
};

/** Unpacks only once in each context, so that the result remains the same object there. */
export function once(unpack: Parcel['unpack']): Parcel {
  const unpacked = new Map<World, unknown>();
  return {
    unpack: (world) => {
      if (!unpacked.has(world)) unpacked.set(world, unpack(world));
      return unpacked.get(world);
    },
  };
}

export function packArray(references: Iterable<unknown>): Parcel {
  const items = Array.from(references, open);
  return { unpack: (world) => world.global.Array.from(items, ({ unpack }) => unpack(world)) };
}

/** Packs an object. If it refers to a view, `view` is the view's handle. */
export function packObject(values: object, view?: object): Parcel {
  const members = Object.entries(values).map(([name, value]) => [name, open(value)] as const);
  return {
    unpack: (world) => {
      const object = new world.global.Object() as Record<string, unknown>;
      for (const [name, { unpack }] of members) object[name] = unpack(world);
      if (view) shareHandle(view, object);
      if (view && isPacked(view)) label(object, open(view));
      return object;
    },
  };
}

export function packWorklet(values: object): Parcel {
  const { unpack } = packObject(values);
  return once((world) => world.global.__valueUnpacker?.(unpack(world), 'Worklet'));
}

/**
 * Packs a function. It stays in its own context: the other one gets a function that requests a
 * call.
 */
export function packFunction(home: World, call: Callable, name: unknown): Parcel {
  const parcel: Parcel = {
    unpack: (world) =>
      world === home ? call : label(Object(world.global.__remoteFunctionUnpacker?.(name)), parcel),
  };
  return parcel;
}
