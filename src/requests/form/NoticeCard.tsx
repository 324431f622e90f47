/*
 * Draws a coloured message box with an icon, an optional title and a description. The `kind` of
 * the notice selects one entry of `LOOKS`, which supplies everything that differs between the
 * kinds; the layout is the same for all.
 */
import { StyleSheet, View } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';

/**
 * The keys of this object are the allowed values of `Notice['kind']`, so a new entry here is at
 * once a new kind.
 */
const LOOKS = {
  warning: {
    icon: drawings.warning,
    color: appColors.DarkYellow,
    backgroundColor: appColors.WarningLightest,
  },
  error: {
    icon: drawings.warningCircle,
    color: appColors.RED_DEFAULT,
    backgroundColor: appColors.Error50,
  },
  success: {
    icon: drawings.checkCircle,
    color: appColors.GREEEN_BOLD,
    backgroundColor: appColors.Success50,
  },
};

export type Notice = { kind: keyof typeof LOOKS; title?: string; description: string };

/** Says why a request can't be filed, or that it need not be. */
export function NoticeCard({ kind, title, description }: Notice) {
  const { icon, color, backgroundColor } = LOOKS[kind];
  // The same colour is used for the border and the icon. Without a title, the description takes
  // over the primary text colour.
  return (
    <View role="status" style={[styles.card, { backgroundColor, borderColor: color }]}>
      <View style={styles.disc}>
        <IconCreator Icon={icon} size={18} color={color} />
      </View>
      <View style={styles.texts}>
        {title ? <Typography variant="labelLarge">{title}</Typography> : null}
        <Typography appearance={title ? 'secondary' : 'primary'}>{description}</Typography>
      </View>
    </View>
  );
}

/**
 * A radius of 16 is half of 32, which makes the disc a circle. `texts` centres itself beside the
 * disc when it is short; when it is taller, the disc stays at the top.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 12, borderWidth: 1, borderRadius: 12 },
  disc: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.WHITE,
  },
  texts: { flex: 1, gap: 4, alignSelf: 'center' },
});
