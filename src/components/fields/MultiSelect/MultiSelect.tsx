import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { useTranslation } from '@/i18n/useTranslation';
import { PickerSheet } from '../../sheets/PickerSheet/PickerSheet';
import { CustomButton } from '../CustomButton/CustomButton';
import { OptionList } from '../OptionList/OptionList';
import { OptionRow } from '../OptionList/OptionRow';
import { MultiSelectPlaceHolder } from './MultiSelectPlaceHolder';
import { type Choice, has, isSameSelection, markRemoved, toggle } from './selection';

export type MultiSelectProps = {
  options: readonly Choice[];
  selected?: readonly Choice[] | null;
  /** Called with the whole list, in which removed entries are marked with `_destroy`. */
  onChange?: (selected: Choice[]) => void;
  label?: string;
  isRequired?: boolean;
  /** Also the title of the list. */
  placeHolder?: string;
  /** One of `images`. */
  icon?: string;
  error?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Height of the sheet; by default, that of its options. */
  height?: number;
};

/**
 * A field for several options. They are shown as tags and chosen in a list, which calls `onChange`
 * on submit.
 */
export function MultiSelect({
  options,
  selected,
  onChange,
  label,
  isRequired,
  placeHolder,
  icon,
  error,
  containerStyle,
  height,
}: MultiSelectProps) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const [given, setGiven] = useState<readonly Choice[]>(selected ?? []);
  const [working, setWorking] = useState(given);
  if (selected && !isSameSelection(selected, given)) {
    setGiven(selected);
    setWorking(selected);
  }

  const report = (list: readonly Choice[]) => {
    setWorking(list);
    onChange?.([...list]);
  };
  // Starts from `selected`: entries that were ticked but not submitted don't count.
  const remove = (entry: Choice) => report(markRemoved(selected ?? [], entry));

  // An entry of a draft may have its text in another language.
  const tags = (selected ?? []).map((entry) => {
    const { label: text = entry.label } = options.find(({ value }) => value === entry.value) ?? {};
    return { ...entry, label: text };
  });

  return (
    <>
      <MultiSelectPlaceHolder
        label={label}
        isRequired={isRequired}
        selectedTags={tags}
        iconLeft={icon}
        IconRight={drawings.chevronDown}
        placeholder={placeHolder}
        error={error}
        containerStyle={containerStyle}
        onClickItem={remove}
        onPress={() => setIsOpen(options.length > 0)}
      />
      <PickerSheet
        isVisible={isOpen}
        title={placeHolder || label}
        onClose={() => setIsOpen(false)}
        style={{ height }}
      >
        <OptionList
          isSingle={false}
          rows={options}
          getKey={({ value }) => String(value)}
          isChosen={() => false}
          renderRow={(option) => (
            <OptionRow
              isOneOfSeveral
              text={option.label}
              isChosen={has(working, option)}
              onPress={() => setWorking(toggle(working, option))}
            />
          )}
        />
        <View style={styles.footer}>
          <CustomButton
            text={t('submit')}
            onPress={() => {
              report(working);
              setIsOpen(false);
            }}
          />
        </View>
      </PickerSheet>
    </>
  );
}

const styles = StyleSheet.create({ footer: { marginTop: 'auto', padding: 16, paddingBottom: 0 } });
