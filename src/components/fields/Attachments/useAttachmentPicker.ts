import { useLayoutEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { jLogger } from '@/core/logging/jLogger';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { links } from '@/platform/links';
import { pickers } from '@/platform/pickers';
import { CameraBlocked } from '@/platform/pickers/CameraBlocked';
import type { PickedFile, PickOptions } from '@/platform/pickers/contract';
import type { Action } from '../../sheets/ActionSheet/ActionSheet';
import { countReading } from './filesBeingRead';
import { isAcceptedFile } from './isAcceptedFile';
import { type PickedAttachment, toPickedAttachment } from './PickedAttachment';

export const DOCUMENT_TYPES = [
  'application/pdf',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'application/msword',
];

/** A system window that opens over a moving keyboard or sheet is sometimes closed with it. */
const SETTLING_TIME = 100;

type Settings = {
  documentTypes?: readonly string[];
  /** Message with the accepted types, shown after a file of another type was picked. */
  acceptedText?: string;
  fitInto?: PickOptions['fitInto'];
  /** Name of a failure in the log. */
  failureName?: string;
};

type Pick = (options: PickOptions) => Promise<PickedFile[]>;

/** The action sheet with the ways to pick a file, and the files that are being read. */
export function useAttachmentPicker(
  onPicked: (attachments: PickedAttachment[]) => void,
  onlyPhoto: boolean,
  settings: Settings = {},
) {
  const [isOpen, setIsOpen] = useState(false);
  const [reading, setReading] = useState<readonly string[]>([]);
  // While a file is being read, the form may render again with another callback.
  const newestOnPicked = useRef(onPicked);
  useLayoutEffect(() => {
    newestOnPicked.current = onPicked;
  });
  const { t } = useTranslation();
  const {
    documentTypes = DOCUMENT_TYPES,
    acceptedText = t('label.accepted_files'),
    fitInto,
    failureName = 'Attachment pick error',
  } = settings;

  const run = (pick: Pick) => async () => {
    Keyboard.dismiss();
    await new Promise<void>((resolve) => setTimeout(resolve, SETTLING_TIME));
    let finish: (() => void) | undefined;
    const onChosen = (names: readonly string[]) => {
      const stopCounting = countReading();
      setReading((others) => [...others, ...names]);
      finish = () => {
        stopCounting();
        setReading((all) => all.filter((name) => !names.includes(name)));
      };
    };
    try {
      const files = await pick({ fitInto, onChosen });
      newestOnPicked.current(files.map(toPickedAttachment));
    } catch (error) {
      if (error instanceof CameraBlocked) {
        return alerts.alert(t('camera_permission_msg'), '', [
          { text: t('go_to_setting'), onPress: () => void links.openSettings() },
          { text: t('cancel'), style: 'cancel' },
        ]);
      }
      jLogger.debugError(error, failureName);
      Toast.danger({ description: t('something_went_wrong_try_again') });
    } finally {
      finish?.();
    }
  };

  const actions: Action[] = [
    { text: t('take_photo'), onPress: run(pickers.takePhoto) },
    { text: t('from_gallery'), onPress: run(pickers.pickPhotos) },
  ];
  if (!onlyPhoto) {
    const pick: Pick = async (options) => {
      const documents = await pickers.pickDocuments({ ...options, types: documentTypes });
      // Photos have actions of their own, but are accepted here as well.
      const types = [...documentTypes, 'image/*'];
      const accepted = documents.filter((file) => isAcceptedFile(file, types));
      if (accepted.length < documents.length) Toast.danger({ description: acceptedText });
      return accepted;
    };
    actions.push({ text: t('upload_file'), onPress: run(pick) });
  }
  return {
    /** Names of picked files that are still being read. */
    reading,
    open: () => setIsOpen(true),
    sheet: {
      isVisible: isOpen,
      title: t('attachment_type'),
      actions,
      onClose: () => setIsOpen(false),
    },
  };
}
