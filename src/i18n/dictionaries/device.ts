/*
 * Holds the English and Arabic texts about linking a device to an account, attendance blocked on a
 * device, biometric login and location services. It is plain data: each entry has both languages,
 * and its key is the name by which the text is looked up. The texts on device linking cover the
 * request, its confirmation, the wait for approval and the linked state, so a change of wording in
 * one of them usually concerns its neighbours too.
 */
import type { Dictionary } from '../Dictionary';

/**
 * `satisfies` checks the entries but keeps the exact keys, from which TranslationKey is built.
 * Keys are flat strings: dots and hyphens have no meaning for the lookup and only make the quotes
 * necessary. Placeholder names must match in both languages including case, as in
 * {{Timestamp_of_creation}}. Some wording is repeated under separate keys, such as "Device linked
 * to another account", so changing one leaves the other as it was. The two pending descriptions
 * differ on purpose of use: only the one ending in "-attendance" adds that attendance can be
 * recorded after approval.
 */
export const device = {
  blocked_text: {
    en: 'You won’t be able to report your attendance, reach out to your admins if this is a mistake.',
    ar: 'لن تتمكن من الإبلاغ عن حضورك، تواصل مع المشرفين إذا كان هذا خطأ',
  },
  blocked_title: { en: 'You’re blocked', ar: 'لقد تم حظرك' },
  'description.secure_biometric_access': {
    en: 'Easier, more secure login to your Kelvo account',
    ar: 'تسجيل دخول أسهل وأكثر أمانًا إلى حسابك بكيلفو',
  },
  device_location_disabled_msg: {
    en: 'Please turn on location services on your device to punch',
    ar: 'يرجى تشغيل خدمات الموقع في جهازك لتسجيل البصمة',
  },
  device_location_disabled_msg_ios_hint: {
    en: 'Settings > Privacy & Security > Location Services',
    ar: 'الإعدادات > الخصوصية والأمان > خدمات الموقع',
  },
  device_registration_request: { en: 'Device link request', ar: 'طلب ربط جهاز' },
  'label.ask_administrator_to_link_device': {
    en: 'Ask your administrator to link this device to your account.',
    ar: 'اطلب من مسؤول النظام ربط هذا الجهاز بحسابك.',
  },
  'label.biometric_login': { en: 'Biometric login', ar: 'تسجيل الدخول بالبصمة' },
  'label.device_frauds.device_id': { en: 'Device ID', ar: 'معرّف الجهاز' },
  'label.device_frauds.previous_devices': { en: 'Previous devices', ar: 'الأجهزة السابقة' },
  'label.device_frauds.request.already_registered_description': {
    en: 'This device is currently linked to {{employee_name}}. Last login: {{Timestamp_of_creation}}.',
    ar: 'هذا الجهاز مرتبط حالياً بـ {{employee_name}} آخر تسجيل دخول: {{Timestamp_of_creation}}',
  },
  'label.device_frauds.request.bound_on': {
    en: 'Bound on {{date_creation}}',
    ar: 'تم ربطه في {{date_creation}} ',
  },
  'label.device_frauds.request.device_already_registered_title': {
    en: 'Device linked to another account',
    ar: 'الجهاز مرتبط بحساب آخر',
  },
  'label.device_frauds.requested_device': { en: 'Requested device', ar: 'الجهاز المطلوب' },
  'label.enable_biometric': { en: 'Enable biometrics', ar: 'تفعيل الدخول بالبصمة' },
  'label.enable_biometric_sign-in': {
    en: 'Enable biometric login',
    ar: 'تفعيل تسجيل الدخول بالبصمة',
  },
  'label.login_with_biometric': { en: 'Login with biometric', ar: 'تسجيل الدخول بالبصمة' },
  'mobile.attendance_blocked.blocked_description': {
    en: 'You can’t record attendance from this device because it’s not linked to your account',
    ar: 'لا يمكنك تسجيل الحضور من هذا الجهاز لأنه غير مرتبط بحسابك',
  },
  'mobile.attendance_blocked.blocked_header': { en: 'Device not linked', ar: 'الجهاز غير مرتبط' },
  'mobile.attendance_blocked.cta-request': {
    en: 'Request new device link',
    ar: 'طلب ربط جهاز جديد',
  },
  'mobile.device_linked.description': {
    en: 'This device has been linked to your account and can be used to record attendance',
    ar: 'تم ربط هذا الجهاز بحسابك، ويمكنك استخدامه لتسجيل الحضور',
  },
  'mobile.device_linked.header': { en: 'Device linked', ar: 'تم ربط الجهاز' },
  'mobile.device_linked_other_account.description': {
    en: 'This device is currently registered to a different account. Please contact your administrator.',
    ar: 'هذا الجهاز مسجل حالياً بحساب آخر. يرجى التواصل مع المشرف.',
  },
  'mobile.device_linked_other_account.header': {
    en: 'Device linked to another account',
    ar: 'الجهاز مرتبط بحساب آخر',
  },
  'mobile.pending_approval.description': {
    en: 'Your request to link this device is still under review by your admin',
    ar: 'طلبك لربط هذا الجهاز لا يزال قيد المراجعة لدى المشرف',
  },
  'mobile.pending_approval.description-attendance': {
    en: 'Your request to link this device is still under review by your admin. You’ll be able to record attendance once it’s approved.',
    ar: 'طلبك لربط هذا الجهاز لا يزال قيد المراجعة لدى المشرف. ستتمكن من تسجيل الحضور بمجرد اعتماده.',
  },
  'mobile.pending_approval.header': {
    en: 'Device link pending approval',
    ar: 'طلب ربط الجهاز قيد المراجعة',
  },
  'mobile.request_change.confirm-description': {
    en: 'You’re about to request linking this device to your Kelvo account. If approved, it will replace the device currently linked.',
    ar: 'أنت على وشك تقديم طلب لربط هذا الجهاز بحسابك في كيلفو. في حال تمت الموافقة، سيحل محل الجهاز المرتبط حالياً.',
  },
  'mobile.request_change.confirm-header': {
    en: 'Confirm device link request',
    ar: 'تأكيد طلب ربط الجهاز',
  },
  'mobile.request_change.cta-signout': { en: 'Log out', ar: 'تسجيل الخروج' },
  'mobile.request_change.submitted-cta': { en: 'Okay', ar: 'حسنًا' },
  'mobile.request_change.submitted-description': {
    en: 'Your request to link this device has been sent to your admin. You’ll be notified once it’s approved.',
    ar: 'تم إرسال طلب ربط هذا الجهاز إلى المشرف. سيصلك إشعار بمجرد اعتماده.',
  },
  'mobile.request_change.submitted-header': { en: 'Request submitted', ar: 'تم تقديم الطلب' },
} satisfies Dictionary;
