/*
 * Renders a titled multiline text input, optionally with a drop-down of ready-made reasons above
 * it. The text and the chosen reason are two separate values with their own callbacks: choosing a
 * reason doesn't change the text here. Both are held by the caller.
 */
import { type ComponentRef, type Ref, useId } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { CustomTextInput } from '@/components/fields/CustomTextInput/CustomTextInput';
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { CustomText } from '@/design-system/text/CustomText';
import { useTranslation } from '@/i18n/useTranslation';

type Reason = { id?: number | string; label?: string };

/**
 * `Item` is generic so that `setSelectedReason` hands back the caller's own type, with any further
 * properties it has.
 */
type Props<Item extends Reason> = {
  /** The text input: a sheet focuses it after its opening transition. */
  ref?: Ref<ComponentRef<typeof TextInput>>;
  value?: string;
  onChangeText?: (text: string) => void;
  placeHolder?: string;
  autoFocus?: boolean;
  /**
   * Affects only the text input; the drop-down isn't given it.
   */
  editable?: boolean;
  label?: string;
  /**
   * Adds a star to the title and sets `aria-required` on the input. It validates nothing itself.
   */
  isRequired?: boolean;
  /** Offers reasons to choose from, above the text. */
  isReasonDropDown?: boolean;
  /**
   * Has an effect only together with `isReasonDropDown`, as do `selectedReason` and
   * `setSelectedReason`.
   */
  dropDownItems?: readonly Item[] | null;
  selectedReason?: Item | null;
  setSelectedReason?: (reason: Item) => void;
};

/** The reason of a request. */
export function ReasonInputComponent<Item extends Reason>({
  ref,
  value,
  onChangeText,
  placeHolder,
  autoFocus = false,
  editable,
  label,
  isRequired = false,
  isReasonDropDown = false,
  dropDownItems,
  selectedReason,
  setSelectedReason,
}: Props<Item>) {
  const { t } = useTranslation();
  // Links the title to the input, so that a screen reader names the input by it. The star is
  // hidden from screen readers, since `aria-required` already says the same.
  const titleId = useId();
  return (
    <View style={styles.block}>
      <View style={styles.title}>
        <Typography nativeID={titleId} variant="titleSmall" accessibilityRole="text">
          {label ?? t('label.reason')}
        </Typography>
        {isRequired ? <CustomText aria-hidden text="*" style={styles.star} /> : null}
      </View>
      {isReasonDropDown ? (
        <DropDownModal
          placeholder={t('label.select_reason')}
          items={dropDownItems}
          itemValue="id"
          itemLabel="label"
          value={selectedReason}
          onChange={setSelectedReason}
        />
      ) : null}
      <CustomTextInput
        ref={ref}
        multiline
        aria-labelledby={titleId}
        aria-required={isRequired}
        value={value}
        onChangeText={onChangeText}
        placeHolder={placeHolder ?? t('enterDescription')}
        autoFocus={autoFocus}
        editable={editable}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  title: { flexDirection: 'row', gap: 4 },
  star: { color: appColors.RED },
});
