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

export type PickOptions = {
  /** Told the names as soon as something is chosen: reading it may take a while. */
  onChosen?: (names: readonly string[]) => void;
  /** Scales a larger photograph down until it fits; by itself to where small print can be read. */
  fitInto?: { width: number; height: number };
};

/** Every picker answers one file, or none when the person cancels or refuses the permission. */
export type Pickers = {
  /** Fails with `CameraBlocked` when the system doesn't even ask the person any more. */
  takePhoto: (options?: PickOptions) => Promise<PickedFile[]>;
  pickPhotos: (options?: PickOptions) => Promise<PickedFile[]>;
  pickDocuments: (options?: PickOptions & { types?: readonly string[] }) => Promise<PickedFile[]>;
};
