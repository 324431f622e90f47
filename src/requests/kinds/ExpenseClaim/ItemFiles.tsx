/*
 * Switches between an upload field and the list of attached files. Adding or removing a file
 * produces a new attachment list, handed to `change`.
 */
import { AttachmentView } from '@/components/fields/Attachments/AttachmentView';
import { UploadAttachment } from '@/components/fields/Attachments/UploadAttachment';
import { writeFileSize } from '@/utils/fileSizes';
import { addFile, type ClaimValue, isThere, removeFile } from './claimItems';

type Props = {
  item: ClaimValue;
  change: (changes: Partial<ClaimValue>) => void;
  /** Files can be removed, but not added. */
  isListed?: boolean;
};

/** The receipt of an expense; old claims may have several. */
export function ItemFiles({ item, change, isListed = false }: Props) {
  // Files marked with `_destroy` are hidden but stay in the item, so removing the only stored file
  // brings the upload field back.
  const files = item.ecr_attachments_attributes?.filter(isThere) ?? [];
  if (files.length === 0 && !isListed) {
    // The picker hands over an array; if it is empty, `file` is undefined and nothing changes.
    return (
      <UploadAttachment
        isMultipale={false}
        onChange={([file]) => file && change(addFile(item, file))}
      />
    );
  }
  // New files have no id yet, so their name is the key.
  return files.map((file) => (
    <AttachmentView
      key={file.id ?? file.attachment_file_name}
      name={file.attachment_file_name}
      size={writeFileSize(file.attachment_file_size)}
      url={file.attachment}
      paddingStyle={{ padding: 12 }}
      showDelete
      onPressDelete={() => change(removeFile(item, file))}
    />
  ));
}
