/*
 * Supplies the English and Arabic wording for sick leave requests, in two main groups. The
 * label.modal entries explain to an approver how a request affects the sick leave year and
 * balance, and the seha_ entries follow the check of a leave report against Seha, from entering
 * the leave ID through progress to a match, a mismatch, a cancelled report or an error. The
 * outcome is decided by the caller, which then selects a badge, a list text or a longer
 * explanation for it. The data is constant, and dates, IDs and balance names are filled in by
 * whoever displays the text.
 */
import type { Dictionary } from '../Dictionary';

/**
 * Five messages tell the reader to select "Retry", repeating the text of seha_retry in each
 * language, so renaming that button means editing them too: an invalid beneficiary ID, a cancelled
 * leave ID, a failed verification, and a report not found or not ready. Two texts wrap the support
 * words in <span>, which a display must turn into an element or the tags appear as text. Limits
 * are written into the wording, such as 15 attempts in an hour and the PSL or GSL start, and must
 * follow the real checks. Placeholders keep their exact case: {{start_date}}, but {{End_date}} and
 * {{Leavebalancename}}.
 */
export const sickLeave = {
  'action.pregnancy_related_sick_leave_description': {
    en: 'According to Article 155 of the Saudi Labor Law',
    ar: 'وفق المادة 155 من نظام العمل السعودي',
  },
  'action.title.pregnancy_related_sick_leave': {
    en: 'Pregnancy sick leave',
    ar: 'إجازة مرضية للمرأة العاملة بسبب الحمل',
  },
  find_seha_leave_id: {
    en: 'Find your Seha leave ID on your Seha report View example',
    ar: 'يمكنك إيجاد رقم الإجازة في تقرير صحة عرض مثال',
  },
  'label.modal.adjust_the_employees_sick_leave_balances': {
    en: 'Adjust the employee’s sick leave balances accordingly.',
  },
  'label.modal.confirm_sick_leave_year_override_description': {
    en: 'The submitted request falls between the end of the past sick leave year and the start of the current one. Approving this request will:',
    ar: 'الطلب المقدم يقع بين نهاية سنة الإجازة المرضية السابقة وبداية السنة الحالية.\nالموافقة على هذا الطلب ستؤدي إلى:',
  },
  'label.modal.confirm_sick_leave_year_override_title': {
    en: 'Confirm sick leave year override',
    ar: 'تأكيد استبدال سنة الإجازة المرضية',
  },
  'label.modal.notes.approve_the_request_for_archival': {
    en: 'Approve the request for archival purposes without affecting the current balance',
    ar: 'اعتماد الطلب لغرض الأرشفة دون التأثير على الرصيد الحالي',
  },
  'label.modal.notes.do_you_want_to_proceed_with_this_update': {
    en: 'Do you want to proceed with this update?',
    ar: 'هل تريد متابعة هذا التحديث؟',
  },
  'label.modal.notes.override_the_current_sick_leave': {
    en: 'Override the current sick leave year to start on the request’s start date.',
    ar: 'استبدال سنة الإجازة المرضية الحالية لتبدأ من تاريخ بداية الطلب.',
  },
  'label.modal.notes.override_the_employees_current_sick_leave': {
    en: 'Override the employee’s annual sick leave balance to start on {{start_date}} instead of {{End_date}}.',
    ar: 'استبدال الرصيد السنوي للإجازات المرضية للموظف ليبدأ من {{start_date}} بدلًا من {{End_date}}.',
  },
  'label.modal.update_sick_leave_year_title': {
    en: 'Update annual sick leave balance',
    ar: 'تحديث الرصيد السنوي للإجازات المرضية',
  },
  'label.modal.updatesickleaveyear.description': {
    en: 'The submitted request falls before the current sick leave year, and the employee has no previous sick leave year. You need to decide whether to:',
  },
  'label.placeholder.enter_seha_id': { en: 'Enter Seha ID', ar: 'أدخل رقم إجازة صحة' },
  'label.pregnancy_related_sick_leave': {
    en: 'Pregnancy sick leave',
    ar: 'إجازة مرضية بسبب الحمل',
  },
  'label.seha_id': { en: 'Seha ID', ar: 'رقم إجازة صحة' },
  'label.to_deduct_from_sick_leave': {
    en: 'To deduct from {{Leavebalancename}}',
    ar: 'سيتم الخصم من {{Leavebalancename}}',
  },
  seha_badge_not_found: { en: 'Report not found', ar: 'لم يتم العثور على التقرير' },
  seha_beneficiary_document_label: {
    en: 'National ID, iqama, or border number',
    ar: 'رقم الهوية الوطنية أو الإقامة أو الحدود',
  },
  seha_beneficiary_id_empty: {
    en: "Add a National ID, Iqama, or Border number to this employee's profile, enter the Seha leave ID, then proceed with Seha verification.",
    ar: 'أضف رقم الهوية الوطنية أو الإقامة أو الحدود إلى ملف الموظف، وأدخل رقم إجازة صحة، ثم تابع التحقق عبر صحة.',
  },
  seha_beneficiary_id_invalid: {
    en: "The National ID, Iqama, or Border number is invalid. Update it via employee profile, then select 'Retry'.",
    ar: 'رقم الهوية الوطنية أو الإقامة أو الحدود غير صالح. حدّثه من ملف الموظف، ثم اختر "إعادة المحاولة".',
  },
  seha_beneficiary_id_missing: {
    en: "Add a National ID, Iqama, or Border number to this employee's profile, then select 'Refresh' and proceed with Seha verification.",
    ar: 'أضف رقم الهوية الوطنية أو الإقامة أو الحدود إلى ملف الموظف، ثم اختر "تحديث" وتابع التحقق عبر صحة.',
  },
  seha_beneficiary_id_not_set: { en: 'Not set', ar: 'غير محدد' },
  seha_beneficiary_id_required: {
    en: 'Add a National ID, Iqama, or Border number',
    ar: 'أضف رقم الهوية الوطنية أو الإقامة أو الحدود',
  },
  seha_date_and_type_mismatch: {
    en: 'Leave type and date mismatch',
    ar: 'نوع الإجازة والتواريخ غير متطابقة',
  },
  seha_date_and_type_mismatch_description: {
    en: "The leave type and dates requested don't match the Seha report",
    ar: 'نوع الإجازة والتواريخ المطلوبة لا تطابق تقرير صحة',
  },
  seha_date_mismatch: { en: 'Date mismatch', ar: 'التواريخ غير متطابقة' },
  seha_date_mismatch_description: {
    en: "The dates requested don't match the Seha report",
    ar: 'التواريخ المطلوبة لا تطابق تقرير صحة',
  },
  seha_edit_profile: { en: 'Edit profile', ar: 'تعديل الملف الشخصي' },
  seha_edit_profile_no_permission: {
    en: 'You don’t have permission to edit employee profile details. Contact your admin for support.',
    ar: 'ليس لديك صلاحية لتعديل بيانات ملف الموظف. تواصل مع المشرف للمساعدة.',
  },
  seha_enter_leave_id: {
    en: 'Enter Seha leave ID to verify directly with Seha ',
    ar: 'أدخل رقم إجازة صحتي للتحقق منها مباشرة عبر منصة صحتي.',
  },
  seha_facility_name: { en: 'Facility name', ar: 'اسم المنشأة الصحية' },
  seha_id_empty_error: { en: 'Enter a Seha leave ID', ar: 'أدخل رقم إجازة صحة' },
  seha_id_format_error: {
    en: 'Enter a Seha leave ID starting with PSL or GSL',
    ar: 'أدخل رقم الإجازة يبدأ بـ PSL أو GSL',
  },
  seha_in_progress: { en: 'In progress', ar: 'جاري التحقق' },
  seha_info_mismatch: { en: 'Info mismatch', ar: 'بيانات غير متطابقة' },
  seha_leave_dates: { en: 'Seha leave dates', ar: 'تواريخ الإجازة في صحة' },
  seha_leave_duration: { en: 'Seha leave duration', ar: 'مدة الإجازة في صحة' },
  seha_leave_id_cancelled: {
    en: "Seha leave ID {{id}} report was cancelled on Seha. You can add a new Seha leave ID and select 'Retry' to verify.",
    ar: 'تم إلغاء تقرير الإجازة {{id}} على منصة صحة. يمكنك إضافة رقم إجازة جديد واختيار "إعادة المحاولة" للتحقق.',
  },
  seha_leave_type: { en: 'Seha leave type', ar: 'نوع الإجازة في صحة' },
  seha_leave_type_mismatch: { en: 'Leave type mismatch', ar: 'نوع الإجازة غير متطابق' },
  seha_leave_type_mismatch_description: {
    en: "The leave type requested doesn't match the Seha report",
    ar: 'نوع الإجازة المطلوب لا يطابق تقرير صحة',
  },
  seha_list_in_progress: { en: 'Verification in progress with Seha', ar: 'جاري التحقق عبر صحة' },
  seha_list_info_mismatch: { en: 'Info mismatch with Seha', ar: 'بيانات غير متطابقة مع صحة' },
  seha_list_report_cancelled: { en: 'Seha report cancelled', ar: 'تم إلغاء تقرير صحة' },
  seha_list_report_not_found: { en: 'Seha report not found', ar: 'لم يتم العثور على تقرير صحة' },
  seha_list_verification_error: { en: 'Verification error with Seha', ar: 'خطأ في التحقق عبر صحة' },
  seha_list_verified: { en: 'Verified with Seha ', ar: 'تم التحقق عبر صحة' },
  seha_no_leave_id: { en: 'No Seha leave ID', ar: 'لا يوجد رقم إجازة صحة' },
  seha_not_verified: { en: 'Not verified with Seha', ar: 'لم يتم التحقق عبر صحة' },
  seha_report_cancelled: { en: 'Report cancelled', ar: 'تم إلغاء التقرير' },
  seha_report_couldnt_verify: {
    en: "Seha leave ID {{id}} couldn't be verified with Seha. Select ‘Retry’ to verify. If this keeps happening, <span> contact support </span>.",
    ar: 'تعذّر التحقق من رقم الإجازة {{id}} مع منصة صحة. اختر "إعادة المحاولة" للمحاولة مجددًا. إذا استمرت المشكلة، <span> تواصل مع الدعم </span>.',
  },
  seha_report_not_found: {
    en: "Sick leave report wasn't found on Seha. Check that the Seha leave ID, National ID, or Iqama ID is correct, then select 'Retry'.",
    ar: 'لم يتم العثور على تقرير الإجازة المرضية في منصة صحة. تأكد من صحة رقم الإجازة ورقم الهوية الوطنية أو الإقامة، ثم اختر "إعادة المحاولة".',
  },
  seha_report_not_ready: {
    en: "Sick leave report wasn't ready as of {{date}}. Select 'Retry' to try again.",
    ar: 'لم يكن تقرير الإجازة المرضية جاهزًا في {{date}}. اختر "إعادة المحاولة" للمحاولة مجددًا.',
  },
  seha_retry: { en: 'Retry', ar: 'إعادة المحاولة' },
  seha_retry_limit: {
    en: "You've reached the maximum of 15 attempts in the past hour. Try again after {{date}}.",
    ar: 'لقد بلغت الحد الأقصى من المحاولات (15 محاولة) خلال الساعة الماضية. يمكنك المحاولة مجددًا بعد {{date}}.',
  },
  seha_verification: { en: 'Seha verification', ar: 'التحقق عبر صحة' },
  seha_verification_error: { en: 'Verification error', ar: 'خطأ في التحقق' },
  seha_verification_in_progress_banner: {
    en: 'Verification in progress. This usually takes a few minutes. If you still see this after 5–10 minutes, please <span> contact support </span>.',
    ar: 'جاري التحقق. تستغرق العملية عادةً بضع دقائق. إذا استمر ظهور هذه الرسالة بعد 5–10 دقائق، يرجى <span>التواصل مع الدعم</span>.',
  },
  seha_verified: { en: 'Verified', ar: 'تم التحقق' },
  seha_verified_banner: {
    en: 'Verified with Seha. Details match official Ministry of Health records.',
    ar: 'تم التحقق عبر صحة. التفاصيل مطابقة للسجلات الرسمية لوزارة الصحة.',
  },
  seha_verify: { en: 'Verify', ar: 'تحقق' },
} satisfies Dictionary;
