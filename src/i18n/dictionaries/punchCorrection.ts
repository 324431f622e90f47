import type { Dictionary } from '../Dictionary';

export const punchCorrection = {
  forgot_to_punch: { en: 'Forgot to punch', ar: 'نسيان البصمة' },
  internet_issue: { en: 'Internet issue', ar: 'مشكلة في الإتصال بالإنترنت' },
  other: { en: 'Other', ar: 'أخرى' },
  problem_with_biometric_device: {
    en: 'Problem with biometric device',
    ar: 'مشكلة في جهاز البصمة',
  },
  problem_with_mobile_app: { en: 'Problem with mobile app', ar: 'مشكلة في تطبيق الجوال' },
  switched_shifts_with_another_employee: {
    en: 'Switched shifts with another employee',
    ar: 'تبديل الدوام مع موظف أخر',
  },
  visited_an_external_site: { en: 'Visited an external site', ar: 'زيارة موقع خارجي' },
  worked_overtime_past_clock_out_time: {
    en: 'Worked overtime past clock out time',
    ar: 'عمل إضافي بعد فترة بصمة الخروج',
  },
  worked_remotely: { en: 'Worked remotely', ar: 'العمل عن بعد' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.approved_request_already_existed':
    { en: 'You have an approved request for this date ' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.approved_request_already_existed.description':
    {},
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.days_left': {
    en: 'Submit your request by {{date}}',
    ar: 'آخر موعد لتقديم الطلب هو{{date}}',
  },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.days_left.description_one':
    {
      en: '{{count}} day left. After this date, no requests can be submitted.',
      ar: 'باقي {{count}} يوم فقط. لا يمكن تقديم أي طلب جديد بعد هذا التاريخ.',
    },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.days_left.description_other':
    {
      en: '{{count}} days left. After this date, no requests can be submitted.',
      ar: 'باقي {{count}} يوم فقط. لا يمكن تقديم أي طلب جديد بعد هذا التاريخ.',
    },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.days_left.description_zero':
    { ar: 'باقي {{count}} أيام. لا يمكن تقديم أي طلب جديد بعد هذا التاريخ.' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.days_left.description_two':
    { ar: 'باقي {{count}} يوم فقط. لا يمكن تقديم أي طلب جديد بعد هذا التاريخ.' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.days_left.description_few':
    { ar: 'باقي {{count}} أيام فقط. لا يمكن تقديم أي طلب جديد بعد هذا التاريخ.' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.days_left.description_many':
    { ar: 'باقي {{count}} يوم فقط. لا يمكن تقديم أي طلب جديد بعد هذا التاريخ.' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.pending_request_already_existed':
    { en: 'You have a pending request for this date' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.pending_request_already_existed.description':
    {},
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.submission_window_is_closed':
    { en: 'The request submission window is closed' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.submission_window_is_closed.description_one':
    {
      en: 'Punch correction requests must be submitted within {{count}} day of the attendance date',
      ar: 'يجب تقديم طلبات تصحيح البصمة خلال {{count}} يوم من تاريخ الحضور',
    },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.submission_window_is_closed.description_other':
    {
      en: 'Punch correction requests must be submitted within {{count}} days of the attendance date',
      ar: 'يجب تقديم طلبات تصحيح البصمة خلال {{count}} يوم من تاريخ الحضور',
    },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.submission_window_is_closed.description_zero':
    { ar: 'يجب تقديم طلبات تصحيح البصمة خلال {{count}} أيام من تاريخ الحضور' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.submission_window_is_closed.description_two':
    { ar: 'يجب تقديم طلبات تصحيح البصمة خلال {{count}} يوم من تاريخ الحضور' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.submission_window_is_closed.description_few':
    { ar: 'يجب تقديم طلبات تصحيح البصمة خلال {{count}} أيام من تاريخ الحضور' },
  'requests.my_requests.submit_new_request.submit_punch_correction_request.banner.submission_window_is_closed.description_many':
    { ar: 'يجب تقديم طلبات تصحيح البصمة خلال {{count}} يوم من تاريخ الحضور' },
  'label.punch_correction': { en: 'Punch correction' },
  'label.worked_today': {},
  ask_for_correction: {},
  ask_for_id_correction: { en: 'Ask for {{id}} correction', ar: 'طلب تصحيح الطلب {{id}}' },
  correction: { en: 'Week and Month views' },
  correction_can_only_be_requested_for_scheduled_shifts_Msg: {},
  correction_date_shift: {},
  correction_time: { en: 'Correction time' },
  enter_the_correction_reason: { en: 'Enter the correction reason' },
  kindly_enter_proposed_correction_time: { en: 'Kindly enter proposed correction time' },
  kindly_enter_proposed_in: {},
  kindly_enter_proposed_out: {},
  pending_for_correction: { en: 'Pending for correction', ar: 'في انتظار التصحيح' },
  propose_clock_in_time_first: { en: 'Propose clock-in time first' },
  propose_correction: { en: 'Propose correction' },
  proposed_correction_time: { en: 'Proposed correction time' },
  proposedInstallmentCalculation: { en: 'Proposed Installment Calculation' },
  return_for_correction: { en: 'Return for correction' },
  return_for_correction_subtitle: {
    en: 'Employee will be able to resubmit the request after updating it.',
  },
  returned_for_correction_by: { en: 'Returned for correction by' },
  returned_for_correction_reason: { en: 'Returned for correction reason' },
  select_from_existing_punches: { en: 'Select from existing punches' },
  submit_a_correction_request: { en: 'Submit a correction request' },
  tap_to_propose_correction: { en: 'Tap to propose correction' },
  the_proposed_time_overlap_with_other_recordes_you_may_propose_any_time: {
    en: 'The proposed time is overlap with other recordes. you may propose any time',
  },
  the_proposed_time_overlap_with_other_recordes_you_may_propose_any_time_after: {
    en: 'The proposed time is overlap with other recordes. you may propose any time after',
  },
  total_worked_hrs: { en: 'Total worked hrs' },
  'label.proposed_correction': {},
} satisfies Dictionary;
