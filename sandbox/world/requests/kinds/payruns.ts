import type { Day } from '../../days.ts';
import { words } from '../../words.ts';
import { defineKind } from '../RequestKind.ts';

export type PayrunFacts = {
  /** The pay run, about which the payroll service knows more. */
  association_id: number;
  payrun_amount: number;
  payrun_month: string;
  fund_date: Day;
};

const payrun = (type: string, en: string, ar: string) =>
  defineKind<PayrunFacts>({
    type,
    name: words(en, ar),
    // Payroll files these itself.
    isOffered: () => false,
    record: () => ({}),
    listedOnly: (_, { facts }) => facts,
    details: (_, { status, comments }) => ({
      comment: status === 'rejected' ? comments.at(-1)?.content : null,
    }),
  });

/** Payments that somebody has to approve before they leave the company's account. */
export const PAYRUN_KINDS = [
  payrun('RegularReviewRequest', 'Payroll review', 'مراجعة الرواتب'),
  payrun('VacationSettlementRequest', 'Vacation settlement', 'تصفية إجازة'),
  payrun('FinalSettlementRequest', 'Final settlement', 'تصفية نهائية'),
];
