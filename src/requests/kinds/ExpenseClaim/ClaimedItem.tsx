/*
 * Renders one claimed expense for reading. A heading appears from the second expense on, then the
 * name, date and amount, the description if there is one, and the first attachment as the receipt.
 * It holds no state: the caller passes the stored item and its position, counted from 1.
 */
import { View } from 'react-native';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { SAR_CURRENCY_CODE } from '@/utils/amounts';
import { writeBareDay } from '@/utils/dateFormats';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { RequestsV2DetailsAttachmentItem } from '../../details/blocks/RequestsV2DetailsAttachmentItem';
import { RequestsV2DetailsPropertiesRenderer } from '../../details/properties/RequestsV2DetailsPropertiesRenderer';
import { withDashes } from '../../details/properties/withValues';

type Text = string | null;

/**
 * The fields may be missing or null, so the component picks a fallback for each or passes the
 * value on as it is.
 */
export type ClaimedItemFacts = {
  name?: Text;
  date?: Text;
  amount?: number | string | null;
  description?: Text;
  ecr_attachments?:
    | {
        attachment_file_name?: Text;
        attachment_file_size?: number | string | null;
        attachment_url?: Text;
      }[]
    | null;
};

/**
 * One expense of a claim, with its receipt. The first needs no number: most claims have only one.
 */
export function ClaimedItem({ item, number }: { item: ClaimedItemFacts; number: number }) {
  const { t } = useTranslation();
  // A missing, null or empty list gives undefined here, and then no receipt is drawn. When there
  // are several attachments, only the first is used.
  const receipt = item.ecr_attachments?.[0];
  // Only the two text rows go through `withDashes`; the amount reaches the renderer as received.
  // An empty description takes up no row.
  return (
    <View style={layoutSharedStyles.gap16}>
      {number > 1 ? (
        <Typography variant="titleSmall" appearance="tertiary">
          {`${t('itemDetails')} ${keepLeftToRight(`#${number}`)}`}
        </Typography>
      ) : null}
      <RequestsV2DetailsPropertiesRenderer
        items={[
          ...withDashes([
            { type: 'text', labelKey: 'itemName', value: item.name },
            { type: 'text', labelKey: 'date', value: writeBareDay(item.date ?? '') },
          ]),
          {
            type: 'money',
            labelKey: 'label.bill_amount',
            value: item.amount,
            currencyCode: SAR_CURRENCY_CODE,
          },
        ]}
      />
      {item.description ? <Typography appearance="secondary">{item.description}</Typography> : null}
      {receipt ? (
        <RequestsV2DetailsAttachmentItem
          attachment={{
            name: receipt.attachment_file_name ?? '',
            size: receipt.attachment_file_size,
            url: receipt.attachment_url ?? '',
          }}
        />
      ) : null}
    </View>
  );
}
