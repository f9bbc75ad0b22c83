import { type AuthoredJourney, stop } from "./types";

export const JOURNEYS_OF_THE_GOSPELS: readonly AuthoredJourney[] = [
  {
    title: "Joseph and Mary Flee to Egypt",
    subject: "Jesus",
    family: "jesus-gospels",
    passages: "Matt 2",
    note: "Warned in a dream, Joseph takes the child and his mother to Egypt until Herod is dead.",
    files: ["155a. Bethlehem to Egypt", "155b"],
    events: ["Joseph and Mary Flee to Egypt"],
    stops: [
      stop("Bethlehem", "Matt 2:1", {
        with: ["Mary", "Joseph.2"],
        via: "34.9 31.6, 34.5 31.48, 34.25 31.26, 33.8 31.05, 33.0 30.95, 32.3 30.8, 31.7 30.55",
      }),
      stop("Egypt", "Matt 2:14", {
        via: "31.7 30.55, 32.3 30.8, 33.0 30.95, 33.8 31.05, 34.25 31.26, 34.5 31.48, 34.7 31.75, 34.93 32.1, 35.02 32.45, 35.18 32.58",
      }),
      stop("Nazareth", "Matt 2:23"),
    ],
  },
  {
    title: "Jesus goes through Samaria",
    subject: "Jesus",
    family: "jesus-gospels",
    passages: "John 4",
    note: "On the way from Judea to Galilee, Jesus stays two days among the Samaritans.",
    files: ["162. Jesus to Samaria", "163", "164"],
    stops: [
      stop("Judea", "John 4:3", { via: "35.21 31.78, 35.24 31.93, 35.26 32.06" }),
      stop("Sychar", "John 4:5", { via: "35.3 32.46, 35.3 32.7" }),
      stop("Cana", "John 4:46"),
    ],
  },
  {
    title: "Jesus in Tyre and Sidon",
    subject: "Jesus",
    family: "jesus-gospels",
    passages: "Mark 7:24-8:27",
    note: "Jesus withdraws to the Gentile coast and returns by a wide arc through the Decapolis.",
    files: ["170a. Tyre_Sidon"],
    stops: [
      stop("Tyre", "Mark 7:24", { via: "35.28 33.35, 35.33 33.47" }),
      stop("Sidon", "Mark 7:31", { via: "35.6 33.35, 35.8 33.1, 35.85 32.8" }),
      stop("Decapolis", "Mark 7:31", { with: ["SimonPeter"], sails: true, via: "35.65 32.78" }),
      stop("Dalmanutha", "Mark 8:10", { sails: true }),
      stop("Bethsaida", "Mark 8:22", { via: "35.68 33.08" }),
      stop("CaesareaPhilippi", "Mark 8:27"),
    ],
  },
  {
    title: "Jesus goes up to Jerusalem",
    subject: "Jesus",
    family: "jesus-gospels",
    passages: "Mark 9:33-11:11",
    note: "Jesus leaves Galilee for the last time and goes up to the Passover by way of Jericho.",
    files: ["179. Last Journey to Jerusalem"],
    stops: [
      stop("Capernaum", "Mark 9:33", {
        with: ["SimonPeter"],
        via: "35.5 32.83, 35.55 32.7, 35.52 32.5, 35.61 32.42, 35.62 32.15, 35.62 31.88",
      }),
      stop("Jordan", "Mark 10:1"),
      stop("Jericho", "Mark 10:46", { via: "35.36 31.82" }),
      stop("Bethany", "Mark 11:1"),
      stop("MountOfOlives", "Mark 11:1"),
      stop("Jerusalem", "Mark 11:11"),
    ],
  },
];
