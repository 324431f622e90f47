/*
 * Checks the bodies that the document form sends for new documents and for corrections, and how
 * stored values enter the form. `makeForm` builds the form's settings around a fixed profile, and
 * its `getBody` fills in shared values so that a test names just what matters to it. The tables
 * then compare whole bodies, so a field too many fails as well as a missing one.
 */
import { expect, test } from 'vitest';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { getAttachmentPayloads, toKeptAttachments } from '../../form/attachmentPayloads';
import {
  ADDRESS_PROOF,
  getCorrectedFields,
  getDocumentFields,
  getStartValues,
} from './documentFields';
import { getDocumentForm, isIdentityRequest, takeOverDocument } from './documentForm';

/**
 * Holds a value of the ID and values of the passport, so a body also shows which stored values
 * must stay out.
 */
const identification = {
  document_number: '1',
  passport_issue_date: '2020-01-01',
  // Expired, so it isn't taken over into the new passport.
  passport_expiry_date: '2025-01-01',
  attachments: [{ id: 7, category: 'passport' }],
};
/**
 * The data repeats the file name, so 'a' can be recognised as 'data:a' in a body.
 */
const scan = (fileName: string) => ({ uri: '', type: '', base64: `data:${fileName}`, fileName });
/**
 * Two files are picked, which tells the documents with one file from those that send all.
 */
const SHARED = { reason: '', kept: null, picked: [scan('a'), scan('b')] };

/**
 * Passing `corrected` makes the form one for a correction, with the fields that
 * `getCorrectedFields` allows for that request.
 */
function makeForm(isIdentity: boolean, isDirect: boolean, corrected?: RequestDetails) {
  const start = { ...getStartValues(identification), type: '', description: '' };
  const form = getDocumentForm({
    isIdentity,
    isCorrection: Boolean(corrected),
    isDirect: () => isDirect,
    // Of the new types, only '2' has an expiry date.
    getFields: (type) =>
      corrected
        ? getCorrectedFields({ type, isIdentity }, takeOverDocument(corrected))
        : getDocumentFields({ type, isIdentity, isKuwait: false, hasExpiryDate: type === '2' }),
    identification,
    start,
    goOn: undefined,
  });
  const getBody = (values: object) => {
    // Later spreads win: the test's values replace the shared ones, and those replace the start
    // values.
    const all = { ...start, ...SHARED, ...values };
    return form.getBody(all, getAttachmentPayloads(all.kept, all.picked));
  };
  return { form, getBody };
}

test.each([
  [
    'a request for a passport has one file and the fields of a passport',
    makeForm(true, false).getBody({ type: 'passport', passport_number: 'P١' }),
    {
      document_request: {
        attachments: [{ data: 'data:a', filename: 'a' }],
        category: 'passport',
        passport_number: 'P1',
        passport_issue_date: '2020-01-01',
      },
    },
  ],
  [
    'a new scan without any values replaces the old scan and deletes no values',
    makeForm(true, true).getBody({ type: 'id_iqama' }),
    {
      employee: {
        identification_info_attributes: {
          identification_info_attachments_attributes: [
            { file: 'data:a', file_file_name: 'a', category: 'id_iqama' },
          ],
        },
      },
    },
  ],
  [
    'a proof of address has one file and a postal code in Western digits',
    makeForm(false, true).getBody({ type: ADDRESS_PROOF, saudi_postal_code: '١٢٣' }),
    {
      employee: {
        address_attributes: {
          proof_attachment: { data: 'data:a', filename: 'a' },
          saudi_postal_code: '123',
        },
      },
    },
  ],
  [
    'a document of a custom type has all files',
    makeForm(false, true).getBody({ type: '2', expiry_date: '01/02/2030' }),
    {
      employment_file: {
        files: [
          { data: 'data:a', filename: 'a' },
          { data: 'data:b', filename: 'b' },
        ],
        employment_file_type_id: 2,
        expiry_date: '01/02/2030',
      },
    },
  ],
])('%s', (_, body, expected) => {
  // `toEqual` ignores keys that are undefined, such as an empty description or reason in the body.
  expect(body).toEqual(expected);
});

