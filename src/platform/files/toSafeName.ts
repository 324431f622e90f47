/** A name from outside must not reach another folder. */
export const toSafeName = (name: string): string =>
  name.replace(/[\\/:*?"<>|]/g, '_').replace(/^\.+$/, '_') || 'file';
