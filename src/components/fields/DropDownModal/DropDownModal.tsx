import { type ComponentRef, type ReactElement, type Ref, useState } from 'react';
import { Pressable, type View } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import {
  SelectPlaceholder,
  type SelectPlaceholderProps,
} from '../SelectPlaceholder/SelectPlaceholder';
import { DropDownSheet, type DropDownSheetProps } from './DropDownSheet';
import { findChoice, getText, type OptionField } from './options';

type Face = Pick<
  SelectPlaceholderProps,
  | 'label'
  | 'isRequired'
  | 'disabled'
  | 'error'
  | 'containerStyle'
  | 'inputStyle'
  | 'labelStyle'
  | 'valueStyle'
  | 'placeHolderStyle'
>;

export type DropDownModalProps<Item extends object> = Face & {
  items?: readonly Item[] | null;
  /** The field that tells items apart: "value" when absent. */
  itemValue?: OptionField<Item>;
  /** The field that is shown: "label" when absent. */
  itemLabel?: OptionField<Item>;
  /** A second text at the end of each row; the search looks there too. */
  itemOptionLabel?: OptionField<Item>;
  /** An item, or the text that its `itemLabel` shows. */
  value?: Item | string | null;
  onChange?: (item: Item) => void;
  /** Also the title of the list. */
  placeholder?: string;
  hideDropDownIcon?: boolean;
  /** A drawing, as `IconCreator` takes it. */
  iconLeft?: string;
  enableSearchFilter?: boolean;
  /** Shown in place of the list. */
  listContent?: ReactElement;
  /** Shown in place of the box that opens the list. */
  CustomSelectorComponent?: (value: Item | string | null | undefined) => ReactElement;
  /** Rendered below the list; called with `setIsOpen`. */
  CustomFooterComponent?: DropDownSheetProps<Item>['footer'];
  ref?: Ref<ComponentRef<typeof View>>;
};

/** A field for one of several items, which is picked in a sheet. */
export function DropDownModal<Item extends object>({
  items,
  itemValue = 'value' as OptionField<Item>,
  itemLabel = 'label' as OptionField<Item>,
  itemOptionLabel,
  value,
  onChange,
  placeholder,
  hideDropDownIcon = false,
  iconLeft,
  enableSearchFilter = false,
  listContent,
  CustomSelectorComponent,
  CustomFooterComponent,
  ref,
  ...face
}: DropDownModalProps<Item>) {
  const rows = items ?? [];
  const [isOpen, setIsOpen] = useState(false);
  const [held, setHeld] = useState({ value, choice: findChoice(value, rows, itemLabel) });
  if (held.value !== value) setHeld({ value, choice: findChoice(value, rows, itemLabel) });
  const open = () => setIsOpen(true);

  return (
    <>
      {CustomSelectorComponent ? (
        <Pressable ref={ref} role="button" disabled={face.disabled} onPress={open}>
          {CustomSelectorComponent(value)}
        </Pressable>
      ) : (
        <SelectPlaceholder
          {...face}
          ref={ref}
          value={getText(held.choice, itemLabel)}
          placeholder={placeholder}
          IconLeft={iconLeft}
          IconRight={hideDropDownIcon ? undefined : drawings.chevronDown}
          onPress={open}
        />
      )}
      <DropDownSheet
        isOpen={isOpen}
        setIsOpen={setIsOpen}
        title={placeholder || face.label}
        items={rows}
        itemValue={itemValue}
        itemLabel={itemLabel}
        itemOptionLabel={itemOptionLabel}
        choice={held.choice}
        hasSearch={enableSearchFilter}
        content={listContent}
        footer={CustomFooterComponent}
        onChoose={(item) => {
          setHeld({ value, choice: item });
          onChange?.(item);
          setIsOpen(false);
        }}
      />
    </>
  );
}
