import { useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { FieldError } from '@/design-system/Field/FieldError';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { LoadingModal } from '../../messages/LoadingModal/LoadingModal';
import { TitledSheet } from '../../sheets/TitledSheet/TitledSheet';
import { type FormFieldProps, useFormField } from '../useFormField';
import { SelectBox } from './SelectBox';
import { SelectSheetContent } from './SelectSheetContent';
import { findItem, type SelectSheetItem } from './SelectSheetItem';
import type { ChoicesQuery } from './SelectSheetList';

type Props<Values extends FieldValues, Item extends SelectSheetItem> = FormFieldProps<Values> & {
  data?: readonly Item[];
  /** The query for `data`: until it has loaded, the list doesn't say that it is empty. */
  query?: ChoicesQuery;
  /** The property of an item that the form stores. */
  itemValueKey?: keyof Item;
  /** Shown above the field. */
  label?: string;
  placeholder?: string;
  /** A small button for a few choices, without a search. */
  onlyDropDown?: boolean;
  /** Title of the sheet; that of the field when absent. */
  sheetLabel?: string;
  /** Shown above the search field in the sheet. */
  sectionLabel?: string;
  onSelect?: (item: Item) => void;
  onClear?: () => void;
  /** Creates an item with the searched title if there is none. */
  onCreateNew?: (title: string) => void;
  isCreating?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A field of a form for one of many items. The choice can be cleared. */
export function SearchableSelectSheet<Values extends FieldValues, Item extends SelectSheetItem>({
  name,
  control,
  data = [],
  query,
  itemValueKey = 'id',
  label,
  placeholder,
  onlyDropDown = false,
  sheetLabel = label ?? '',
  sectionLabel,
  onSelect,
  onClear,
  onCreateNew,
  isCreating = false,
  style,
}: Props<Values, Item>) {
  const { t } = useTranslation();
  const { value, setValue, onBlur, ref, error } = useFormField({ name, control });
  const [isOpen, setIsOpen] = useState(false);
  const selected = findItem(data, itemValueKey, value);
  const hint = placeholder ?? t('spend.label.select');
  const open = () => setIsOpen(true);

  // Closing the sheet without a choice counts as a blur, so that a missing value is reported.
  const close = () => {
    setIsOpen(false);
    onBlur();
  };
  const pick = (item: Item) => {
    setValue(item[itemValueKey]);
    onSelect?.(item);
    setIsOpen(false);
  };
  const clear = () => {
    setValue('');
    onClear?.();
  };

  return (
    <View style={[layoutSharedStyles.gap8, style]}>
      {label ? (
        <Typography variant="labelMedium" appearance="tertiary">
          {label}
        </Typography>
      ) : null}
      {onlyDropDown ? (
        <Button
          variant="tertiary"
          size="s"
          text={selected?.title ?? hint}
          iconTrailing={IconEnum.ChevronDown}
          onPress={open}
        />
      ) : (
        <SelectBox
          ref={ref}
          text={selected?.title}
          placeholder={hint}
          label={label}
          isOpen={isOpen}
          hasError={Boolean(error)}
          onPress={open}
          onClear={clear}
        />
      )}
      <FieldError errors={error} />
      <TitledSheet
        isVisible={isOpen}
        title={sheetLabel || hint}
        isTall={!onlyDropDown}
        isFixed
        onClose={close}
      >
        <SelectSheetContent
          data={data}
          query={query}
          selected={selected}
          hasSearch={!onlyDropDown}
          sectionLabel={sectionLabel}
          onPick={pick}
          onCreateNew={onCreateNew}
        />
        <LoadingModal loading={isCreating} />
      </TitledSheet>
    </View>
  );
}
