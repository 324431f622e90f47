/*
 * Gives the English and Arabic wording for business trips, flight tickets and exit/re-entry visas,
 * including the notices for choices outside the user's policy. Callers ask for a key through `t`
 * or `tText`, which pick the entry and its language. Counted texts are spread over several keys,
 * one ending per plural form, and callers pass the part before the ending with a numeric `count`.
 * Keys that differ only in case or separators are separate entries: `flight_ticket` has no Arabic
 * and is shown as "Flight ticket" in Arabic too, while `flightTicket` and `label.flight_ticket`
 * are translated.
 */
import type { Dictionary } from '../Dictionary';

/**
 * The dot before `_one` in `communication.more_than_3_dependents_is_a_policy_exception._one`
 * belongs to the key that callers pass, since the lookup adds just `_` and the form. Some forms
 * spell the number out and need no `{{count}}`: in Arabic `label.age_in_years` gives "سنتان" for 2
 * but "7 سنوات" for 7. `communication.user_policy_only_supports_count_dependents` has no `_zero`
 * entry and no `ar` under `_other`, so in Arabic a count of 0 or 100 ends at the English `_other`
 * text. `Kindlyـselectـvisaـapplyـdate` is joined by Arabic tatweel characters, so the same name
 * typed with underscores is a different key.
 */
