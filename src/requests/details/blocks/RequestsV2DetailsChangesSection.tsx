import { StyleSheet, View } from 'react-native';
import { Badge } from '@/design-system/Badge/Badge';
import { Card } from '@/design-system/Card/Card';
import { Typography } from '@/design-system/Typography/Typography';
import { RequestsV2DetailsSection } from './RequestsV2DetailsSection';

/** A value that the request would change. */
export type RequestChangeItem = {
  id: string;
  label: string;
  value: string;
  previousValue?: string;
  /** Shown in small letters below the value. */
  detail?: string;
  previousDetail?: string;
  badgeText?: string;
  badgeIcon?: string;
};

/**
 * Replaces spaces in a duration by non-breaking ones: divided between two lines, it could be
 * misread.
 */
const keepWhole = (text = '') => (/\d/.test(text) ? text.replaceAll(' ', '\u00a0') : text);

type Props = { title: string; items: readonly RequestChangeItem[] };

/** The values that the request would change, each with its previous value struck through. */
export function RequestsV2DetailsChangesSection({ title, items }: Props) {
  if (items.length === 0) return null;
  // A phone has room for two durations side by side, each with its previous value.
  const column = items.length > 2 ? styles.half : styles.column;
  return (
    <RequestsV2DetailsSection title={title}>
      <Card contentWrapperStyle={styles.changes}>
        {items.map(({ id, label, badgeText, badgeIcon, ...change }) => (
          <View key={id} style={column}>
            <View style={styles.heading}>
              <Typography variant="bodySmall" appearance="tertiary">
                {label}
              </Typography>
              {badgeText ? (
                <Badge
                  appearance="info"
                  iconLeading={badgeIcon}
                  text={badgeText}
                  numberOfLines={2}
                />
              ) : null}
            </View>
            <Typography variant="labelMedium">
              <Replaced text={keepWhole(change.previousValue)} by={keepWhole(change.value)} />
              {keepWhole(change.value)}
            </Typography>
            {change.detail || change.previousDetail ? (
              <Typography variant="bodySmall">
                <Replaced text={change.previousDetail} by={change.detail} />
                {change.detail}
              </Typography>
            ) : null}
          </View>
        ))}
      </Card>
    </RequestsV2DetailsSection>
  );
}

function Replaced({ text, by }: { text?: string; by?: string }) {
  if (!text || text === by) return null;
  return (
    <>
      <Typography variant={null} appearance="stateDisabled" decoration="lineThrough">
        {text}
      </Typography>
      {by ? ' ' : ''}
    </>
  );
}

const styles = StyleSheet.create({
  changes: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  column: { flex: 1, gap: 4 },
  half: { flexBasis: '40%', flexGrow: 1, gap: 4 },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
});
