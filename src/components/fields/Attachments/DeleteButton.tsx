import type { StyleProp, ViewStyle } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { UXTapZone } from '@/design-system/layout/layoutConstants';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { deleteOnce } from '../deleteOnce';

type Props = {
  /** Name of the file, with which screen readers tell the buttons of a list apart. */
  name: string;
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/** Deletes a row of a list. */
export function DeleteButton({ name, color, size = 16, style, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      aria-label={`${t('delete')} ${name}`}
      hitSlop={UXTapZone}
      onPress={() => deleteOnce(onPress)}
      style={({ pressed }) => [style, pressed && { opacity: 0.5 }]}
    >
      <IconCreator Icon={drawings.trash} size={size} color={color} />
    </Pressable>
  );
}
