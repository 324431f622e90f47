/**
 * The real service returns some values in either of two places or forms. Here, records with an even
 * id use the one and those with an odd id the other, so that journeys fail when the client reads
 * only one of them.
 */
export const eitherForm = <Even, Odd>(id: number, even: Even, odd: Odd): Even | Odd =>
  id % 2 === 0 ? even : odd;
