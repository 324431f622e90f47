/*
 * Lets the employee enter one dependent of a flight ticket request in a sheet, either picked from
 * the family members in the offer or typed by hand. The form and its open state come from the
 * caller in `sheet`. The id of the chosen member, watched in that form, decides what the dropdown
 * shows and which fields are locked. Picking a member fills the form through `sheet.fill`, and the
 * save button passes `onSave` on to `sheet.save`, so nothing is stored here.
 */
import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import { DropDownModalField } from '@/components/fields/DropDownModal/DropDownModalField';
import { FormScroll } from '@/components/fields/FormScroll/FormScroll';
import { PickerSheet } from '@/components/sheets/PickerSheet/PickerSheet';
import type { NewFlightTicketRequestData } from '@/data/requests/flightTicket/NewFlightTicketRequestData';
import { Button } from '@/design-system/Button/Button';
import { FIELD_GAP } from '@/design-system/Field/errorLine';
import { deviceDimensions } from '@/design-system/layout/deviceDimensions';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { narrowControl } from '../../form/narrowControl';
import { type FlightDependentRecord, fromFamily } from './dependents';
import { IdentityFields } from './IdentityFields';
import type { DependentSheetState } from './useDependentSheet';

type Props = {
  /**
   * Holds the form's control as well as the open state, so the sheet and its fields must get the
   * same object.
   */
  sheet: DependentSheetState;
  /** The other dependents in the request. */
  others: readonly FlightDependentRecord[];
  /**
   * Source of the family members and of the relationship names.
   */
  offer: NewFlightTicketRequestData;
  onSave: (dependent: FlightDependentRecord) => void;
};

export function DependentSheet(props: Props) {
  // `item` only selects the title here: with an item the sheet says "edit", without one "add
  // dependent".
  const { isOpen, item, close } = props.sheet;
  const { t } = useTranslation();
  return (
    <PickerSheet
      isVisible={isOpen}
      title={item ? t('label.edit') : t('action.add_dependent')}
      onClose={close}
      style={styles.sheet}
    >
      <DependentEntry {...props} />
    </PickerSheet>
  );
}

/**
 * The dropdown leaves out members that `others` already contains, which prevents picking one
 * person twice. With family ids 4, 7 and 9 and another dependent with id 7, it offers 4 and 9. The
 * member being edited stays on offer as long as the caller keeps it out of `others`.
 */
function DependentEntry({ sheet, others, offer, onSave }: Props) {
  const { t } = useTranslation();
  const { control } = sheet;
  // An offer without `dependents_data` leaves both values undefined. The family then counts as
  // empty, which shows the hint in the dropdown's footer, and the relationship list has no items.
  const { dependents, relationships_i18n } = offer.dependents_data ?? {};
  const family = dependents ?? [];
  const known = useWatch({ control, name: 'person.family_detail_id' });
  // Looked up again whenever the watched id changes. With family ids 4 and 7 and a known id of 7,
  // this is the second record; an id that matches nobody gives undefined, so the dropdown shows no
  // choice and no field is locked.
  const member = family.find(({ family_detail_id }) => family_detail_id === known);
  // Only fields that the company's record fills are locked.
  const isLocked = (field: keyof FlightDependentRecord) => !!member && !!fromFamily(member)[field];
  return (
    <>
      <FormScroll contentContainerStyle={styles.fields}>
        {sheet.isByHand ? null : (
          <DropDownModal
            label={t('label.dependent_name')}
            placeholder={t('placeholder.select_dependent')}
            items={family.filter(
              ({ family_detail_id: id }) => !others.some((other) => other.family_detail_id === id),
            )}
            itemValue="family_detail_id"
            itemLabel="name_i18n"
            value={member ?? null}
            onChange={(chosen) => sheet.fill(fromFamily(chosen))}
            CustomFooterComponent={(setIsOpen) => (
              <View style={styles.footer}>
                {family.length === 0 ? (
                  <Typography align="center" appearance="tertiary">
                    {t(
                      'communication.you_havent_added_any_dependents_yet._please_add_one_to_be_able_to_select_them.',
                    )}
                  </Typography>
                ) : null}
                <Button
                  variant="secondary"
                  text={t('add_dependent_manually')}
                  onPress={() => {
                    sheet.enterByHand();
                    // Closes only the dropdown's list. The sheet stays open for typing the
                    // details.
                    setIsOpen(false);
                  }}
                />
              </View>
            )}
          />
        )}
        <IdentityFields control={narrowControl(control)} isLocked={isLocked}>
          <DropDownModalField
            control={control}
            name="person.relationship"
            label={t('label.relation')}
            placeholder={t('label.select_relation')}
            items={Object.entries(relationships_i18n ?? {}).map(([value, label]) => ({
              value,
              label,
            }))}
            itemValue="value"
            disabled={isLocked('relationship')}
          />
        </IdentityFields>
      </FormScroll>
      <View style={styles.buttons}>
        <Button text={t('label.save-1')} onPress={() => sheet.save(onSave)} />
      </View>
    </>
  );
}

/**
 * The height limit is computed once, when the module loads: a device height of 800 gives 736,
 * which leaves a strip above the sheet.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: deviceDimensions.DEVICE_HEIGHT * 0.92 },
  fields: { gap: FIELD_GAP, padding: 16 },
  footer: { gap: 12, padding: 16, paddingBottom: 0 },
  buttons: { paddingHorizontal: 16, paddingTop: 8 },
});
