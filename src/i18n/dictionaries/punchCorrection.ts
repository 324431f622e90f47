/*
 * Supplies the English and Arabic wording for asking to correct a punch: choosing a reason,
 * proposing times, sending the request, and having it returned for changes. The long keys under
 * requests.my_requests belong to banners, where a title and the same key with .description form a
 * pair. Those banners cover an approved request, a pending request, a deadline still ahead and a
 * deadline that has passed. Nothing here decides which one applies; the caller does that, then
 * supplies {{date}}, {{count}} or {{id}} as the chosen text requires. Since the banners spell out
 * the rules of submission, a change to those rules has to be carried into both languages.
 */
import type { Dictionary } from '../Dictionary';

/**
 * Two plural families use {{count}} with different meanings. Under days_left.description it is the
 * number of days remaining, and under submission_window_is_closed.description it is the full
 * length of the window counted from the attendance date. With a 7-day window and 2 days remaining,
 * the first needs 2 and the second 7. Arabic picks among six endings, so 2 takes _two with "يوم"
 * and 7 takes _few with "أيام", while English takes _other for both. The days_left title has no
 * plural forms because it takes {{date}}. The overlap message whose key ends in _after stops
 * mid-sentence, so a time must be shown behind it; its shorter neighbour stands alone.
 */
