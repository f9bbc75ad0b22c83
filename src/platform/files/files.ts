import { createServiceSlot } from "../service";
import type { FileSystem } from "./types";

export const fileSystem = createServiceSlot<FileSystem>("file");

export const DOCUMENT_DIRECTORY = "file:///documents";
export const CACHE_DIRECTORY = "file:///cache";
