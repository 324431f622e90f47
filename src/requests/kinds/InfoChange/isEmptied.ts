type Values = Record<string, unknown>;

type Change = { changeset?: Values | null; old_changeset?: Values | null };

/** Whether the request would delete a value that the profile has. */
export const isEmptied = ({ changeset, old_changeset }: Change, key: string): boolean =>
  Boolean(changeset && Object.hasOwn(changeset, key) && !changeset[key] && old_changeset?.[key]);
