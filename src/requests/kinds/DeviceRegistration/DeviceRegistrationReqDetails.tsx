/*
 * Shows an open device registration request: the requested device and its identifier as facts,
 * then the devices bound so far, then the reason if there is one. This component and
 * `BoundDevices` each read the request from the same context.
 */
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReason } from '../../details/builders/getRequestReason';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { withDashes } from '../../details/properties/withValues';
import { RequestViewFrame } from '../../details/RequestViewFrame';
import { BoundDevices } from './BoundDevices';
import { type DeviceFacts, getDeviceName } from './DeviceFacts';

/** An employee asks to use a new phone. */
export default function DeviceRegistrationReqDetails() {
  const { t } = useTranslation();
  // The device's fields lie on the request itself, so `details` can be passed to `getDeviceName`
  // as a device. They are typed as partial, since the general request type doesn't promise them.
  const details: RequestDetails & Partial<DeviceFacts> = useOpenRequest().details;
  const reason = getRequestReason(details);
  return (
    <RequestViewFrame
      typeLabels={[t('device_registration_request')]}
      isCancellationUnmarked
      facts={withDashes([
        {
          type: 'text',
          labelKey: 'label.device_frauds.requested_device',
          value: getDeviceName(details),
        },
        {
          type: 'text',
          labelKey: 'label.device_frauds.device_id',
          value: details.device_identifier,
        },
      ])}
    >
      <BoundDevices />
      {reason.reason ? <RequestsV2DetailsReasonSection {...reason} /> : null}
    </RequestViewFrame>
  );
}
