// What a word means where the dictionaries' own words are false or strange to a reader of the Bible at
// hand: "clan" is no "genus". Each line has the word's number (with the letter of its homonym where no
// sense of it is listed), the dictionary's label, and ours. A definition of ours may follow a bar.
const LINES = `
H1 ancestry > family, father’s house
H1 founder > father, founder
H1 grandfather, ancestor > father, ancestor, forefather
H14 to accept, to want to have something to do with > to be willing, to yield, to accept
H68 stone (as an object) > stone
H120 human, humankind, human being(s) > man, human being, mankind
H176 (be it X) or (Y) > or, whether
H176 (either X) or (Y) > or, either … or
H178 spirit of the dead > medium, spirit of the dead
H182 because > because of, for the sake of
H251 one ... each other > brother, another, one another
H259 the first, the one (... the other) > first, the one, the other
H369 nothing > there is no, not, without, nothing
H389 nothing but, abundantly, utterly > surely, nothing but, utterly
H398 to use up > to eat, to enjoy, to use up
H398 to bear the consequences > to eat (the fruit of what one does), to bear the consequences
H402 prey > prey
H413 to > to, toward, into
H430 god (of someone), God (of someone) > God, god (of a person or people)
H430 heavenly beings > gods, heavenly beings
H518a if > if, when, whether, or
H518b if, except > but, except, unless, only
H519 female slave > maidservant, female slave
H554 dappled > strong, dappled
H575 when? > how long?, when?
H582 human being, mortal > man, mortal, human being
H606 human, humankind, human being(s) > man, human being, mankind
H622 to return, to rejoin (one’s ancestors), to die > to be gathered (to one’s people), to die
H631 to vow, to take a vow > to bind oneself, to vow
H713 reddish-purple > purple, reddish-purple
H834 that > as, just as, when, that
H835 happiness, blessedness > blessed, happy
H842 sacred pole > Asherah pole, sacred pole
H868 gift > wages, hire
H935 to have sex, to have intercourse > to go in to, to sleep with, to have sex
H935 to be old > to be advanced (in years), to be old
H935 to put on trial > to bring into judgment
H935 to be besieged > to be besieged
H943 to wander to and fro > to be in confusion, to wander to and fro
H977 warrior, soldier > chosen man, warrior
H977 to be preferred > to be more desirable, to be preferred
H1121 at the age of ... > years old
H1121 inhabitants of, originating from > son (of a place), people, inhabitant
H1121 part > son, one of a group
H1121 one who is ..., one that is ... > son (“son of”: one who is …)
H1121 one that is ... > son (“son of”: one that is …)
H1129 to receive a family > to build (a family), to have children
H1157 access > behind, around, through
H1167 with, involved in > owner, one given to (something)
H1197 to rage > to burn, to rage
H1277 fat > fat, well-fed
H1320 mortal living creature > flesh, living creature, mankind
H1323 age > daughter (“daughter of ninety years”: ninety years old)
H1348 rising, swelling > rising, swelling, pride
H1361 to have an elevated mind > to be proud, to be haughty
H1368 great one > mighty man, warrior, hero
H1369 achievements, mighty deeds, powerful deeds > might, mighty deeds
H1397 human being, person > man, human being, person
H1430 shock > stack, shock of grain
H1431 to make great, to promote > to exalt, to make great
H1431 to extol > to magnify, to extol
H1459 midst, interior, inside > midst, inside
H1486 allotment, portion > lot, allotment
H1486 decision > lot, decision by lot
H1540 to take captive > to carry into exile, to take captive
H1556 to take away (a condition) > to roll away, to remove
H1576 actions > deed, benefit, recompense
H1589 to keep (someone) uninformed > to deceive, to keep (someone) uninformed
H1616 alien, sojourner, stranger > foreigner, stranger, sojourner
H1768 that > that, who, which, of
H1817 weak-willed person > door, person who gives way | a girl who would open to whoever comes
H1820 to perish, to be no more > to be destroyed, to perish, to be no more
H1870 direction > way, direction, toward
H1897 to mutter, to speak > to utter, to mutter, to plot
H1931 he, she, it > he, she, it, that
H1932 he, she, it > he, she, it, that
H1935 glory > splendor, majesty, glory
H1961 to be > to be, to become, to come, to happen
H1980 to act, to behave > to walk, to live, to behave, to act
H1980 to live > to go, to walk (the way of one’s life)
H1980 to lose courage > to turn (to water), to lose courage
H1980 traveller, vagabond > robber, vagabond
H1992 them > they, those, them
H2005 look! > behold, look, if
H2006a if > if, whether
H2006b therefore > therefore
H2009 behold > behold, look, see, here
H2015 to change > to turn, to change
H2015 to come upon > to come upon, to overtake
H2040 to be in ruins > to be broken down, to be in ruins
H2040 to cross a boundary, to trespass > to break through, to trespass
H2086 presumptuous, insolent > arrogant, presumptuous, insolent
H2087 presumption, insolence > pride, presumption, insolence
H2098 this > this, who, which
H2100 someone suffering from gonorrhea, menstruating woman > one who has a discharge
H2219 to disperse > to scatter, to disperse
H2236 to scatter, to sprinkle > to splatter, to sprinkle, to scatter
H2256 area, land, district > portion, region, land
H2287 to hold a festival, to hold a feast > to celebrate, to hold a feast
H2346 person with inner strength > wall, person who stands firm
H2370 to receive as a vision, to have a vision > to see, to have a vision
H2372 to look at > to see, to behold, to look at
H2372 to receive as a vision, to have a vision > to see, to have a vision
H2388 to make obstinate > to harden, to make obstinate
H2399 guilt > sin, guilt
H2400 sinful > sinful, sinner
H2426 town > wall, rampart, town
H2428 substance > valor, strength, ability, worth
H2470 to cause grief > to make sick, to grieve
H2508 lot, destiny, reward > lot, destiny, reward
H2513 portion > field, plot, portion
H2530 to desire, to want to have > to covet, to desire
H2532 value, preciousness, quality > precious, pleasant, valuable
H2587 generous, merciful > gracious, merciful
H2617 loyalty, faithfulness, devotion > loving devotion, kindness, loyalty, faithfulness
H2623 loyal person, faithful person, godly person > saint, godly person, faithful person
H2654 to be pleased, to desire > to delight, to be pleased, to desire
H2658 to examine, to explore > to spy out, to explore
H2659 to be ashamed > to be confounded, to be ashamed
H2671 affliction, suffering > arrow, wound
H2706 law, decree > statute, law, decree
H2708 law, decree > statute, law, decree
H2719 war > sword, war
H2734 to be kindled > to burn, to be kindled
H2740 anger > fierceness, burning anger
H2763 to destroy, to kill, to exterminate, to wipe out > to devote to destruction, to destroy, to wipe out
H2763 to proscribe, to kill, to exterminate, to destroy > to devote to destruction, to destroy, to kill
H2781 taunt, insult, blasphemy, insolence > reproach, scorn, taunt, insult
H2784 bondage, oppression, hardship, suffering > bonds, chains, bondage
H2790 to destroy > to plow
H2799 engraving (on stone), carving (on wood) > carving (on wood), engraving (on stone)
H2803 to try > to plan, to intend, to be about to
H2808 reasoning > explanation, reasoning
H2830 amber > amber, glowing metal
H2865 to fear, to be afraid, to be discouraged > to be dismayed, to be discouraged, to be afraid
H3027 by, through > hand, by, through
H3027 hand (as metonym), person > hand, person
H3027 in possession > hand, possession
H3027 side, vicinity > hand, side, vicinity
H3027 hand, impactful involvement > hand, act of power or violence
H3027 to hold, to carry, to have (in one’s luggage) > hand (that holds or carries something)
H3027 to stretch out (one’s) hand (to punish) > hand (stretched out to punish) | said of a deity who is about to punish
H3027 help, service > hand, side, help
H3045 to acknowledge > to know, to acknowledge
H3045 to be intimate (with someone) > to know, to be intimate (with someone)
H3045 to experience, to undergo > to know, to experience, to undergo
H3045 to know how, to be skillful at > to know, to know how, to be skillful at
H3045 to single out > to know, to choose, to single out
H3117 always, all the time, continually > all the days, always
H3117 having lived long > day (“full of days”: having lived long)
H3117 to live long > day (“full of days”: having lived long)
H3198 to correct, to punish > to rebuke, to correct, to punish
H3205 to bear > to bear, to give birth
H3220 the Nile River > sea, river, the Nile
H3276 to be of value, to profit > to benefit, to profit, to be of value
H3289 adviser > counselor, adviser
H3318 to help escape > to bring out, to free
H3318 to lose heart > to sink, to fail | said of the heart of someone who loses courage
H3407 (tent) cover, (tent) cloth > curtain, tent cloth
H3423 to dispossess, to make poor > to drive out, to dispossess, to make poor
H3426 there > there is, there are
H3427 to be enthroned > to sit on a throne, to be enthroned
H3427 to continue > to sit still, to pass, to continue
H3477 “straight way” > right, straight (“the straight way”)
H3508 appendage of the liver, fat on the liver > lobe (of the liver)
H3513 to behave stubbornly > to harden, to behave stubbornly
H3513 to make dull > to make heavy, to make dull
H3518 to be extinguished > to be quenched, to go out
H3519 honor, power, dignity > glory, honor, dignity, power
H3519 presence of God > glory, presence of God
H3526 Fuller’s Field > launderer (in “Launderer’s Field”)
H3541 thus > thus, so, this is what
H3559 to be in place > to be established, to be firm
H3588a for > for, because, that, when, if
H3588b that if, except > but, except, unless, only
H3588c for as that, since > for, because, since
H3605 all > all, every, whole, any
H3606 all > all, every, any
H3615 to spend (one’s) days, to live (one’s) life > to end, to spend (one’s days)
H3648 to be kindled > to be stirred, to yearn
H3658 small lyre, lute > harp, small lyre
H3678 rule, reign, authority > throne, rule, reign, authority
H3680 to forgive > to cover, to shield, to forgive
H3722 to forgive > to atone for, to forgive
H3766 to kneel > to bow, to kneel
H3772 to destroy, to kill, to exterminate > to cut off, to destroy, to kill
H3772 to end > to cut off, to end
H3782 to fail > to stumble, to fail
H3833 lion > lioness, lion
H3863 if > if only, if
H3864 Lybian > Libyan
H3887 insolent person > mocker, scoffer
H3947 to marry > to take as wife, to marry
H3966 much > very, greatly, much, might
H4103 consternation > confusion, turmoil, panic
H4127 to lose courage > to melt, to lose courage
H4131 to shake (inwardly), to waver > to be shaken, to waver
H4135 to (re)commit oneself (to following God) > to circumcise (the heart), to commit oneself
H4135 to cause to be circumcised > to cut off
H4138 family circle > kindred, birth, native land
H4148 teaching, instruction, correction, warning, punishment > discipline, instruction, correction, warning
H4150 Tent of Meeting > meeting (in “Tent of Meeting”)
H4161 emergence, export, declaration, sprouting > going out, coming forth, utterance | what goes out: a command, a word, or the morning and the evening
H4170 trap > snare, trap
H4229 to wipe away, to forgive > to blot out, to wipe away, to forgive
H4237 window > window
H4264 group, company, army > camp, army, company
H4289 firepan > censer, firepan, tray
H4294 punishment, oppression > rod, oppression
H4330 pressure > churning, pressing, twisting
H4334 the Tableland, Mishor > plateau, tableland
H4376 to surrender > to sell, to hand over
H4376 to sell oneself (to an activity), to engage oneself consciously > to sell oneself (to evil), to give oneself up to it
H4383 obstacle > stumbling block, obstacle
H4390 to be engaged > to be filled, to be full
H4390 to be fully behind someone > to follow fully, to be wholehearted
H4407 millo > Millo, supporting terrace
H4421 warrior > war (“man of war”: a warrior)
H4480a from > from, out of, of, than
H4484 mina > mina, mene
H4513 to keep, to restrain to withhold (something or someone from doing something) > to keep, to restrain, to withhold | action by which humans or deities keep (other) humans or objects from doing something
H4522 conscripted laborers > forced labor, forced laborers
H4539 screen, covering > curtain, screen, covering
H4549 to lose heart > to melt, to lose heart
H4570 conduct > path, way, conduct
H4605 upwards (in years) > upward, older (in years)
H4609 song of ascent > ascent (“song of ascents”)
H4616 because > so that, in order to, for the sake of
H4656 horrible idol > horrible idol
H4672 to happen, to take place > to be found, to happen
H4672 to find courage > to find (the heart, the courage)
H4751 in distress, desperate > bitter, in distress
H4916 undertaking > undertaking
H4940 genus, kind (of animals), clan, family > clan, family, kind
H4941 judgment, trial, lawsuit, verdict, sentence > judgment, trial, lawsuit, verdict
H4941 law, rules > ordinance, law, rule, judgment
H4947 lintel > lintel, top of a doorframe
H5002 declaration, utterance > declares, declaration
H5006 to reject, to have contempt for > to despise, to reject
H5048 before > before, opposite, in front of
H5060 to have sex > to touch, to lie with
H5061 diseased spot, sore > infection, sore, diseased spot, mildew
H5064 to cause (someone) to die a violent death > to deliver (to the sword), to pour out
H5065 to > to collect (money), to exact
H5110 to sympathize > to mourn, to show sympathy
H5148 to sustain, to supply > to guide, to lead, to sustain
H5159 heritage, one’s own people > inheritance, heritage, one’s own people
H5162 to regret, to change (one’s) mind (about something) > to relent, to regret, to change (one’s) mind
H5162 to satisfy oneself, to get satisfaction > to have compassion, to be consoled, to get satisfaction
H5181 to strike > to press down, to strike
H5207 soothing > pleasing, soothing
H5221 to punish > to strike, to punish
H5221 (one’s) heart is filled with remorse > to strike (“his heart struck him”: his conscience)
H5307 to desert > to defect, to desert
H5307 to happen > to fall upon, to happen
H5307 to lie down > to fall (on one’s face), to lie down
H5307 to look angry > to fall (said of a downcast face), to look angry
H5308 to lie down > to fall down, to lie down
H5310 to break, to crush, to smash, to dash to pieces > to shatter, to smash, to break
H5315 life, life principle, soul, self, greed, craving > soul, life, self
H5315 “a soul”, a person, someone > person, someone, soul
H5375 to count on, to be intent on, to desire > to lift up (the soul), to long for
H5375 to receive, to get, to undergo > to bear, to receive, to get, to undergo
H5375 to shout > to lift up (the voice), to shout
H5375 to utter, to pronounce > to lift up (the voice), to take up, to utter
H5375 to release from prison > to lift up (the head), to bring up from prison | to have a prisoner brought up before the king, who decides what becomes of him
H5381 to catch up with (= happen) > to overtake, to happen
H5397 living creature, living soul > breath, living creature
H5414 to give > to give, to put, to set, to let
H5424 skin infection > scaly outbreak, skin infection
H5457 to bow down > to worship, to bow down
H5542 sela > Selah
H5608 to keep a close watch > to count, to keep a close watch
H5704 until > until, to
H5704 very much, extremely > very much, utterly
H5750 still > still, again, more, longer
H5774 to vanish > to fly away, to vanish
H5782 to come into action > to awake, to rouse oneself
H5849 to bless > to crown, to bless
H5869 Spring Gate > Fountain Gate, Spring Gate
H5892 district, citadel > city, citadel, district
H5892 town > city, town
H5921a upon > on, upon, over, against, about
H5921b as > for, because (“for this reason”)
H5922 since > on, over, to, against, about
H5927 to appear > to come up, to appear
H5973b from with > from, away from
H5978 with me > with, beside
H6049 to practice soothsaying, to practice divination, to tell fortunes, to tell the future > to practice sorcery, to tell the future
H6086 (piece of) wood, lumber > wood, piece of wood, lumber
H6087 to form, to fashion, to create > to shape, to make an image
H6099 numerous > mighty, powerful, numerous
H6102 lazy person, sluggard > slacker, lazy person
H6154 woven or knitted material > knit material
H6172 to have intercourse, to have sex > nakedness, sexual relations
H6213 to prepare > to prepare, to offer
H6213 to cause to happen, to bring about > to do, to carry out, to bring about
H6213 to happen > to be done, to happen
H6258 therefore, now then, and now, so then, so, so now > now, now then, so, therefore
H6310 words > mouth, word, command
H6315 a breeze starts blowing at the end of the day > to breathe (“when the day breathes”: the evening breeze)
H6341 trap > snare, trap
H6342 to be terrified, to be in awe of, to dread > to be afraid, to dread
H6432 Cherethite > Pelethite
H6435 lest > lest, or else, so that … not
H6437 in all (one’s) activities > to turn (wherever one turns: in all one does)
H6440 face, before > face, before, presence, surface
H6446 robe with sleeves > robe of many colors, robe with sleeves
H6455 to be lamed > lame
H6491 to make see > to open (the eyes)
H6491 to look > to open (the eyes), to look
H6605 to be generous > to open (the hand), to be generous
H6605 to enable (someone) to hear > to open (the ears), to enable to hear
H6605 to enable (someone) to have children > to open (the womb), to give children
H6634 to will > to wish, to please, to want
H6680 to prepare to die > to put in order (one’s house), to prepare to die
H6697 (God as a) Rock > Rock (a title of God)
H6728 wild animals > desert creatures, wild animals
H6743 to be successful > to prosper, to succeed
H6770 to long for > to thirst for, to long for
H6845 to store up (times), to set (times), to preserve (times) > to store up, to reserve
H6862 adversary > enemy, foe, adversary
H6879 to suffer from a skin disease, to be affected by mildew > to be leprous, to have a skin disease
H6884 true > refined, flawless, true
H6887 adversary > enemy, adversary
H6903 before > because, before, just as
H6918 angel > holy one, angel
H6922 angel > holy one, angel
H6925 authorizer of > before, from | in the presence of someone, or by his order
H6949 to be blunt?, to be numb > to be blunt, to be set on edge
H6958 to expel (its people because of their sin) > to vomit out, to expel
H6963 words > voice, words
H6965 adversary > one who rises against (someone), enemy
H6965 to fulfill > to fulfill, to establish, to confirm
H6965 to oblige > to establish, to oblige
H6996 lesser, low > least, small
H6996 lesser, low, insignificant > least, small, insignificant
H7101 chief, leader > commander, ruler, leader
H7121 to cry out > to call, to cry out
H7121 to name > to call, to name
H7126 to bring near > to present, to offer, to bring near
H7151 town > city, town
H7185 to be stubborn, to be stiff-necked > to stiffen (the neck), to be stubborn
H7185 to suffer > to be hard, to suffer
H7194 to love > to bind, to love
H7200 to be in (someone’s) presence > to see (someone’s face)
H7200 to live > to see (the sun), to live
H7200 to prosper > to see (good), to enjoy, to prosper
H7200 to die > to see (decay), to die
H7225 first > firstfruits, first, best
H7235a to multiply > to be many, to multiply, to increase
H7243 a fourth (part) > quarter, fourth part
H7262 chief, official, captain > chief (in the title “Rabshakeh”)
H7272 genitals > foot, lap | a discreet word for a person’s private parts
H7272 following behind > foot (“at the feet of”: following)
H7307 (human) spirit, mind > spirit, mind
H7307 direction > wind, side, direction
H7311 to speak loudly, to shout > to raise (the voice), to shout
H7342 pride, arrogance > proud, haughty
H7350 profound, unsearchable, difficult > far off, beyond reach, difficult
H7376 to slaughter > to dash to pieces, to slaughter
H7393 chariotry > chariots, chariotry
H7445 shouts of joy > shouts of joy
H7451 evil (actions) > evil
H7462 to pursue > to feed on, to pursue
H7523 murderer, killer > manslayer, murderer, killer
H7585 world of the dead > Sheol, the world of the dead
H7592 to give > to dedicate, to lend
H7646 to be satiated, to become satiated > to be satisfied, to be filled
H7648 satiated > one’s fill, satisfaction
H7665 to cause profound grief > to break (someone’s heart), to cause profound grief
H7674 sitting still, refraining, inactivity > sitting still, refraining, inactivity
H7695 queen > queen, king’s wife
H7703 to ravage, to devastate, to lay waste, to plunder > to destroy, to devastate, to plunder
H7704 countryside, bush, uninhabited land > field, open country
H7704 territory > land, country, territory
H7723 futility, delusion > vain, worthless
H7725 to happen again > to do again, to happen again
H7725 to turn (to someone) > to return, to turn (to someone)
H7725 to take action (against) > to turn (one’s hand against someone), to take action
H7726 apostate > faithless, apostate
H7728 apostate, rebel > faithless, apostate
H7760 to cause to happen > to set, to put, to bring about
H7760 to face > to set (one’s face)
H7760 to give (to someone) to speak > to put (words in someone’s mouth)
H7760 to turn into, to change > to make, to turn into, to change
H7760 to inform (someone) > to set before (someone), to inform
H7761 to cause to happen > to issue (a decree), to make
H7833 to crush > to grind, to crush
H7834 skies > clouds, skies
H7901 to rest with one’s ancestors > to lie down, to rest with (one’s) fathers
H7901 to stop, to give up, to have respite > to lie down, to rest
H7903 to have sex > sexual relations
H7925 to persist, to do (something) persistently > again and again, to do persistently
H7971 to give birth > to send out, to give birth
H8003 wholehearted, sincere > fully devoted, whole, sincere
H8032 (what used to be done) before, in the past > in the past, before
H8033 behold! > there
H8104 to trust in, to rely on > to cling to, to keep to
H8130 enemy > one who hates, enemy
H8163 (shaggy) he-goat > male goat
H8179 town > gate, town
H8193 speech, words, talk, utterance > lips, speech, words
H8198 female slave > maidservant, female slave
H8312 disquieting thoughts > anxious thoughts
H8359 woven or knitted material > woven material
H8444 limit > end (of a boundary), limit
H8476 dugong > fine leather
H8504 reddish-purple > blue, violet-blue | woven material, dyed violet-blue with a substance obtained from sea snails
H8552 all > to be finished, to come to an end
H8555 Timna > Timna | the woman who bore Amalek to Eliphaz, Esau’s son; also a sister of Lotan, and a chief of Edom
H8622 end (of year) > turn, end (of the year)
H8628 to fasten, to nail, to impale > to fasten, to hang up
G5 Father > Abba, Father
G27 only, only dear > beloved, only
G37 to make holy > to sanctify, to make holy
G40 God’s people > saints, God’s people
G40 devout, godly, dedicated > holy, dedicated, devout
G129 person, human being > blood (“flesh and blood”: a human being)
G191 to pay attention to and obey > to listen to, to pay attention to and obey
G203 being uncircumcised, the foreskin not cut off > uncircumcision, being uncircumcised
G235 and, yet > but, and yet
G235 certainly, emphatically > but, rather, certainly
G281 truly, indeed, it is true > truly, amen, it is true
G345 to recline, to eat, to be at table, to eat, to dine, to sit down > to recline (at a table), to eat, to dine | to eat, reclining at the table as the custom was
G430 to be patient with, to have patience, patience > to put up with, to bear with, to be patient with
G435 person, human being, individual, people, persons, mankind > man, person, human being
G444 Son of Man > man, person | a human being; “Son of Man” is a title that Jesus uses of himself
G450 to come back to life, to live again, to be resurrected, resurrection > to rise, to come back to life
G450 to depart, to go away from, to leave > to get up, to set out, to leave
G455 to make it possible > to open, to make possible
G472 to adhere to > to be devoted to, to hold to
G571 non-Christian > unbelieving, unbeliever
G576 to result in, to lead to > to turn out, to lead to
G591 to cause to happen, to do, to pay back > to give (what is due), to fulfill
G603 what > eager expectation | looking forward to something with eagerness and desire
G611 to speak, to declare, to say > to answer, to speak, to say
G659 to stop, to cease > to put away, to stop
G759 aloes, aromatic salves, perfumed ointment > spices, aromatic salves, perfumed ointment | fragrant resins and oils, often used to embalm a body
G760 Asaph > Asa, Asaph
G846 -self, -selves > himself, herself, itself, themselves
G846 to happen, to occur, to come to be > that, he, she, it | points to someone or something already spoken of
G863 that is not what I mean, that is not the issue, that is not the point > to let, to leave | “Leave the dead to bury their own dead”: that is not what matters now
G863 to die > to give up (one’s spirit), to die | to breathe one’s last
G910 baptizer > Baptist, baptizer
G932 rule, reign > kingdom, rule, reign
G1063 and, then > for, and, then
G1089 to experience > to taste, to experience
G1092 farmer, gardener > tenant, vinedresser, farmer
G1096 to marry > to become (a man’s), to marry
G1096 there was, and it happened that > it happened that, there was | a marker of something new in a story
G1097 to have sexual intercourse with > to know, to have sexual relations with
G1122 one who is learned in the Law, expert in the Law, expert in the Law of Moses > scribe, expert in the Law
G1161 some ... others, first ... then > and, but, some … others
G1210 to restrain, to imprison, imprisonment, to put in jail > to bind, to imprison
G1210 to prohibit, to not allow, to not permit > to bind, to forbid
G1210 to restrict, to place under (the jurisdiction of) > to bind, to place under (a law)
G1247 to take care of > to serve, to minister, to take care of | to take care of someone by rendering humble service
G1325 to appoint, to assign (on behalf of) > to give, to appoint, to assign
G1325 to cause, to bring about, to produce > to give, to bring about
G1325 to cause, to make experience > to give, to make experience
G1325 to give oneself to, to dedicate oneself to > to give (oneself)
G1325 to make a covenant, to make an agreement > to give (one’s right hand), to make an agreement
G1326 to cause > to stir up, to wake
G1343 putting right with, causing to be in a right relationship with > righteousness, being put right with God
G1344 to put right with, to cause to be in a right relationship with > to justify, to put right with God
G1344 to show to be right, to prove to be right > to justify, to show to be right
G1372 to desire strongly > to thirst for, to desire strongly
G1406 drachma > drachma, silver coin
G1453 to restore, to cause again to be, restoration > to raise up, to restore
G1453 to cause to wake up, to awaken someone, to wake up someone > to wake, to awaken
G1473 I, I indeed > I, me, my
G1519 with the result that, so that as a result, to cause > so that, with the result that
G1519 to get worse, to become more sick > into (“to come into the worse”: to grow worse) | part of an expression for someone whose illness grows worse
G1519 to be very jealous, to be terribly envious, to be bitterly envious > in, into (“in the gall of bitterness”: full of envy) | part of an expression for bitter envy
G1519 to learn about, to find out, to come to know > to, into (“to come to a knowledge”) | part of an expression for coming to know something
G1519 to come to understand, to come to know > to, into (“to come to a knowledge”) | part of an expression for coming to know something
G1519 from ... to, to, for > into, to, for
G1520 a, one > a, one, a certain
G1525 to begin to experience, to come into an experience, to attain > to enter, to begin to experience, to attain
G1537 to sit on the right side of, to be granted high position > at (“at the right hand”)
G1544 to cast out, to make go out, to exorcise > to drive out, to cast out
G1605 to be greatly astounded > to be astonished
G1632 to give in abundance, to bestow generously > to pour out, to give in abundance
G1722 with the result that, so that as a result, to cause > so that, with the result that
G1722 actually, really > in (“in truth”: really)
G1722 to insist on one’s worth, to claim one’s importance > in, with (“to be in weight”: to insist on one’s worth) | part of an expression for claiming authority
G1753 to function, to work, to be at work, practice > working, power, activity
G1817 to beget, to procreate, to become the father of > to raise up (offspring)
G1885 province, region > province, region | a part of the Roman Empire, usually acquired by conquest, that had a governor of its own
G1909 to be an authority concerning the Law of Moses > on, in (“to sit in Moses’ seat”: to teach the Law) | part of an expression for those who teach the Law
G1919 human, of people > earthly, human
G1941 to be one of (God’s) people, to be the people of > to call (“called by His name”: belonging to God)
G1968 to happen to, to fall upon > to fall upon, to come upon | to come upon someone suddenly, as fear and the Holy Spirit do
G2008 to command > to rebuke, to warn, to command
G2041 act, deed > work, deed, act
G2064 to happen to > to come, to happen
G2064 to become > to come, to become
G2064 to result in, to end up being > to come, to result in
G2089 in addition, besides > still, in addition, besides
G2104 high status, important > of noble birth, of high status
G2192 to be, to bear > to have, to be
G2192 to cause, to bring about, to produce > to have, to bring about, to produce
G2192 to be able to hear, can hear > to have (ears to hear)
G2212 to want to kill, to desire to kill > to seek (someone’s life)
G2250 a long time > day | “forty days” may stand for a long time
G2250 to be old > day (“well along in days”: old)
G2290 to take care of a father, to provide for one’s father until his death > to bury
G2300 to observe, to be a spectator of, to look at > to see, to look at, to observe
G2309 to purpose > to want, to be willing, to purpose
G2316 Son of God > God | the one supreme supernatural being; “Son of God” is a title of Jesus
G2334 to observe, to be a spectator of, to look at > to see, to look at, to watch, to observe
G2342 animal, quadruped > beast, animal
G2347 trouble and suffering, suffering, persecution > tribulation, trouble, suffering, persecution
G2398 peculiar, distinctive > own, proper, distinctive
G2400 to experience, to undergo > to see, to experience
G2440 clothing, apparel > clothes, garment, cloak
G2476 to be > to stand, to be
G2476 to firmly remain, to continue steadfastly > to stand firm
G2532 both ... and > and, both … and
G2532 then, indeed, how is it then, yet > and, yet, then, indeed
G2560 seriously, severely, grievously, dangerously > badly, terribly, severely
G2596 to accept a complaint in court, to admit a complaint to judgment > according to (“according to reason”: rightly) | part of an expression for accepting a complaint
G2596 to have one’s head covered, to cover one’s head > down from (“having something down from the head”: covered) | part of an expression for having one’s head covered
G2666 to destroy, to ruin completely > to devour, to destroy
G2675 to make adequate, to furnish completely, to cause to be fully qualified, adequacy > to restore, to complete, to equip fully
G2727 to report, to tell, to in form > to report, to tell, to inform
G2806 to eat a meal, to have a meal > to break (bread), to have a meal
G2816 to receive, to be given, to gain possession of > to inherit, to receive
G2836 physical desires, desires of the body > belly, appetite
G2837 to be dead, to have died > to fall asleep, to die
G2869 to cease, to stop > to die down, to cease
G2910 to crucify > to hang, to crucify
G2917 to judge as guilty, to condemn, condemnation > judgment, condemnation
G2969 town, market town > town, market town | a town that had the legal standing of a village
G2982 why an (Aramaic) > why? | Aramaic: “lema” is “why”
G2983 to undergo, to experience > to receive, to undergo
G2992 crowd, multitude > people, crowd
G3049 to put into one’s account, to charge one’s account, to regard as an account > to credit, to put into (one’s) account
G3050 rational, genuine, true > spiritual, rational, genuine
G3056 what is preached, gospel > word, message, gospel
G3089 to permit, to allow > to loose, to permit
G3089 to cause to come to an end, to cause to become nothing, to put an end to > to undo, to destroy, to bring to an end
G3094 Magdalene > Magdalene | a woman from the town of Magdala
G3107 happy > blessed, happy
G3140 to speak well of, to approve of > to testify, to speak well of
G3140 to witness > to testify, to witness
G3361 to act sensibly in keeping with rules, to observe rules properly > not | part of a warning not to go beyond what is written
G3361 to do something secretly, to do something without letting the public know > not | part of an expression for doing something in secret
G3361 to go, to go away from, to depart, to leave > not | with the word beside it: “otherwise”
G3398 low, unimportant > little, least, unimportant
G3398 short > little, short
G3440 alone, all by oneself > only, alone
G3483 to say, to talk, to tell, to speak > yes | agrees with what someone has said
G3498 useless, futile, vain > dead, useless, futile
G3499 to stop completely, to cease completely > to put to death, to stop completely | to cease completely from an activity
G3528 to be victorious over, to be a victor, to conquer, victory > to overcome, to conquer
G3570 and so, accordingly, meanwhile > now, and so
G3598 to travel, to be on a journey, journey > way, road, journey
G3684 of a donkey > of a donkey (“donkey’s millstone”: a large one)
G3708 to experience, to undergo > to see, to experience
G3708 to learn about, to find out about > to see, to find out
G3708 to take notice of, to consider, to pay attention to, to concern oneself with > to see to it, to watch out
G3739 that is, that means > which is, that is
G3741 devout, godly, dedicated > holy, devout
G3753 to say, to talk, to tell, to speak > when | points to the time at which something happened
G3759 disaster, horror > woe, disaster
G3767 but > then, but
G3772 God > heaven, God
G3772 birds, wild birds > air, sky (“birds of the air”: wild birds)
G3779 the following, as follows > so, in this way, as follows
G3784 must, have to, it is necessary > ought, must
G3860 to instruct, to teach > to pass on, to hand down, to teach
G3868 to ask for, to demand, to plead for > to beg, to ask to be excused
G3908 to give food to, to provide with food > to set before, to provide with food
G3936 to cause to be, to cause to serve as, to make something be > to present, to offer, to make something be
G3953 plate, dish > dish, plate | a relatively flat dish
G3954 boldness, courage > boldness, confidence, courage
G3962 ancestor, forefather > father, ancestor, forefather
G3983 to desire strongly > to hunger for, to desire strongly
G3985 to try to trap, to attempt to catch in a mistake > to test, to try to trap
G3996 to be sad, to grieve for, to weep for, sorrow, grief > to mourn, to grieve for
G4028 to cover, to cover around > to cover, to blindfold
G4036 to have, to own, to possess, to belong to > very sad, deeply grieved | pertaining to being very sad
G4098 to die > to fall, to die
G4100 to be a believer, to be a Christian, Christian faith > to believe, to be a believer, to be a Christian
G4103 one who trusts in, trusting > believing, trusting
G4137 to give the true meaning to, to provide the real significance of > to fulfill, to give the true meaning to
G4165 to guide and to help, to guide and take care of > to shepherd, to guide, to take care of
G4228 under the complete control of > foot (“under the feet”: under control)
G4254 to go prior to, to go away beforehand > to go ahead, to go before
G4260 to be old > to be well along (in years), to be old
G4412 before, former, formerly > first, before
G4413 great, prominent, important, foremost > first, foremost, prominent
G4451 to burn, burning, to be on fire > burning, fire
G4518 to forsake > to forsake | Aramaic: “sabachthani” is “You have forsaken Me”
G4531 to become unsettled, to be deeply distressed, to be upset > to be shaken, to be upset
G4559 natural, human > of the flesh, worldly, human
G4561 human nature, human aspects, natural, human > flesh, human nature
G4561 human nature, physical nature of people > flesh, physical nature
G4561 person, human being > flesh (“flesh and blood”: a human being)
G4561 life > flesh, life on earth
G4625 that which causes someone to sin, one who causes someone to sin > stumbling block, cause of sin
G4659 sad, gloomy > sad, gloomy
G4711 large basket > large basket | a large basket
G4864 synagogue or Christian assembly place > synagogue, place of assembly
G4982 to deliver, to rescue, to make safe, deliverance > to save, to deliver, to rescue
G4983 congregation, Christian group, church > body, church
G5015 to cause great mental distress > to trouble, to distress
G5015 to stir up against, to start a riot, to cause an uproar > to agitate, to stir up
G5037 as ... so, not only ... but also > and, both … and, not only … but also
G5062 a long time > forty | a number that may stand for a long time
G5062 a very long time > forty | a number that may stand for a long time
G5087 to die voluntarily, to die willingly > to lay down (one’s life)
G5087 to turn over to, to put at someone’s disposal > to lay down, to put at someone’s disposal
G5180 to hit, to strike, to beat > to beat, to strike, to hit
G5207 son of ..., person of ..., one who is ... > son, person, one who is (“son of …”)
G5217 to leave this life, to die, death, departure > to go away, to leave this life
G5257 servant > officer, servant, attendant
G5259 on earth > under (“under heaven”: on earth)
G5281 endurance, being able to endure > perseverance, endurance
G5342 to carry, to bear, to take along > to bring, to carry, to bear
G5343 to avoid > to flee from, to avoid
G5399 to reverence, to worship > to fear (God), to revere, to worship
G5455 to sound > to crow, to sound
G5456 cry, shout > voice, cry, shout
G5457 in public, publicly > light (“in the light”: in public)
G5484 because of, by reason of > for (“for what reason?”: why?)
G5485 gift, gracious gift > grace, gift
G5590 person, people > soul, person, life
G5610 time, occasion > hour, time, occasion
G5623 to help > to be of value, to help
`;

interface OwnMeaning {
  readonly label: string;
  /** Absent where the dictionary's is right. */
  readonly definition?: string;
}

/** By number and label, as the dictionaries have them. */
export const OWN_MEANINGS: ReadonlyMap<string, OwnMeaning> = new Map(
  LINES.trim()
    .split("\n")
    .map((line) => {
      const [key = "", meaning = ""] = line.split(" > ");
      const [label = "", definition] = meaning.split(" | ");
      return [key, definition === undefined ? { label } : { label, definition }];
    }),
);
