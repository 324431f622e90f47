/*
 * Lists the assets of one employee, either the one passed in the route or the person who is signed
 * in. The id found first serves both the page view and the query, and the shared list screen gets
 * the query together with its rows.
 */
import { RecordListScreen } from '@/components/frames/EmployeeRecordScreen/RecordListScreen';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getPath } from '@/core/telemetry/getPath';
import type { EmployeeAsset } from '@/data/profile/EmployeeAsset';
import { useEmployeeRecordsQuery } from '@/data/profile/useEmployeeRecordsQuery';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { AssetItem, AssetPlaceholder } from './AssetItem';

/** What the company lent an employee, now and before. */
export default function AssetsScreenV2({ route }: ScreenProps<'AssetsScreen'>) {
  const { t } = useTranslation();
  const signedIn = useCurrentUser();
  // A user in the route wins over the signed-in one. The empty object lets the destructuring
  // succeed when there is neither, and `id` is then undefined.
  const { id } = route.params?.user ?? signedIn ?? {};
  usePageView('AssetsScreen', getPath.AssetsScreen, id);
  const assets = useEmployeeRecordsQuery<EmployeeAsset>(id, 'employee_assets');
  return (
    <RecordListScreen
      title={t('assets')}
      query={assets}
      rows={assets.data}
      getKey={(asset) => String(asset.id)}
      renderRow={(asset) => <AssetItem item={asset} />}
      hasSeparators
      placeholder={<AssetPlaceholder />}
      empty={{ title: t('no_assets_yet'), icon: IconEnum.Laptop }}
    />
  );
}
