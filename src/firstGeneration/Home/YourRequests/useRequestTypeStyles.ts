import { isRequestType } from '@/data/requests/REQUEST_TYPES';
import { drawings } from '@/design-system/images/drawings';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import type { RequestLook } from '@/requests/kinds/RequestKindRecord';
import { findRequestKind } from '@/requests/kinds/requestKinds';

export type RequestTypeStyle = {
  /** A drawing for `IconCreator`. */
  icon: string;
  textColor: string;
  backgroundColor: string;
};

/** Also used for kinds that the service adds later. */
const OTHERS: RequestLook = ['letterOutline', appColors.Cyan600, appColors.Cyan50];

/**
 * Icon and colours of a kind of request. A request that cancels another one looks like that one.
 */
export function useRequestTypeStyles(requestType: string | null | undefined): RequestTypeStyle {
  const { theme } = useAppContext();
  const type = requestType ?? undefined;
  const look = (isRequestType(type) && findRequestKind(type)?.look) || OTHERS;
  const [icon, textColor = theme.Brand900, backgroundColor = theme.Brand25] = look;
  return { icon: drawings[icon], textColor, backgroundColor };
}
