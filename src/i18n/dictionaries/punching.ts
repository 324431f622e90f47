/*
 * Supplies the English and Arabic wording around recording a punch: the state of the shift, the
 * time until a window or shift begins or ends, the button names, and the result afterwards.
 * Callers choose the entry that fits the moment and format times themselves, as the texts hold at
 * most a placeholder for them. Results have separate entries for a plain punch, a late arrival, an
 * early departure and a punch outside the clocking windows, so the case must be known before a
 * text is picked. There is no state and no order of calls; the constant is ready once the module
 * has loaded.
 */
import type { Dictionary } from '../Dictionary';

/**
 * The placeholder {{time}} stands for a duration in some entries and a time of day in others. At
 * 16:00, with a shift ending at 18:00, label.shift_ends_in_time needs something like "2 hours",
 * but label.your_shift_ends_at_600_pm needs "6:00 PM"; the hour in that key does not affect the
 * text. Placeholder names are case-sensitive text, so label.countdown needs Countdown with a
 * capital. Entries such as you_clocked_in_at and you_still_have_to_work_for are openings without a
 * placeholder, and the value is shown after them. The delay in mobile.punch.success is written as
 * 40 in English and ٤٠ in Arabic, so searching for one form misses the other.
 */
export const punching = {
  an_out_of_clocking_windows_punch_recorded_successfully: {
    en: 'An out of clocking windows punch recorded successfully',
    ar: 'تم تسجيل بصمة خارج فترة التسجيل بنجاح',
  },
  CLOCK_IN: { en: 'CLOCK IN', ar: 'تسجيل الحضور' },
  CLOCK_OUT: { en: 'CLOCK OUT', ar: 'تسجيل الانصراف' },
  'Communication.Punch_recorded': { en: 'Punch recorded', ar: 'تم تسجيل البصمة' },
  early_punch_out_recorded_successfully: {
    en: 'Early punch out recorded successfully',
    ar: 'تم تسجيل الانصراف المبكر بنجاح',
  },
  'label.break': { en: 'Break', ar: 'استراحة' },
  'label.countdown': {
    en: 'You can record punch in {{Countdown}}',
    ar: 'يمكنك تسجيل الحضور بعد {{Countdown}}',
  },
  'label.next_shift_in_time': {
    en: 'Next shift in {{time}}',
    ar: 'فترة الدوام القادمة خلال {{time}}',
  },
  'label.no_shift_scheduled': { en: 'No shift scheduled', ar: 'لا يوجد دوام مجدول' },
  'label.on_break': { en: 'On break', ar: 'في استراحة' },
  'label.punch-in_window_ends_in_time': {
    en: 'Punch-in window ends in {{time}}',
    ar: 'تنتهي فترة تسجيل الحضور خلال {{time}}',
  },
  'label.punch-out_window_ends_in_time': {
    en: 'Punch-out window ends in {{time}}',
    ar: 'تنتهي فترة تسجيل الانصراف خلال {{time}}',
  },
  'label.punch_in': { en: 'Punch in', ar: 'تسجيل الحضور' },
  'label.punch_in_or_out_at_anytime': {
    en: 'Punch in or out at any time',
    ar: 'يمكنك تسجيل الحضور أو الانصراف في أي وقت',
  },
  'label.punch_not_recorded': { en: 'No punch was recorded', ar: 'لم يتم تسجيل أي بصمة' },
  'label.punch_out': { en: 'Punch out', ar: 'تسجيل الانصراف' },
  'label.punched_in': { en: 'Punched in', ar: 'تم تسجيل الحضور' },
  'label.punched_out': { en: 'Punched out', ar: 'تم تسجيل الانصراف' },
  'label.record_a_punch': { en: 'Record punch', ar: 'تسجيل بصمة' },
  'label.shift_ended': { en: 'Shift ended', ar: 'انتهى الدوام' },
  'label.shift_ended_ago_time': { en: 'Shift ended {{time}} ago', ar: 'انتهى الدوام قبل {{time}}' },
  'label.shift_ends_in_time': { en: 'Shift ends in {{time}}', ar: 'ينتهي الدوام خلال {{time}} ' },
  'label.shift_starts_in_time': { en: 'Shift starts in {{time}}', ar: 'يبدأ الدوام خلال {{time}}' },
  'label.worked_today': { en: 'Worked today:', ar: 'عملت اليوم:' },
  'label.working': { en: 'Working', ar: 'على رأس العمل' },
  'label.your_shift_ends_at_600_pm': {
    en: 'Your shift ends at {{time}}',
    ar: 'دوامك ينتهي الساعة {{time}} ',
  },
  'label.your_shift_starts_at_800_am': {
    en: 'Your shift starts at {{time}}',
    ar: 'دوامك يبدأ الساعة {{time}}',
  },
  late_punch_in_recorded_successfully: {
    en: 'late punch in recorded successfully',
    ar: 'تم تسجيل الحضور المتأخر بنجاح',
  },
  'mobile.punch.success': {
    en: 'Your punch may take up to 40 seconds to appear in the system.',
    ar: '.تظهر البصمة في النظام خلال ٤٠ ثانية',
  },
  no_Just_arrived_early: { en: 'No, Just arrived late', ar: 'لا، وصلت متأخرًا فقط' },
  no_Just_left_early: { en: 'No, Just left early', ar: 'لا، غادرت مبكرًا فقط' },
  no_shift_assigned: { en: 'No Shift Assigned', ar: 'لا يوجد دوام مسند' },
  'punch.remote': { en: 'Remote', ar: 'عن بُعد' },
  punch_recorded_successfully: { en: 'Punch recorded successfully', ar: 'تم تسجيل البصمة بنجاح' },
  record_a_punch: { en: 'Record a punch', ar: 'تسجيل بصمة' },
  running: { en: 'Running', ar: 'جارية' },
  submit_a_request: { en: 'Submit a request', ar: 'تقديم طلب' },
  sure_you_want_to_clock_out: {
    en: 'Sure you want to clock out early?',
    ar: 'هل تريد تسجيل الانصراف مبكرًا؟',
  },
  Take_the_day_off_or_call_in_sick: {
    en: 'Take the day off or call in sick',
    ar: 'أخذ إجازة اليوم أو الإبلاغ عن مرض',
  },
  you_are_out_of_the_clocking_window: {
    en: 'You’re out of the clocking window',
    ar: 'أنت خارج فترة التسجيل',
  },
  you_can_clock_in_anytime_between: {
    en: 'You can clock in and out in anytime between:',
    ar: 'يمكنك تسجيل الحضور والانصراف في أي وقت بين:',
  },
  you_clocked_in_at: { en: 'You clocked in at', ar: 'سجلت حضورك الساعة' },
  you_have_been_clocked_in_for: { en: 'You’ve been Clocked in for', ar: 'مضى على تسجيل حضورك' },
  you_still_have_to_work_for: { en: 'You still have to work for', ar: 'بقي لك من الدوام' },
  your_punch_has_been_saved_successfully: {
    en: 'Your punch has been saved successfully',
    ar: 'تم حفظ بصمتك بنجاح',
  },
} satisfies Dictionary;