test('a stored Hijri date gets the two-digit day and month that its field expects', () => {
  // Only digits that stand alone are padded: 5 and 6 become 05 and 06, while 14, 07 and the years
  // stay as they are.
  const start = getStartValues({
    iqama_issue_date_hijri: '14-07-1440',
    iqama_expiry_date_ar: '5/6/1449',
  });
  expect(start.iqama_issue_date_hijri).toBe('14-07-1440');
  expect(start.iqama_expiry_date_ar).toBe('05/06/1449');
});

test('a corrected request keeps its values, and the new scan replaces the old one', () => {
  // The expiry date is given twice, as a text to show and as the entered value in `metadata`; the
  // body must have the second.
  const request = {
    id: 1,
    category: 'passport',
    attachments: [{ id: 4, name: 'old', url: 'https://old' }],
    passport_expiry_date: '1 Jan, 2030',
    metadata: { passport_number: 'P1', passport_expiry_date: '2030-01-01' },
  } as unknown as RequestDetails;
  // Direct adding is allowed here, yet the body must be a `document_request`, because a correction
  // goes back as a request.
  const { form, getBody } = makeForm(true, true, request);
  // Marks the old file for deletion, as the form has to send it along with the new one.
  const kept = (toKeptAttachments(request) ?? []).map((file) => ({ ...file, delete: true }));
  const body = getBody({
    ...form.takeOver(request),
    kept,
    picked: [scan('new')],
    reason: 'Clearer',
  });
  // The issue date of the profile, 2020-01-01, must not appear: `takeOver` sets each field, so one
  // that the request lacks becomes empty.
  expect(body).toEqual({
    document_request: {
      attachments: [
        { data: 'data:new', filename: 'new' },
        { id: 4, delete: true, data: 'https://old', filename: 'old' },
      ],
      category: 'passport',
      passport_number: 'P1',
      passport_expiry_date: '2030-01-01',
      reason: 'Clearer',
    },
  });
});

/**
 * Facts shared by the cases; each case spreads its own on top and may replace the files.
 */
const CORRECTED = { id: 1, status: 'pending_for_correction', attachments: [{ id: 4 }, { id: 5 }] };
/**
 * The files have no name or url, so both texts are empty in the payload.
 */
const [FIRST, SECOND] = [4, 5].map((id) => ({ id, data: '', filename: '' }));

test.each([
  [
    "a document of the company's own type lists every file that is kept",
    { category: 'other', file_type: { id: 3 }, expiry_date: '2030-01-01' },
    {
      attachments: [
        { ...FIRST, delete: false },
        { ...SECOND, delete: false },
      ],
      category: 'other',
      employment_file_type_id: 3,
      expiry_date: '2030-01-01',
    },
  ],
  [
    'a document whose type was deleted has no type id',
    { category: 'other', attachments: [] },
    { attachments: [], category: 'other' },
  ],
  [
    'a document without a list of files is still sent as a request',
    { category: 'other', file_type: { id: 3 }, attachments: null },
    { attachments: [], category: 'other', employment_file_type_id: 3 },
  ],
  [
    'a proof of address has one file and no address fields',
    { category: 'address', metadata: { district: 'Malaz' } },
    { attachments: [FIRST], category: 'address' },
  ],
])('in a correction, %s', (_, facts, expected) => {
  // The facts of the case come last, so `attachments: null` or an empty list replaces the two
  // files.
  const request = { ...CORRECTED, ...facts } as unknown as RequestDetails;
  const { form, getBody } = makeForm(false, true, request);
  const kept = toKeptAttachments(request);
  // The kept files carry no mark of their own, so `delete: false` in the first case is added by
  // `getBody`. The proof of address gets the first file alone, without a mark.
  const body = getBody({ ...form.takeOver(request), kept, picked: [] });
  expect(body).toEqual({ document_request: expected });
});

// A family card counts as an identity document as well, while a missing category doesn't.
test.each([
  ['passport', true],
  ['family_card', true],
  ['address', false],
  ['other', false],
  [undefined, false],
])('a request of the category %s is about an identity document: %s', (category, expected) => {
  expect(isIdentityRequest({ id: 1, category } as unknown as RequestDetails)).toBe(expected);
});
