import { appColors } from '../palette/appColors';
import * as arrows from './glyphs/arrows';
import * as documents from './glyphs/documents';
import { inColor } from './glyphs/glyph';
import * as money from './glyphs/money';
import * as people from './glyphs/people';
import * as things from './glyphs/things';
import * as time from './glyphs/time';
import { appMark } from './illustrations/appMark';
import { emptyList } from './illustrations/emptyList';
import { emptyNotifications } from './illustrations/emptyNotifications';
import { emptyRequests } from './illustrations/emptyRequests';
import { everyoneIsIn } from './illustrations/everyoneIsIn';
import { offline } from './illustrations/offline';
import { personPlaceholder } from './illustrations/personPlaceholder';
import { success } from './illustrations/success';

/** The app's pictures by name, as SVG documents for `Picture`. */
export const images = {
  ic_launcher: appMark,

  // Tabs and navigation
  icHome: things.house,
  icAttendance: time.calendarCheck,
  icRequest: documents.fileText,
  icProfile: people.user,
  icTeam: people.users,
  icMenu: arrows.list,
  icCalendar: time.calendarBlank,
  rightArrow: arrows.arrowRight,
  chevron_right: arrows.caretRight,
  chevron_left: arrows.caretLeft,
  down_arrow: arrows.caretDown,
  downArrow: arrows.caretDown,
  punchDownArrow: arrows.caretDown,
  punchUpArrow: arrows.caretUp,
  report_arrow: arrows.arrowUpRight,
  logOutIcon: arrows.signOut,

  // Empty states and illustrations
  emptyRequest: emptyRequests,
  emptyNotification: emptyNotifications,
  reqEmptyStateIcon: emptyList,
  reqEmptyStateIcon2: emptyList,
  offlineIcon: offline,
  successTada: success,
  todayInsightEN: everyoneIsIn,
  todayInsightAR: everyoneIsIn,

  // People
  userPlaceHolder: personPlaceholder,
  avatar: personPlaceholder,
  person: people.user,
  team_member: people.usersThree,
  userPlus: people.userPlus,
  userPlusMulti: people.usersThree,
  usersPlus: people.usersThree,

  // Attendance
  fingerPrint: things.fingerprint,
  clock: time.clock,
  pause: time.pauseCircle,
  line_frame: things.crosshairSimple,
  calendar: time.calendarBlank,
  calendar_icon: time.calendarBlank,
  calendarDay: time.calendarDot,
  calendarWeek: time.calendarMinus,
  calendarMonth: time.calendarDots,
  calendarMinus: time.calendarMinus,
  clendarCheck: time.calendarCheck,
  fromCalendar: time.calendarPlus,
  barChartSquare: things.chartBar,
  punchRecord: documents.listChecks,
  punchAlertCircle: things.warningCircle,
  shiftRuleIcon: documents.listBullets,
  wrong_icon: things.warningCircle,

  // Requests
  request_icon: documents.fileText,
  requestTypeIcon: documents.clipboardText,
  statusIcon: things.pulse,
  titleIcon: documents.textT,
  assetIcon: things.deviceMobile,
  bankIcon: money.money,
  percentIcon: money.percent,
  additionalNeedIcon: things.suitcaseRolling,
  plane: things.airplaneTilt,
  heart: things.heart,
  coinsHand: money.handCoins,
  coinsHandIcon: money.handCoins,
  finance_icon: money.coins,
  mail_icon: documents.envelopeSimple,
  file06: documents.fileText,
  approveIcon: inColor(arrows.checkCircle, appColors.SUCCESS),
  rejectIcon: inColor(arrows.xCircle, appColors.RED),

  // Actions
  plus: arrows.plus,
  new_request: arrows.plusCircle,
  xClose: arrows.x,
  checkIcon: arrows.check,
  check_box: arrows.square,
  check_box_fill: arrows.checkSquareFill,
  verticalDots: arrows.dotsThreeVertical,
  horizontalDots: arrows.dotsThree,
  ic_search: arrows.magnifyingGlass,
  searchIcon: arrows.magnifyingGlass,
  filterIcon: arrows.funnelSimple,
  sendIc: documents.paperPlaneTilt,
  attachmentIc: documents.paperclip,
  attachmentIcon: documents.paperclip,
  attachmentImgIcon: documents.fileImage,
  attachmentDownloadIc: documents.downloadSimple,
  upload: documents.cloudArrowUp,
  uploadIcon: documents.uploadSimple,
} as const;
