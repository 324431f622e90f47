/*
 * Shows the open filter of the reducer's state as a sheet of options with buttons to reset and to
 * apply. It holds no state: a press on an option is turned into an action by `getOptionAction`,
 * and the new draft comes back through `state`. Closing the sheet without applying leaves
 * `results` as they were. Both buttons dispatch their action and then close the sheet.
 */
import type { Dispatch } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { PickerSheet } from '@/components/sheets/PickerSheet/PickerSheet';
import { Button } from '@/design-system/Button/Button';
import { images } from '@/design-system/images/images';
import { SCREEN_HEIGHT } from '@/design-system/layout/screenSize';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import type { FilterAction, FilterSheetState } from './FilterReducer';
import { getApplyAction, getOptionAction } from './filterPresses';
import { ALL, type FilterOption, type FilterValue, SELECT_TYPE } from './SELECT_TYPE';

type Props = { state: FilterSheetState; dispatch: Dispatch<FilterAction> };

/** The options of one filter. The selection takes effect when it is applied. */
export function FilterSheet({ state, dispatch }: Props) {
  const { t, tText } = useTranslation();
  const { currentFilterData, filterData, showModal } = state;
  const { includeSelectAll, selected, title = '', type } = currentFilterData;
  // Not from `currentFilterData`: the company's own options may load while the sheet is open.
  const { selections } = filterData[title] ?? currentFilterData;
  // Decides the role of the options and how they are compared. SINGLE_SELECT stores the bare
  // value, so an empty list matches no option; several choices are held as a list that is
  // searched.
  const isSingle = type === SELECT_TYPE.SINGLE_SELECTION;

  // The action flips `showModal` and doesn't set it, so it must be dispatched once for each
  // closing. A second dispatch would open the sheet again.
  const toggle = () => dispatch({ type: 'TOGGLE_MODAL' });
  // The action is built from the rendered state before anything is dispatched, and it reaches the
  // reducer before the sheet is toggled.
  const leave = (action: FilterAction) => {
    dispatch(action);
    toggle();
  };
  // Bare values are shown as they are, so 3 gives "3", and only `ALL` is translated. Labels of
  // objects are translated unless they are custom.
  const getLabel = (option: FilterValue | FilterOption) => {
    if (typeof option !== 'object') return option === ALL ? t('all') : String(option);
    // Line breaks and tabs in a label become spaces before it is looked up as a key.
    return option.isCustom ? option.label : tText(option.label.replace(/\s/g, ' ')).trim();
  };

  return (
    <PickerSheet
      isVisible={showModal}
      icon={images.filterIcon}
      title={t('filter')}
      onClose={toggle}
    >
      <ScrollView style={styles.area} contentContainerStyle={styles.options}>
        {[...(includeSelectAll ? [ALL] : []), ...selections].map((option) => {
          // Options may be bare values or objects, but selections hold only the values. The key
          // below includes the type, so that 1 and '1' stay distinct as "number 1" and "string 1".
          const value = typeof option === 'object' ? option.value : option;
          return (
            <Option
              key={`${typeof value} ${value}`}
              role={isSingle ? 'radio' : 'checkbox'}
              label={getLabel(option)}
              isChosen={
                isSingle ? value === selected : Array.isArray(selected) && selected.includes(value)
              }
              onPress={() => dispatch(getOptionAction(currentFilterData, value))}
            />
          );
        })}
      </ScrollView>
      <View style={styles.buttons}>
        <Button
          variant="secondary"
          text={t('reset')}
          onPress={() => leave({ type: 'RESET_FILTER' })}
          style={styles.reset}
        />
        <Button
          text={t('apply_filter')}
          onPress={() => leave(getApplyAction(state))}
          style={styles.apply}
        />
      </View>
    </PickerSheet>
  );
}

type OptionProps = {
  role: 'radio' | 'checkbox';
  label: string;
  isChosen: boolean;
  onPress: () => void;
};

/**
 * Draws one option as a chip. It doesn't remember presses: `isChosen` comes from the reducer's
 * draft.
 */
function Option({ role, label, isChosen, onPress }: OptionProps) {
  const { theme } = useAppContext();
  // A chosen option keeps its border, in the colour of its background, so the chip doesn't change
  // its size when it is pressed.
  const colors = isChosen
    ? { borderColor: theme.PRIMARY50, backgroundColor: theme.PRIMARY50 }
    : { borderColor: appColors.GRAY, backgroundColor: theme.WHITE };
  return (
    <Pressable
      role={role}
      aria-checked={isChosen}
      onPress={onPress}
      style={({ pressed }) => [styles.option, colors, pressed && styles.pressed]}
    >
      <CustomText
        text={label}
        style={[
          TextStyles(theme).textMedium14Gray500,
          { color: isChosen ? theme.PRIMARY_COLOR : appColors.DARK_GRAY },
        ]}
      />
    </Pressable>
  );
}

/**
 * The options fill 40% of the screen's height, 320 of 800, however many there are. They scroll
 * inside that area while the buttons stay below it, where "apply" takes the width that "reset"
 * leaves.
 */
const styles = StyleSheet.create({
  area: { height: SCREEN_HEIGHT * 0.4 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 16 },
  option: {
    maxWidth: '100%',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
  pressed: { opacity: 0.6 },
  buttons: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    paddingBottom: 0,
    borderTopWidth: 1,
    borderTopColor: appColors.BORDER,
  },
  reset: { minWidth: '20%' },
  apply: { flex: 1 },
});
