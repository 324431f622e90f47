/*
 * Supplies the English and Arabic wording that leads a new employee from the welcome through
 * personal info and documents to the confirmation after submitting. The texts are constants chosen
 * by key and language, and the screen that shows them has to insert the employee's name.
 */
import type { Dictionary } from '../Dictionary';

/**
 * The greeting label.hi_ulvora carries {{employee_name}} in both languages, so the name passed in
 * must match that spelling. In contrast, label.welcome_aboard has no placeholder: its English text
 * ends in a comma and a space so that a name can follow directly, and trimming it would join the
 * two. The text of label.attach_again blames a lack of room on the phone, so it fits that cause
 * and not a failed upload in general.
 */
export const onboarding = {
  'communication.info_submitted': {
    en: 'Thanks! We’ll review your submission and get back to you.',
    ar: 'شكرًا لك! سنراجع ما أرسلته ونتواصل معك.',
  },
  'description.overview_of_employee_info': {
    en: 'An overview of the info you’ll add to complete your employee profile',
    ar: 'نظرة عامة على البيانات التي ستضيفها لإكمال ملفك الوظيفي',
  },
  'description.welcome_aboard': {
    en: 'Add your info and the required documents to complete your profile on Kelvo. We’re thrilled to have you!',
    ar: 'أضف بياناتك وارفع مستنداتك إلى ملفك الشخصي لتبدأ رحلتك معنا. متحمسون لانضمامك إلينا ونتطلع إلى تحقيق إنجازات كبيرة معًا!',
  },
  'label.404_title': { en: 'Oops! Something Went wrong', ar: 'عذرًا! حدث خطأ ما' },
  'label.add_info': { en: 'Add info', ar: 'إضافة البيانات' },
  'label.additional_info': { en: 'Additional info', ar: 'معلومات إضافية' },
  'label.address_in_home': { en: 'Address in home country', ar: 'العنوان في بلدك' },
  'label.attach_again': {
    en: 'Please attach this again. Your phone had no room to keep it.',
    ar: 'يُرجى إرفاقه مرة أخرى. لم تكن هناك مساحة كافية لحفظه على هاتفك.',
  },
  'label.begin_onboarding': { en: 'Begin onboarding', ar: 'بدء الانضمام' },
  'label.employee_docs': { en: 'Employee documents', ar: 'مستندات الموظف' },
  'label.hi_ulvora': { en: 'Hi, {{employee_name}}', ar: 'مرحباً، {{employee_name}}' },
  'label.next_step': { en: 'Next step', ar: 'الخطوة التالية' },
  'label.personal_info': { en: 'Personal info', ar: 'البيانات الشخصية' },
  'label.welcome_aboard': { en: 'Welcome aboard, ', ar: 'أهلًا وسهلًا يا' },
  'placeholder.enter_email': { en: 'Enter email', ar: 'أدخل البريد الإلكتروني' },
} satisfies Dictionary;
