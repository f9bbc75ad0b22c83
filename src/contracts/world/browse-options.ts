export const WORLD_DEFAULT_BROWSE_CATEGORIES = [
  { value: "place", label: "Places" },
  { value: "person", label: "People" },
  { value: "event", label: "Events" },
] as const;

export const WORLD_DEFAULT_BROWSE_MAP_FILTERS = [
  { value: "all", label: "All" },
  { value: "location", label: "Locations" },
  { value: "path", label: "Paths" },
] as const;
