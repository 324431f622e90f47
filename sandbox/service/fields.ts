import { z } from 'zod';
import { parseDay } from '../world/days.ts';

/** A day in any format that the service reads. Arabic digits are refused. */
export const dayText = z.string().transform((text, context) => {
  const day = parseDay(text);
  if (day) return day;
  context.addIssue(`"${text}" is no day`);
  return z.NEVER;
});

/** A boolean of a body, or its text in a query. */
export const flag = z
  .union([z.boolean(), z.enum(['true', 'false'])])
  .transform((value) => value === true || value === 'true');

/** Which page of a list, and how many rows it has. */
export const paging = z.object({ page: z.coerce.number(), rpp: z.coerce.number() });

/** Files of a form: new ones with their content, stored ones by id. */
export const attachments = z.array(
  z.object({
    id: z.coerce.number().optional(),
    delete: z.boolean().optional(),
    data: z.string().nullish(),
    filename: z.string().optional(),
  }),
);

/** A list of a query, which arrives as one text when it has one element and no brackets. */
export const texts = z
  .union([z.string(), z.array(z.string())])
  .default([])
  .transform((value) => [value].flat());

/** Like `texts`, for numbers. */
export const numbers = texts.transform((values) => values.map(Number));
