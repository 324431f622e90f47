/*
 * Renders a small bordered label whose colours and text both come from getStatus for the current
 * theme.
 */
import { StyleSheet, View } from 'react-native';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { getStatus } from '@/design-system/palette/getStatus';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/**
 * These strings are passed to getStatus unchanged, so they must remain names that it knows.
 * ShiftList chooses between them.
 */
type Props = { status: 'late in' | 'early out' | 'no record' };

/** Marks a late, early or missing punch. */
export function PunchMark({ status }: Props) {
  const { tText } = useTranslation();
  // The context hook is called within the arguments, which is allowed because it runs on every
  // render.
  const { backgroundColor, borderColor, textColor, value } = getStatus(
    status,
    useAppContext().theme,
  );
  return (
    <View style={[styles.mark, { backgroundColor, borderColor }]}>
      <Typography variant="labelSmall" numberOfLines={1} style={{ color: textColor }}>
        {tText(value)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { paddingHorizontal: 6, paddingVertical: 1, borderWidth: 1, borderRadius: 4 },
});
