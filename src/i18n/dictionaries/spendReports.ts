/*
 * Supplies the English and Arabic wording for building, submitting, approving and rejecting
 * expense reports, plus a few texts for invoices. It is plain data: the lookup in `i18n.ts` takes
 * the caller's key, adds a plural ending when `count` is a number, reads the `en` or `ar` text of
 * the entry and then fills its `{{name}}` places. An Arabic lookup that finds no `ar` text under
 * its candidate keys starts again with English. The keys are flat strings, so their dots group
 * them for the reader and nest nothing.
 */
import type { Dictionary } from '../Dictionary';

/**
 * `satisfies` checks the entries against `Dictionary` while the constant keeps its exact keys as
 * its type. The plural families have `en` only under `_one` and `_other`, the two cardinal forms
 * of English; Arabic uses all six. For `total_amount` and a count of 3, Arabic reads `_few`,
 * "إجمالي المبلغ في 3 مطالبات". For 0, English tries `_zero`, finds no `en` there and goes on to
 * `_other`, "Total amount in 0 claims". No family has a key without an ending, so a count passed
 * as text finds nothing and, without `defaultText`, the key itself is shown.
 */
export const spendReports = {
  'spend.action.add_to_report': { en: 'Add to report', ar: 'إضافة إلى التقرير' },
  'spend.action.add_to_the_report': { en: 'Add to report', ar: 'إضافة إلى التقرير' },
  'spend.action.approve': { en: 'Approve', ar: 'اعتماد' },
  'spend.action.cancel_report': { en: 'Cancel report', ar: 'إلغاء التقرير' },
  'spend.action.create_expense_report': { en: 'Create expense report', ar: 'إنشاء تقرير مصروفات' },
  'spend.action.create_report': { en: 'Create report', ar: 'إنشاء تقرير' },
  'spend.action.resubmit_report': { en: 'Resubmit report', ar: 'إعادة إرسال التقرير' },
  'spend.action.submit_report': { en: 'Submit report', ar: 'إرسال التقرير' },
  'spend.communication.confirmation.cancel_submitted_report': {
    en: 'Cancel submitted report?',
    ar: 'هل تريد إلغاء التقرير المُرسل؟',
  },
  'spend.communication.confirmation.delete_expense_report_draft': {
    en: 'Delete expense report draft?',
    ar: 'هل تريد حذف مسودة تقرير المصروفات؟',
  },
  'spend.communication.no_reviewer_assigned': {
    en: 'No reviewer assigned',
    ar: 'لم يتم تعيين مراجع',
  },
  'spend.description.expense_report_creation': {
    en: 'To build your expense report, choose to either create new expenses or add existing ones.',
    ar: 'لإعداد تقرير المصروفات، أنشئ مصروفات جديدة أو أضف مصروفات موجودة.',
  },
  'spend.expense.approve_expense_report.to_payment': {
    en: "This action can't be undone. Once you approve, the report is sent to accounting for payment.",
    ar: 'لا يمكن التراجع عن هذا الإجراء. بعد اعتمادك، يُرسل التقرير إلى المحاسبة للدفع.',
  },
  'spend.expense.reject_expense_report.description': {
    en: 'Rejecting this report will end the approval process and mark it as rejected',
    ar: 'رفض هذا التقرير ينهي عملية الاعتماد ويجعل حالته مرفوضة',
  },
  'spend.expense_claim.expanse_reports.banner.before_submission_action.description': {
    en: 'One or more claims need attention before this report can be submitted. Review the highlighted claims and fix the issues.',
    ar: 'توجد مطالبة واحدة أو أكثر تحتاج إلى إجراء قبل إرسال هذا التقرير. راجع المطالبات المميزة وأصلح المشكلات.',
  },
  'spend.expense_claim.expense_reports.banner.before_submission_action': {
    en: 'Action required before submission',
    ar: 'يلزم اتخاذ إجراء قبل الإرسال',
  },
  'spend.expense_claim.expense_reports.modal.approve_report.description': {
    en: 'Once you approve the report it will be moved to the next reviewer. When all reviewers approve report it will be ready for sending to accounting and payment. This action is not reversible.',
    ar: 'بعد اعتمادك، ينتقل التقرير إلى المراجع التالي. وعند اعتماده من جميع المراجعين يصبح جاهزًا للإرسال إلى المحاسبة والدفع. لا يمكن التراجع عن هذا الإجراء.',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.amount_adjusted_zero': {
    ar: 'تم تعديل المبلغ في {{count}} مطالبات بعملة غير {{currency}}',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.amount_adjusted_one': {
    en: 'Amount adjusted in {{count}} non-{{currency}} claim',
    ar: 'تم تعديل المبلغ في {{count}} مطالبة بعملة غير {{currency}}',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.amount_adjusted_two': {
    ar: 'تم تعديل المبلغ في {{count}} مطالبة بعملة غير {{currency}}',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.amount_adjusted_few': {
    ar: 'تم تعديل المبلغ في {{count}} مطالبات بعملة غير {{currency}}',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.amount_adjusted_many': {
    ar: 'تم تعديل المبلغ في {{count}} مطالبة بعملة غير {{currency}}',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.amount_adjusted_other': {
    en: 'Amount adjusted in {{count}} non-{{currency}} claims',
    ar: 'تم تعديل المبلغ في {{count}} مطالبة بعملة غير {{currency}}',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.banner.manual_currency_adjustment': {
    en: 'Manual currency adjustment',
    ar: 'تعديل يدوي للعملة',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.banner.manual_currency_adjustment.description':
    {
      en: 'One or more non-{{currency}} claims were manually adjusted from the auto-converted amount. Reviewers will see these adjustments when reviewing the report.',
      ar: 'تم تعديل مطالبة واحدة أو أكثر بعملة غير {{currency}} يدوياً بدلًا من المبلغ المحسوب تلقائياً. يرجى التحقق من المبالغ قبل الموافقة.',
    },
  'spend.expense_claim.expense_reports.modal.submit_request.banner.policy_issue.description_zero': {
    ar: 'هناك {{count}} مطالبات مخالفة لسياسة المنشأة. لا يزال بإمكانك إرسال التقرير، وسيطلع المراجعون على هذه المخالفة.',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.banner.policy_issue.description_one': {
    en: '{{count}} claim doesn’t comply with your company policy. You can still submit the report. Reviewers will see this exception.',
    ar: 'هناك {{count}} مطالبة مخالفة لسياسة المنشأة. لا يزال بإمكانك إرسال التقرير، وسيطلع المراجعون على هذه المخالفة.',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.banner.policy_issue.description_two': {
    ar: 'هناك {{count}} مطالبة مخالفة لسياسة المنشأة. لا يزال بإمكانك إرسال التقرير، وسيطلع المراجعون على هذه المخالفة.',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.banner.policy_issue.description_few': {
    ar: 'هناك {{count}} مطالبات مخالفة لسياسة المنشأة. لا يزال بإمكانك إرسال التقرير، وسيطلع المراجعون على هذه المخالفة.',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.banner.policy_issue.description_many': {
    ar: 'هناك {{count}} مطالبة مخالفة لسياسة المنشأة. لا يزال بإمكانك إرسال التقرير، وسيطلع المراجعون على هذه المخالفة.',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.banner.policy_issue.description_other':
    {
      en: '{{count}} claims doesn’t comply with your company policy. You can still submit the report. Reviewers will see this exception.',
      ar: 'هناك {{count}} مطالبة مخالفة لسياسة المنشأة. لا يزال بإمكانك إرسال التقرير، وسيطلع المراجعون على هذه المخالفة.',
    },
  'spend.expense_claim.expense_reports.modal.submit_request.description': {
    en: 'Once you submit the report, you won’t be able to edit it. Reviewers will see all details and can approve or reject it.',
    ar: 'بعد إرسال التقرير لن تتمكن من تعديله. سيطّلع المراجعون على كل التفاصيل ويمكنهم اعتماده أو رفضه.',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.total_amount_zero': {
    ar: 'إجمالي المبلغ في {{count}} مطالبات',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.total_amount_one': {
    en: 'Total amount in {{count}} claim',
    ar: 'إجمالي المبلغ في {{count}} مطالبة',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.total_amount_two': {
    ar: 'إجمالي المبلغ في {{count}} مطالبة',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.total_amount_few': {
    ar: 'إجمالي المبلغ في {{count}} مطالبات',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.total_amount_many': {
    ar: 'إجمالي المبلغ في {{count}} مطالبة',
  },
  'spend.expense_claim.expense_reports.modal.submit_request.total_amount_other': {
    en: 'Total amount in {{count}} claims',
    ar: 'إجمالي المبلغ في {{count}} مطالبة',
  },
  'spend.expense_claim.expense_reports.toast.submit_claim_action': {
    en: 'Action required to submit report',
    ar: 'يلزم اتخاذ إجراء لإرسال التقرير',
  },
  'spend.expense_claim.my_expense_claims.modal.add_report.new_report': {
    en: '{{report_type}} (New report)',
    ar: '{{report_type}} (تقرير جديد)',
  },
  'spend.expense_claim.my_expense_claims.modal.add_to_report.banner.incomplete_claim': {
    en: 'This claim has missing required details. Complete the required details before submitting.',
    ar: 'تنقص هذه المطالبة بيانات مطلوبة. أكملها قبل الإرسال.',
  },
  'spend.expenses.report.banner.cant_resubmitted': {
    en: 'This report can’t be resubmitted',
    ar: 'لا يمكن إعادة إرسال هذا التقرير',
  },
  'spend.expenses.report.banner.cant_resubmitted.description': {
    en: 'This report was rejected and can’t be edited or resubmitted',
    ar: 'تم رفض هذا التقرير ولا يمكن تعديله أو إعادة إرساله',
  },
  'spend.expenses.to_review.no_expenses_to_review.description': {
    en: 'There are no expenses requiring your review. Any new submissions will appear here automatically.',
    ar: 'لا توجد مصروفات تحتاج إلى مراجعتك. ستظهر هنا أي مصروفات جديدة تلقائياً.',
  },
  'spend.expenses.to_review.no_expenses_to_review_admin': {
    en: 'No expenses awaiting your review',
    ar: 'لا توجد مصروفات بانتظار مراجعتك',
  },
  'spend.invoice_management.invoice.review_invoice.model.reject_invoice.reason': {
    en: 'Reason for rejection',
    ar: 'سبب الرفض',
  },
  'spend.invoice_management.more.submit_for_review': {
    en: 'Submit for review',
    ar: 'إرسال للمراجعة',
  },
  'spend.label.add_expense_claim_to_report': {
    en: 'Add expense claim to report',
    ar: 'إضافة مطالبة المصروفات إلى تقرير',
  },
  'spend.label.add_to_expense_report': {
    en: 'Add to expense report',
    ar: 'إضافة إلى تقرير مصروفات',
  },
  'spend.label.approvals': { en: 'Approvals', ar: 'الموافقات' },
  'spend.label.approvals.step-1': {
    en: '{{employee_name}} will review your request next',
    ar: 'سيراجع {{employee_name}} طلبك',
  },
  'spend.label.approvals.step-2': {
    en: '{{admin_name}} will review after that',
    ar: 'سيراجع {{admin_name}} الطلب بعده',
  },
  'spend.label.approvals.step-21': {
    en: '{{admin_name}} is reviewing next',
    ar: 'سيكون {{admin_name}} المعتمد التالي',
  },
  'spend.label.approvals.step-3': {
    en: '{{Finance_manager}} will review afterward',
    ar: 'سيراجع {{Finance_manager}} الطلب بعد ذلك',
  },
  'spend.label.approve_expense_report': {
    en: 'Approve expense report',
    ar: 'اعتماد تقرير المصروفات',
  },
  'spend.label.autoapproved': {
    en: 'This report was automatically approved',
    ar: 'تم اعتماد هذا التقرير تلقائياً',
  },
  'spend.label.edit_expense_report': { en: 'Edit expense report', ar: 'تعديل تقرير المصروفات' },
  'spend.label.edit_report_details': { en: 'Edit report details', ar: 'تعديل تفاصيل التقرير' },
  'spend.label.expense_reports': { en: 'Expense reports', ar: 'تقارير المصروفات' },
  'spend.label.my_reports': { en: 'My reports', ar: 'تقاريري' },
  'spend.label.no_expense_reports_yet': {
    en: 'No expense reports yet',
    ar: 'لا توجد تقارير مصروفات بعد',
  },
  'spend.label.prevent_the_employee_from_resubmitting_this_report': {
    en: 'Prevent the employee from resubmitting this report',
    ar: 'منع الموظف من إعادة إرسال هذا التقرير',
  },
  'spend.label.reject_expense_report': { en: 'Reject expense report', ar: 'رفض تقرير المصروفات' },
  'spend.label.reject_task': { en: 'Reject', ar: 'رفض' },
  'spend.label.report-expense_status': { en: 'Report/expense status', ar: 'حالة التقرير/المصروف' },
  'spend.label.report_id': { en: 'Report ID', ar: 'رقم التقرير' },
  'spend.label.report_name': { en: 'Report name', ar: 'اسم التقرير' },
  'spend.label.review_receipt_details_and_confirm': {
    en: 'Review and confirm receipt details',
    ar: 'راجع تفاصيل الإيصال وأكّدها',
  },
  'spend.label.reviewers': { en: 'Reviewers', ar: 'المراجعون' },
  'spend.label.select_expense_report': { en: 'Select expense report', ar: 'اختر تقرير المصروفات' },
  'spend.label.status.someone_approved_request': {
    en: '{{employee_name}} approved your request.',
    ar: 'اعتمد طلبك {{employee_name_AR}}',
  },
  'spend.label.status.someone_rejected_request': {
    en: '{{employee_name}} rejected your request.',
    ar: 'رفض طلبك {{employee_name_AR}}',
  },
  'spend.label.submitted_on_report': { en: 'Submitted on', ar: 'أُرسل في' },
  'spend.label.team_reports': { en: 'Team reports', ar: 'تقارير الفريق' },
  'spend.label.to_review': { en: 'To review', ar: 'للمراجعة' },
  'spend.my_expenses.expense_reports.no_reports.description': {
    en: 'Create a report to group your business expenses. Expenses must be added to a report before they can be submitted for review.',
    ar: 'أنشئ تقريرًا لتجميع مصروفات العمل. يجب إضافة المصروفات إلى تقرير قبل إرسالها للمراجعة.',
  },
  'spend.placeholder.report.rejection_reason': {
    en: "Explain why you're rejecting this report",
    ar: 'وضّح سبب رفض هذا التقرير',
  },
  'spend.placeholder.report_description': {
    en: 'e.g. Riyadh trip expenses ',
    ar: 'مثال: مصروفات رحلة الرياض',
  },
  'spend.placeholder.report_description_field': {
    en: 'Describe the purpose of this report ',
    ar: 'اكتب الغرض من هذا التقرير',
  },
  'spend.status.approved': { en: 'Approved', ar: 'معتمدة' },
  'spend.status.in_review': { en: 'In review', ar: 'قيد المراجعة' },
  'spend.status.rejected': { en: 'Rejected', ar: 'مرفوضة' },
} satisfies Dictionary;
