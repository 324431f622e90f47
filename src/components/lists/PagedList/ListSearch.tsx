import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { SearchBar } from '../SearchBar/SearchBar';

export type ListSearchProps = {
  /** The text that the rows answer. */
  value: string;
  /** Debounced. */
  onSearch: (text: string) => void;
  /** At every key. */
  onType?: (text: string) => void;
  /** The clear button was pressed, for which nobody waits. */
  onClear?: () => void;
  /** Goes up with each reset, which also drops what was typed and not searched yet. */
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
    // Not the answer to what was typed here: the filters were reset, or another person came.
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
