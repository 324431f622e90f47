/*
 * Draws one asset as a card: a drawing, a name and a model line on top, and rows with its status
 * and dates below. The component keeps no state; everything is derived from `item` on each render.
 * Parts without a value, such as the model, the return date and the comment, are left out together
 * with their titles.
 */
import { StyleSheet, View } from 'react-native';
import type { EmployeeAsset } from '@/data/profile/EmployeeAsset';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { formatDay } from '@/utils/dateFormats';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { truncateString } from '@/utils/texts';
import { colorsController } from '../widgets/DataRowItem/colorsController';
import { DataRowItem } from '../widgets/DataRowItem/DataRowItem';
import { LegacyCard } from '../widgets/LegacyCard/LegacyCard';
import { getAssetDrawing } from './getAssetDrawing';

export function AssetItem({ item }: { item: EmployeeAsset }) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  const { asset, status, status_i18n, allocation_date, deallocation_date, comment } = item;
  // Joins what there is: brand "A" and serial number "12" give "A - 12", the serial number alone
  // gives "12" without a dash, and neither gives an empty text, which hides the line.
  const model = [asset?.brand, asset?.serial_number].filter(Boolean).join(' - ');
  // The colours depend on the raw `status`, while the row shows `status_i18n`, so a translation
  // can't change them.
  const { titleColor, backgroundColor } = colorsController(status);
  // `||` replaces an empty name as well as a missing one with the general word for an asset. A
  // missing or unknown icon name gives the parcel. Brand and serial number keep their
  // left-to-right order within right-to-left text. The allocation row is always there, but the one
  // for deallocation appears only once there is a date.
  return (
    <LegacyCard>
      <View style={styles.header}>
        <View style={[styles.sign, { backgroundColor: theme.PRIMARY50 }]}>
          <IconCreator
            Icon={getAssetDrawing(asset?.type?.icon)}
            size={20}
            color={theme.PRIMARY700}
          />
        </View>
        <View style={layoutSharedStyles.flex}>
          <CustomText
            text={truncateString(asset?.name_i18n || t('asset'), 20)}
            role="heading"
            style={text.textSemiBold16GRAY900}
          />
          {model ? (
            <CustomText text={keepLeftToRight(model)} style={text.textReg14Gray600} />
          ) : null}
        </View>
      </View>
      <DataRowItem
        title={t('status')}
        value={status_i18n}
        valueColor={titleColor}
        valueBackground={backgroundColor}
      />
      <DataRowItem title={t('allocation_date')} value={formatDay(allocation_date)} />
      {deallocation_date ? (
        <DataRowItem title={t('deallocation_date')} value={formatDay(deallocation_date)} />
      ) : null}
      {comment ? (
        <>
          <CustomText text={t('reason')} style={text.textMedium16Gray700} />
          <CustomText text={comment} style={[text.textReg14Gray600, styles.comment]} />
        </>
      ) : null}
    </LegacyCard>
  );
}

/**
 * The radius of `sign` is half its size, which makes it a circle. The border sets the comment
 * apart from the rows above it.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 },
  sign: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
  },
  comment: {
    marginTop: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: appColors.GRAY300,
  },
});
