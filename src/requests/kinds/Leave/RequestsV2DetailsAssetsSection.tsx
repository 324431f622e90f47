/*
 * Shows the employee's allocated assets in a titled section, with the type of each asset as its
 * heading and the asset's own name below. Entry keys join the ID with the position, so two entries
 * with the same ID still get different keys.
 */
import { View } from 'react-native';
import type { AllocatedAsset } from '@/data/requests/leave/LeaveFacts';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getLocalizedName } from '@/utils/personNames';
import { RequestsV2DetailsSection } from '../../details/blocks/RequestsV2DetailsSection';
import { SeparatedEntries } from '../../details/blocks/SeparatedEntries';

/** The company's assets that the employee has. */
export function RequestsV2DetailsAssetsSection({ assets }: { assets: readonly AllocatedAsset[] }) {
  const { t } = useTranslation();
  // An empty list removes the whole section, title included. The return has to stay below the
  // hook, which must run on every render.
  if (assets.length === 0) return null;
  return (
    <RequestsV2DetailsSection title={t('employee_assets_allocated')}>
      <SeparatedEntries
        items={assets}
        getKey={({ id }, index) => `${id}-${index}`}
        renderItem={(asset) => {
          // Read once, for both the test and the text: an asset with an empty name shows its type
          // alone, without a blank second line.
          const name = getLocalizedName(asset);
          return (
            <View style={layoutSharedStyles.gap4}>
              <Typography variant="titleSmall">{getLocalizedName(asset.asset_type)}</Typography>
              {name ? (
                <Typography variant="bodySmall" appearance="tertiary">
                  {name}
                </Typography>
              ) : null}
            </View>
          );
        }}
      />
    </RequestsV2DetailsSection>
  );
}
