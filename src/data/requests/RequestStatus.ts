/** The statuses of a request, as they stand in its own record. */
export type RequestStatus =
  'pending' | 'pending_for_correction' | 'approved' | 'rejected' | 'cancelled' | 'expired';

type ToWords<Text extends string> = Text extends `${infer Word}_${infer Rest}`
  ? `${Word} ${ToWords<Rest>}`
  : Text;

type ToTitle<Text extends string> = Text extends `${infer Word} ${infer Rest}`
  ? `${ToTitle<Word>} ${ToTitle<Rest>}`
  : Text extends 'for'
    ? Text
    : Capitalize<Text>;

/** The same statuses in the rows of lists: "pending for correction". */
export type RowStatus = ToWords<RequestStatus>;

/** The same statuses in the filters of lists: "Pending for Correction". */
export type FilterStatus = ToTitle<RowStatus>;
