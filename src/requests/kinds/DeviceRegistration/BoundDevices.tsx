/*
 * Lists the devices bound to the employee of the open request, with a warning above the list if
 * the new device is already linked to another account. The request comes from the context, so no
 * props are needed. Each device becomes a row with its name, the date of binding if known, and a
 * badge for its state.
 */
import { StyleSheet, View } from 'react-native';
import { WarningBanner } from '@/components/messages/WarningBanner/WarningBanner';
import { getRequestSource } from '@/data/requests/getRequestSource';
import { Badge } from '@/design-system/Badge/Badge';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { DATE_FORMAT, formatInEnglish } from '@/utils/dateFormats';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { RequestsV2DetailsSection } from '../../details/blocks/RequestsV2DetailsSection';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { type BoundDevice, type DeviceFacts, getDeviceName } from './DeviceFacts';

/** The employee's devices so far, and a warning when the new one belongs to another account. */
export function BoundDevices() {
  const { t } = useTranslation();
  const source = getRequestSource<DeviceFacts>(useOpenRequest().details);
  // The warning needs both a history and a pending request, so it disappears once the status
  // changes.
  const { employee_devices: devices, device_identifier_history: history } = source;
  // A null or empty list hides the whole block, the warning included.
  if (!devices?.length) return null;
  return (
    <>
      {source.status === 'pending' && history ? (
        <RequestsV2DetailsSection>
          <WarningBanner
            title={t('mobile.device_linked_other_account.header')}
            text={t('label.device_frauds.request.already_registered_description', {
              employee_name: history.employee?.name_i18n ?? '',
              Timestamp_of_creation: keepLeftToRight(history.employee?.last_active_time ?? ''),
            })}
          />
        </RequestsV2DetailsSection>
      ) : null}
      <RequestsV2DetailsSection title={t('label.device_frauds.previous_devices')}>
        {devices.map((device, index) => (
          <UserDeviceInfo key={device.id ?? index} device={device} />
        ))}
      </RequestsV2DetailsSection>
    </>
  );
}

function UserDeviceInfo({ device }: { device: BoundDevice }) {
  const { t } = useTranslation();
  // A missing `bounded_at` leaves `date` empty, and the row then has no line about the binding.
  const { bounded_at, status, status_i18n } = device;
  // With English month names in both languages.
  const date = bounded_at && keepLeftToRight(formatInEnglish(bounded_at, DATE_FORMAT));
  const isLinked = status === 'active';
  // Only two states have a text of the app. Any other gives an empty text, so the badge falls back
  // to `status_i18n`: "active" shows the linked label in the success colours, while an unknown
  // word shows the service's own text in the info colours.
  const state = isLinked ? t('label.linked') : status === 'replaced' ? t('label.replaced') : '';
  return (
    <View style={styles.row}>
      <IconCreator Icon={drawings.device} size={24} />
      <View style={styles.texts}>
        <Typography variant="titleSmall">{getDeviceName(device)}</Typography>
        {date ? (
          <Typography variant="bodySmall" appearance="tertiary">
            {t('label.device_frauds.request.bound_on', { date_creation: date })}
          </Typography>
        ) : null}
      </View>
      <Badge
        text={state || status_i18n}
        appearance={isLinked ? 'success' : 'info'}
        variant={isLinked ? 'primary' : 'secondary'}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 4 },
});
