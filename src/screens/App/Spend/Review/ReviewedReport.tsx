import { View } from 'react-native';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { Separator } from '@/design-system/Separator/Separator';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { ReportSummary } from '../ReportSummary';
import { SpendPerson } from '../SpendPerson';

/** The owner and the summary of the report to be decided. */
export const ReviewedReport = ({ report }: { report: ExpenseReportRecord }) => (
  <View style={layoutSharedStyles.gap16}>
    <SpendPerson name={report.employee_name} employeeId={report.employee_id} />
    <Separator />
    <ReportSummary report={report} />
  </View>
);
