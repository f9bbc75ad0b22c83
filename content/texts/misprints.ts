/** What the sources misprint, each with the word that is meant. */
const MISPRINTS = new Map(
  `acccusations accusations, acknowledment acknowledgment, acquinted acquainted, adapated adapted,
  additonal additional, adultry adultery, afficted afflicted, affiction affliction,
  agreable agreeable, ahitophel Ahithophel, alloted allotted, annointed anointed, anoter another,
  appered appeared, aprocryphal apocryphal, aquainted acquainted, arippa Agrippa,
  assocication association, asssured assured, baalam Balaam, bathseheba Bathsheba,
  beliver believer, beseieging besieging, beseiged besieged, betwen between, brethen brethren,
  burnden burden, burried buried, caesrea Caesarea, captians captains, ceation creation,
  cermonial ceremonial, charchemish Carchemish, chedorlamer Chedorlaomer, chirst Christ,
  christain Christian, cilicica Cilicia, civilzation civilization, commited committed,
  commiting committing, condemnned condemned, conspicous conspicuous, convenant covenant,
  covernant covenant, crredited credited, criticial critical, deliah Delilah,
  disiples disciples, egyptain Egyptian, espistle epistle, ethiopans Ethiopians, eunchs eunuchs,
  everthing everything, execise exercise, expresssed expressed, exteremity extremity,
  ezekel Ezekiel, familes families, fequently frequently, foureen fourteen, fullfilled fulfilled,
  funadmental fundamental, futher further, granfather grandfather, histroy history,
  humilation humiliation, idenitfy identify, inficted inflicted, instument instrument,
  insturcting instructing, interecedes intercedes, invovled involved, isarael Israel,
  isreal Israel, jehoida Jehoiada, jehosaphat Jehoshaphat, jersalem Jerusalem,
  jersualem Jerusalem, julah Judah, justifed justified, kindgdom kingdom, kindgom kingdom,
  kindom kingdom, knowlege knowledge, knowning knowing, maahah Maachah,
  magnificient magnificent, mauscripts manuscripts, mediterraanean Mediterranean,
  meditterranean Mediterranean, mesopotamica Mesopotamia, micheal Michael, milion million,
  millenium millennium, mosiac Mosaic, naphali Naphtali, nebuchanezzar Nebuchadnezzar,
  neglet neglect, nieveh Nineveh, nothern northern, occuptaion occupation, occured occurred,
  occurence occurrence, occurences occurrences, opppose oppose, opression oppression,
  orginally originally, partriarchal patriarchal, patriach patriarch,
  patriachal patriarchal, patriachs patriarchs, patumos Patmos, peristed persisted,
  petititon petition, pharoah Pharaoh, posibly possibly, possiblity possibility,
  preceeding preceding, presevation preservation, priase praise, proably probably,
  probaly probably, promonotory promontory, propitation propitiation, prosperty property,
  prounounced pronounced, rainment raiment, recieved received, refered referred,
  refering referring, regins reigns, repleished replenished, reponded responded,
  reponse response, reponsibility responsibility, responsiblilities responsibilities,
  rightenousness righteousness, righteouness righteousness, rightousness righteousness,
  sacrifical sacrificial, sacrified sacrificed, salavation salvation, saluated saluted,
  sancturary sanctuary, seritude servitude, serius serious, serveral several,
  siezed seized, sigificance significance, soliders soldiers,
  sovereignity sovereignty, soveriegn sovereign, soverign sovereign, spirital spiritual,
  spirtual spiritual, spritual spiritual, strengh strength, sucession succession, sucide suicide,
  summonded summoned, surrouding surrounding, tetrach tetrarch,
  thankgiving thanksgiving, therfore therefore, treament treatment, trigris Tigris,
  uncleaness uncleanness, varations variations, willingess willingness, wordly worldly,
  zerubabel Zerubbabel`
    .split(/,\s+/u)
    .map((pair) => {
      const [printed = "", meant = ""] = pair.split(" ");
      return [printed, meant] as const;
    }),
);

const WORD = new RegExp(`\\b(?:${[...MISPRINTS.keys()].join("|")})\\b`, "giu");

export function mendMisprints(text: string): string {
  return text.replace(WORD, (word) => {
    const meant = MISPRINTS.get(word.toLowerCase()) ?? word;
    return /^\p{Lu}/u.test(word) ? meant.charAt(0).toUpperCase() + meant.slice(1) : meant;
  });
}
