import { filterEmptyFields } from '@/utils/collections';
import type { CustomField, EmploymentFileType } from '../profile/useLookup';
import { buildCustomFieldEmployeesAttributes } from './buildCustomFieldEmployeesAttributes';
import type { StepKey } from './OnboardingTemplate';

/** What was entered in one step, by field. */
export type StepAnswers = Record<string, unknown>;

/** A file as the service receives it. */
export type AttachedFile = {
  /** The content as a data address. */
  data: string;
  filename: string;
  name?: string;
  content_type?: string;
};

/** What the company's own lists say, for the steps that are made of them. */
export type CompanyLists = {
  customFields: readonly CustomField[];
  fileTypes: readonly EmploymentFileType[];
};

/** The fields that belong to one kind of paper. */
export const getPaperFields = (typeId: number | string) => ({
  files: `files_${typeId}`,
  expiry: `expiry_${typeId}`,
});

export const isCompleteFile = (file: unknown): file is AttachedFile => {
  const { data, filename } = (file ?? {}) as Partial<AttachedFile>;
  return Boolean(data && filename);
};

export const getCompleteFiles = (files: unknown): AttachedFile[] =>
  Array.isArray(files) ? files.filter(isCompleteFile) : [];

const buildEmployeeDocs = (answers: StepAnswers, fileTypes: readonly EmploymentFileType[]) =>
  fileTypes.flatMap(({ id }) => {
    const names = getPaperFields(id);
    const files = getCompleteFiles(answers[names.files]);
    const expiry = answers[names.expiry];
    return files.length > 0
      ? [{ employment_file_type_id: id, files, ...(expiry ? { expiry_date: expiry } : {}) }]
      : [];
  });

/** A step's share of what is sent; nothing when the step was left blank. */
export function getStepPart(
  step: StepKey,
  answers: StepAnswers,
  { customFields, fileTypes }: CompanyLists,
): Record<string, unknown> {
  if (step === 'additional_info') {
    const rows = buildCustomFieldEmployeesAttributes(answers, customFields);
    return filterEmptyFields({ custom_field_employees_attributes: rows });
  }
  if (step === 'employee_docs') {
    return filterEmptyFields({ employee_docs: buildEmployeeDocs(answers, fileTypes) });
  }
  return filterEmptyFields({ [step]: answers });
}
