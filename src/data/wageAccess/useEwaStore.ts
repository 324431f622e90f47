import { createPersonalStore } from '@/core/session/createPersonalStore';

type EwaState = {
  /** A request for wages waits for its code. */
  verifyEwaFromSubmission: boolean;
  /** The activation of wage access waits for its code. */
  verifyEwaFromAbsher: boolean;
  ewaPayloadInfo: { requestId?: number | string };
  setVerifyEwaFromSubmission: (isAwaited: boolean) => void;
  setVerifyEwaFromAbsher: (isAwaited: boolean) => void;
  setEwaPayloadInfo: (ewaPayloadInfo: EwaState['ewaPayloadInfo']) => void;
};

/** What the next code is for: one thing, so an earlier verification that was left open ends. */
export const useEwaStore = createPersonalStore<EwaState>((set) => ({
  verifyEwaFromSubmission: false,
  verifyEwaFromAbsher: false,
  ewaPayloadInfo: {},
  setVerifyEwaFromSubmission: (verifyEwaFromSubmission) =>
    set({
      verifyEwaFromSubmission,
      ...(verifyEwaFromSubmission && { verifyEwaFromAbsher: false }),
    }),
  setVerifyEwaFromAbsher: (verifyEwaFromAbsher) =>
    set({ verifyEwaFromAbsher, ...(verifyEwaFromAbsher && { verifyEwaFromSubmission: false }) }),
  setEwaPayloadInfo: (ewaPayloadInfo) => set({ ewaPayloadInfo }),
}));
