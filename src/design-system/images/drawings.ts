import type { RequestDrawing } from '@/data/requests/RequestDrawing';
import * as arrows from './glyphs/arrows';
import * as documents from './glyphs/documents';
import * as money from './glyphs/money';
import * as people from './glyphs/people';
import * as things from './glyphs/things';
import * as time from './glyphs/time';
import { warningOctagon } from './glyphs/warningOctagon';

/**
 * Icons for `IconCreator`: request kinds in two tones, everything else as outlines. Code that runs
 * at start-up should import single icons from `glyphs` instead, so that this table stays out of the
 * first bundle.
 */
export const drawings = {
  // Request kinds
  coins: money.coinsDuotone,
  clockPlus: time.clockPlusDuotone,
  hand: people.handWavingDuotone,
  fingerprint: things.fingerprintDuotone,
  banknote: money.moneyDuotone,
  cardArrowUp: money.receiptDuotone,
  clockSnooze: time.clockSnoozeDuotone,
  palm: things.treePalmDuotone,
  plane: things.airplaneTiltDuotone,
  laptop: things.laptopDuotone,
  laptopCheck: things.sealCheckDuotone,
  usersArrowUp: people.userSwitchDuotone,
  passport: people.identificationCardDuotone,
  userGroup: people.usersThreeDuotone,
  doorExit: things.doorOpenDuotone,
  letter: documents.envelopeSimpleOpenDuotone,
  file: documents.fileTextDuotone,
  pencil: documents.notePencilDuotone,
  payrollReview: money.calculatorDuotone,
  custom: documents.clipboardTextDuotone,

  // Lines of a request card
  type: documents.clipboardText,
  number: documents.hash,
  title: documents.textT,
  detail: documents.chatText,
  items: documents.listChecks,
  needs: things.suitcaseRolling,
  seha: things.firstAidKit,
  calendar: time.calendarBlank,
  clock: time.clock,
  mapMarker: things.mapPin,
  letterOutline: documents.envelopeSimple,
  notificationText: documents.chatText,
  textInput: documents.textbox,
  userArrowRight: people.userSwitch,
  annotationInfo: documents.info,

  // Places, devices and states
  businessUnit: things.briefcase,
  department: things.buildings,
  company: things.buildingOffice,
  companySpace: things.globeSimple,
  biometric: things.fingerprint,
  geofencing: things.crosshairSimple,
  manual: documents.notePencil,
  device: things.deviceMobile,
  holiday: things.treePalm,
  night: time.moonStars,
  timer: time.timer,
  automation: people.robot,
  warning: things.warning,
  warningCircle: things.warningCircle,
  warningOctagon,
  lock: things.lockSimple,
  eye: things.eye,
  eyeSlash: things.eyeSlash,
  googleMark: things.googleLogo,
  microsoftMark: things.windowsLogo,

  // Actions
  arrowLeft: arrows.arrowLeft,
  arrowUpRight: arrows.arrowUpRight,
  chevronDown: arrows.caretDown,
  chevronRight: arrows.caretRight,
  check: arrows.check,
  checkCircle: arrows.checkCircle,
  checkBox: arrows.square,
  checkBoxTicked: arrows.checkSquareFill,
  close: arrows.x,
  trash: documents.trash,
  document: documents.file,
  plus: arrows.plus,
  upload: documents.cloudArrowUp,
} as const satisfies Record<RequestDrawing, string> & Record<string, string>;
