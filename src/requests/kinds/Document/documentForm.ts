/*
 * Turns the values of the document form into what the service expects, and a filed request back
 * into values. A new document is added directly to the profile if the user may do so for its type;
 * otherwise it becomes a request. `getBody` makes this choice and gives each way its own outer
 * key, which `create` reads to pick the call. Corrections stay requests whatever the user may do.
 */
import type { PickedAttachment } from '@/components/fields/Attachments/PickedAttachment';
import {
  createDocumentRequest,
  type EmploymentFileUpload,
  updateDocumentRequest,
  uploadDocumentAdmin,
  uploadEmploymentFiles,
} from '@/data/documents/documentWrites';
import { isIdentityCategory } from '@/data/documents/isIdentityCategory';
import type { IdentificationInfo } from '@/data/profile/EmployeeProfile';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { toWesternDigits } from '@/utils/digits';
import type { RequestAttachmentPayload } from '../../form/attachmentPayloads';
import type { RequestFormSettings, RequestWith } from '../../form/RequestFormSettings';
import {
  ADDRESS_PROOF,
  type DocumentField,
  type FieldValues,
  toFieldValues,
} from './documentFields';

export type DocumentValues = FieldValues & { type: string; description: string };

/**
 * Exactly one outer key is set: a request, a change of the employee's profile, or files of one of
 * the company's own types.
 */
type DocumentBody =
  { document_request: object } | { employee: object } | { employment_file: EmploymentFileUpload };

export type DocumentDetails = {
  /** "address", "other" or the type of an identity document. */
  category?: string | null;
  /**
   * Null if the type no longer exists; the form's `type` is then empty.
   */
  file_type?: { id?: number } | null;
  description?: string | null;
  metadata?: Record<string, unknown> | null;
};

export const isIdentityRequest = (request: RequestDetails): boolean =>
  isIdentityCategory((request as DocumentDetails).category);

export function takeOverDocument(request: RequestWith<DocumentDetails>): DocumentValues {
  const { category, file_type, description, metadata } = request;
  // `metadata` has the entered values; the request itself repeats some of them as texts to show.
  const written = { ...request, ...metadata } as Record<string, unknown>;
  // The category is translated back into the form's type: "address" becomes `ADDRESS_PROOF`,
  // "other" with type 3 becomes "3", and "passport" isn't in the table and stays as it is. An
  // empty id stays empty, since `??` skips only null and undefined.
  const types: Record<string, string> = {
    address: ADDRESS_PROOF,
    other: String(file_type?.id ?? ''),
  };
  return {
    ...toFieldValues((name) => written[name]),
    type: types[category ?? ''] ?? category ?? '',
    description: description ?? '',
  };
}

const orNothing = (text: string) => text || undefined;

/**
 * The service deletes the files that are marked. For the company's own types it also expects a mark
 * on those that are kept.
 */
function getRequestFiles(
  isOther: boolean,
  attachments: readonly RequestAttachmentPayload[],
  pickedCount: number,
) {
  // The payloads of newly picked files come first, so their count splits the list: with one
  // picked, [new, old] gives [new] and [old].
  const added = attachments.slice(0, pickedCount);
  const kept = attachments.slice(pickedCount);
  return isOther
    ? [...added, ...kept.map((file) => ({ ...file, delete: file.delete ?? false }))]
    : // Identity documents and proofs of address have one file, which replaces the stored one.
      [...added.slice(0, 1), ...kept.slice(0, 1)];
}

/** The entered values, with Western digits and without empty ones. */
const pickFields = (fields: readonly DocumentField[], values: DocumentValues) =>
  Object.fromEntries(
    fields.flatMap(({ name, kind }) => {
      // Fields with a kind get Western digits, so a postal code "١٢٣" is sent as "123". Free text
      // has no kind and keeps its digits as typed.
      const value = kind ? toWesternDigits(values[name]) : values[name];
      return value ? [[name, value]] : [];
    }),
  );

