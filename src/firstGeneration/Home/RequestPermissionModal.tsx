/*
 * Tells the employee that a permission is needed for the request they chose. The parent opens the
 * sheet through the ref and supplies the name of the request, which is placed in the translated
 * message. There is no visibility prop, and the sheet keeps no state here.
 */
import type { Ref } from 'react';
import { View } from 'react-native';
import {
  BottomSheetModal,
  type BottomSheetModalRef,
} from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { drawings } from '@/design-system/images/drawings';
import { Picture } from '@/design-system/images/Picture';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { styles } from './styles';

type Props = {
  /**
   * The parent must keep this component mounted, because presenting works through the ref and has
   * no effect while that is empty.
   */
  ref: Ref<BottomSheetModalRef>;
  /** The translated name of the request that the employee may not file. */
  selectedRequest: string;
};

/**
 * The ref arrives as an ordinary prop and is handed on to BottomSheetModal, so the caller controls
 * that sheet directly.
 */
export function RequestPermissionModal({ ref, selectedRequest }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  const { sheet, hiddenHandle, circle40 } = styles(theme);
  return (
    <BottomSheetModal ref={ref} snapPoints={['25%']} handleIndicatorStyle={hiddenHandle}>
      <View style={sheet}>
        <View style={[circle40, { backgroundColor: theme.Brand50 }]}>
          <Picture source={drawings.warningCircle} size={20} color={theme.Brand700} />
        </View>
        <CustomText text={t('label.permission_required')} style={text.textSemiBold16GRAY900} />
        <CustomText
          text={t('your_request_permission_required', { request: selectedRequest })}
          style={text.textRegular14Gray600}
        />
      </View>
    </BottomSheetModal>
  );
}
