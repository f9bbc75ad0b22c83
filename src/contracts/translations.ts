export * from "./translation-messages";
export * from "./translation-policy";
