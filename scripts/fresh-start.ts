import { vi } from "vitest";

// Before each test file: it shares a process with others, and still has modules of its own.
vi.resetModules();
vi.useRealTimers();
vi.unstubAllEnvs();
vi.unstubAllGlobals();
