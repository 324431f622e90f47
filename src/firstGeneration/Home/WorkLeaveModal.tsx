/*
 * The bottom sheet that belongs to WorkLeaveCard. One flag selects a complete set of icon, colors
 * and texts, and the same layout then renders either set. The sheet holds no state and doesn't
 * close itself: a press goes to the parent, which dismisses the sheet through the ref when its
 * work has ended.
 */
import type { Ref } from 'react';
import { View } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import {
  BottomSheetModal,
  type BottomSheetModalRef,
} from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { drawings } from '@/design-system/images/drawings';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { styles } from './styles';

type Props = {
  /**
   * The parent's handle for dismissing the sheet, passed on unchanged to BottomSheetModal.
   */
  ref: Ref<BottomSheetModalRef>;
  /** True before the planned end of the leave. Afterwards the employee confirms the return. */
  isResume: boolean;
  /**
   * WorkLeaveCard passes the start date of the leave here. It appears only in the message for a
   * confirmed return and isn't formatted in this component.
   */
  dateCreation?: string | null;
  onPress: () => void;
};

export function WorkLeaveModal({ ref, isResume, dateCreation, onPress }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  const { sheet, hiddenHandle, circle40 } = styles(theme);
  // Both branches need the same keys, because the layout below reads them without checking the
  // case. With isResume true, for example, the laptop comes on yellow with the button
  // "label.resume_work"; with false, the letter on teal with "label.back_from_leave".
  const look = isResume
    ? {
        icon: drawings.laptop,
        color: appColors.Yellow500,
        backgroundColor: appColors.Yellow50,
        title: t('communication.resume_work_today'),
        message: t('communication.leave_request_adjustment'),
        button: t('label.resume_work'),
      }
    : {
        icon: drawings.letter,
        color: appColors.Teal600,
        backgroundColor: appColors.Teal50,
        title: t('communcation.back_from_leave'),
        message: t('description.leave_resumption', { date_creation: dateCreation }),
        button: t('label.back_from_leave'),
      };
  return (
    <BottomSheetModal ref={ref} snapPoints={['32%']} handleIndicatorStyle={hiddenHandle}>
      <View style={sheet}>
        <View style={[circle40, { backgroundColor: look.backgroundColor }]}>
          <Picture source={look.icon} size={20} color={look.color} />
        </View>
        <CustomText text={look.title} style={text.textSemiBold16GRAY900} />
        <CustomText text={look.message} style={text.textRegular14Gray600} />
        <CustomButton text={look.button} onPress={onPress} />
      </View>
    </BottomSheetModal>
  );
}
