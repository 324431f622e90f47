/*
 * Implements the native side of the worklets library for two contexts that live in one process.
 * Packing functions turn values into parcels and return references to them; whoever receives a
 * reference opens it and unpacks the parcel with the constructors of its own context. Sharing
 * functions keep one cell or one host value that both contexts reach, and the scheduling functions
 * carry calls across through `later` or run them at once. `createBridge` is called once per
 * context, and `world` decides where references and results are created.
 */
import { later, run } from '../becomePhone.ts';
import { blame } from '../faults.ts';
import {
  isPacked,
  once,
  open,
  type Parcel,
  packArray,
  packFunction,
  packObject,
  packWorklet,
  plain,
  refer,
} from './parcels.ts';
import { animationWorld, type Callable, clientWorld, type World } from './World.ts';

/** Feature flags that are on by default in the native code of the libraries. */
const FLAGS = new Set(['IOS_DYNAMIC_FRAMERATE_ENABLED', 'ENABLE_CROSS_RUNTIME_STACK_TRACES']);

/**
 * The work must be a reference whose parcel unpacks to a function in `world`. The values are
 * passed as they are, so the caller unpacks them first.
 */
const callIn = (world: World, work: unknown, values: unknown[] = []) =>
  (open(work).unpack(world) as Callable)(...values);

/** Creates the functions that pack values of a context, under the names that the library uses. */
function createPacking(world: World) {
  // Wraps a function that makes a parcel, so that the library gets a reference created in the
  // calling context instead of the parcel.
  const pack =
    <Values extends unknown[]>(create: (...values: Values) => Parcel) =>
    (...values: Values) =>
      refer(world, create(...values));
  return {
    createSerializableBigInt: pack(plain),
    createSerializableBoolean: pack(plain),
    createSerializableNumber: pack(plain),
    createSerializableString: pack(plain),
    createSerializableNull: pack(() => plain(null)),
    createSerializableUndefined: pack(() => plain(undefined)),
    createSerializableHostObject: pack(plain),
    createSerializableArrayBuffer: pack(plain),
    createSerializableArray: pack(packArray),
    createSerializableObject: pack((values: object, _isKept: boolean, view?: object) =>
      packObject(values, view),
    ),
    createSerializableTurboModuleLike: pack((values: object, prototype: object) => {
      // The members are unpacked for the receiving context, but the prototype is used as it came.
      const { unpack } = packObject(values);
      return { unpack: (at) => Object.assign(Object.create(prototype), unpack(at)) };
    }),
    createSerializableWorklet: pack(packWorklet),
    createSerializableNonWorkletFunction: pack((call: Callable, name: unknown) =>
      packFunction(world, call, name),
    ),
    /** The animation context calls this for objects that it returns unpacked. */
    createSerializableLEGACY: pack((values: object, view?: object) =>
      '__workletHash' in values ? packWorklet(values) : packObject(values, view),
    ),
    createSerializableMap: pack((keys: unknown[], values: unknown[]) => {
      // Keys and values are packed as two lists of equal order and joined by index on unpacking:
      // keys `[a, b]` and values `[1, 2]` give the pairs `[a, 1]` and `[b, 2]`.
      const [names, contents] = [packArray(keys), packArray(values)];
      return {
        unpack: (at) => {
          const values = contents.unpack(at) as unknown[];
          const pairs = (names.unpack(at) as unknown[]).map((key, index) => [key, values[index]]);
          return new at.global.Map(pairs as [unknown, unknown][]);
        },
      };
    }),
    createSerializableSet: pack((items: unknown[]) => {
      const { unpack } = packArray(items);
      return { unpack: (at) => new at.global.Set(unpack(at) as unknown[]) };
    }),
    createSerializableError: pack((name: string, message: string, stack?: string) => ({
      // Uses the receiving context's `Error`, so that `instanceof Error` holds there. The name and
      // stack of the original replace the new ones.
      unpack: (at) => Object.assign(new at.global.Error(message), { name, stack }),
    })),
    createSerializableRegExp: pack((source: string, flags: string) => ({
      unpack: (at) => new at.global.RegExp(source, flags),
    })),
    createCustomSerializable: pack((data: unknown, type: unknown) => {
      // Opens the data now, so that an unpacked value fails at the caller, but unpacks it only in
      // the context that reads it.
      const { unpack } = open(data);
      return { unpack: (at) => at.global.__customSerializableUnpacker?.(unpack(at), type) };
    }),
  };
}

