// Where the glosses of a sense end and no rule tells: the last gloss, and how the definition begins.
// One line often serves several words, whose senses share a text.
const ENDS = `
mankind | a human being
from, out | from, out of
I indeed | = καί
to leave | motion away
on the one hand ... but on the other hand | a marker
sky | space above
blood | red
head | uppermost
hour | one-twelfth
day | according
God’s people | persons
status | honor as
persecution | trouble
secondly | second in
to blow | air in
to detest | to dislike
as a result | a marker
indeed | or frequently
gem | valuable
just as | a somewhat
apart from | a position
to go behind | to come/go
causing to be in a right relationship with | causing
to cause to be in a right relationship with | to cause
land | dry land
those of the same generation | people
on the other side of | a position
to respect | to attribute
a group of a thousand | Normally
adultery | sexual
to speak out about | to announce
before | a position before
to lead to | so influence
silver coin | silver
to find out about | to acquire
just as | in accordance
fig tree | fruit
offspring | successive
offspring | one’s immediate
knowledge about | possessing
as follows | referring
rooster, cock | male
in the presence of | a position
to accompany | to come/go
three times | three occurrences
pigeon | Asiatic
extreme immorality | behavior
there too | contraction
everywhere, anywhere, all over | all
Adam | ancestor
Eve | ancestor
Cephas | meaning
Didymus | meaning
Dorcas | meaning
Jordan River | river
Arabia | probably
Zion | Mount Zion,
Silvanus | generally
Joseph | persons
Caesarea Philippi | Caesarea
beginning | initiation
severe suffering | severe pain
wisdom | the capacity
decay | to rot or
disobedience | unwillingness
tongue | organ
deep desire | to long
lion | largest
have as a consequence | a marker
to say nothing about | to keep
herd | collective
in Hebrew | in Hebrew
earnest concern | having
the future | unlimited
night | darkness
tree | large
to be away from home on a journey | to journey
family line | persons
up to | the extent
clay | moistened
linen cloth | linen
type | kind
affection for a fellow believer | affection
vulture | generic
to curse | to invoke
revelation | to cause something
to have to do | to be something
to call to a task | to urgently
to bring about | to cause a state
to come to exist | to come
to go to see | to go
examination, testing | to try
reconciliation | to reestablish
to put to shame | to cause
to come to an end | to come
to come to an end | to cease
to come to accept | to change
to come to believe | to come
to come to dwell | to come
to continue to follow | to continue
to continue to believe | to hold
to continue to be on | to continue
to continue to apply oneself to | to continue
to continue to exist | to continue
to continue to the end | to continue
to give a special place of honor to | (an idiom
to come to realize | to learn
to draw to a close | to extend
to run a ship onto a beach | the movement
to place a burden on the backs of | (an idiom
to have a part of together with others | to share
joint imitator | one who
to have a boat filling rapidly with water | (a technical
to bring to an end | to cause
to give to eat | to cause
to do something without letting the public know | (an idiom
physical nature of people | human nature
to come to be present | to come
to confess | to acknowledge
below | to extension
as an exception | a marker
his own people | persons
legal action | legal
construction | the construction
dancing | patterned
those of the circumcision | or those
well | deep
to wander about | to move
side of the body | either
to precede | to come/go
mustard plant | mustard
scorpion | terrestrial
specialized knowledge, skill | knowledge
compassion | experiencing
elementary concepts | basic
to become pregnant | In many
reason for condemning | guilt
being mobbed | violent
locust | six-legged
pagan | a non-Jew
birth | coming
seven times | seven
to wish | to desire something
stature | height as
throne | position
thong | leather
little dog | relatively
disease | a state
fight | serious
portion | part
to be in a place during the winter | to experience
change | a generic
gold ornaments | object
simple truth | elementary
recklessness | behavior
acquaintance | possessing
exclusively | a matter
strength | exceptional
steep slope | steep slope
insult | speaking
toil | hard
shackle | metal
apparel | clothing as
moth | smallish
leg | limb
manner of life | manner
sorcery | the use
bronze money | coins
knee | central
preparation for burial | preparation
support | making
desires of the body | desire
great men | persons
scheming | crafty
lamenting | ritualized
people of the empire | the Roman
fiery red | fiery
household furnishings | objects
to live indulgently | to indulge
sigh | groaning
hyssop | small
palm tree | flowering
stormy weather | stormy
light green | light
abundance | economic
reflection | shining
dart | thin
mire | watery
He who is evil | (a title
the Supreme One | (a title
utterance | lips
yet | particle
you | referent
branch | either
captive | usually
flute | musical
tawny owl | exact
thorn | small
the Almighty | (a title
the departure (of Israel from Egypt) | motion
the Syrtis | two
a drink | liquids
briefly | pertaining
briefly | ἐν
the first time | first
a very long time | possibly
hail | frozen
ice | frozen
twice | two
seeing | seeing
to cause the mind to be closed | (a figurative
`;

const PATTERNS = ENDS.trim()
  .split("\n")
  .map((line) => {
    const [gloss, definition] = line.replace(/[()]/gu, "\\$&").split(" | ");
    return new RegExp(`(?:^|, )${gloss}(?= ${definition})`, "u");
  });

/** How long the glosses at the beginning of the text are; null for a text that is not listed. */
export function findListedEnd(text: string): number | null {
  for (const pattern of PATTERNS) {
    const match = pattern.exec(text);
    if (match !== null) return match.index + match[0].length;
  }
  return null;
}
