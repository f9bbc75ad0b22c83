const VISITOR = "One of three men from Corinth whose visit refreshed Paul.";
const ONE_OF_FIVE =
  "One of five men in Rome whom Paul greets together with the believers around them.";
const WITH_PAUL = "A believer who was with Paul in Rome and sent greetings to Timothy.";
const TWO_WOMEN = "One of two women in Rome who worked hard for the Lord.";

/** People named in the letters of Paul and John, by id without "person:". */
export const NAMED_IN_LETTERS: Readonly<Record<string, string>> = {
  Achaicus: VISITOR,
  Alexander:
    "A man who made shipwreck of his faith. A coppersmith of this name did Paul much harm.",
  Andronicus:
    "A fellow Jew whom Paul greets in Rome beside Junia. They had been in prison with him.",
  Apelles: "A man in Rome whose faith in Christ had stood the test.",
  Aristobulus: "A man in Rome. Paul greets the believers of his household.",
  Asyncritus: ONE_OF_FIVE,
  Chloe: "A woman whose people told Paul of the quarrels in Corinth.",
  Claudia: WITH_PAUL,
  Crescens: "A companion of Paul who had gone to Galatia.",
  "Demetrius.2": "A man of whom everyone speaks well, as the Third Epistle of John says.",
  Eubulus: WITH_PAUL,
  Fortunatus: VISITOR,
  Gaius: "The man in Corinth who was Paul’s host. Paul had baptized him.",
  Hermas: ONE_OF_FIVE,
  Hermes: ONE_OF_FIVE,
  Herodion: "A fellow Jew whom Paul greets in Rome.",
  Jambres: "One of the two men who, as Paul recalls, opposed Moses.",
  Julia: "A woman in Rome whom Paul greets beside Philologus.",
  Linus: WITH_PAUL,
  Nereus: "A man in Rome whom Paul greets together with his sister.",
  Nympha: "A believer near Colossae in whose house a church met.",
  Olympas: "A believer in Rome whom Paul greets.",
  Patrobas: ONE_OF_FIVE,
  Persis: "A dear friend of Paul in Rome, who had worked hard for the Lord.",
  Philetus: "A teacher who said that the resurrection had already happened.",
  Philologus: "A man in Rome whom Paul greets beside Julia.",
  Phlegon: ONE_OF_FIVE,
  Quartus: "A believer in Corinth who sends greetings to Rome.",
  "Rufus.2": "A believer in Rome whose mother had been a mother to Paul, too.",
  Stachys: "A dear friend of Paul in Rome.",
  Tertius: "The man who wrote down Paul’s letter to the Romans.",
  Tryphena: TWO_WOMEN,
  Tryphosa: TWO_WOMEN,
  Urbane: "A fellow worker of Paul in Rome.",
};
