export type PickedFile = {
  name: string;
  /** MIME type; empty when the system reports none. */
  type: string;
  /** In bytes. */
  size: number;
  /** Local address, for previews. */
  uri: string;
  /** Content as "data:<type>;base64,<text>". */
  data: string;
  width?: number;
  height?: number;
};

export type PhotoOptions = {
  /** 0 to 1: how much of a photograph survives its compression. */
  quality?: number;
  /** Scales a larger photograph down until it fits. */
  fitInto?: { width: number; height: number };
};

/** Every picker answers one file, or none when the person cancels or refuses the permission. */
export type Pickers = {
  /** Fails with `CameraBlocked` when the system doesn't even ask the person any more. */
  takePhoto: (options?: Pick<PhotoOptions, 'quality'>) => Promise<PickedFile[]>;
  pickPhotos: (options?: PhotoOptions) => Promise<PickedFile[]>;
  pickDocuments: (options?: { types?: readonly string[] }) => Promise<PickedFile[]>;
};
