/*
 * Shows the web address of a request in a card sheet and copies it on a press. The address is
 * worked out from the three identifying props on each render, so no copy of it is kept in state.
 * The parent owns the visibility: closing by the cross, by the sheet itself or after a successful
 * copy all go through the same setter.
 */
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { toastFailure } from '@/components/messages/toastFailure';
import { getRequestWebUrl } from '@/data/requests/getRequestWebUrl';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { globalStyles } from '@/design-system/layout/globalStyles';
import { UXTapZone } from '@/design-system/layout/layoutConstants';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { share } from '@/platform/share';
import { CardSheet } from './CardSheet';
import { SquareButton } from './SquareButton';

type Props = {
  showShareRequestModal: boolean;
  /**
   * Called here only with false; opening is up to the parent.
   */
  setShowShareRequestModal: (isShown: boolean) => void;
  /** The employee who filed the request. */
  user_id: number | undefined;
  request_type: string | undefined;
  /**
   * Together with the employee and the type, this picks out the request in the address. It is
   * passed separately from the numeric request id that decisions use.
   */
  sequential_id: number | undefined;
};

/** Shows the request's link to the company's web front end, to copy it. */
export function ShareRequestModal(props: Props) {
  const { showShareRequestModal, setShowShareRequestModal } = props;
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  const url = getRequestWebUrl({
    employeeId: props.user_id,
    requestType: props.request_type,
    sequentialId: props.sequential_id,
  });
  const close = () => setShowShareRequestModal(false);
  // Closes the sheet only once the copy has succeeded. On failure the toast appears and the sheet
  // stays open for another try. Passing both handlers to one `then` keeps an error thrown by
  // `close` from being shown as a failed copy.
  const copy = () => void share.copy(url ?? '').then(close, toastFailure);
  // The address is cut to one line for display only; what is copied is the full `url`.
  return (
    <CardSheet isVisible={showShareRequestModal} onClose={close}>
      <View style={styles.head}>
        <Pressable role="button" aria-label={t('label.close')} hitSlop={UXTapZone} onPress={close}>
          <IconCreator Icon={drawings.close} size={20} color={theme.GRAY700} />
        </Pressable>
        <CustomText role="heading" text={t('shareRquestUrl')} style={text.textSemiBold16Blackish} />
      </View>
      <View style={globalStyles.borderView} />
      <View style={styles.row}>
        <View style={[styles.address, { borderColor: theme.BORDER }]}>
          <CustomText numberOfLines={1} text={url} style={text.textRegular14Gray600} />
        </View>
        <SquareButton icon={IconEnum.Copy} label={t('label.copy')} onPress={copy} />
      </View>
      <CustomButton text={t('share')} onPress={copy} />
    </CardSheet>
  );
}

/**
 * The address box takes the width that the 44-point copy button and the 8-point gap leave over.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  row: { flexDirection: 'row', gap: 8 },
  address: { flex: 1, justifyContent: 'center', padding: 12, borderWidth: 1, borderRadius: 8 },
});
