/*
 * Offers a sheet with one entry that opens the feature request page in BuildConfig. The parent
 * owns the visibility: usePresentBottomSheet gets the ref and the flag, and closing is reported
 * back through closeBottomSheet. A press on the entry asks for the close first and then opens the
 * link.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { ProfileItemView } from '@/components/lists/ProfileItemView/ProfileItemView';
import {
  BottomSheetModal,
  type BottomSheetModalRef,
} from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { usePresentBottomSheet } from '@/components/sheets/BottomSheetModal/usePresentBottomSheet';
import { BuildConfig } from '@/core/config/BuildConfig';
import { drawings } from '@/design-system/images/drawings';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { links } from '@/platform/links';
import { styles } from './styles';

/**
 * The parent must lower isVisible when closeBottomSheet is called. The callback has to bear
 * repeated calls, as a state setter does. Its parameter type admits nothing but false, so the
 * sheet cannot ask to be opened.
 */
type Props = {
  isVisible: boolean;
  /** Called with false when the sheet should close, and again when it has closed. */
  closeBottomSheet: (isVisible: false) => void;
};

/** Links to the public board on which people propose features for the client. */
export function KelvoSupportBottomSheet({ isVisible, closeBottomSheet }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const sheet = useRef<BottomSheetModalRef>(null);
  usePresentBottomSheet(sheet, isVisible);
  return (
    <BottomSheetModal
      ref={sheet}
      snapPoints={['20%', '30%']}
      enablePanDownToClose={false}
      onDismiss={() => closeBottomSheet(false)}
    >
      <View testID="kelvo-support-bottomsheet" style={styles(theme).sheet}>
        <CustomText
          text={t('label.kelvo_support')}
          style={TextStyles(theme).textSemiBold20GRAY900}
        />
        <ProfileItemView
          title={t('label.share_your_idea')}
          Icon={drawings.notificationText}
          underLine={false}
          hideChevron
          onPress={() => {
            // The sheet is closed before the link opens, so that it is not still in front when the
            // employee returns. The promise from opening is not awaited.
            closeBottomSheet(false);
            void links.open(BuildConfig.FEATURE_REQUESTS_URL);
          }}
        />
      </View>
    </BottomSheetModal>
  );
}
