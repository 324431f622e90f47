import type { StyleProp, ViewStyle } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { useTranslation } from '@/i18n/useTranslation';
import { SelectPlaceholder } from '../SelectPlaceholder/SelectPlaceholder';
import { TimePicker } from '../TimePicker/TimePicker';
import { getOpeningTime } from './getOpeningTime';

type Props = {
  /** The text of the box, and the time at which the picker opens. */
  selectedTime?: string;
  placeHolder?: string;
  /** May be a translation key. */
  label?: string;
  showTimeModal: boolean;
  setShowTimeModal: (isShown: boolean) => void;
  /** Called with today's date; only hours and minutes matter. */
  onConfirmTime: (time: Date) => void;
  title?: string;
  is12Hours?: boolean;
  noIcon?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * A field for a time of day or a duration. The caller keeps its text and whether the picker is
 * open.
 */
export function TimeView({
  selectedTime,
  placeHolder,
  label,
  showTimeModal,
  setShowTimeModal,
  onConfirmTime,
  title,
  is12Hours,
  noIcon = false,
  containerStyle,
}: Props) {
  const { tText } = useTranslation();
  return (
    <>
      <SelectPlaceholder
        label={tText(label)}
        value={selectedTime}
        placeholder={placeHolder}
        IconLeft={noIcon ? undefined : drawings.clock}
        containerStyle={containerStyle}
        onPress={() => setShowTimeModal(true)}
      />
      <TimePicker
        isVisible={showTimeModal}
        title={title || tText(label)}
        time={getOpeningTime(selectedTime)}
        is12Hours={is12Hours}
        onConfirm={onConfirmTime}
        onClose={() => setShowTimeModal(false)}
      />
    </>
  );
}
