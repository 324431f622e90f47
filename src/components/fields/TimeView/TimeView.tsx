import type { StyleProp, ViewStyle } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { useTranslation } from '@/i18n/useTranslation';
import { SelectPlaceholder } from '../SelectPlaceholder/SelectPlaceholder';
import { TimePicker } from '../TimePicker/TimePicker';
import { getOpeningTime } from './getOpeningTime';

type Props = {
  /** Shown as it is; the wheels open there. */
  selectedTime?: string;
  placeHolder?: string;
  /** May be a translation key. */
  label?: string;
  showTimeModal: boolean;
  setShowTimeModal: (isShown: boolean) => void;
  /** Given today's date; only hours and minutes count. */
  onConfirmTime: (time: Date) => void;
  title?: string;
  is12Hours?: boolean;
  noIcon?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A time of day or a duration of a form, which holds the text and the open flag. */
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