export const punchCorrection = {
  ask_for_correction: { en: 'Ask for correction', ar: 'طلب التصحيح' },
  ask_for_id_correction: { en: 'Ask for {{id}} correction', ar: 'طلب تصحيح الطلب {{id}}' },
  correction: { en: 'Correction', ar: 'تصحيح' },
  correction_can_only_be_requested_for_scheduled_shifts_Msg: {
    en: 'Correction can only be requested for scheduled shifts',
    ar: 'يمكن طلب التصحيح لفترات الدوام المجدولة فقط',
  },
  correction_date_shift: { en: 'Correction date and shift', ar: 'تاريخ التصحيح والدوام' },
  correction_time: { en: 'Correction time', ar: 'وقت التصحيح' },
  enter_the_correction_reason: { en: 'Enter the correction reason', ar: 'أدخل سبب التصحيح' },
  forgot_to_punch: { en: 'Forgot to punch', ar: 'نسيان البصمة' },
  internet_issue: { en: 'Internet issue', ar: 'مشكلة في الإتصال بالإنترنت' },
  kindly_enter_proposed_correction_time: {
    en: 'Kindly enter proposed correction time',
    ar: 'يرجى إدخال الوقت المقترح للتصحيح',
  },
  kindly_enter_proposed_in: {
    en: 'Kindly enter proposed clock-in time',
    ar: 'يرجى إدخال وقت الحضور المقترح',
  },
  kindly_enter_proposed_out: {
    en: 'Kindly enter proposed clock-out time',
    ar: 'يرجى إدخال وقت الانصراف المقترح',
  },
  'label.proposed_correction': { en: 'Proposed correction', ar: 'التصحيح المقترح' },
  'label.punch_correction': { en: 'Punch correction', ar: 'تصحيح البصمة' },
  other: { en: 'Other', ar: 'أخرى' },
  pending_for_correction: { en: 'Pending for correction', ar: 'في انتظار التصحيح' },
  problem_with_biometric_device: {
    en: 'Problem with biometric device',
    ar: 'مشكلة في جهاز البصمة',
  },
  problem_with_mobile_app: { en: 'Problem with mobile app', ar: 'مشكلة في تطبيق الجوال' },
  propose_clock_in_time_first: { en: 'Propose clock-in time first', ar: 'اقترح وقت الحضور أولًا' },
  propose_correction: { en: 'Propose correction', ar: 'اقتراح تصحيح' },
  proposed_correction_time: { en: 'Proposed correction time', ar: 'الوقت المقترح للتصحيح' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.approved_request_already_existed':
    { en: 'You have an approved request for this date ', ar: 'لديك طلب معتمد لهذا التاريخ' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.approved_request_already_existed.description':
    {
      en: 'You can submit a new request if the punch-in or punch-out time differs from the approved time',
      ar: 'يمكنك تقديم طلب جديد إذا اختلف وقت الحضور أو الانصراف عن الوقت المعتمد',
    },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.days_left': {
    en: 'Submit your request by {{date}}',
    ar: 'آخر موعد لتقديم الطلب هو{{date}}',
  },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.days_left.description_zero':
    { ar: 'باقي {{count}} أيام. لا يمكن تقديم أي طلب جديد بعد هذا التاريخ.' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.days_left.description_one':
    {
      en: '{{count}} day left. After this date, no requests can be submitted.',
      ar: 'باقي {{count}} يوم فقط. لا يمكن تقديم أي طلب جديد بعد هذا التاريخ.',
    },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.days_left.description_two':
    { ar: 'باقي {{count}} يوم فقط. لا يمكن تقديم أي طلب جديد بعد هذا التاريخ.' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.days_left.description_few':
    { ar: 'باقي {{count}} أيام فقط. لا يمكن تقديم أي طلب جديد بعد هذا التاريخ.' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.days_left.description_many':
    { ar: 'باقي {{count}} يوم فقط. لا يمكن تقديم أي طلب جديد بعد هذا التاريخ.' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.days_left.description_other':
    {
      en: '{{count}} days left. After this date, no requests can be submitted.',
      ar: 'باقي {{count}} يوم فقط. لا يمكن تقديم أي طلب جديد بعد هذا التاريخ.',
    },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.pending_request_already_existed':
    { en: 'You have a pending request for this date', ar: 'لديك طلب قيد المراجعة لهذا التاريخ' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.pending_request_already_existed.description':
    {
      en: 'You can submit another request for the same date after the pending request is approved or rejected',
      ar: 'يمكنك تقديم طلب آخر للتاريخ نفسه بعد اعتماد الطلب الحالي أو رفضه',
    },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.submission_window_is_closed':
    { en: 'The request submission window is closed', ar: 'انتهت فترة تقديم الطلب' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.submission_window_is_closed.description_zero':
    { ar: 'يجب تقديم طلبات تصحيح البصمة خلال {{count}} أيام من تاريخ الحضور' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.submission_window_is_closed.description_one':
    {
      en: 'Punch correction requests must be submitted within {{count}} day of the attendance date',
      ar: 'يجب تقديم طلبات تصحيح البصمة خلال {{count}} يوم من تاريخ الحضور',
    },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.submission_window_is_closed.description_two':
    { ar: 'يجب تقديم طلبات تصحيح البصمة خلال {{count}} يوم من تاريخ الحضور' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.submission_window_is_closed.description_few':
    { ar: 'يجب تقديم طلبات تصحيح البصمة خلال {{count}} أيام من تاريخ الحضور' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.submission_window_is_closed.description_many':
    { ar: 'يجب تقديم طلبات تصحيح البصمة خلال {{count}} يوم من تاريخ الحضور' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.submission_window_is_closed.description_other':
    {
      en: 'Punch correction requests must be submitted within {{count}} days of the attendance date',
      ar: 'يجب تقديم طلبات تصحيح البصمة خلال {{count}} يوم من تاريخ الحضور',
    },
  return_for_correction: { en: 'Return for correction', ar: 'إعادة للتصحيح' },
  return_for_correction_subtitle: {
    en: 'Employee will be able to resubmit the request after updating it.',
    ar: 'سيتمكن الموظف من إعادة تقديم الطلب بعد تحديثه.',
  },
  returned_for_correction_by: { en: 'Returned for correction by', ar: 'أعاده للتصحيح' },
  returned_for_correction_reason: {
    en: 'Returned for correction reason',
    ar: 'سبب الإعادة للتصحيح',
  },
  select_from_existing_punches: {
    en: 'Select from existing punches',
    ar: 'اختر من البصمات المسجلة',
  },
  submit_a_correction_request: { en: 'Submit a correction request', ar: 'تقديم طلب تصحيح' },
  switched_shifts_with_another_employee: {
    en: 'Switched shifts with another employee',
    ar: 'تبديل الدوام مع موظف أخر',
  },
  tap_to_propose_correction: { en: 'Tap to propose correction', ar: 'اضغط لاقتراح تصحيح' },
  the_proposed_time_overlap_with_other_recordes_you_may_propose_any_time: {
    en: 'The proposed time is overlap with other recordes. you may propose any time',
    ar: 'الوقت المقترح يتعارض مع سجلات أخرى. يمكنك اقتراح أي وقت',
  },
  the_proposed_time_overlap_with_other_recordes_you_may_propose_any_time_after: {
    en: 'The proposed time is overlap with other recordes. you may propose any time after',
    ar: ' الوقت المقترح يتعارض مع سجلات أخرى. يمكنك اقتراح أي وقت بعد',
  },
  visited_an_external_site: { en: 'Visited an external site', ar: 'زيارة موقع خارجي' },
  worked_overtime_past_clock_out_time: {
    en: 'Worked overtime past clock out time',
    ar: 'عمل إضافي بعد فترة بصمة الخروج',
  },
  worked_remotely: { en: 'Worked remotely', ar: 'العمل عن بعد' },
} satisfies Dictionary;
