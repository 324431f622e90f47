/*
 * Supplies the loading shapes for the salary, payslip and loan sections. The salary one reuses the
 * real gauge without slices, so its size follows the gauge by itself.
 */
import { StyleSheet } from 'react-native';
import { DetailRowSkeletons } from '@/components/lists/DetailRowItem/DetailRowSkeleton';
import { HalfRingGauge } from '@/components/lists/HalfRingGauge/HalfRingGauge';
import { Separator } from '@/design-system/Separator/Separator';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';

/** Each placeholder is as high as the content that usually replaces it. */

export const SalaryPlaceholder = () => (
  <>
    <HalfRingGauge slices={[]}>
      <Skeleton typographyVariant="headlineSmall" borderRadius="l" style={styles.total} />
    </HalfRingGauge>
    <Separator style={layoutSharedStyles.mv16} />
    <DetailRowSkeletons rows={4} />
  </>
);

export const PayslipPlaceholder = () => <Skeleton borderRadius="l" style={styles.payslip} />;

export const LoanPlaceholder = () => <Skeleton borderRadius="l" style={styles.loan} />;

/**
 * The two card heights are fixed numbers, so they need adjusting whenever PayslipItemCard or
 * LoanItem changes height, for instance when a loan gains an eighth row. Otherwise the page jumps
 * when the data arrives.
 */
const styles = StyleSheet.create({
  total: { width: 140 },
  payslip: { height: 74 },
  loan: { height: 298 },
});