export const travel = {
  'action.select_class': { en: 'Select class', ar: 'اختر الدرجة' },
  'be.flight_ticket_policy.round_trip': { en: 'Round Trip', ar: 'ذهاب وعودة' },
  business_trip: { en: 'Business Trip', ar: 'رحلة عمل' },
  business_trip_details: { en: 'Business Trip Details', ar: 'تفاصيل رحلة العمل' },
  business_trip_duration: { en: 'Business Trip Duration', ar: 'مدة رحلة العمل' },
  'common.exit_reentry_visa.multiple': { en: 'Multiple', ar: 'متعددة' },
  'common.exit_reentry_visa.single': { en: 'Single', ar: 'مفردة' },
  'communication.covering_percent_of_the_ticket': {
    en: 'Covering {{percentage}}% of the ticket',
    ar: 'تغطي {{percentage}}% من تذكرة السفر',
  },
  'communication.more_than_3_dependents_is_a_policy_exception._zero': {
    ar: 'أكثر من {{count}} تابع يُعد استثناءً للسياسة.',
  },
  'communication.more_than_3_dependents_is_a_policy_exception._one': {
    en: 'More than {{count}} dependent is a policy exception.',
    ar: 'أكثر من تابع واحد استثناء من السياسة',
  },
  'communication.more_than_3_dependents_is_a_policy_exception._two': {
    ar: 'أكثر من تابعان استثناء من السياسة',
  },
  'communication.more_than_3_dependents_is_a_policy_exception._few': {
    ar: 'أكثر من {{count}} تابعين استثناء من السياسة',
  },
  'communication.more_than_3_dependents_is_a_policy_exception._many': {
    ar: 'أكثر من {{count}} تابعًا استثناء من السياسة',
  },
  'communication.more_than_3_dependents_is_a_policy_exception._other': {
    en: 'More than {{count}} dependents is a policy exception.',
    ar: 'أكثر من {{count}} تابع يعتبر استثناءً للسياسة.',
  },
  'communication.no_flight_tickets_left._you_cant_proceed_with_the_ticket_request.': {
    en: 'No flight tickets left. You can’t proceed with the ticket request.',
    ar: 'لا توجد تذاكر سفر متبقية. لا يمكنك متابعة طلب التذكرة.',
  },
  'communication.round_trips_is_a_policy_exception.': {
    en: 'Round trips is a policy exception.',
    ar: 'رحلة الذهاب والعودة استثناء من السياسة.',
  },
  'communication.the_users_policy_does_not_support_the_chosen_origin': {
    en: 'The user’s policy does not support the chosen origin',
    ar: 'سياسة المستخدم لا تدعم مكان المغادرة المحدد',
  },
  'communication.the_users_policy_does_not_support_the_chosen_trip_type_but_you_can_still_proceed_with_the_request.':
    {
      en: 'The user’s policy does not support the chosen trip type, but you can still proceed with the request.',
      ar: 'سياسة المستخدم لا تدعم نوع الرحلة المحدد، ولكن لا يزال بإمكانك متابعة الطلب.',
    },
  'communication.this_cabin_class_is_a_policy_exception': {
    en: 'This cabin class is a policy exception',
    ar: 'درجة السفر هذه استثناء من السياسة',
  },
  'communication.this_destination_is_a_policy_exception.': {
    en: 'This destination is a policy exception.',
    ar: 'هذه الوجهة استثناء من السياسة.',
  },
  'communication.this_origin_is_a_policy_exception.': {
    en: 'This origin is a policy exception.',
    ar: 'مكان المغادرة هذا استثناء من السياسة.',
  },
  'communication.user_policy_does_not_support_the_choosen_destination': {
    en: 'The user’s policy does not support the chosen destination',
    ar: 'سياسة المستخدم لا تدعم الوجهة المحددة',
  },
  'communication.user_policy_does_not_support_the_chosen_cabin_class': {
    en: 'The user’s policy does not support the chosen cabin class',
    ar: 'سياسة المستخدم لا تدعم درجة السفر المحددة',
  },
  'communication.user_policy_only_supports_count_dependents_one': {
    en: "The user's policy only supports {{count}} dependent, but you can still proceed with the request.",
    ar: 'تدعم سياسة المستخدم فقط تابع واحد، ولكن لا يزال بإمكانك متابعة الطلب.',
  },
  'communication.user_policy_only_supports_count_dependents_two': {
    ar: 'تدعم سياسة المستخدم فقط تابعان، ولكن لا يزال بإمكانك متابعة الطلب.',
  },
  'communication.user_policy_only_supports_count_dependents_few': {
    ar: 'تدعم سياسة المستخدم فقط {{count}} تابعين، ولكن لا يزال بإمكانك متابعة الطلب.',
  },
  'communication.user_policy_only_supports_count_dependents_many': {
    ar: 'تدعم سياسة المستخدم فقط {{count}} تابع، ولكن لا يزال بإمكانك متابعة الطلب.',
  },
  'communication.user_policy_only_supports_count_dependents_other': {
    en: "The user's policy only supports {{count}} dependents, but you can still proceed with the request.",
  },
  'communication.you_are_not_enrolled_in_any_policy': {
    en: 'You are currently not enrolled in an annual flight ticket policy.',
    ar: 'لست مشمولًا حالياً بسياسة تذاكر السفر السنوية.',
  },
  departureDate: { en: 'Departure Date', ar: 'تاريخ المغادرة' },
  'description.provide_the_primary_contact_information_for_receiving_flight_ticket_details': {
    en: 'Provide the primary contact information for receiving flight ticket details',
    ar: 'أضف بيانات التواصل الأساسية لاستلام تفاصيل تذكرة السفر',
  },
  destination: { en: 'Destination', ar: 'الوجهة' },
  exit_reEntry_visa: { en: 'Exit-re-Entry Visa', ar: 'تأشيرة خروج وعودة' },
  exitReentryVisa: { en: 'Exit re-entry Visa', ar: 'تأشيرة خروج وعودة' },
  ExitReEntryVisaDetails: { en: 'Exit re-entry visa details', ar: 'تفاصيل تأشيرة الخروج والعودة' },
  flight_ticket: { en: 'Flight ticket' },
  flightTicket: { en: 'Flight Ticket', ar: 'تذكرة سفر' },
  kindly_select_a_destination: { en: 'Kindly select Destination', ar: 'يرجى اختيار الوجهة' },
  Kindly_select_departure_date: {
    en: 'Kindly select departure date',
    ar: 'يرجى اختيار تاريخ المغادرة',
  },
  Kindly_select_entry_type: { en: 'Kindly select entry type', ar: 'يرجى اختيار نوع الدخول' },
  Kindly_select_returen_date: { en: 'Kindly select return date', ar: 'يرجى اختيار تاريخ العودة' },
  Kindly_select_visa_period: { en: 'Kindly select visa period', ar: 'يرجى اختيار مدة التأشيرة' },
  Kindlyـselectـvisaـapplyـdate: {
    en: 'Kindly select visa apply date',
    ar: 'يرجى اختيار تاريخ التقديم على التأشيرة',
  },
  // Unlike "be.employee.working_experience_period.years.few", it has every Arabic form.
  'label.age_in_years_zero': { ar: '{{count}} سنة' },
  'label.age_in_years_one': { en: '{{count}} Years', ar: '{{count}} سنة' },
  'label.age_in_years_two': { ar: 'سنتان' },
  'label.age_in_years_few': { ar: '{{count}} سنوات' },
  'label.age_in_years_many': { ar: '{{count}} سنة' },
  'label.age_in_years_other': { en: '{{count}} Years', ar: '{{count}} سنة' },
  'label.cabin_class': { en: 'Cabin class', ar: 'درجة السفر' },
  'label.depature_date': { en: 'Departure date', ar: 'تاريخ المغادرة' },
  'label.exit_re-entry_visa': { en: 'Exit/re-entry visa', ar: 'تأشيرة خروج وعودة' },
  'label.flight_details': { en: 'Flight details', ar: 'تفاصيل الرحلة' },
  'label.flight_ticket': { en: 'Flight ticket', ar: 'تذكرة سفر' },
  'label.number_of_tickets': { en: 'Number of tickets', ar: 'عدد التذاكر' },
  'label.one_way': { en: 'One way', ar: 'ذهاب فقط' },
  'label.original_balance': { en: 'Original balance', ar: 'الرصيد الأصلي' },
  'label.return_date': { en: 'Return date', ar: 'تاريخ العودة' },
  'label.round_trip': { en: 'Round trip', ar: 'ذهاب وعودة' },
  'label.ticket_coverage': { en: 'Ticket coverage', ar: 'تغطية التذكرة' },
  'label.ticket_details': { en: 'Ticket details', ar: 'تفاصيل التذكرة' },
  'label.tickets': { en: 'Tickets', ar: 'تذاكر' },
  'label.tickets_balance_details': { en: 'Tickets balance details', ar: 'تفاصيل رصيد التذاكر' },
  'label.traveler_information': { en: 'Traveler information', ar: 'بيانات المسافر' },
  'label.trip_details': { en: 'Trip details', ar: 'تفاصيل الرحلة' },
  'label.trip_type': { en: 'Trip type', ar: 'نوع الرحلة' },
  'placeholder.select_depature_date': { en: 'Select departure date', ar: 'اختر تاريخ المغادرة' },
  'placeholder.select_return_date': { en: 'Select return date', ar: 'اختر تاريخ العودة' },
  placeholderselect_origin: { en: 'Select origin', ar: 'اختر مكان المغادرة' },
  re_entry_exit_required: { en: 'Re-entry exit required', ar: 'تأشيرة الخروج والعودة مطلوبة' },
  return_date_should_be_grater_than_start_date: {
    en: 'Return date should be greater than start date',
    ar: 'يجب أن يكون تاريخ العودة بعد تاريخ البداية',
  },
  select_visa_period: { en: 'Select Visa Period', ar: 'اختر مدة التأشيرة' },
  select_visa_type: { en: 'Select Visa Type', ar: 'اختر نوع التأشيرة' },
  'title.primary_contact': { en: 'Primary contact', ar: 'جهة الاتصال الأساسية' },
  visa_type: { en: 'Visa Type', ar: 'نوع التأشيرة' },
  visaPeriod: { en: 'Visa Period', ar: 'مدة التأشيرة' },
} satisfies Dictionary;
