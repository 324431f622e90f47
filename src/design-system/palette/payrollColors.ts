import { appColors } from './appColors';

/**
 * Colours of the parts of a pay run: the slices of its ring chart and the badges beside their
 * amounts.
 */
export const payrollColors = {
  payables: '#4F94BB',
  additions: '#13A568',
  outsourcing: '#FF9246',
  deductions: '#D4281B',
  badges: {
    salaries: { ink: '#026AA2', ground: '#E0F2FE' },
    additions: { ink: appColors.Success700, ground: '#E8F5E9' },
    outsourcing: { ink: '#FF9246', ground: '#FFE7CC' },
    deductions: { ink: appColors.Error700, ground: '#FDECEA' },
  },
} as const;
