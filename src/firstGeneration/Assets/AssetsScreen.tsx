/*
 * Lists the assets of one employee by handing a query, a way to draw a row and the texts for an
 * empty list to the shared list screen. The id of the employee is settled first, as both the page
 * view and the query need it.
 */
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getPath } from '@/core/telemetry/getPath';
import type { EmployeeAsset } from '@/data/profile/EmployeeAsset';
import { useEmployeeRecordsQuery } from '@/data/profile/useEmployeeRecordsQuery';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { useTranslation } from '@/i18n/useTranslation';
import { FirstGenerationListScreen } from '../widgets/FirstGenerationListScreen/FirstGenerationListScreen';
import { AssetItem } from './AssetItem';

/** What the company lent an employee, now and before. */
export default function AssetsScreen({ route }: ScreenProps<'AssetsScreen'>) {
  const { t } = useTranslation();
  const signedIn = useCurrentUser();
  // The user from the route comes first, then the one who is signed in. The empty object keeps the
  // destructuring from throwing when there is neither; `id` is then undefined.
  const { id } = route.params?.user ?? signedIn ?? {};
  usePageView('AssetsScreen', getPath.AssetsScreen, id);
  const assets = useEmployeeRecordsQuery<EmployeeAsset>(id, 'employee_assets');
  return (
    <FirstGenerationListScreen
      title={t('assets')}
      query={assets}
      rows={assets.data}
      getKey={(asset) => String(asset.id)}
      renderRow={(asset) => <AssetItem item={asset} />}
      placeholder={<Skeleton borderRadius="l" style={{ height: 150 }} />}
      empty={{ title: t('no_assets_yet'), icon: IconEnum.Laptop }}
    />
  );
}
