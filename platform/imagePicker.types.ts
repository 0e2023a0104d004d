/** What a pick may ask for; the names are the system picker's own. */
export type ImagePickOptions = {
  mediaTypes: ('images' | 'videos')[];
  /** 0 to 1: how much of a photo's detail is kept. */
  quality?: number;
  /** "compatible": the system hands a photo over in its most widely readable form. */
  preferredAssetRepresentationMode?: 'automatic' | 'compatible' | 'current';
  allowsEditing?: boolean;
  aspect?: [number, number];
  allowsMultipleSelection?: boolean;
  selectionLimit?: number;
};

export type PickedAsset = { uri: string; fileName?: string; mimeType?: string; fileSize?: number };
