export type PickedFile = {
  name: string;
  /** MIME type; empty when the system reports none. */
  type: string;
  size: number;
  /** Local address, for previews. */
  uri: string;
  /** Content as "data:<type>;base64,<text>". */
  data: string;
  width?: number;
  height?: number;
};

export type PhotoOptions = { allowsMultiple?: boolean; quality?: number; limit?: number };
export type DocumentOptions = { types?: readonly string[]; allowsMultiple?: boolean };

/** Every picker answers an empty list when the person cancels. */
export type Pickers = {
  takePhoto: (options?: PhotoOptions) => Promise<PickedFile[]>;
  pickPhotos: (options?: PhotoOptions) => Promise<PickedFile[]>;
  pickDocuments: (options?: DocumentOptions) => Promise<PickedFile[]>;
};
