import type { Dictionary } from '../Dictionary';

export const onboarding = {
  yes: {},
  'communcation.required': { en: 'Required' },
  'communication.info_submitted': {
    en: 'Thanks! We’ll review your submission and get back to you.',
  },
  'description.overview_of_employee_info': {
    en: 'An overview of the info you’ll add to complete your employee profile',
  },
  'description.welcome_aboard': {
    en: 'Add your info and the required documents to complete your profile on Kelvo. We’re thrilled to have you!',
    ar: 'أضف بياناتك وارفع مستنداتك إلى ملفك الشخصي لتبدأ رحلتك معنا. متحمسون لانضمامك إلينا ونتطلع إلى تحقيق إنجازات كبيرة معًا!',
  },
  'placeholder.enter_email': {},
  'placeholder.select_date': { en: 'Select date' },
  'label.404_title': { en: 'Oops! Something Went wrong', ar: 'عذرًا! حدث خطأ ما' },
  'label.add_info': { en: 'Add info' },
  'label.additional_info': {},
  'label.begin_onboarding': { en: 'Begin onboarding' },
  'label.enter': { en: 'Enter' },
  'label.get_started': { en: 'Get started' },
  'label.hi_ulvora': { en: 'Hi, {{employee_name}}', ar: 'مرحباً، {{employee_name}}' },
  'label.next_step': { en: 'Next step' },
  'label.personal_info': {},
  'label.select': { en: 'Select' },
  'label.welcome_aboard': { en: 'Welcome aboard, ', ar: 'أهلًا وسهلًا يا' },
} satisfies Dictionary;
