/*
 * Shows one recorded call as a card: a pressable head with method, status, duration, address and
 * time, and below it the details when the card is expanded. The card keeps no state; the list that
 * renders it decides whether it is open and reacts to the press. Colours and texts come from the
 * helpers in `networkRequests`, and the layout stays left to right in every language.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { toastFailure } from '@/components/messages/toastFailure';
import { BuildConfig } from '@/core/config/BuildConfig';
import type { CapturedRequest } from '@/core/http/capturedRequests';
import { Button } from '@/design-system/Button/Button';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { LeftToRight } from '@/platform/direction/LeftToRight';
import { share } from '@/platform/share';
import { formatInEnglish } from '@/utils/dateFormats';
import {
  COLORS,
  getMethodColor,
  getMethodText,
  getStatusColor,
  getStatusText,
  hasParameters,
  toReadableJson,
} from './networkRequests';
import { SimpleIcon } from './SimpleIcon';

/**
 * `color` is a key of `COLORS` and not a colour value, so the helpers and the pills share one
 * palette.
 */
const Pill = ({ text, color }: { text: string; color: keyof typeof COLORS }) => (
  <View style={[styles.pill, { backgroundColor: COLORS[color] }]}>
    <Typography variant="labelSmall" appearance={null} style={styles.pillText}>
      {text}
    </Typography>
  </View>
);

/**
 * Both the value here and the response below are selectable, so a part of them can be copied by
 * hand.
 */
const Fact = ({ name, value }: { name: string; value: string }) => (
  <View>
    <Typography variant="labelSmall" appearance="tertiary">
      {name}
    </Typography>
    <Typography variant="bodySmall" selectable>
      {value}
    </Typography>
  </View>
);

/**
 * `onPress` should toggle: the same press opens and closes the card.
 */
type Props = { request: CapturedRequest; isExpanded: boolean; onPress: () => void };

export function NetworkRequestCard({ request, isExpanded, onPress }: Props) {
  const { method, url, timestamp, responseTimeMs } = request;
  // The status is turned into text first, and the colour is then chosen from that text. A response
  // of `{ statusCode: 500 }` gives "500" and so red, while a missing response gives "---" and
  // grey.
  const status = getStatusText(request.response);
  return (
    <LeftToRight style={styles.card}>
      <Pressable role="button" aria-expanded={isExpanded} onPress={onPress} style={styles.head}>
        <View style={styles.row}>
          <Pill text={getMethodText(method)} color={getMethodColor(method)} />
          <Pill text={status} color={getStatusColor(status)} />
          <Pill text={`${responseTimeMs} ms`} color="grey" />
        </View>
        <Typography variant="bodySmall">{url}</Typography>
        <View style={[styles.row, styles.ends]}>
          <Typography variant="labelSmall" appearance="tertiary">
            {formatInEnglish(timestamp, 'HH:mm:ss')}
          </Typography>
          <SimpleIcon name={isExpanded ? 'arrowUp' : 'arrowDown'} size={12} />
        </View>
      </Pressable>
      {isExpanded && <Details request={request} />}
    </LeftToRight>
  );
}

/**
 * Mounted only while the card is open, so the response of a closed card is never formatted. That
 * matters in a long list that is rendered again at every refresh.
 */
function Details({ request }: { request: CapturedRequest }) {
  const { url, timestamp, params } = request;
  // Formatted once, so the copy button puts exactly the displayed text on the clipboard. If
  // copying fails, the failure is shown as a toast.
  const response = toReadableJson(request.response);
  // The base address comes from the current build settings, the full one from the call itself. The
  // head shows only the time of day, so the date is given here.
  return (
    <View style={styles.details}>
      <Fact name="Base URL:" value={BuildConfig.BASE_URL} />
      <Fact name="Full URL:" value={url} />
      <Fact name="Date:" value={formatInEnglish(timestamp, 'DD MMM YYYY, HH:mm:ss')} />
      {hasParameters(params) && <Fact name="Parameters:" value={toReadableJson(params)} />}
      <View style={[styles.row, styles.ends]}>
        <Typography variant="labelSmall" appearance="tertiary">
          Response:
        </Typography>
        <Button
          variant="secondary"
          size="s"
          text="Copy"
          onPress={() => void share.copy(response).catch(toastFailure)}
        />
      </View>
      <Typography variant="bodySmall" selectable>
        {response}
      </Typography>
    </View>
  );
}

/**
 * `ends` is combined with `row` and pushes the two children to opposite edges.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: appColors.BORDER, borderRadius: 8 },
  head: { padding: 12, gap: 8 },
  details: { gap: 8, padding: 12, borderTopWidth: 1, borderTopColor: appColors.BORDER },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  ends: { justifyContent: 'space-between' },
  pill: { borderRadius: 4, paddingHorizontal: 6, paddingVertical: 2 },
  pillText: { color: appColors.WHITE },
});
