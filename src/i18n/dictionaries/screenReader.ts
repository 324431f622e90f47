import type { Dictionary } from '../Dictionary';

/**
 * Texts only for screen readers: names of buttons without a text, and of parts of the component
 * kit.
 */
export const screenReader = {
  'screen_reader.accordion': { en: 'Accordion', ar: 'أقسام قابلة للطي' },
  'screen_reader.accordion_item': { en: 'Accordion item trigger', ar: 'فتح القسم أو طيّه' },
  'screen_reader.all_tabs': { en: 'All tabs', ar: 'كل التبويبات' },
  'screen_reader.avatar': { en: 'Avatar', ar: 'صورة شخصية' },
  'screen_reader.avatar_of': { en: "{{name}}'s avatar", ar: 'صورة {{name}}' },
  'screen_reader.badge': { en: 'Badge', ar: 'شارة' },
  'screen_reader.badge_dot': { en: 'Badge indicator', ar: 'علامة تنبيه' },
  'screen_reader.badge_text': { en: 'Badge: {{text}}', ar: 'شارة: {{text}}' },
  'screen_reader.behind_sheet': { en: 'Bottom sheet backdrop', ar: 'العودة إلى الشاشة' },
  'screen_reader.button': { en: 'Button', ar: 'زر' },
  'screen_reader.checkbox_checked': { en: 'Checkbox, checked', ar: 'خانة اختيار، محددة' },
  'screen_reader.checkbox_mixed': {
    en: 'Checkbox, indeterminate',
    ar: 'خانة اختيار، محددة جزئيًا',
  },
  'screen_reader.checkbox_unchecked': {
    en: 'Checkbox, unchecked',
    ar: 'خانة اختيار، غير محددة',
  },
  'screen_reader.clear': { en: 'Clear', ar: 'مسح' },
  'screen_reader.close_tag': { en: 'Close tag', ar: 'إزالة الوسم' },
  'screen_reader.close_toast': { en: 'Close toast', ar: 'إغلاق الرسالة' },
  'screen_reader.help': { en: 'Help', ar: 'المساعدة' },
  'screen_reader.hide_password': { en: 'Hide password', ar: 'إخفاء كلمة المرور' },
  'screen_reader.more_avatars': { en: '{{number}} more avatars', ar: 'و{{number}} آخرون' },
  'screen_reader.nothing_found': {
    en: 'Empty component. Indicates that nothing found',
    ar: 'لا يوجد ما يُعرض هنا',
  },
  'screen_reader.radio': { en: 'Radio button', ar: 'زر اختيار' },
  'screen_reader.radio_group': { en: 'Radio group', ar: 'مجموعة خيارات' },
  'screen_reader.show_password': { en: 'Show password', ar: 'إظهار كلمة المرور' },
  'screen_reader.switch': { en: 'Switch', ar: 'مفتاح تبديل' },
  'screen_reader.tag': { en: 'Tag', ar: 'وسم' },
  'screen_reader.tag_selected': { en: '{{text}} tag, selected', ar: 'وسم {{text}}، محدد' },
  'screen_reader.tag_text': { en: '{{text}} tag', ar: 'وسم {{text}}' },
  'screen_reader.torch': { en: 'Torch', ar: 'المصباح' },
  'screen_reader.unlink': { en: 'Unlink', ar: 'إلغاء الربط' },
  'screen_reader.unread': { en: 'Unread', ar: 'غير مقروء' },
  'screen_reader.with_attachment': { en: 'With attachment', ar: 'مع مرفق' },
  'screen_reader.with_picture': { en: 'With picture', ar: 'مع صورة' },
} satisfies Dictionary;
