/*
 * Builds `globalThis.expo` from what the native code of the installed packages declares. A module
 * is created when the client first asks for it: declared members get empty defaults, and the
 * entries of `expoAnswers` replace them. An undeclared module is undefined, so the client finds it
 * missing as on a phone.
 */
import { randomUUID } from 'node:crypto';
import { expoAnswers } from './expoAnswers.ts';
import { EventEmitter, NativeModule, SharedObject, SharedRef } from './expoClasses.ts';
import { type Offer, readExpoModules } from './readExpoModules.ts';
import type { Members } from './standIn.ts';

const offers = readExpoModules();

function createModule(name: string, offer: Offer) {
  const answers = expoAnswers[name] ?? {};
  for (const [member, value] of Object.entries(answers)) {
    const isOffered =
      member in offer.functions || offer.parts.some((part) => part.className === member);
    if (typeof value === 'function' && !isOffered)
      throw new Error(`The stand-in for ${name} offers ${member}, which Android's doesn't`);
  }
  const members: Members = {};
  for (const value of offer.values) members[value] = null;
  // Async functions must return a promise even when they have nothing to say, or the client
  // couldn't chain on it.
  for (const [member, isAsync] of Object.entries(offer.functions))
    members[member] = isAsync ? async () => null : () => undefined;
  for (const { kind, name: label, className } of offer.parts)
    if (kind === 'Class') members[label ?? className ?? ''] = class extends SharedObject {};
  // The order matters: answers come last and so win over the defaults.
  return Object.assign(new NativeModule(), members, answers);
}

/** Returns the properties and events that a native view declares. React ignores all others. */
function getViewConfig(module: string, view?: string) {
  const views = offers[module]?.parts.filter(({ kind }) => kind === 'View') ?? [];
  // A view is found by its name or its class. Without either, the module's first view counts.
  const found = view
    ? views.find(({ name, className }) => [name, className].includes(view))
    : views[0];
  if (!found) return null;
  const names = [...found.properties, ...found.events];
  // React Native names native events with `top`: `onLoad` becomes `topLoad`, which calls the
  // property `onLoad`.
  return {
    validAttributes: Object.fromEntries(names.map((name) => [name, true])),
    directEventTypes: Object.fromEntries(
      found.events.map((event) => [`top${event.slice(2)}`, { registrationName: event }]),
    ),
  };
}

/**
 * Installs `globalThis.expo` with all modules of the installed packages. A module has only the
 * functions that its native code declares.
 */
export function installExpo() {
  const created = new Map<string, object>();
  const getModule = (name: string | symbol) => {
    const offer = offers[String(name)];
    if (!offer) return undefined;
    // Each module is created once, so listeners added through one access are there for the next.
    const module = created.get(String(name)) ?? createModule(String(name), offer);
    created.set(String(name), module);
    return module;
  };
  // `has` answers from the declarations, so that checking for a module doesn't create it.
  const modules = new Proxy(
    {},
    { get: (_, name) => getModule(name), has: (_, name) => String(name) in offers },
  );
  Object.assign(globalThis, {
    expo: {
      modules,
      EventEmitter,
      SharedObject,
      SharedRef,
      NativeModule,
      getViewConfig,
      uuidv4: () => randomUUID(),
      reloadAppAsync: async () => undefined,
      installOnUIRuntime: () => undefined,
    },
  });
}
