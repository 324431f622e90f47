/** A file name from outside must not lead to another folder. */
export const toSafeName = (name: string): string =>
  name.replace(/[\\/:*?"<>|]/g, '_').replace(/^\.+$/, '_') || 'file';
