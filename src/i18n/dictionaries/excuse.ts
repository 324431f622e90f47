/*
 * Holds the English and Arabic texts for requesting an excuse for a late arrival, an early
 * departure or a full day. They cover the daily and monthly allowances, the period in which a
 * request may be submitted, and the reasons why none is needed or possible. Limits and dates
 * aren't computed here but come in through placeholders. Texts that depend on a number of days are
 * split into plural forms, of which English uses two and Arabic six, so several entries have
 * Arabic only.
 */
import type { Dictionary } from '../Dictionary';

/**
 * In the "submission_window" texts, a count of 2 takes "_two", 3 takes "_few", 11 takes "_many"
 * and 100 takes "_other". Arabic writes one and two as words, so those forms lack {{count}}. Keys
 * are whole strings, so "banner.pending_excuse_request" can exist beside
 * "banner.pending_excuse_request.description", which nested objects wouldn't allow. The daily
 * limit texts name no unit, so values like {{allowed}} must bring their own: with "3 hours" actual
 * and "2 hours" allowed, {{rest}} is "1 hour". The monthly text already says "hours" after
 * {{Total_time}}, so a unit there would appear twice.
 */
export const excuse = {
  'attendance.excuse_request.allowance': { en: 'Allowance', ar: 'المسموح' },
  business: { en: 'Business', ar: 'عمل' },
  'common.excuse_request.daily_allowance': {
    en: 'Daily allowance for {{date}}',
    ar: 'البدل اليومي ليوم {{date}}',
  },
  'common.excuse_request.daily_allowance_left': { en: '{{left}} left', ar: 'متبقٍ {{left}}' },
  'common.excuse_request.daily_allowance_used': {
    en: '{{used}} of {{limit}} used',
    ar: '{{used}} من {{limit}} مستخدم',
  },
  'common.excuse_request.daily_limit_capped_early_out': {
    en: 'Absence duration as per system records is {{actual}}. You can excuse up to {{allowed}} for this day. The remaining {{rest}} will count as early out.',
    ar: 'مدة الغياب حسب سجلات النظام {{actual}}. يمكنك طلب إذن بحد أقصى {{allowed}} لهذا اليوم، وستُحتسب المدة المتبقية {{rest}} خروجًا مبكرًا.',
  },
  'common.excuse_request.daily_limit_capped_late_in': {
    en: 'Absence duration as per system records is {{actual}}. You can excuse up to {{allowed}} for this day. The remaining {{rest}} will count as late in.',
    ar: 'مدة الغياب حسب سجلات النظام {{actual}}. يمكنك طلب إذن بحد أقصى {{allowed}} لهذا اليوم، وستُحتسب المدة المتبقية {{rest}} وصولًا متأخرًا.',
  },
  'common.excuse_request.daily_limit_duration_exceeded': {
    en: "You can request up to {{left}} for {{date}}. You've already used {{used}} of your {{limit}} daily limit.",
    ar: 'يمكنك طلب {{left}} كحد أقصى ليوم {{date}}. استخدمت {{used}} من حدك اليومي البالغ {{limit}}.',
  },
  'common.excuse_request.daily_limit_reached': {
    en: "You've used your full daily limit of {{limit}} for {{date}}. You can't request another {{reason}} excuse for this day.",
    ar: 'استخدمت كامل حدك اليومي البالغ {{limit}} ليوم {{date}}. لا يمكنك تقديم طلب استئذان {{reason}} آخر لهذا اليوم.',
  },
  'common.excuse_request.reason_business': { en: 'business', ar: 'عمل' },
  'common.excuse_request.reason_personal': { en: 'personal', ar: 'شخصي' },
  'common.excuse_request.submission_window_days_ago_zero': {
    ar: 'مضى {{count}} يوم على تاريخ {{date}}.',
  },
  'common.excuse_request.submission_window_days_ago_one': {
    en: '{{date}} was {{count}} day ago.',
    ar: 'مضى يوم واحد على تاريخ {{date}}.',
  },
  'common.excuse_request.submission_window_days_ago_two': { ar: 'مضى يومان على تاريخ {{date}}.' },
  'common.excuse_request.submission_window_days_ago_few': {
    ar: 'مضى {{count}} أيام على تاريخ {{date}}.',
  },
  'common.excuse_request.submission_window_days_ago_many': {
    ar: 'مضى {{count}} يومًا على تاريخ {{date}}.',
  },
  'common.excuse_request.submission_window_days_ago_other': {
    en: '{{date}} was {{count}} days ago.',
    ar: 'مضى {{count}} يوم على تاريخ {{date}}.',
  },
  'common.excuse_request.submission_window_exceeded_zero': {
    ar: 'يجب تقديم طلبات الاستئذان {{reason}} خلال {{count}} يوم من تاريخ الحضور.',
  },
  'common.excuse_request.submission_window_exceeded_one': {
    en: '{{reason}} excuses must be requested within {{count}} day of the attendance date.',
    ar: 'يجب تقديم طلبات الاستئذان {{reason}} خلال يوم واحد من تاريخ الحضور.',
  },
  'common.excuse_request.submission_window_exceeded_two': {
    ar: 'يجب تقديم طلبات الاستئذان {{reason}} خلال يومين من تاريخ الحضور.',
  },
  'common.excuse_request.submission_window_exceeded_few': {
    ar: 'يجب تقديم طلبات الاستئذان {{reason}} خلال {{count}} أيام من تاريخ الحضور.',
  },
  'common.excuse_request.submission_window_exceeded_many': {
    ar: 'يجب تقديم طلبات الاستئذان {{reason}} خلال {{count}} يومًا من تاريخ الحضور.',
  },
  'common.excuse_request.submission_window_exceeded_other': {
    en: '{{reason}} excuses must be requested within {{count}} days of the attendance date.',
    ar: 'يجب تقديم طلبات الاستئذان {{reason}} خلال {{count}} يوم من تاريخ الحضور.',
  },
  'common.excuse_request.submission_window_helper': {
    en: 'You can request a {{reason}} excuse for {{date}} or later.',
    ar: 'يمكنك تقديم طلب استئذان {{reason}} لتاريخ {{date}} أو ما بعده.',
  },
  'common.excuse_request.submission_window_today_only': {
    en: "{{reason}} excuses can only be requested for today's attendance.",
    ar: 'يمكن تقديم طلبات الاستئذان {{reason}} لحضور اليوم فقط.',
  },
  early_departure: { en: 'Early Out Excuse', ar: 'استئذان انصراف مبكر' },
  EarlyOutExcuse: { en: 'Early out excuse', ar: 'استئذان انصراف مبكر' },
  estimated_excused_time: { en: 'Estimated excused time', ar: 'مدة الاستئذان المتوقعة' },
  EstimatedExcusedDuration: { en: 'Estimated excused duration', ar: 'مدة الاستئذان المتوقعة' },
  excuse: { en: 'Excuse', ar: 'استئذان' },
  excuse_type: { en: 'Excuse type', ar: 'نوع الاستئذان' },
  excuseDateAndType: { en: 'Excuse date and type', ar: 'تاريخ الاستئذان ونوعه' },
  ExcuseDuration: { en: 'Excuse duration', ar: 'مدة الاستئذان' },
  full_day_excuse: { en: 'Full day excuse', ar: 'استئذان يوم كامل' },
  if_you_have_valid_reason_you_can_submit_an_excuse_request: {
    en: 'If you have a valid reason for this you can submit an excuse request',
    ar: 'إذا كان لديك سبب مقبول، يمكنك تقديم طلب استئذان',
  },
  kindly_select_Excuse_Type: { en: 'Kindly select Excuse Type', ar: 'يرجى اختيار نوع الاستئذان' },
  'label.excuse': { en: 'Excuse', ar: 'استئذان' },
  'label.excuse_request': { en: 'Excuse request', ar: 'طلب استئذان' },
  late_arrival: { en: 'Late In Excuse', ar: 'استئذان حضور متأخر' },
  LateInExcuse: { en: 'Late in excuse', ar: 'استئذان حضور متأخر' },
  NoAttendanceRequiredOnThisDayTheresNoNeedForAnExcuseRequestTheReasonCouldBeOneOfTheFollowing: {
    en: 'No attendance required on this day. There’s no need for an excuse request. The reason could be one of the following:',
    ar: 'الحضور غير مطلوب في هذا اليوم، ولا حاجة لتقديم طلب استئذان. قد يكون السبب أحد التالي:',
  },
  NoDelayWasRecordedForThisShiftTheresNoNeedForAnExcuseRequest: {
    en: 'No delay was recorded for this shift. There’s no need for an excuse request. ',
    ar: 'لم يُسجَّل أي تأخير في هذا الدوام. لا حاجة لتقديم طلب استئذان.',
  },
  NoShortageWasRecordedForThisShiftTheresNoNeedForAnExcuseRequest: {
    en: 'No shortage was recorded for this shift. There’s no need for an excuse request.',
    ar: 'لم يُسجَّل أي نقص في هذا الدوام. لا حاجة لتقديم طلب استئذان.',
  },
  personal: { en: 'Personal', ar: 'شخصي' },
  'requests.my_requests.submit_excuse_request.banner.allowance_limit_reached': {
    en: 'You have used all of your allowance this month',
    ar: 'استخدمت كامل المسموح لك به هذا الشهر',
  },
  'requests.my_requests.submit_excuse_request.banner.allowance_limit_reached.houres_this_month': {
    en: 'You have used {{time_range}} out of {{Total_time}} hours this month',
    ar: 'استخدمت {{time_range}} ساعات من أصل {{Total_time}}ساعات متاحة لك شهرياً',
  },
  'requests.my_requests.submit_excuse_request.banner.allowance_limit_reached.requests': {
    en: 'You have submitted {{count}} out of {{total_count}} requests',
    ar: 'قدمت {{count}} طلبات من أصل {{total_count}} طلبات متاحة لك شهرياً',
  },
  'requests.my_requests.submit_excuse_request.banner.no_excuse_request_needed': {
    en: 'You don’t need to submit an excuse request',
    ar: 'لا تحتاج إلى تقديم طلب استئذان',
  },
  'requests.my_requests.submit_excuse_request.banner.no_excuse_request_needed.approved_leave': {
    en: 'You have an approved leave on this day',
    ar: 'لديك إجازة معتمدة في هذا اليوم',
  },
  'requests.my_requests.submit_excuse_request.banner.no_excuse_request_needed.day_off': {
    en: 'It’s a day off according to the shift schedule',
    ar: 'هذا اليوم يوم راحة حسب جدول الدوام',
  },
  'requests.my_requests.submit_excuse_request.banner.no_excuse_request_needed.no_shift': {
    en: 'You’re not assigned to a shift on this day',
    ar: 'لم يُسند إليك دوام في هذا اليوم',
  },
  'requests.my_requests.submit_excuse_request.banner.no_excuse_request_needed.public_holiday': {
    en: 'This day is a public holiday',
    ar: 'هذا اليوم عطلة رسمية',
  },
  'requests.my_requests.submit_excuse_request.banner.no_excuse_request_needed.scheduled_time_off': {
    en: 'It could be a day off, a public holiday, or a day on which you are on leave',
    ar: 'قد يكون يوم راحة أو عطلة رسمية أو يومًا أنت فيه في إجازة',
  },
  'requests.my_requests.submit_excuse_request.banner.pending_excuse_request': {
    en: 'You have a pending excuse request for this date',
    ar: 'لديك طلب استئذان قيد المراجعة لهذا التاريخ',
  },
  'requests.my_requests.submit_excuse_request.banner.pending_excuse_request.description': {
    en: 'You can submit another request for the same date after the pending request is approved or rejected',
    ar: 'يمكنك تقديم طلب آخر للتاريخ نفسه بعد اعتماد الطلب الحالي أو رفضه',
  },
  'requests.my_requests.submit_excuse_request.excuse_duration': {
    en: 'Choose the duration of your excuse request',
    ar: 'اختر مدة الاستئذان',
  },
  'requests.my_requests.submit_excuse_request.excuse_duration.absence_duration': {
    en: 'Absence duration as per system records is {{time_in_minutes}}',
    ar: 'مدة الغياب المسجلة على النظام {{time_in_minutes}} ',
  },
  'requests.my_requests.submit_excuse_request.excuse_duration.increase.tooltip': {
    en: 'Allowance reached. You can’t add more time.',
    ar: 'بلغت الحد المسموح. لا يمكنك إضافة وقت آخر.',
  },
  'requests.my_requests.submit_excuse_request.excuse_request_details': {
    en: 'Excuse request details',
    ar: 'تفاصيل طلب الاستئذان',
  },
  'requests.my_requests.submit_excuse_request.excuse_request_reason': {
    en: 'Specify why you’re submitting an excuse request',
    ar: 'وضّح سبب تقديم طلب الاستئذان',
  },
  'requests.my_requests.submit_excuse_request.monthly_allowance': {
    en: 'Monthly allowance',
    ar: 'المسموح شهرياً',
  },
  'requests.my_requests.submit_excuse_request.monthly_allowance.hours_left': {
    en: 'Hours left',
    ar: 'الساعات المتبقية',
  },
  'requests.my_requests.submit_excuse_request.monthly_allowance.monthly_reset': {
    en: 'The allowance resets every month',
    ar: 'يتجدد المسموح كل شهر',
  },
  'requests.my_requests.submit_excuse_request.monthly_allowance.requests_left': {
    en: 'Requests left this month',
    ar: 'الطلبات المتبقية هذا الشهر',
  },
  'requests.my_requests.submit_excuse_request.punch_absence_log': {
    en: 'Recorded punch out and absence duration',
    ar: 'بصمة الانصراف المسجلة ومدة الغياب',
  },
  'requests.my_requests.submit_excuse_request.punch_absence_log.absence_duration': {
    en: 'Absence duration',
    ar: 'مدة الغياب',
  },
  'requests.my_requests.submit_excuse_request.punch_absence_log.punch_out_time': {
    en: 'Punch out time',
    ar: 'وقت الانصراف',
  },
  selectExcuseType: { en: 'Select excuse type', ar: 'اختر نوع الاستئذان' },
  submit_excuse_request: { en: 'Submit excuse request', ar: 'تقديم طلب استئذان' },
  unallowed_duration: { en: 'Unallowed duration', ar: 'المدة غير المسموح بها' },
} satisfies Dictionary;
