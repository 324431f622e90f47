/*
 * Supplies the English and Arabic wording for locating an employee who punches: asking for access,
 * showing progress, telling in range from out of range, and reporting a location that seems fake.
 * It is constant data without calls or state. A reader picks an entry by its key, takes the en or
 * ar text and fills in {{count}} itself, since nothing here substitutes values. Texts that depend
 * on a number are spread over several keys that differ in their ending, so one message may need
 * more than one entry. The import is type-only and vanishes when compiled, so loading this module
 * loads nothing else.
 */
import type { Dictionary } from '../Dictionary';

/**
 * The satisfies check tests the shape while keeping the exact key names in the type, which an
 * annotation could widen. Endings _zero to _other match the CLDR plural categories: Arabic has
 * six, English needs one and other, hence entries with ar alone. For label.locations_count, 3 is
 * few in Arabic and gives "3 مواقع", 11 is many and gives "11 موقع", while English takes other for
 * both. In label.other_allowed_locations_count the Arabic text sits on the key without an ending,
 * so rename that family together. The toast text holds a line break and refers to locations
 * "listed below", so its display must provide both.
 */
export const location = {
  assigned_work_location: { en: 'Assigned work location', ar: 'موقع العمل المحدد' },
  'attedance_tracking_methods.punch_locations.banner.new_eddition.punching_from_specific_location':
    {
      en: 'New: Punching from specific organization locations',
      ar: 'جديد: تسجيل البصمة من مواقع محددة للمنشأة',
    },
  'attedance_tracking_methods.punch_locations.banner.new_eddition.punching_from_specific_location.description':
    {
      en: 'You can now allow employees to punch only from specific organization locations using geofencing, with separate locations for punch-in and punch-out',
      ar: 'يمكنك الآن السماح للموظفين بتسجيل البصمة من مواقع محددة للمنشأة فقط باستخدام السياج الجغرافي، مع مواقع منفصلة للحضور والانصراف',
    },
  'communcation.failed_to_fetch_your_location': {
    en: 'Failed to fetch your location',
    ar: 'تعذّر تحديد موقعك',
  },
  'communcation.location_out_of_range': { en: 'Invalid location', ar: 'موقع غير صالح' },
  'communcation.out_of_range_description': {
    en: 'Make sure you are in the designated area to punch in or out',
    ar: 'تأكد من وجودك في المنطقة المحددة لتسجيل الحضور أو الانصراف',
  },
  'communication.location_error': {
    en: 'Failed to fetch your location, refresh the page or try again later',
    ar: 'تعذّر تحديد موقعك، حدّث الصفحة أو حاول لاحقًا',
  },
  'description.disable_any_apps_that_can_change_your_location.': {
    en: 'Disable any apps that can change your location. You‘ll be able to punch in and out when the location is valid.',
    ar: 'أوقف أي تطبيقات قد تغيّر موقعك. ستتمكن من تسجيل الحضور والانصراف عندما يكون الموقع صحيحًا.',
  },
  fake_Gps_message: {
    en: 'Your location seems to be fake. Turn off any location-changing apps and try again.',
    ar: 'يبدو أن موقعك غير حقيقي. أوقف تطبيقات تغيير الموقع ثم حاول مرة أخرى.',
  },
  Fake_location_detected: { en: 'Fake location detected', ar: 'تم رصد موقع غير حقيقي' },
  geofencing_logs_created_successfully: {
    en: 'Location logs created successfully',
    ar: 'تم حفظ سجلات الموقع بنجاح',
  },
  in_range: { en: 'In range', ar: 'ضمن النطاق' },
  'label.allow_using_location': { en: 'Allow using location', ar: 'السماح باستخدام الموقع' },
  'label.allowed_locations': { en: 'Allowed locations', ar: 'المواقع المسموح بها' },
  'label.enable_geolocation': { en: 'Enable geolocation', ar: 'تفعيل تحديد الموقع' },
  'label.fetching_location...': { en: 'Fetching location...', ar: 'جاري تحديد الموقع...' },
  'label.in_range_count': { en: '{{count}} in range', ar: '{{count}} ضمن النطاق' },
  'label.location': { en: 'Location', ar: 'الموقع' },
  'label.locations_allowed_count_zero': { ar: '{{count}} مواقع مسموح بها' },
  'label.locations_allowed_count_one': {
    en: '{{count}} location allowed',
    ar: '{{count}} موقع مسموح بها',
  },
  'label.locations_allowed_count_two': { ar: '{{count}} موقع مسموح بها' },
  'label.locations_allowed_count_few': { ar: '{{count}} مواقع مسموح بها' },
  'label.locations_allowed_count_many': { ar: '{{count}} موقع مسموح بها' },
  'label.locations_allowed_count_other': {
    en: '{{count}} locations allowed',
    ar: '{{count}} موقع مسموح بها',
  },
  'label.locations_count_zero': { ar: '{{count}} مواقع' },
  'label.locations_count_one': { en: '{{count}} location', ar: '{{count}} موقع' },
  'label.locations_count_two': { ar: '{{count}} موقع' },
  'label.locations_count_few': { ar: '{{count}} مواقع' },
  'label.locations_count_many': { ar: '{{count}} موقع' },
  'label.locations_count_other': { en: '{{count}} locations', ar: '{{count}} موقع' },
  'label.other_allowed_locations_count': { ar: '+{{count}} موقع مسموح به آخر' },
  'label.other_allowed_locations_count_one': { en: '+{{count}} other allowed location' },
  'label.other_allowed_locations_count_other': { en: '+{{count}} other allowed locations' },
  'label.out_of_range': { en: 'Out of range', ar: 'خارج النطاق' },
  location: { en: 'Location', ar: 'الموقع' },
  location_opt: { en: 'Location (Optional)', ar: 'الموقع (اختياري)' },
  location_permssion_msg: {
    en: 'To use geofencing you need to let the app access your location',
    ar: 'لاستخدام السياج الجغرافي، يجب أن تسمح للتطبيق بالوصول إلى موقعك',
  },
  location_warn: {
    en: 'Make sure you are at an allowed work location',
    ar: 'تأكد من وجودك في موقع العمل المسموح به',
  },
  out_of_range: { en: 'Out of range', ar: 'خارج النطاق' },
  select_location: { en: 'Select Location', ar: 'اختر الموقع' },
  show_map: { en: 'Show map', ar: 'عرض الخريطة' },
  'status.checking_location': { en: 'Checking location', ar: 'جاري تحديد الموقع' },
  'status.finding_your_location': { en: 'Finding your location', ar: 'جاري تحديد الموقع' },
  'status.geolocation_off': { en: 'Geolocation off', ar: 'تحديد الموقع متوقف' },
  'status.in_range': { en: 'In range', ar: 'ضمن النطاق' },
  'status.no_location_found': { en: 'No location found', ar: 'لم يتم العثور على الموقع' },
  'status.out_of_range': { en: 'Out of range', ar: 'خارج النطاق' },
  'toast.out_of_range.description': {
    en: 'You’re currently out of range.\nYou can only clock in or clock out from one of the allowed locations listed below.',
    ar: 'أنت حالياً خارج النطاق.\nيمكنك تسجيل الحضور أو الانصراف فقط من أحد المواقع المسموح بها المدرجة أدناه.',
  },
} satisfies Dictionary;
