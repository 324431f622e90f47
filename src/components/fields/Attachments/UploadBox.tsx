import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { Space } from '@/design-system/layout/Space';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';

type Props = { onPress: () => void; isFull?: boolean; style?: StyleProp<ViewStyle> };

export function UploadBox({ onPress, isFull = false, style }: Props) {
  const { theme } = useAppContext();
  const { t } = useTranslation();
  const text = TextStyles(theme);
  return (
    <Pressable
      role="button"
      disabled={isFull}
      onPress={onPress}
      style={({ pressed }) => [
        styles.box,
        { borderColor: theme.GRAY300 },
        pressed && { backgroundColor: theme.GRAY50 },
        style,
      ]}
    >
      <Picture source={images.upload} />
      <Space height={12} />
      <CustomText
        text={t('clickToUpload')}
        style={[text.textSemiBoldPrimary70014, isFull && { color: theme.GRAY }]}
      />
      <Space height={4} />
      <CustomText text={t('acceptedExtensions')} style={[text.textReg12Gray600, styles.text]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 16,
    paddingHorizontal: 24,
    borderWidth: 1,
    borderRadius: 8,
  },
  text: { textAlign: 'center' },
});
