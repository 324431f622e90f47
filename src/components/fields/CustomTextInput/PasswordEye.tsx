import { StyleSheet } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { UXTapZone } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';

type Props = { isHidden: boolean; onPress: () => void };

export function PasswordEye({ isHidden, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      aria-label={t(isHidden ? 'screen_reader.show_password' : 'screen_reader.hide_password')}
      hitSlop={UXTapZone}
      onPress={onPress}
      style={styles.eye}
    >
      <IconCreator
        Icon={isHidden ? drawings.eyeSlash : drawings.eye}
        size={18}
        color={appColors.GRAY400}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({ eye: { marginEnd: 12 } });
