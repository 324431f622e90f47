/*
 * Turns a document request into the labelled rows of its details. The type row comes first,
 * followed by rows picked by category: the same four for a residence ID or a passport, at most one
 * for other documents, and none for the rest.
 */
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { withDashes } from '../../details/properties/withValues';

type Text = string | null;

/** What a document has in addition to the fields of every request. Dates are texts to show. */
export type DocumentFacts = {
  /**
   * The intersection with {} accepts every other string while editors still suggest the three
   * known ones, so code that switches on it needs a default.
   */
  category: 'id_iqama' | 'passport' | 'other' | (string & {}) | null;
  /** The company's own type of a file. */
  file_type: { name_i18n?: Text } | null;
  expiry_date: Text;
  document_number: Text;
  iqama_issue_place: Text;
  iqama_issue_date: Text;
  iqama_expiry_date: Text;
  passport_number: Text;
  passport_issue_place: Text;
  passport_issue_date: Text;
  passport_expiry_date: Text;
  description: Text;
};

/**
 * A common shape for both papers, so their differently named fields end up in the same rows in the
 * same order.
 */
type Identity = Record<'number' | 'place' | 'issued' | 'expires', Text | undefined>;

const getIdentityRows = ({ number, place, issued, expires }: Identity) =>
  withDashes([
    { type: 'text', labelKey: 'number', value: number },
    { type: 'text', labelKey: 'issuePlace', value: place },
    { type: 'text', labelKey: 'issueDate', value: issued },
    { type: 'text', labelKey: 'expiryDate', value: expires },
  ]);

/**
 * A category that is null, absent or unknown adds no rows, so the type row then stands alone.
 */
function getCategoryRows(document: Partial<DocumentFacts>): RequestDetailsProperty[] {
  switch (document.category) {
    case 'id_iqama':
      return getIdentityRows({
        number: document.document_number,
        place: document.iqama_issue_place,
        issued: document.iqama_issue_date,
        expires: document.iqama_expiry_date,
      });
    case 'passport':
      return getIdentityRows({
        number: document.passport_number,
        place: document.passport_issue_place,
        issued: document.passport_issue_date,
        expires: document.passport_expiry_date,
      });
    case 'other':
      // An absent or empty date drops the row here instead of passing through withDashes as the
      // identity rows do.
      return document.expiry_date
        ? [{ type: 'text', labelKey: 'expiryDate', value: document.expiry_date }]
        : [];
    default:
      return [];
  }
}

/**
 * The type name uses || rather than ??, so an empty name also falls back to the category text.
 */
export const getDocumentProperties = (
  document: RequestDetails & Partial<DocumentFacts>,
): RequestDetailsProperty[] => [
  ...withDashes([
    {
      type: 'text',
      labelKey: 'documentType',
      value: document.file_type?.name_i18n || document.category_i18n,
    },
  ]),
  ...getCategoryRows(document),
];
