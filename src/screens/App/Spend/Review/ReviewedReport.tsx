import { View } from 'react-native';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Separator } from '@/design-system/Separator/Separator';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { ReportSummary } from '../ReportSummary';
import { NOTHING } from '../spendTexts';

const { flex, gap12, gap16, rowCenter } = layoutSharedStyles;

/** Whose report is decided on, and what it comes to. */
export const ReviewedReport = ({ report }: { report: ExpenseReportRecord }) => (
  <View style={gap16}>
    <View style={[rowCenter, gap12]}>
      <Avatar size="xl" name={report.employee_name} />
      <View style={flex}>
        <Typography variant="titleSmall">{report.employee_name || NOTHING}</Typography>
        <Typography variant="bodySmall" appearance="tertiary">
          {report.employee_id ?? NOTHING}
        </Typography>
      </View>
    </View>
    <Separator />
    <ReportSummary report={report} />
  </View>
);
