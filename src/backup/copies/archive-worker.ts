import { serveLongWork } from "../../platform/system/beside";
import { readArchivePieces } from "../model/archive-pieces";

serveLongWork(readArchivePieces);
