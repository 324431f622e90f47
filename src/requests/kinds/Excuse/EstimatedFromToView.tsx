import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TimeView } from '@/components/fields/TimeView/TimeView';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { formatInEnglish } from '@/utils/dateFormats';
import { minutes_to_hhmm } from '@/utils/durations';
import type { ExcuseFieldsProps, ExcuseValues } from './ExcuseValues';
import { middleOfDayMinutes } from './excuseMinutes';

type Props = Pick<ExcuseFieldsProps, 'set'> & {
  /** The excuse as it will be filed. */
  filed: Pick<ExcuseValues, 'from' | 'to'>;
};

/** Start and end of an absence in the middle of a shift. */
export function EstimatedFromToView({ filed, set }: Props) {
  const { t } = useTranslation();
  const [open, setOpen] = useState<'from' | 'to'>();
  return (
    <>
      <View style={styles.row}>
        {(['from', 'to'] as const).map((side) => (
          <TimeView
            key={side}
            is12Hours
            label={side}
            selectedTime={filed[side]}
            containerStyle={styles.field}
            showTimeModal={open === side}
            setShowTimeModal={(isShown) => setOpen(isShown ? side : undefined)}
            // Sets both times, since the other one may be only the default from the shift.
            onConfirmTime={(time) => set({ ...filed, [side]: formatInEnglish(time, 'hh:mm A') })}
          />
        ))}
      </View>
      <Typography variant="bodySmall" appearance="secondary">
        {`${t('EstimatedExcusedDuration')} `}
        <Typography variant="labelSmall">
          {`(${minutes_to_hhmm(middleOfDayMinutes(filed.from, filed.to)).trim() || '00:00'})`}
        </Typography>
      </Typography>
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 }, field: { flex: 1 } });
