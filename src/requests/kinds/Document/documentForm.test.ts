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

const identification = {
  document_number: '1',
  passport_issue_date: '2020-01-01',
  // Ran out, which is why there is a new one.
  passport_expiry_date: '2025-01-01',
  attachments: [{ id: 7, category: 'passport' }],
};
const scan = (fileName: string) => ({ uri: '', type: '', base64: `data:${fileName}`, fileName });
const SHARED = { reason: '', kept: null, picked: [scan('a'), scan('b')] };

function makeForm(isIdentity: boolean, isDirect: boolean, corrected?: RequestDetails) {
  const start = { ...getStartValues(identification), type: '', description: '' };
  const form = getDocumentForm({
    isIdentity,
    isCorrection: Boolean(corrected),
    isDirect: () => isDirect,
    getFields: (type) =>
      corrected
        ? getCorrectedFields({ type, isIdentity }, takeOverDocument(corrected))
        : getDocumentFields({ type, isIdentity, isKuwait: false, hasExpiryDate: type === '2' }),
    identification,
    start,
    goOn: undefined,
  });
  const getBody = (values: object) => {
    const all = { ...start, ...SHARED, ...values };
    return form.getBody(all, getAttachmentPayloads(all.kept, all.picked));
  };
  return { form, getBody };
}

test.each([
  [
    'a passport that is asked for takes one file and the fields of a passport',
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
    'a scan alone replaces the old scan and empties nothing',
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
    'an address is proved by one file, its postal code in western digits',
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
    'a document of the company takes all files',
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
  expect(body).toEqual(expected);
});

test('a corrected request goes back as it came, with the new scan in place of the old one', () => {
  const request = {
    id: 1,
    category: 'passport',
    attachments: [{ id: 4, name: 'old', url: 'https://old' }],
    passport_expiry_date: '1 Jan, 2030',
    metadata: { passport_number: 'P1', passport_expiry_date: '2030-01-01' },
  } as unknown as RequestDetails;
  const { form, getBody } = makeForm(true, true, request);
  const kept = (toKeptAttachments(request) ?? []).map((file) => ({ ...file, delete: true }));
  const body = getBody({
    ...form.takeOver(request),
    kept,
    picked: [scan('new')],
    reason: 'Clearer',
  });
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

const CORRECTED = { id: 1, status: 'pending_for_correction', attachments: [{ id: 4 }, { id: 5 }] };
const [FIRST, SECOND] = [4, 5].map((id) => ({ id, data: '', filename: '' }));

test.each([
  [
    "a file of the company's own type says what becomes of each page",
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
    'one whose type has gone names none',
    { category: 'other', attachments: [] },
    { attachments: [], category: 'other' },
  ],
  [
    'one that says nothing of files is still no new document',
    { category: 'other', file_type: { id: 3 }, attachments: null },
    { attachments: [], category: 'other', employment_file_type_id: 3 },
  ],
  [
    'a proof of address sends back one file and leaves the address alone',
    { category: 'address', metadata: { district: 'Malaz' } },
    { attachments: [FIRST], category: 'address' },
  ],
])('in a correction, %s', (_, facts, expected) => {
  const request = { ...CORRECTED, ...facts } as unknown as RequestDetails;
  const { form, getBody } = makeForm(false, true, request);
  const kept = toKeptAttachments(request);
  const body = getBody({ ...form.takeOver(request), kept, picked: [] });
  expect(body).toEqual({ document_request: expected });
});

test.each([
  ['passport', true],
  ['family_card', true],
  ['address', false],
  ['other', false],
  [undefined, false],
])('a request of the category %s is about an identity paper: %s', (category, expected) => {
  expect(isIdentityRequest({ id: 1, category } as unknown as RequestDetails)).toBe(expected);
});
