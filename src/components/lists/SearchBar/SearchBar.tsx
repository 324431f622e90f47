/*
 * Sets up the shared `Input` for searching and lays a magnifying glass over its start. The caller
 * owns the text: it comes in as `value` and goes back through `onChangeText`, which reaches
 * `Input` unchanged with the other handlers.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Input } from '@/design-system/Input/Input';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  /**
   * Absent counts as an empty string, so the field stays controlled.
   */
  value?: string;
  onChangeText: (text: string) => void;
  /** "Search for anything" when absent. */
  placeholder?: string;
  onSubmitEditing?: () => void;
  /** Called when the clear button is pressed, after `onChangeText('')`. */
  onClear?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The search field of second-generation screens. */
export function SearchBar({ value = '', placeholder: given, containerStyle, ...field }: Props) {
  const { t } = useTranslation();
  // Doubles as the accessibility label, which still names the field after typed text has replaced
  // the placeholder.
  const placeholder = given ?? t('placeholder.mobile.search');
  return (
    <View style={[styles.row, containerStyle]}>
      <Input
        {...field}
        value={value}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        enterKeyHint="search"
        autoCapitalize="none"
        autoCorrect={false}
        inputStyle={styles.text}
      />
      <View style={styles.icon}>
        <Icon icon={IconEnum.MagnifyingGlass} size={4} appearance="placeholder" />
      </View>
    </View>
  );
}

/**
 * The icon is positioned absolutely and takes up no room, so the text needs its own start padding
 * to stay clear of it. With `pointerEvents` off, a press on the icon lands on the field below.
 * `start` and `paddingStart` switch sides together in right-to-left layouts.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'center' },
  icon: { position: 'absolute', start: 14, pointerEvents: 'none' },
  text: { paddingStart: 26 },
});
