/*
 * Declares the state for asset, custom, delegation, hiring, letter and resignation requests. Each
 * reducer pairs the choices that a form offers with the actions that submit or update the request.
 * Only the loading actions keep something from their answers. The keys are action names and have
 * to match them letter for letter, including their uneven capitals.
 */
import { createAnswerReducer } from '@/core/store/createAnswerReducer';

/**
 * Both lists are loaded with `flag: null`, so `fetching` is left to the four actions that send a
 * request.
 */
export const assetsClearRequest = createAnswerReducer(
  { fetching: false, employee_assets: [], assets_types: [] },
  {
    'assetsRequest/assetsType': { flag: null, keep: { employee_assets: 'data.employee_assets' } },
    'assetsRequest/assetsTypesLoad': { flag: null, keep: { assets_types: 'data.asset_types' } },
    'assetClearRequest/assetClearRequestPost': {},
    'assetClearRequest/assetClearRequestUpdate': {},
    'assetClearRequest/assetRequestsPost': {},
    'assetClearRequest/assetRequestUpdate': {},
  },
);

export const customRequest = createAnswerReducer(
  { fetching: false, request_type: {} },
  {
    'customRequest/customTypeLoad': { keep: { request_type: 'data.request_type' } },
    'customRequest/customRequestPost': {},
    'customRequest/updateCustomRequestPost': {},
  },
);

/**
 * The prefixes differ in their first letter, `delegationRequest` for loading and
 * `DelegationRequest` for sending; making them alike only here would break the match.
 */
export const getDelegators = createAnswerReducer(
  { fetching: false, delegatorsRes: [] },
  {
    'delegationRequest/Delegators': { keep: { delegatorsRes: 'data.employees' } },
    'DelegationRequest/submitDelegationRequest': {},
    'DelegationRequest/updateDelegationRequest': {},
  },
);

export const hiringRequest = createAnswerReducer(
  {
    fetching: false,
    JobTitles: [],
    location: [],
    area: [],
    business_unit: [],
    department: [],
    employment_type: [],
    employees: [],
  },
  {
    'HiringRequest/getHiringManagerList': { keep: { employees: 'data.employees' } },
    'HiringRequest/createHiringRequestAPI': {},
    'HiringRequest/updateHiringRequestAPI': {},
  },
);

export const letterRequest = createAnswerReducer(
  { fetching: false, letter_types: [] },
  {
    'letterRequest/letterType': { keep: { letter_types: 'data.letter_types' } },
    'letterRequest/submitLetterRequest': {},
    'letterRequest/updateLetterRequest': {},
  },
);

/**
 * `reasons` starts as an object, not a list, so `reasons.length` is undefined until an answer has
 * been kept.
 */
export const resignationRequest = createAnswerReducer(
  { fetching: false, reasons: {} },
  {
    'resignationRequest/resignationReasonsLoad': { keep: { reasons: 'data.reasons' } },
    'resignationRequest/resignationRequestPost': {},
    'resignationRequest/ResignationRequestUpdate': {},
  },
);
