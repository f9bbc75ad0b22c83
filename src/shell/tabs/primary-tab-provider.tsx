import { createContext, type ReactNode, useCallback, useContext, useState } from "react";
import { useScreenFocusEffect } from "../../platform/router/hooks";
import { useNavigationHandle } from "../../platform/router/tab-jump";
import { markAppNavigationTrace } from "../telemetry/navigation-telemetry";
import {
  createPrimaryTabNavigationBridge,
  type PrimaryTabNavigationBridge,
} from "./primary-tab-bridge";
import type { PrimaryTabKey } from "./primary-tabs";

const BridgeContext = createContext<PrimaryTabNavigationBridge | null>(null);

/** Mounted once, around all screens. */
export function PrimaryTabNavigationBridgeProvider({
  children,
}: {
  readonly children: ReactNode;
}): ReactNode {
  const [bridge] = useState(createPrimaryTabNavigationBridge);
  return <BridgeContext value={bridge}>{children}</BridgeContext>;
}

export function usePrimaryTabNavigationBridge(): PrimaryTabNavigationBridge | null {
  return useContext(BridgeContext);
}

/** For the screens of the tabs. */
export function useRegisterPrimaryTabNavigation(activeTab: PrimaryTabKey | null): void {
  const bridge = usePrimaryTabNavigationBridge();
  const navigation = useNavigationHandle();
  useScreenFocusEffect(
    useCallback(() => {
      if (!bridge || !activeTab) return;
      markAppNavigationTrace("tab-focus", { activeTab });
      return bridge.register(navigation, activeTab);
    }, [bridge, navigation, activeTab]),
  );
}
