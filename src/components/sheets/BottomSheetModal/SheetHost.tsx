import { PortalHost } from '@gorhom/portal';

export const SHEETS = 'sheets';

/** Where open sheets are rendered: once, after the navigator and before the messages. */
export const SheetHost = () => <PortalHost name={SHEETS} />;
