/** A task that somebody has to do to carry out a request. */
export type RequestTask = {
  id: number;
  /** "book_flight_ticket_task" and others. */
  category?: string | null;
  status?: string | null;
  created_at?: string | null;
  organization_task?: { name_i18n?: string | null } | null;
  assignee?: { name_i18n?: string | null } | null;
};
