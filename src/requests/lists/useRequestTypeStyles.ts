/*
 * Chooses the drawing and the two colours for a type of request. A table maps kinds to looks, and
 * the hook fills in what a look leaves out with colours of the current theme. The drawing's name
 * is turned into the drawing itself only at the end, so the table holds plain names.
 */
import { splitRequestType } from '@/data/requests/REQUEST_TYPES';
import type { RequestDrawing } from '@/data/requests/RequestDrawing';
import { drawings } from '@/design-system/images/drawings';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';

export type RequestTypeStyle = {
  /** For `IconCreator`. */
  icon: string;
  textColor: string;
  backgroundColor: string;
};

/**
 * These colours are fixed when the module loads and don't follow the theme, unlike the defaults in
 * the hook.
 */
const { Cyan50, Cyan600, Error25, Error900, Teal50, Teal600, Violet25, Violet800 } = appColors;
const { Yellow25, Yellow800 } = appColors;

/** Drawing, text, background. Without colours: those of the theme. */
type Look = readonly [icon: RequestDrawing, text?: string, background?: string];

/**
 * Looks that several kinds share; a change here changes each kind that refers to it.
 */
const money: Look = ['banknote', Violet800, Violet25];
const equipment: Look = ['laptop', Teal600, Teal50];
const leaving: Look = ['file', Error900, Error25];
const paper: Look = ['file', Yellow800, Yellow25];

/**
 * `Partial` makes a lookup possibly undefined, so the compiler demands a fallback.
 * `FinalSettlementRequest`, for example, has no entry and gets the look of `OTHERS`.
 */
const LOOKS: Partial<Record<string, Look>> = {
  OvertimeRequest: ['clockPlus'],
  ExcuseRequest: ['hand', Teal600, Teal50],
  LetterRequest: ['letter', Cyan600, Cyan50],
  ExpenseClaimRequest: ['cardArrowUp', appColors.OrangeDark800, appColors.OrangeRed25],
  LoanRequest: money,
  ExpenseReportRequest: money,
  CashAdvanceRequest: money,
  HiringRequest: ['userGroup', Violet800, Violet25],
  InfoChangeRequest: ['pencil', Yellow800, Yellow25],
  DelegationRequest: ['usersArrowUp', appColors.Teal700, appColors.Teal25],
  LeaveResumptionRequest: ['userArrowRight', appColors.GreenLight700, appColors.GreenLight50],
  BusinessTripRequest: ['plane'],
  BusinessTravelRequest: ['plane'],
  ResignationRequest: leaving,
  OffboardingRequest: leaving,
  AssetRequest: equipment,
  AssetClearRequest: equipment,
  MissingPunchRequest: ['fingerprint', Cyan600, Cyan50],
  LeaveRequest: ['clockSnooze', Error900, Error25],
  ExitReentryVisaRequest: ['userArrowRight', Error900, Error25],
  DocumentRequest: paper,
  Request: paper,
  FlightTicketRequest: ['plane', appColors.OrangeDark600, appColors.UtilityOrange50],
  RegularReviewRequest: ['payrollReview', Teal600, Teal50],
  EwaRequest: ['coins', appColors.GREEEN_BOLD, appColors.Success50],
};

/** Kinds that the service adds later look like this too. */
const OTHERS: Look = ['letterOutline', Cyan600, Cyan50];

/** The look of a kind of request; the request that cancels one looks the same. */
export function useRequestTypeStyles(requestType: string | null | undefined): RequestTypeStyle {
  const { theme } = useAppContext();
  // A missing type becomes an empty string first, because the split needs a text.
  const look = LOOKS[splitRequestType(requestType ?? '').kind] ?? OTHERS;
  // The defaults apply to each colour that is left out. `OvertimeRequest` has only a drawing and
  // gets `Brand900` on `Brand25`, while `LoanRequest` keeps its `Violet800` on `Violet25`.
  const [icon, textColor = theme.Brand900, backgroundColor = theme.Brand25] = look;
  return { icon: drawings[icon], textColor, backgroundColor };
}
