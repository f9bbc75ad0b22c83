/** What a kind of journal item allows. The flags describe; nothing branches on them. */
export interface ItemCapabilities {
  readonly foldable: boolean;
  readonly keepable: boolean;
  readonly anchorRequired: boolean;
  readonly answerable: boolean;
  readonly widgetEligible: boolean;
  readonly collectable: boolean;
}

export const PRAYER_CAPABILITIES: ItemCapabilities = {
  foldable: false,
  keepable: true,
  anchorRequired: false,
  answerable: true,
  widgetEligible: true,
  collectable: false,
};

export const ANNOTATION_CAPABILITIES: ItemCapabilities = {
  foldable: true,
  keepable: false,
  anchorRequired: true,
  answerable: false,
  widgetEligible: false,
  collectable: false,
};
