import { mountApp } from "../platform/mount";
import { keepAppOffline } from "../platform/offline/register";

if (await keepAppOffline(import.meta.env.DEV)) mountApp(<p>Selvandrine</p>);
