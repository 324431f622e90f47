/*
 * Holds greetings for times of day, birthdays and work anniversaries, most of them addressing the
 * employee by name. Some entries have English only, and the last four have no text at all but
 * still define their keys.
 */
import type { Dictionary } from '../Dictionary';

/**
 * The anniversary text serves any year, despite "1st" in its key: a {{count}} of 3 with "rd" as
 * {{ordinal}} gives "Happy 3rd work anniversary". Arabic leaves the ordinal out, as it has no such
 * ending. Where a greeting with {{employee_name}} exists in both languages, both contain the
 * placeholder. The Arabic wording is free rather than literal, so a change in English needn't be
 * copied word for word. "lebel.good_evening" is looked up exactly as spelled.
 */
export const greetings = {
  'home.greetings.afternoon_employee': {
    en: 'Afternoon, {{employee_name}}',
    ar: 'حيّاك الله، {{employee_name}}',
  },
  'home.greetings.anniversary_next_week': { en: '🎉 Anniversary next week!' },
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
  'home.greetings.work_anniversary_today': { en: '🎉 Work anniversary today!' },
  'label.good_afternoon': { en: 'Good afternoon' },
  'label.good_morning': { en: 'Good morning' },
  'lebel.good_evening': { en: 'Good evening' },
  goodAfternoon: {},
  goodEvening: {},
  goodMorning: {},
  hello: {},
} satisfies Dictionary;
