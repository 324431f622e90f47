/**
 * Maps short keys to analytics event names; `as const` keeps their literal types.
 */
export const QuickActionsEvents = {
  SetSettings: 'Mobile_QuickActions_SetSettings',
  RequestClicked: 'Mobile_QuickActions_Request_Clicked',
  NewRequestClicked: 'Mobile_QuickActions_NewRequest_Clicked',
  EditClicked: 'Mobile_QuickActions_Edit_Clicked',
} as const;
