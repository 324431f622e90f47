/*
 * Settings that connect the expense form to the service: how a stored request becomes form values,
 * how values become a request body, and which actions create and update it.
 */
import {
  submitExpenseClaimRequest,
  updateExpenseClaimRequest,
} from '@/data/requests/expenseClaim/expenseClaimRequestActions';
import type { RequestFormSettings } from '../../form/RequestFormSettings';
import { type ClaimValue, type StoredItem, toClaimItem } from './claimItems';

type ClaimValues = { items: ClaimValue[] };

export const claimForm: RequestFormSettings<ClaimValues, { expense_claim_request: object }> = {
  page: 'ExpenseClaimRequestSubmission',
  empty: { items: [] },
  numbered: ['items'],
  // A missing or null list gives an empty form. Each stored item keeps its id, by which it can be
  // matched when sent back.
  takeOver: (request) => {
    const { ecr_items } = request as { ecr_items?: StoredItem[] | null };
    return { items: (ecr_items ?? []).map(toClaimItem) };
  },
  // `day` exists only for the form and is left out. Items marked with `_destroy` are sent on
  // purpose, as the service keeps whatever a request doesn't mention.
  getBody: ({ items, reason }) => ({
    // The service requires a title, but the form has no field for it.
    expense_claim_request: {
      title: '-',
      ecr_items_attributes: items.map(({ day, ...item }) => item),
      reason,
    },
  }),
  create: submitExpenseClaimRequest,
  update: updateExpenseClaimRequest,
  stays: { afterCreate: 2000 },
  asksForReview: 'afterCreate',
};
