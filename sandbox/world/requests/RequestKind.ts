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
  /** What is kept of the fields; refuses what the company doesn't grant. */
  read(world: World, person: Person, fields: Fields, changed?: ServiceRequest<Facts>): Facts;
  /** Names a kind that the company defined itself. */
  customTypeId?(fields: Fields): number | undefined;
};

/** Names a form's fields once; its functions then know them. */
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
  /** What the details say beside what all requests have; by default the facts. */
  record?(world: World, request: ServiceRequest<Facts>): object;
  /** Further facts, which the details alone need. */
  details?(world: World, request: ServiceRequest<Facts>): object;
  /** The names of those that lists say, too. */
  listed?: readonly string[];
  /** What lists say, but not the details. */
  listedOnly?(world: World, request: ServiceRequest<Facts>): object;
  /** What the row of a cancellation has in its `metadata`. */
  cancellationMetadata?: readonly string[];
  /** The days that it covers, by which lists are narrowed. */
  period?(request: ServiceRequest<Facts>): { from: Day; to: Day };
  onApproved?(world: World, request: ServiceRequest<Facts>): void;
  onRejected?(world: World, request: ServiceRequest<Facts>): void;
  /** Also runs when an approved request is cancelled later. */
  onCancelled?(world: World, request: ServiceRequest<Facts>): void;
};

/** Names a kind's facts once; its functions then know them. */
export const defineKind = <Facts>(kind: RequestKind<Facts>): RequestKind => kind;
