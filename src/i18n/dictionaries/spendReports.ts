import type { Dictionary } from '../Dictionary';

export const spendReports = {
  'spend.action.add_to_report': { en: 'Add to report' },
  'spend.action.add_to_the_report': { en: 'Add to report' },
  'spend.action.approve': { en: 'Approve' },
  'spend.action.cancel_report': { en: 'Cancel report' },
  'spend.action.create_expense_report': { en: 'Create expense report' },
  'spend.action.create_report': { en: 'Create report' },
  'spend.action.resubmit_report': { en: 'Resubmit report' },
  'spend.action.submit_report': { en: 'Submit report' },
  'spend.communication.confirmation.cancel_submitted_report': { en: 'Cancel submitted report?' },
  'spend.communication.confirmation.delete_expense_report_draft': {
    en: 'Delete expense report draft?',
  },
  'spend.communication.no_reviewer_assigned': { en: 'No reviewer assigned' },
  'spend.description.expense_report_creation': {
    en: 'To build your expense report, choose to either create new expenses or add existing ones.',
  },
  'spend.expense.approve_expense_report.to_payment': {
    en: "This action can't be undone. Once you approve, the report is sent to accounting for payment.",
  },
  'spend.expense.reject_expense_report.description': {
    en: 'Rejecting this report will end the approval process and mark it as rejected',
  },
  'spend.expense_claim.expanse_reports.banner.before_submission_action.description': {
    en: 'One or more claims need attention before this report can be submitted. Review the highlighted claims and fix the issues.',
  },
  'spend.expense_claim.expense_reports.banner.before_submission_action': {
    en: 'Action required before submission',
  },
  'spend.expense_claim.expense_reports.modal.approve_report.description': {
    en: 'Once you approve the report it will be moved to the next reviewer. When all reviewers approve report it will be ready for sending to accounting and payment. This action is not reversible.',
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
  },
  'spend.expense_claim.my_expense_claims.modal.add_report.new_report': {
    en: '{{report_type}} (New report)',
    ar: '{{report_type}} (تقرير جديد)',
  },
  'spend.expense_claim.my_expense_claims.modal.add_to_report.banner.incomplete_claim': {
    en: 'This claim has missing required details. Complete the required details before submitting.',
  },
  'spend.expenses.report.banner.cant_resubmitted': { en: 'This report can’t be resubmitted' },
  'spend.expenses.report.banner.cant_resubmitted.description': {
    en: 'This report was rejected and can’t be edited or resubmitted',
  },
  'spend.expenses.to_review.no_expenses_to_review.description': {
    en: 'There are no expenses requiring your review. Any new submissions will appear here automatically.',
  },
  'spend.expenses.to_review.no_expenses_to_review_admin': {
    en: 'No expenses awaiting your review',
  },
  'spend.invoice_management.invoice.review_invoice.model.reject_invoice.reason': {
    en: 'Reason for rejection',
  },
  'spend.invoice_management.more.submit_for_review': { en: 'Submit for review' },
  'spend.label.add_expense_claim_to_report': { en: 'Add expense claim to report' },
  'spend.label.add_to_expense_report': { en: 'Add to expense report' },
  'spend.label.approvals': { en: 'Approvals' },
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
  'spend.label.approve_expense_report': { en: 'Approve expense report' },
  'spend.label.autoapproved': {
    en: 'This report was automatically approved',
    ar: 'تم اعتماد هذا التقرير تلقائياً',
  },
  'spend.label.edit_expense_report': { en: 'Edit expense report' },
  'spend.label.edit_report_details': { en: 'Edit report details' },
  'spend.label.expense_reports': { en: 'Expense reports' },
  'spend.label.my_reports': { en: 'My reports' },
  'spend.label.no_expense_reports_yet': { en: 'No expense reports yet' },
  'spend.label.prevent_the_employee_from_resubmitting_this_report': {
    en: 'Prevent the employee from resubmitting this report',
  },
  'spend.label.reject_expense_report': { en: 'Reject expense report' },
  'spend.label.reject_task': { en: 'Reject' },
  'spend.label.report-expense_status': { en: 'Report/expense status' },
  'spend.label.report_id': { en: 'Report ID' },
  'spend.label.report_name': { en: 'Report name' },
  'spend.label.review_receipt_details_and_confirm': { en: 'Review and confirm receipt details' },
  'spend.label.reviewers': { en: 'Reviewers' },
  'spend.label.select_expense_report': {},
  'spend.label.status.someone_approved_request': {
    en: '{{employee_name}} approved your request.',
    ar: 'اعتمد طلبك {{employee_name_AR}}',
  },
  'spend.label.status.someone_rejected_request': {
    en: '{{employee_name}} rejected your request.',
    ar: 'رفض طلبك {{employee_name_AR}}',
  },
  'spend.label.submitted_on_report': { en: 'Submitted on' },
  'spend.label.team_reports': { en: 'Team reports' },
  'spend.label.to_review': {},
  'spend.my_expenses.expense_reports.no_reports.description': {
    en: 'Create a report to group your business expenses. Expenses must be added to a report before they can be submitted for review.',
  },
  'spend.placeholder.report.rejection_reason': { en: "Explain why you're rejecting this report" },
  'spend.placeholder.report_description': { en: 'e.g. Riyadh trip expenses' },
  'spend.placeholder.report_description_field': { en: 'Describe the purpose of this report' },
  'spend.status.approved': { en: 'Approved', ar: 'معتمدة' },
  'spend.status.in_review': { en: 'In review', ar: 'قيد المراجعة' },
  'spend.status.rejected': { en: 'Rejected', ar: 'مرفوضة' },
} satisfies Dictionary;
