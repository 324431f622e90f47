import { create } from 'zustand';

export type BlockScope = 'blockAppUsage' | 'blockPunches';
export type BlockType =
  'pending_device' | 'device_used_by_another_employee' | 'create_registration_request';

export type DeviceBindingState = {
  showDeviceBindingSheet: boolean;
  blockScope: BlockScope | null;
  blockType: BlockType | null;
  /** The service rejects every request from this device. */
  requestBlocked: boolean;
  /**
   * A missing `blockScope` or `blockType` is set to null, so pass them again when closing the
   * sheet.
   */
  setDeviceBindingSheet: (sheet: {
    show: boolean;
    blockScope?: BlockScope | null;
    blockType?: BlockType | null;
  }) => void;
  setRequestBlocked: (requestBlocked: boolean) => void;
};

/** Reset by `forgetWithScreens` when the person signs out. */
export const useDeviceBindingStore = create<DeviceBindingState>()((set) => ({
  showDeviceBindingSheet: false,
  blockScope: 'blockPunches',
  blockType: null,
  requestBlocked: false,
  setDeviceBindingSheet: ({ show, blockScope = null, blockType = null }) =>
    set({ showDeviceBindingSheet: show, blockScope, blockType }),
  setRequestBlocked: (requestBlocked) => set({ requestBlocked }),
}));
