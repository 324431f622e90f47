import { words } from '../world/words.ts';

/** What the service says to requests of every kind. */
export const SENT = words('Your request was sent.', 'تم إرسال طلبك.');
export const CHANGED = words('Your request was changed.', 'تم تعديل طلبك.');
