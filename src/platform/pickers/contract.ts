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
  /**
   * Called with the file names as soon as they are chosen, because reading the files may take a
   * while.
   */
  onChosen?: (names: readonly string[]) => void;
  /** Larger photographs are scaled down to this size. The default keeps small print readable. */
  fitInto?: { width: number; height: number };
};

/** Every picker returns one file, or none when the person cancels or refuses the permission. */
export type Pickers = {
  /** Fails with `CameraBlocked` when the system no longer asks for the permission. */
  takePhoto: (options?: PickOptions) => Promise<PickedFile[]>;
  pickPhotos: (options?: PickOptions) => Promise<PickedFile[]>;
  pickDocuments: (options?: PickOptions & { types?: readonly string[] }) => Promise<PickedFile[]>;
};
