import type { z } from 'zod';
import type { Day } from '../days.ts';
import type { Person } from '../people.ts';
import type { World } from '../World.ts';
import type { Words } from '../words.ts';
import type { ServiceRequest } from './ServiceRequest.ts';

/** How a kind is filed, beside the reason and the attachments that all have. */
export type RequestForm<Facts = unknown, Fields extends object = object> = {
  /** New requests are posted here; changes are put to the request's id below. */
  address: string;
  /** Where changes go instead, with `:requestId` in it. */
  changeAddress?: string;
  /** The member of the body that holds everything. */
  root: string;
  fields: z.ZodType<Fields>;
  /** Returns the facts to store; refuses what the company doesn't allow. */
  read(world: World, person: Person, fields: Fields, changed?: ServiceRequest<Facts>): Facts;
  /** The id of the kind, if the company defined it itself. */
  customTypeId?(fields: Fields): number | undefined;
};

/** Lets TypeScript derive the types of a form's functions from `fields`. */
export const defineForm = <Facts, Fields extends object>(
  form: RequestForm<Facts, Fields>,
): RequestForm<Facts> => form;

/** One kind of request. Everything but its names is optional: such a kind only keeps what was filed. */
export type RequestKind<Facts = unknown> = {
  type: string;
  name: Words;
  /** Absent when it is filed in another way. */
  form?: RequestForm<Facts>;
  /** Also needs the approval of the company's administrator. */
  hasSecondApproval?: boolean;
  /** Whether somebody may file it; by default everybody may. */
  isOffered?(world: World, person: Person): boolean;
  /** The members that the details return besides those of all requests; by default the facts. */
  record?(world: World, request: ServiceRequest<Facts>): object;
  /** Further members that only the details return. */
  details?(world: World, request: ServiceRequest<Facts>): object;
  /** The names of those members that lists return as well. */
  listed?: readonly string[];
  /** Members that only lists return. */
  listedOnly?(world: World, request: ServiceRequest<Facts>): object;
  /** The names of the members that a cancellation's row returns in `metadata`. */
  cancellationMetadata?: readonly string[];
  /** The days that the request covers, for filtering lists. */
  period?(request: ServiceRequest<Facts>): { from: Day; to: Day };
  onApproved?(world: World, request: ServiceRequest<Facts>): void;
  onRejected?(world: World, request: ServiceRequest<Facts>): void;
  /** Also runs when an approved request is cancelled later. */
  onCancelled?(world: World, request: ServiceRequest<Facts>): void;
};

/** Types a kind's functions by its `Facts`, which the common type of all kinds leaves out. */
export const defineKind = <Facts>(kind: RequestKind<Facts>): RequestKind => kind;
