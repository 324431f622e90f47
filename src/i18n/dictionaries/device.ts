import type { Dictionary } from '../Dictionary';

export const device = {
  device_registration_request: { en: 'Device link request' },
  'description.secure_biometric_access': {
    en: 'Easier, more secure login to your Kelvo account',
    ar: 'تسجيل دخول أسهل وأكثر أمانًا إلى حسابك بكيلفو',
  },
  'mobile.attendance_blocked.blocked_description': {
    en: 'You can’t record attendance from this device because it’s not linked to your account',
  },
  'mobile.attendance_blocked.blocked_header': { en: 'Device not linked' },
  'mobile.attendance_blocked.cta-request': { en: 'Request new device link' },
  'mobile.device_linked.description': {
    en: 'This device has been linked to your account and can be used to record attendance',
  },
  'mobile.device_linked.header': { en: 'Device linked' },
  'mobile.device_linked_other_account.description': {
    en: 'This device is currently registered to a different account. Please contact your administrator.',
  },
  'mobile.device_linked_other_account.header': { en: 'Device linked to another account' },
  'mobile.pending_approval.description': {
    en: 'Your request to link this device is still under review by your admin',
  },
  'mobile.pending_approval.description-attendance': {
    en: 'Your request to link this device is still under review by your admin. You’ll be able to record attendance once it’s approved.',
  },
  'mobile.pending_approval.header': { en: 'Device link pending approval' },
  'mobile.request_change.confirm-description': {
    en: 'You’re about to request linking this device to your Kelvo account. If approved, it will replace the device currently linked.',
    ar: 'أنت على وشك تقديم طلب لربط هذا الجهاز بحسابك في كيلفو. في حال تمت الموافقة، سيحل محل الجهاز المرتبط حالياً.',
  },
  'mobile.request_change.confirm-header': { en: 'Confirm device link request' },
  'mobile.request_change.cta-signout': { en: 'Log out' },
  'mobile.request_change.submitted-cta': { en: 'Okay' },
  'mobile.request_change.submitted-description': {
    en: 'Your request to link this device has been sent to your admin. You’ll be notified once it’s approved.',
  },
  'mobile.request_change.submitted-header': { en: 'Request submitted' },
  'label.biometric_login': {},
  'label.enable_biometric': {},
  'label.enable_biometric_sign-in': { en: 'Enable biometric login' },
  'label.login_with_biometric': { en: 'Login with biometric' },
  'label.device_frauds.device_id': { en: 'Device ID' },
  'label.device_frauds.previous_devices': { en: 'Previous devices' },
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
  },
  'label.device_frauds.requested_device': { en: 'Requested device' },
  blocked_text: {
    en: 'You won’t be able to report your attendance, reach out to your admins if this is a mistake.',
    ar: 'لن تتمكن من الإبلاغ عن حضورك، تواصل مع المشرفين إذا كان هذا خطأ',
  },
  blocked_title: { en: 'You’re blocked', ar: 'لقد تم حظرك' },
  device_location_disabled_msg: { en: 'Please turn on location services on your device to punch' },
  device_location_disabled_msg_ios_hint: {},
} satisfies Dictionary;
