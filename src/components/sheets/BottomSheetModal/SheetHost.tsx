import { PortalHost } from '@gorhom/portal';

export const SHEETS = 'sheets';

/** Renders the open sheets. Mounted once, after the navigator and before the toasts. */
export const SheetHost = () => <PortalHost name={SHEETS} />;
