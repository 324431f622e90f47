/**
 * Some facts reach clients in either of two places. Records with an even number have them in the one, those with
 * an odd number in the other, so that a client that knows but one of them is found out.
 */
export const eitherForm = <Even, Odd>(id: number, even: Even, odd: Odd): Even | Odd =>
  id % 2 === 0 ? even : odd;
