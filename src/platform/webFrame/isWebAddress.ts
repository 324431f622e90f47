/** Addresses of other schemes could run scripts or open the device's own files. */
export const isWebAddress = (address: string | undefined): boolean =>
  /^https?:\/\//i.test(address?.trim() ?? '');
