/*
 * Shows the widgets of request forms and request details side by side, fed with fixed sample data.
 * Only the asset selection changes, through state that MultiSelect reads and writes. The account
 * dropdown is given a fixed value and no change handler, and the three send buttons differ only in
 * having an icon, a loading state or a disabled state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { CustomTextInput } from '@/components/fields/CustomTextInput/CustomTextInput';
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import { MultiSelect } from '@/components/fields/MultiSelect/MultiSelect';
import type { Choice } from '@/components/fields/MultiSelect/selection';
import { drawings } from '@/design-system/images/drawings';
import { images } from '@/design-system/images/images';
import { RequestStatusView } from '@/requests/workflow/RequestStatusView';
import { sample } from '../sample';

/**
 * The value is the position in the list, so Laptop is 0 and Car is 3. Moving an entry changes its
 * value, and the first one is falsy, so code that handles a choice should not test the value for
 * truth.
 */
const ASSETS = [
  sample('Laptop', 'حاسوب محمول'),
  sample('Mobile phone with company line', 'هاتف جوال بخط الشركة'),
  sample('Access card', 'بطاقة دخول'),
  sample('Car', 'سيارة'),
].map((label, value) => ({ label, value }));

/** The greatest number of options that a select has in the client. */
const ACCOUNTS = Array.from({ length: 250 }, (_, value) => ({
  value,
  label: sample(`Account ${1000 + value}`, `حساب ${1000 + value}`),
}));

/**
 * Pairs of status type and title. The type doubles as the React key, so each may appear once, and
 * the empty type covers a request without a record. With as const the types stay literals and
 * aren't widened to string.
 */
const STATUSES = [
  ['approved', sample('Approved', 'تمت الموافقة')],
  ['pending', sample('Pending', 'قيد المراجعة')],
  ['rejected', sample('Rejected', 'مرفوضة')],
  ['', sample('No record', 'لا يوجد سجل')],
] as const;

/** Widgets of request forms and request details. */
export function RequestPiecesSection() {
  // Holds whole choices, label included, and not just their values. It starts empty, so the
  // placeholder text is passed along with nothing selected.
  const [assets, setAssets] = useState<Choice[]>([]);
  return (
    <View style={{ gap: 20 }}>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {STATUSES.map(([type, title]) => (
          <RequestStatusView key={type} statusType={type} statusTitleI18n={title} is_automation />
        ))}
      </View>
      <DropDownModal
        label={sample('Account', 'الحساب')}
        placeholder={sample('Select account', 'اختر الحساب')}
        items={ACCOUNTS}
        value={ACCOUNTS[180]}
        enableSearchFilter
      />
      <MultiSelect
        label={sample('Assets', 'العهد')}
        placeHolder={sample('Select assets', 'اختر العهد')}
        icon={images.assetIcon}
        options={ASSETS}
        selected={assets}
        onChange={setAssets}
      />
      <CustomTextInput value={sample('Read only', 'للقراءة فقط')} editable={false} />
      <CustomTextInput showHidePassword placeHolder={sample('Password', 'كلمة المرور')} />
      <CustomButton text={sample('Send request', 'إرسال الطلب')} Icon={drawings.check} />
      <CustomButton text={sample('Send request', 'إرسال الطلب')} isLoading />
      <CustomButton text={sample('Send request', 'إرسال الطلب')} disabled />
    </View>
  );
}
