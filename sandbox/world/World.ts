import type { BuildSettings } from '../../src/platform/buildSettings/contract.ts';

export type Region = 'aws' | 'oci';

export type ReceivedCall = {
  method: string;
  /** Below the base address that was called. */
  path: string;
  query: Record<string, string | string[]>;
  headers: Record<string, string>;
  body: unknown;
  /** 0 until an answer is sent, and when the connection was dropped before anything was done. */
  status: number;
  region: Region;
  /** What was wrong with the call itself. */
  problem?: string;
};

export type PreparedAnswer = {
  method: string;
  /** `*` stands for any text. */
  path: string;
  times: number;
  status?: number;
  headers?: Record<string, string>;
  body?: unknown;
  /** Milliseconds. */
  delay?: number;
  drop?: boolean;
  /** The service does its work first; only then is its own answer replaced or dropped. */
  isDone?: boolean;
};

export type Letter = {
  to: string;
  subject: string;
  text: string;
  at: string;
  code?: string;
  token?: string;
  link?: string;
};

export type RemoteValue = string | number | boolean;

/** Someone to sign in as. */
export type Credentials = {
  id: number;
  slug: string;
  login: string;
  password: string;
  name: string;
};

/** Everything that one host name serves. Each subject keeps its own data with `worldState`. */
export type World = {
  readonly name: string;
  /** Address under which a browser opens the world. */
  address: string;
  /** Milliseconds by which its clock is ahead of the machine's. */
  clockOffset: number;
  buildSettings: Partial<BuildSettings>;
  remoteSettings: Record<string, RemoteValue | null>;
  calls: ReceivedCall[];
  answers: PreparedAnswer[];
  outbox: Letter[];
  /** The people whom the scenario names. */
  people: Record<string, Credentials>;
  lastId: number;
};

export function makeWorld(name: string, address: string): World {
  return {
    name,
    address,
    clockOffset: 0,
    buildSettings: {},
    remoteSettings: {},
    calls: [],
    answers: [],
    outbox: [],
    people: {},
    lastId: 1000,
  };
}

/** Gives a subject its own state in every world, made when first asked for. */
export function worldState<State>(create: (world: World) => State): (world: World) => State {
  const states = new WeakMap<World, State>();
  return (world) => {
    const known = states.get(world);
    if (known !== undefined) return known;
    const made = create(world);
    states.set(world, made);
    return made;
  };
}

export function nextId(world: World): number {
  world.lastId += 1;
  return world.lastId;
}
