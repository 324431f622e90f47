/*
 * Draws a button that opens a sheet and hands one photo to the caller. The button and the sheet
 * share the state of `useAttachmentPicker`: a press calls `open`, `sheet` carries the props of the
 * `ActionSheet`, and while `reading` has entries the button shows that it is loading and can't be
 * pressed again.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionSheet } from '../../sheets/ActionSheet/ActionSheet';
import { useAttachmentPicker } from '../Attachments/useAttachmentPicker';

type Props = {
  title?: string;
  /** Called with the photo's name and its content as a data URL. */
  onChange: (fileName: string, data: string) => void;
  /**
   * Only adds an asterisk to the button; this component doesn't check that a photo was chosen.
   */
  isRequired?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
};

/** Large enough, since photos are only shown in small circles. */
const LARGEST = { width: 800, height: 400 };

/** Takes or picks one photo. */
export function UploadPhoto({ title, onChange, isRequired = false, buttonStyle }: Props) {
  const { t } = useTranslation();
  const { reading, open, sheet } = useAttachmentPicker(
    ([photo]) => {
      // The callback receives a list. If it is empty, `photo` is undefined and the caller keeps
      // what it had.
      if (photo) onChange(photo.fileName, photo.base64);
    },
    true,
    { fitInto: LARGEST },
  );
  return (
    <>
      <Button
        variant="secondary"
        iconLeading={IconEnum.ArrowUpFromBracket}
        text={title ?? t('update_photo')}
        loading={reading.length > 0}
        disabled={reading.length > 0}
        onPress={open}
        style={buttonStyle}
      >
        {isRequired ? (
          <Typography variant="labelMedium" appearance="stateDanger">
            *
          </Typography>
        ) : null}
      </Button>
      <ActionSheet {...sheet} />
    </>
  );
}