/** Creates the functions for values that both contexts can read and write. */
function createSharing(world: World) {
  // Only parcels made by `createSynchronizable` have a cell; a reference to any other parcel
  // throws here.
  const getCell = (reference: unknown) => {
    const { cell } = open(reference);
    if (!cell) throw new Error('This value is not shared between the worlds');
    return cell;
  };
  // Packed content is unpacked for the context of this bridge on each read. Other content is
  // returned as it is.
  const read = (reference: unknown) => {
    const { content } = getCell(reference);
    return isPacked(content) ? open(content).unpack(world) : content;
  };
  const write = (reference: unknown, content: unknown) => {
    getCell(reference).content = content;
  };
  return {
    createSynchronizable(content: unknown, isFixed: unknown) {
      // The parcel refers to itself: every unpacking makes a new reference to this same parcel,
      // and so both contexts reach the same cell.
      const parcel: Parcel = {
        cell: { content },
        unpack: (at) => at.global.__synchronizableUnpacker?.(refer(at, parcel), !!isFixed),
      };
      // Returns the unpacked object rather than a reference, as the caller wants to use the value
      // at once.
      return parcel.unpack(world);
    },
    synchronizableGetDirty: read,
    synchronizableGetBlocking: read,
    synchronizableSetDirty: write,
    synchronizableSetBlocking: write,
    // Both contexts run on one thread, so synchronous code in one can't be interrupted by the
    // other.
    synchronizableLock: () => undefined,
    synchronizableUnlock: () => undefined,
    createShareable(id: number, initial: unknown, isNow: boolean, host: unknown, guest: unknown) {
      // The host value lives in the animation context. `once` makes later unpackings there return
      // the same object instead of starting again from `initial`.
      const home = once((at) =>
        at.global.__shareableHostUnpacker?.(open(initial).unpack(at), open(host).unpack(at)),
      );
      // Otherwise the host value is created when the animation context first unpacks it.
      if (isNow) home.unpack(animationWorld);
      const parcel: Parcel = {
        unpack: (at) =>
          at === animationWorld
            ? home.unpack(at)
            : at.global.__shareableGuestUnpacker?.(id, refer(at, parcel), open(guest).unpack(at)),
      };
      return refer(world, parcel);
    },
  };
}

/**
 * Creates the native functions of the library that runs animations in their own context, for one of
 * the two contexts.
 */
export const createBridge = (world: World) => ({
  ...createPacking(world),
  ...createSharing(world),
  // Both references are opened before the delay, so that a wrong one throws at the caller;
  // unpacking waits until the call is made. Missing values become an empty list.
  scheduleOnRN(call: unknown, values: unknown) {
    const parcel = open(call);
    const list = open(values);
    later(() =>
      (parcel.unpack(clientWorld) as Callable)(...((list.unpack(clientWorld) ?? []) as unknown[])),
    );
  },
  scheduleOnUI(worklets: unknown, values: unknown) {
    const [jobs, lists] = [open(worklets), open(values)];
    later(() => {
      // Jobs and lists match by index: jobs `[a, b]` with lists `[[1], [2, 3]]` run `a(1)` and
      // then `b(2, 3)`.
      const all = lists.unpack(animationWorld) as unknown[][];
      for (const [index, job] of (jobs.unpack(animationWorld) as Callable[]).entries())
        run(job, ...(all[index] ?? []));
    });
  },
  // The worklet must return a reference or `undefined`, because `open` throws for any other value,
  // even for `null` or a number.
  runOnUISync: (worklet: unknown) => open(callIn(animationWorld, worklet)).unpack(world),
  // The id is ignored: the work runs in the one animation context.
  runOnRuntimeSyncWithId: (_: number, worklet: unknown) =>
    open(callIn(animationWorld, worklet)).unpack(world),
  scheduleOnRuntimeWithId: (_: number, worklet: unknown) =>
    void later(() => callIn(animationWorld, worklet)),
  // Settles a promise of the client, so both the function and its value are unpacked there.
  handlePromise: (settle: unknown, value: unknown) =>
    void later(() => callIn(clientWorld, settle, [open(value).unpack(clientWorld)])),
  registerCustomSerializable(determine: unknown, pack: unknown, unpack: unknown, type: number) {
    // The registry must already exist in the animation context, or the assignment below throws.
    const registry = animationWorld.global.__customSerializationRegistry as unknown as object[];
    const [isType, packer, unpacker] = [determine, pack, unpack].map((work) =>
      open(work).unpack(animationWorld),
    );
    registry[type] = { determine: isType, pack: packer, unpack: unpacker };
  },
  reportFatalErrorOnJS: (message: string, stack: string) => blame(`${message}\n${stack}`),
  getStaticFeatureFlag: (name: string) => FLAGS.has(name),
  setDynamicFeatureFlag: () => undefined,
  isRuntimeAlive: () => true,
  // The two answers only need to differ, so that code can tell the contexts apart.
  getCurrentThreadId: () => (world === clientWorld ? '1' : '2'),
  getUIRuntimeHolder: () => ({}),
  getUISchedulerHolder: () => ({}),
});
