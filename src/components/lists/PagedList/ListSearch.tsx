import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { SearchBar } from '../SearchBar/SearchBar';

export type ListSearchProps = {
  /** The search text of the rows that are shown. */
  value: string;
  /** Called after the debounce. */
  onSearch: (text: string) => void;
  /** Called at every change of the text, without the debounce. */
  onType?: (text: string) => void;
  /** Called when the clear button is pressed. `onSearch` is then called at once, too. */
  onClear?: () => void;
  /**
   * Number of resets so far. When it changes, text that hasn't been searched yet is dropped as
   * well.
   */
  resets?: number;
  placeholder?: string;
  /** The debounce, in milliseconds. */
  delay?: number;
  style?: StyleProp<ViewStyle>;
};

export function ListSearch({
  value,
  onSearch,
  onType,
  onClear,
  resets = 0,
  placeholder,
  delay = 700,
  style,
}: ListSearchProps) {
  const { t } = useTranslation();
  const [text, setText] = useState(value);
  const [searched, setSearched] = useState(value);
  const [given, setGiven] = useState({ value, resets });
  if (value !== given.value || resets !== given.resets) {
    setGiven({ value, resets });
    // The new value doesn't come from this field: the filters were reset, or another user signed
    // in.
    if (value !== searched || resets !== given.resets) {
      setSearched(value);
      setText(value);
    }
  }

  const search = useEffectEvent((next: string) => {
    setSearched(next);
    onSearch(next);
  });
  useEffect(() => {
    if (text === searched) return undefined;
    const timer = setTimeout(() => search(text), delay);
    return () => clearTimeout(timer);
  }, [text, searched, delay]);

  return (
    <SearchBar
      value={text}
      onChangeText={(typed) => {
        setText(typed);
        onType?.(typed);
      }}
      onSubmitEditing={() => search(text)}
      onClear={() => {
        search('');
        onClear?.();
      }}
      placeholder={placeholder ?? t('search')}
      containerStyle={[styles.search, style]}
    />
  );
}

const styles = StyleSheet.create({ search: { marginBottom: 12 } });
