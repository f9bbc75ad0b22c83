import { useStore } from "zustand";
import {
  type DiscoverPreference,
  discoverPreference$,
  discoverShuffleCounter$,
  discoverVisualsOnly$,
} from "./model/preferences";

export function useDiscoverPreference(): DiscoverPreference {
  return useStore(discoverPreference$);
}

export function useDiscoverVisualsOnly(): boolean {
  return useStore(discoverVisualsOnly$);
}

export function useDiscoverShuffleCounter(): number {
  return useStore(discoverShuffleCounter$);
}
