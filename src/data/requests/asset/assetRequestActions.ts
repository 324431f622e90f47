import { apiGet } from '@/core/http/handleApi';
import {
  createRequestLoad,
  createRootedPair,
  createSubmissionPair,
} from '../slices/createRequestAction';

/** An item that an employee holds, or a type of items. */
export type Asset = { id: number; name_i18n: string };

/** The company's items that the employee holds. */
export const getAssetsClearTypes = createRequestLoad(
  'assetsRequest/assetsType',
  (employeeId: number) =>
    apiGet<{ data?: { employee_assets?: Asset[] } }>(
      `/employees/${employeeId}/asset_clear_requests/new`,
    ),
  { isQuiet: true },
);

/** The types of items that can be requested. Each organisation entity has its own. */
export const assetsTypesLoad = createRequestLoad(
  'assetsRequest/assetsTypesLoad',
  (organizationEntityId: number | null) =>
    apiGet<{ data?: { asset_types?: Asset[] } }>('/asset_types/', {
      template: 'public',
      ...(organizationEntityId && { filter: { organization_entity_id: [organizationEntityId] } }),
    }),
  { isQuiet: true },
);

export const [assetRequestPost, assetRequestUpdate] = createRootedPair(
  {
    create: 'assetClearRequest/assetRequestsPost',
    update: 'assetClearRequest/assetRequestUpdate',
  },
  { root: 'asset_request', idName: 'employee_id' },
  (employeeId) => `/employees/${employeeId}/asset_requests`,
  { confirmed: 'plain' },
);

export const [assetClearRequestPost, assetClearRequestUpdate] = createSubmissionPair<{
  asset_clear_request: object;
}>(
  {
    create: 'assetClearRequest/assetClearRequestPost',
    update: 'assetClearRequest/assetClearRequestUpdate',
  },
  (employeeId) => `/employees/${employeeId}/asset_clear_requests`,
  { titles: { confirmed: 'plain' } },
);
