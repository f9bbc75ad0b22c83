import { useStore } from "zustand";
import {
  type DiscoverPreference,
  discoverPreference$,
  discoverVisualsOnly$,
} from "./model/preferences";

export function useDiscoverPreference(): DiscoverPreference {
  return useStore(discoverPreference$);
}

export function useDiscoverVisualsOnly(): boolean {
  return useStore(discoverVisualsOnly$);
}
