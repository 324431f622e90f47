import type { EmploymentFileType } from '../profile/useLookup';

/** A file in the format that the service expects. */
export type OnboardingAttachmentValue = {
  /** The content as a data URL. */
  data: string;
  filename: string;
  name?: string;
  content_type?: string;
};

/** The files attached for one document type. */
export type EmployeeDocEntry = {
  employment_file_type_id: number;
  files: OnboardingAttachmentValue[];
  expiry_date?: string;
};

const isText = (value: unknown) => typeof value === 'string' && value !== '';

export function hasValidAttachmentValue(value: unknown): value is OnboardingAttachmentValue {
  const { data, filename } = (value ?? {}) as Partial<OnboardingAttachmentValue>;
  return isText(data) && isText(filename);
}

export const getCompleteFiles = (files: unknown): OnboardingAttachmentValue[] =>
  Array.isArray(files) ? files.filter(hasValidAttachmentValue) : [];

/** The names of the form fields for one document type. */
export const getPaperFields = (typeId: number | string) => ({
  files: `files_${typeId}`,
  expiry: `expiry_${typeId}`,
});

/** One entry for each document type that the step asks for, even without a file. */
export const getEmployeeDocs = (
  answers: Readonly<Record<string, unknown>>,
  fileTypes: readonly EmploymentFileType[],
): EmployeeDocEntry[] =>
  fileTypes.flatMap(({ id }) => {
    const { files, expiry } = getPaperFields(id);
    if (!(files in answers)) return [];
    const date = answers[expiry];
    return [
      {
        employment_file_type_id: id,
        files: getCompleteFiles(answers[files]),
        ...(date ? { expiry_date: String(date) } : {}),
      },
    ];
  });
