import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  /** Sick leaves can only be approved in their details, which ask for more data. */
  hideApproveBtn?: boolean;
  isBusy: boolean;
  onApprove: () => void;
  onReject: () => void;
};

/** The buttons with which an approver decides on a row directly in the list. */
export function RowDecision({ hideApproveBtn = false, isBusy, onApprove, onReject }: Props) {
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  const approve = {
    icon: IconEnum.CircleCheck,
    label: t('approve'),
    style: text.textMedium14WaterBlue,
    onPress: onApprove,
  };
  const reject = {
    icon: IconEnum.CircleXmark,
    label: t('reject'),
    style: text.textMedium14Red,
    onPress: onReject,
  };
  return (
    // A press at the place of the buttons must not open the card, also while they are busy.
    <Pressable accessible={false} tabIndex={-1} style={styles.row}>
      {[...(hideApproveBtn ? [] : [approve]), reject].map(({ icon, label, style, onPress }) => (
        <Pressable
          key={label}
          role="button"
          aria-label={label}
          aria-busy={isBusy}
          disabled={isBusy}
          onPress={onPress}
          style={({ pressed }) => [styles.button, (pressed || isBusy) && styles.faded]}
        >
          <Icon icon={icon} size={5} appearance={null} style={{ color: style.color }} />
          <CustomText text={label} style={style} />
        </Pressable>
      ))}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
  },
  faded: { opacity: 0.5 },
});
