/*
 * Shows the employee's ID number, or the error that kept it from loading, next to a button that
 * opens the profile in a web view and one that reloads the number. The number, its loading flags
 * and `refresh` all come in through `beneficiary`; the one thing kept here is whether the
 * no-permission sheet is open. A press on the edit button is checked for permission first and for
 * a URL second, so it ends in the sheet, the web view or a failure toast.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toastFailure } from '@/components/messages/toastFailure';
import { TitledSheet } from '@/components/sheets/TitledSheet/TitledSheet';
import { buildEmployeeProfileWebUrl } from '@/core/company/getKelvoWebAppUrl';
import { useCompanyStore } from '@/core/company/useCompanyStore';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useHasPermission } from '@/data/permissions/useHasPermission';
import { SEHA_BENEFICIARY_COPY } from '@/data/requests/seha/sehaBeneficiaryRules';
import { Button } from '@/design-system/Button/Button';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/utils/errorMessages';
import type { ShownBeneficiary } from './useSehaVerification';

type Props = {
  /**
   * Without an ID neither button is rendered, since there is no profile to open; the number or
   * error stands alone.
   */
  employeeId: number | undefined;
  beneficiary: ShownBeneficiary;
  /** The check was tried without the number. */
  isMissed: boolean;
};

/**
 * The employee's ID number for Seha, with buttons to correct it in the profile and to reload it.
 */
export function SehaBeneficiaryId({ employeeId, beneficiary, isMissed }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const slug = useCompanyStore((company) => company.slug);
  // Asked for this employee in particular. The edit button stays visible without the permission,
  // and the press then explains the refusal.
  const mayEdit = useHasPermission('manage_personal_and_organization_information', employeeId);
  const [isRefused, setIsRefused] = useState(false);
  // `failure` takes the place of the number, while `isNumberWrong` adds an icon beside whatever is
  // shown. The icon is hidden during a refresh, when the number may be about to change.
  const { number, isLoading, isRefreshing, isNumberWrong, failure, refresh } = beneficiary;
  // A number that is already known stays on screen while it loads again. The dash appears when
  // there is nothing to show yet; once loading ends, an empty number gives the "not set" text
  // instead.
  const isUnknown = isLoading && !number;

  function handleEditProfilePress() {
    if (!mayEdit) return setIsRefused(true);
    // With no employee ID the `&&` stops before the builder runs and `url` is falsy, so the
    // handler falls through to the toast instead of opening an empty web view.
    const url = employeeId && buildEmployeeProfileWebUrl(slug, employeeId);
    if (url) return navigation.navigate('WebViewScreen', { url });
    toastFailure(t('label.something_went_wrong'));
  }

  return (
    <View style={styles.block}>
      <Typography appearance="secondary">{t(SEHA_BENEFICIARY_COPY.documentLabel)}</Typography>
      <View style={styles.row}>
        <View style={styles.number}>
          {failure ? (
            <Typography role="alert" appearance="stateDanger">
              {getErrorMessage(failure) || t('something_went_wrong_try_again')}
            </Typography>
          ) : (
            <Typography variant="labelLarge">
              {isUnknown ? '—' : number || t(SEHA_BENEFICIARY_COPY.notSet)}
            </Typography>
          )}
          {isNumberWrong && !isRefreshing ? (
            <Icon
              icon={IconEnum.CircleExclamation}
              appearance="stateDanger"
              size={5}
              testID="seha-beneficiary-id-error-icon"
            />
          ) : null}
        </View>
        {employeeId ? (
          <>
            <Button
              variant="secondary"
              size="s"
              text={t('seha_edit_profile')}
              iconLeading={IconEnum.ArrowUpRightFromSquare}
              flipIconLeadingForRTL
              onPress={handleEditProfilePress}
            />
            <Button
              variant="secondary"
              size="s"
              text={t(SEHA_BENEFICIARY_COPY.refresh)}
              iconLeading={IconEnum.ArrowsRotate}
              loading={isRefreshing}
              disabled={isLoading || isRefreshing}
              testID="seha-beneficiary-refresh"
              onPress={refresh}
            />
          </>
        ) : null}
      </View>
      {isMissed ? (
        <Typography role="alert" variant="bodySmall" appearance="stateDanger">
          {t(SEHA_BENEFICIARY_COPY.missingError)}
        </Typography>
      ) : null}
      <TitledSheet
        isVisible={isRefused}
        title={t('status.no_permission')}
        onClose={() => setIsRefused(false)}
      >
        <Typography variant="bodyLarge" appearance="secondary" style={styles.refusal}>
          {t('seha_edit_profile_no_permission')}
        </Typography>
      </TitledSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 6 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  number: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1 },
  refusal: { paddingHorizontal: layoutPadding },
});
