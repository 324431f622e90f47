/*
 * Holds the English and Arabic texts of the home screen: greetings, quick actions, requests, and
 * when something starts or ends. The entries are plain data and are looked up by their whole key.
 * Every entry has English, and nearly all have Arabic as well. Greetings come in two kinds, short
 * ones for a time of day and longer ones that contain the employee's name.
 */
import type { Dictionary } from '../Dictionary';

/**
 * {{daysString}} stands for number and unit together, because the text around it names no unit: "3
 * days" gives "Ends in 3 days". It must already be in the language shown, with the right plural.
 * The current day has texts of its own, "ends_today" and "starts_today", so no count of zero is
 * needed. Arabic uses one phrase for both good afternoon and good evening, so equal texts there
 * aren't a slip. Similar keys are independent: "new_request" says "New Request" and
 * "label.new_request" says "New request". In the permission text, {{request}} follows "a" in
 * English but a plural noun in Arabic.
 */
export const home = {
  'action.my_items': { en: 'My items', ar: 'ما يخصني' },
  'action.team_items': { en: 'Team items', ar: 'ما يخص الفريق' },
  add_new_action: { en: 'Add new action', ar: 'إضافة إجراء جديد' },
  days_with_incomplete_records: { en: 'Incomplete records', ar: 'السجلات غير المكتملة' },
  ended_days_ago: { en: 'Ended {{daysString}} ago', ar: 'انتهت منذ {{daysString}}' },
  ends_in_days: { en: 'Ends in {{daysString}}', ar: 'تنتهي بعد {{daysString}}' },
  ends_today: { en: 'Ends today', ar: 'تنتهي اليوم' },
  goodAfternoon: { en: 'Good afternoon', ar: 'مساء الخير' },
  goodEvening: { en: 'Good evening', ar: 'مساء الخير' },
  goodMorning: { en: 'Good morning', ar: 'صباح الخير' },
  hello: { en: 'Hello', ar: 'مرحباً' },
  'home.everything_in_one_place.description': {
    en: 'Find all your notifications & announcements in one place, with easy access whenever you need them',
    ar: 'كل إشعاراتك وإعلاناتك في مكان واحد، تصل إليها بسهولة متى احتجت إليها',
  },
  'home.greetings.afternoon_employee': {
    en: 'Afternoon, {{employee_name}}',
    ar: 'حيّاك الله، {{employee_name}}',
  },
  'home.greetings.anniversary_next_week': {
    en: '🎉 Anniversary next week!',
    ar: '🎉 ذكرى انضمامك إلينا الأسبوع القادم!',
  },
  'home.greetings.back_at_it_employee': {
    en: 'Back at it, {{employee_name}}',
    ar: 'جاهز تكمل، {{employee_name}}؟',
  },
  'home.greetings.evening_employee': {
    en: 'Evening, {{employee_name}}',
    ar: 'مساء الخير، {{employee_name}}',
  },
  'home.greetings.evening_employee_heres_whats_happening': {
    en: 'Evening, {{employee_name}}—Here’s what’s happening',
    ar: 'مساء الخير، {{employee_name}}. إليك ما يهمك اليوم',
  },
  'home.greetings.happy_1st_work_anniversary_employee': {
    en: 'Happy {{count}}{{ordinal}} work anniversary, {{employee_name}}! ',
    ar: 'مبروك مرور {{count}} سنوات على انضمامك إلينا، {{employee_name}}!',
  },
  'home.greetings.happy_birthday_employee': {
    en: 'Happy Birthday, {{employee_name}}!',
    ar: 'يوم ميلاد سعيد، {{employee_name}}',
  },
  'home.greetings.heres_whats_happening_employee': {
    en: 'Here’s what’s happening, {{employee_name}}',
    ar: 'إليك ما يهمك اليوم، {{employee_name}}',
  },
  'home.greetings.lets_dive_in_employee': {
    en: 'Let’s dive in, {{employee_name}}',
    ar: 'جاهز لتكتشف ما ينتظرك، {{employee_name}}؟',
  },
  'home.greetings.lets_get_started_employee': {
    en: 'Let’s get started, {{employee_name}}',
    ar: 'جاهز تبدأ، {{employee_name}}؟',
  },
  'home.greetings.morning_employee_ready_when_you_are': {
    en: 'Morning, {{employee_name}}—ready when you are',
    ar: 'صباح الخير، {{employee_name}}',
  },
  'home.greetings.ready_when_you_are_employee': {
    en: 'Ready when you are, {{employee_name}}',
    ar: 'كل شيء جاهز وبانتظارك، {{employee_name}}',
  },
  'home.greetings.work_anniversary_today': {
    en: '🎉 Work anniversary today!',
    ar: '🎉 اليوم ذكرى انضمامك إلينا!',
  },
  'label.everything_in_one_place': { en: 'Everything in one place', ar: 'كل شيء في مكان واحد' },
  'label.good_afternoon': { en: 'Good afternoon', ar: 'مساء الخير' },
  'label.good_morning': { en: 'Good morning', ar: 'صباح الخير' },
  'label.lets_get_started_workforce': { en: 'Let’s get started!', ar: 'لنبدأ!' },
  'label.my_requests': { en: 'My requests', ar: 'طلباتي' },
  'label.new_request': { en: 'New request', ar: 'طلب جديد' },
  'label.permission_required': { en: 'Permission Required' },
  'label.projected_at_year-end': { en: 'Projected at year-end', ar: 'المتوقع بنهاية السنة' },
  'label.punch_in-punch_out': { en: 'Punch in/out', ar: 'تسجيل الحضور أو الانصراف' },
  'label.quick_actions': { en: 'Quick actions', ar: 'الإجراءات السريعة' },
  'label.view_more': { en: 'View more', ar: 'عرض المزيد' },
  'lebel.good_evening': { en: 'Good evening', ar: 'مساء الخير' },
  new_request: { en: 'New Request', ar: 'طلب جديد' },
  quick_actions_add_as: { en: 'Add as quick action', ar: 'إضافة كإجراء سريع' },
  quick_actions_add_new: { en: 'Add new quick action', ar: 'إضافة إجراء سريع جديد' },
  starts_in_days: { en: 'Starts in {{daysString}}', ar: 'تبدأ بعد {{daysString}}' },
  starts_today: { en: 'Starts today', ar: 'تبدأ اليوم' },
  upcoming: { en: 'Upcoming', ar: 'قادمة' },
  your_request_permission_required: {
    en: 'You need the required permissions to create a {{request}}. Please contact your HR admin.',
    ar: 'يرجى التواصل مع مسؤول الموارد البشرية لمعرفة إذا كانت صلاحياتك تشمل تقديم طلبات {{request}}.',
  },
} satisfies Dictionary;
