type Values = Record<string, unknown>;

type Change = { changeset?: Values | null; old_changeset?: Values | null };

/** Something is known of the person there, and the request would delete it. */
export const isEmptied = ({ changeset, old_changeset }: Change, key: string): boolean =>
  Boolean(changeset && Object.hasOwn(changeset, key) && !changeset[key] && old_changeset?.[key]);
