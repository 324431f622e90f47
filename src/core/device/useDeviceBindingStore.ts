import { create } from 'zustand';

export type BlockScope = 'blockAppUsage' | 'blockPunches';
export type BlockType =
  'pending_device' | 'device_used_by_another_employee' | 'create_registration_request';

export type DeviceBindingState = {
  showDeviceBindingSheet: boolean;
  blockScope: BlockScope | null;
  blockType: BlockType | null;
  /** The service refuses every request of this device. */
  requestBlocked: boolean;
  /** What isn't given becomes none: a closing sheet passes its scope and type again. */
  setDeviceBindingSheet: (sheet: {
    show: boolean;
    blockScope?: BlockScope | null;
    blockType?: BlockType | null;
  }) => void;
  setRequestBlocked: (requestBlocked: boolean) => void;
};

/** `liftDeviceBlock` resets it when the person has signed out. */
export const useDeviceBindingStore = create<DeviceBindingState>()((set) => ({
  showDeviceBindingSheet: false,
  blockScope: 'blockPunches',
  blockType: null,
  requestBlocked: false,
  setDeviceBindingSheet: ({ show, blockScope = null, blockType = null }) =>
    set({ showDeviceBindingSheet: show, blockScope, blockType }),
  setRequestBlocked: (requestBlocked) => set({ requestBlocked }),
}));