type Context = {
  isIdentity: boolean;
  /** A filed request is corrected and sent back. */
  isCorrection: boolean;
  /** Whether the user may add a document of this type to the profile without a request. */
  isDirect: (type: string) => boolean;
  /**
   * Decides which values are sent: those of other fields stay in the form but never reach the
   * body.
   */
  getFields: (type: string) => readonly DocumentField[];
  identification: IdentificationInfo | null | undefined;
  goOn: RequestFormSettings<DocumentValues, DocumentBody>['goOn'];
  /**
   * The values of a new form; `takeOver` replaces them when a request is corrected.
   */
  start: DocumentValues;
};

export function getDocumentForm(
  context: Context,
): RequestFormSettings<DocumentValues, DocumentBody, DocumentDetails> {
  const { isIdentity, isCorrection, isDirect, getFields, identification, start, goOn } = context;
  const isSingle = (type: string) => isIdentity || type === ADDRESS_PROOF;

  // Builds the body for adding a document without a request. It takes the files straight from the
  // picked ones, since a new document has none to keep.
  function getDirectBody(values: DocumentValues, picked: PickedAttachment[]): DocumentBody {
    const { type, description } = values;
    const written = pickFields(getFields(type), values);
    const files = picked.map(({ base64, fileName }) => ({ data: base64, filename: fileName }));
    // An identity document and a proof of address use just the first file.
    const [scan] = files;
    if (type === ADDRESS_PROOF) {
      return { employee: { address_attributes: { proof_attachment: scan, ...written } } };
    }
    if (isIdentity) {
      // The id of the stored scan of the same type makes the new one replace it. If the profile
      // has a scan of a passport only, an "id_iqama" gets no id.
      const paper = {
        file: scan?.data,
        file_file_name: scan?.filename,
        id: identification?.attachments?.find(({ category }) => category === type)?.id,
        category: type,
        description: orNothing(description),
      };
      const attributes = { identification_info_attachments_attributes: [paper], ...written };
      return { employee: { identification_info_attributes: attributes } };
    }
    return {
      employment_file: {
        files,
        employment_file_type_id: Number(type),
        ...written,
        description: orNothing(description),
      },
    };
  }

  return {
    empty: start,
    takeOver: takeOverDocument,
    // A correction already has its type and may keep its files, so neither is asked for. For a new
    // document the type is checked before the file.
    findFault: ({ type, picked }) => {
      if (isCorrection) return undefined;
      if (!type) return 'kindly_select_file_type';
      return picked.length === 0 ? 'kindly_add_file' : undefined;
    },
    // The question is tied to types that the user can't add directly.
    getQuestion: ({ type }) => (isDirect(type) ? undefined : 'document_request_confirm_message'),
    getBody: (values, attachments = []) => {
      const { type, description, reason, picked } = values;
      // The correction is ruled out first, because `update` can only send a `document_request`.
      if (!isCorrection && isDirect(type)) return getDirectBody(values, picked);
      // The company's own types share the category "other" and are told apart by their id. Without
      // a type the id is left out, as `Number('')` would give 0.
      const isOther = !isSingle(type);
      return {
        document_request: {
          attachments: getRequestFiles(isOther, attachments, picked.length),
          category: type === ADDRESS_PROOF ? 'address' : isOther ? 'other' : type,
          employment_file_type_id: isOther && type ? Number(type) : undefined,
          ...pickFields(getFields(type), values),
          description: orNothing(description),
          reason: orNothing(reason),
        },
      };
    },
    // The outer key of the body selects the call. Both direct uploads need the employee's id as a
    // number, while a request passes `attribute` on unchanged.
    create: ({ attribute, body }) => {
      const userId = Number(attribute.employee_id);
      if ('employee' in body) return uploadDocumentAdmin({ userId, ...body });
      if ('employment_file' in body) return uploadEmploymentFiles({ userId, ...body });
      return createDocumentRequest({ attribute, body });
    },
    // The cast holds for a correction, for which `getBody` returns no other kind of body.
    update: ({ attribute, body }) =>
      updateDocumentRequest({ attribute, body: body as { document_request: object } }),
    goOn,
  };
}
