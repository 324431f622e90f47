/*
 * Judges claims by their completeness, their category's limit and their receipt, and combines this
 * for a whole report. Errors and warnings are returned apart as bilingual texts; nothing is thrown
 * or stored, so acting on them is up to the caller.
 */
import type { World } from '../World.ts';
import { type Words, words } from '../words.ts';
import { findCategory } from './spendConstants.ts';
import { type ClaimFacts, claimsOf, type SpendReport } from './spendStore.ts';

/** Above this a claim needs its receipt. */
const RECEIPT_LIMIT = 1000;

type Checked = ClaimFacts & { receipt: unknown };

/**
 * An amount of 0 or an empty merchant counts as missing. The description may be absent.
 */
export const isComplete = ({ merchant, amount, purchaseDate, categoryId }: ClaimFacts) =>
  Boolean(merchant && amount && purchaseDate && categoryId);

/** What the company's policy has against a claim. */
export function warningsOf({ amount, categoryId }: ClaimFacts): Words[] {
  // The limit applies to each claim alone and may be reached exactly. A category without a limit
  // never warns.
  const category = findCategory(categoryId);
  if (!category?.limit || !amount || amount <= category.limit) return [];
  const { name, limit } = category;
  return [
    words(
      `${name.en}: up to SAR ${limit} are covered for one purchase.`,
      `${name.ar}: الحد الأقصى المغطى لعملية الشراء الواحدة هو ${limit} ر.س.`,
    ),
  ];
}

/** What keeps a claim from being filed at all. */
export function errorsOf({ amount, receipt }: Checked): Words[] {
  // 1000 passes without a receipt, 1000.01 doesn't.
  if (receipt || !amount || amount <= RECEIPT_LIMIT) return [];
  return [
    words(
      `Add the receipt: purchases above SAR ${RECEIPT_LIMIT} need one.`,
      `أضف الإيصال: المشتريات التي تزيد على ${RECEIPT_LIMIT} ر.س تتطلب إيصالًا.`,
    ),
  ];
}

export const MISSING_DETAILS = words('Missing details', 'تفاصيل ناقصة');
export const OUT_OF_POLICY = words('Out of policy', 'مخالف للسياسة');

const NO_CLAIMS = words('Add a claim first.', 'أضف مطالبة أولًا.');
const INCOMPLETE = words(
  'Complete the claims that lack details.',
  'أكمل المطالبات التي تنقصها تفاصيل.',
);

/** Checks a report before it is sent for review. */
export function checkReport(world: World, report: SpendReport) {
  // An empty report gets only NO_CLAIMS, as every holds for an empty list. The receipt error is
  // the same text for each claim, so one is enough.
  const claims = claimsOf(world, report);
  return {
    errors: [
      ...(claims.length === 0 ? [NO_CLAIMS] : []),
      ...(claims.every(isComplete) ? [] : [INCOMPLETE]),
      ...claims.flatMap(errorsOf).slice(0, 1),
    ],
    warnings: claims.flatMap(warningsOf),
  };
}
