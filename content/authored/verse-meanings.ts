import { groupBy } from "../../src/core/group";

// What a word means in verses where the dictionaries list another sense for it, or none. A label that the
// dictionaries have is theirs; of a name it is followed by something that they say of its bearer. Where a
// verse has the word several times, its English or "#2" tells which is meant.
const LINES = `
H1 father’s house, family: Josh.19.51
H1 grandfather, ancestor: 2Sam.9.7 1Chr.9.19(fathers)
H6 to destroy, to kill: Deut.8.20(destroyed)
H14 to be willing (“not willing”: unwilling): Gen.24.5 Gen.24.8 Exod.10.27
H24 ear of grain: Lev.2.14
H59 stone: 1Sam.6.18
H61 indeed, truly: Gen.17.19
H61 on the contrary, truly: 1Kgs.1.43
H68 stone: 1Kgs.1.9 1Chr.29.2(slabs)
H68 weight, stone: Deut.25.13 Deut.25.15
H117 magnificent, noble: Judg.5.25
H120 Adam: Gen.3.20
H121 Adam: Gen.2.20
H136 lord, master: Gen.19.18 Ezra.10.3
H157 to love: Judg.5.31 Prov.17.17
H168 dwelling-place, home: Gen.25.27
H168 people, lineage, dynasty: Isa.16.5
H168 tent: Gen.9.27 Exod.16.16 Isa.33.20 Jer.4.20
H182 about, concerning: Josh.14.6
H182 concerning, because of: Gen.21.11
H191 deer: Prov.7.22
H202 strength (“without strength”: weak): Isa.40.29
H205 deceit, deception: Zech.10.2
H213 to hurry (“not to hurry”: to delay): Josh.10.13
H214 treasure: Jer.20.5
H227 since: Isa.14.8
H235 to go about: Jer.2.36
H251 brother, half-brother: Ps.49.7
H251 one ... each other: Gen.37.19 Gen.42.21(another) Gen.42.28(another)
H258 to slash, to go one way: Ezek.21.16
H259 at once, suddenly: Prov.28.18
H259 each: Exod.26.19 Exod.26.21 Exod.26.25 Exod.36.24(each) Exod.36.26
H259 one: 2Chr.3.12
H259 the first, the one (... the other): Exod.18.4
H268 west: Isa.9.12
H310 west, behind: 2Sam.13.34 Zech.6.6
H339 dry land, island: Isa.42.15
H346 vulture, falcon: Job.15.23
H355 oak: Ps.29.9
H367 idol, terrifying image: Jer.50.38
H369 almost, nearly: Ps.73.2
H375 what kind?, where?: Judg.8.18
H376 each: Lev.19.3 Lev.25.14 Lev.25.17 Num.31.53
H376 person wearing a linen apron: 1Sam.17.8 1Sam.17.10
H376 person, someone, man: Num.25.8 Num.25.14 1Sam.22.18 1Kgs.18.4 Isa.3.6 Mic.5.7
H380 depth, middle: Prov.20.20
H384 to be weary: Prov.30.1(weary)
H386 hard, lasting: Prov.13.15
H389 surely: Gen.9.5 Isa.45.14 Isa.45.24 Lam.3.3
H398 to consume, to devour, to destroy: Ezek.21.28
H401 to be worn out: Prov.30.1
H410 Asahel: 2Sam.2.30
H410 divine being, heavenly being, god: Ps.29.1 Dan.11.36(god) Dan.11.36(of_gods)
H410 mighty one: Job.41.25
H410 mighty, large, great (in size): Ps.36.6
H423 oath, curse: Num.5.21
H426 God: Dan.5.23(the_god)
H430 God: Deut.33.27
H430 angels, heavenly beings: Ps.8.5
H430 exceedingly (before God): Jonah.3.3
H430 god, divine being: Ezek.28.2 Ezek.28.6 Ezek.28.9
H430 heavenly beings: Jer.22.9(gods)
H439 Allon-bacuth, oak of weeping: Gen.35.8(allon-bacuth)
H441 clan: Gen.36.30(#5) Zech.9.7 Zech.12.6
H476 Elishua, Elishama: 1Chr.3.6
H490 fortress, palace: Isa.13.22
H490 stronghold, palace: Ezek.19.7
H505 thousand: Isa.60.22
H517 mother: 1Kgs.15.10 1Kgs.15.13 2Chr.15.16
H518 if: Josh.23.12 1Sam.14.39 2Sam.3.35 Prov.19.19
H518 if only, O that: Ps.139.19
H518 if, when, whether, or: Jer.22.4 Jer.22.24 Jer.26.15
H518 not, surely not (in an oath): Gen.14.23(not) Gen.21.23 Gen.26.29 Gen.42.15(not) Num.14.23
H518 not, surely not (in an oath): Num.14.30(surely) Num.32.11 Deut.1.35 Judg.5.8 1Sam.3.14 1Sam.14.45
H518 not, surely not (in an oath): 1Sam.17.55 1Sam.19.6 1Sam.24.21(not) 1Sam.24.21(or) 1Sam.25.34 1Sam.28.10
H518 not, surely not (in an oath): 1Sam.30.15(not) 2Sam.11.11 2Sam.14.11 2Sam.14.19 2Sam.19.7 1Kgs.1.51
H518 not, surely not (in an oath): 1Kgs.2.8 1Kgs.17.1(neither) 1Kgs.17.12(no) 1Kgs.18.10 2Kgs.2.2 2Kgs.2.4
H518 not, surely not (in an oath): 2Kgs.2.6 2Kgs.3.14(not) 2Kgs.4.30 2Kgs.5.16 Job.27.4(not) Ps.89.35
H518 not, surely not (in an oath): Ps.95.11 Ps.132.3(not) Ps.132.4 Song.2.7(not) Song.3.5(not) Isa.22.14
H518 not, surely not (in an oath): Isa.62.8(never) Isa.62.8(nor) Jer.38.16(nor) Jer.38.16(not) Jer.44.26
H518 not, surely not (in an oath): Ezek.14.16(not) Ezek.14.20(not) Ezek.16.48 Ezek.18.3 Ezek.20.3 Ezek.20.31
H518 not, surely not (in an oath): Ezek.33.11(no) Amos.8.7
H518 surely, certainly: Num.14.28 Num.14.35 Josh.14.9 Josh.22.24 1Kgs.20.23 1Kgs.20.25 2Kgs.9.26 Job.1.11
H518 surely, certainly: Job.2.5 Job.17.2 Job.22.20 Job.31.36 Ps.131.2 Prov.23.18 Isa.5.9 Isa.14.24
H518 surely, certainly: Jer.15.11(surely) Jer.22.6 Jer.49.20(certainly) Jer.49.20(surely)
H518 surely, certainly: Jer.50.45(certainly) Jer.50.45(surely) Ezek.3.6 Ezek.17.16 Ezek.17.19 Ezek.20.39
H518 surely, certainly: Ezek.36.5 Ezek.36.7
H518 whether, if: 2Sam.15.21(whether)
H520 measure, cut length: Jer.51.13
H534 summit, top branch: Isa.17.9
H539 to be convinced, to believe: Isa.7.9(firm)
H539 to be faithful, to be reliable, to be trustworthy, to be true: Ps.19.7 Ps.111.7 Prov.27.6
H539 to be upheld, to stand firm: 2Chr.20.20(upheld)
H539 to stand, to endure: Isa.7.9(stand)
H571 faithfulness, reliability, trustworthiness, sincerity, truth: Esth.9.30 Jer.33.6
H582 person, someone, man: Gen.19.8 Num.31.49 Num.31.53 Deut.25.11 Josh.10.24 Judg.9.49 Judg.19.25 1Sam.11.9
H582 person, someone, man: 1Sam.17.12 1Sam.30.22 2Sam.19.41 2Kgs.4.40 2Kgs.11.9 2Kgs.23.17 2Kgs.25.19
H582 person, someone, man: Neh.4.23 Jer.40.7 Jer.52.25 Joel.2.7
H591 ship (“men of ships”: sailors): 1Kgs.9.27
H605 incurable: Jer.17.9
H622 to gather, to be assembled: Zeph.3.18
H622 to take away, to destroy, to sweep away: Zeph.1.3
H622 to take away, to withdraw: Isa.60.20
H631 to instruct, to bind: Ps.105.22
H631 to tie, to bind: Gen.39.20
H637 indeed, really, surely, yes: Hab.2.5
H639 anger, wrath: Ps.86.15 Ps.103.8 Ps.145.8 Prov.15.18 Prov.16.32
H639 double: 1Sam.1.5
H644 anger: Hos.7.6
H657 for nothing, without cause: Isa.52.4
H657 only: Num.22.35 Num.23.13
H670 Persian: Ezra.4.9
H679 long: Ezek.41.8
H738 lookout: Isa.21.8
H738 to pierce: Ps.22.16
H740 altar hearth: Isa.29.2(hearth)
H753 base: Ezek.41.22(base)
H758 Edom, Aram: 2Sam.8.12 2Sam.8.13 2Chr.20.2 Ezek.16.57
H776 earth, ground, land, country, region, area: Gen.2.4
H776 land (“people of the land”: common people): Lev.4.27
H802 woman, wife: Exod.3.22 Exod.11.2
H816 to do wrong, to incur guilt: Num.5.7
H817 guilt: Num.5.8(wrong)
H817 restitution, compensation: Lev.5.7
H819 guilt: Lev.6.5
H834 because of, on account of: Jonah.1.8
H834 because, for, in that: Ezek.29.20(because)
H834 so that: Neh.2.7(that)
H834 that: Gen.20.13 Gen.43.2(#1) Gen.44.1(#2) Exod.7.20(#1) Exod.12.25(#2) Exod.39.1(#2) Exod.39.5(#2)
H834 that: Lev.4.35(#1) Lev.8.31(#2) Lev.16.15(#2) Lev.18.28(#1) Num.11.12(#1) Num.15.14(#2) Num.16.40(#3)
H834 that: Num.21.34(#1) Deut.1.19(#2) Deut.1.31(#3) Deut.2.12(#1) Deut.2.14(#3) Deut.2.22(#1) Deut.2.29(#1)
H834 that: Deut.3.2(#1) Deut.4.5(#1) Deut.5.16(#1) Deut.6.3(#3) Deut.10.5(#2) Deut.11.25(#2) Deut.12.21(#3)
H834 that: Deut.19.8(#1) Deut.23.23(#1) Deut.24.8(#2) Deut.26.15(#2) Deut.26.19(#2) Deut.27.3(#3)
H834 that: Deut.28.49(#1) Deut.28.63(#1) Deut.31.4(#1) Deut.32.50(#2) Josh.1.3(#2) Josh.1.17(#2) Josh.3.7(#2)
H834 that: Josh.4.23(#2) Josh.6.22(#2) Josh.8.5(#2) Josh.8.31(#1) Josh.10.28(#2) Josh.10.30(#2)
H834 that: Josh.10.39(#2) Josh.10.39(#3) Josh.11.15(#1) Josh.13.8(#2) Josh.14.10(#1) Josh.14.12(#2)
H834 that: Josh.22.4(#1) Josh.23.15(#1) Judg.2.15(#2) Judg.2.15(#3) Judg.7.5(#2) Judg.9.33(#2) 1Sam.24.4(#2)
H834 that: 2Sam.7.15(#1) 2Sam.7.25(#2) 2Sam.17.12(#2) 1Kgs.2.24(#3) 1Kgs.2.31(#1) 1Kgs.5.5(#1) 1Kgs.8.20(#2)
H834 that: 1Kgs.8.25(#2) 1Kgs.9.4(#1) 1Kgs.11.38(#2) 1Kgs.11.38(#3) 1Kgs.14.15(#1) 1Kgs.20.34(#2)
H834 that: 1Kgs.21.11(#2) 1Kgs.21.11(#3) 2Kgs.7.17(#2) 2Kgs.15.9(#1) 2Kgs.17.26(#2) 2Kgs.21.3(#2)
H834 that: 2Kgs.23.27(#1) 2Kgs.24.13(#2) 1Chr.17.13(#1) 1Chr.17.23(#2) 2Chr.6.10(#2) 2Chr.6.16(#2)
H834 that: 2Chr.7.17(#1) 2Chr.21.7(#2) 2Chr.30.7(#2) 2Chr.33.22(#1) Neh.4.12(#1) Esth.4.16(#2) Esth.6.10(#1)
H834 that: Eccl.9.2(#1) Eccl.9.2(#3) Eccl.11.5(#1) Isa.11.16(#2) Isa.31.4(#1) Isa.66.22(#1) Jer.7.14(#4)
H834 that: Jer.18.4(#2) Jer.19.11(#1) Jer.23.27(#2) Jer.27.13(#1) Jer.32.42(#1) Jer.38.28(#2) Jer.44.17(#2)
H834 that: Ezek.15.6(#1) Ezek.16.59(#1) Ezek.35.11(#2) Ezek.48.11(#3) Dan.9.12(#4) Joel.2.32(#2) Mic.3.3(#2)
H834 that: Zech.1.6(#2) Zech.7.3(#2) Mal.3.17(#2)
H834 that, which, where, when, how: Num.8.20 2Sam.15.20 Joel.3.2 Joel.3.19
H834 the one to whom (it belongs): Lev.6.5(owner) Lev.14.35
H834 the one who (is over the city): 2Kgs.10.5(overseer)
H834 the one who (is over the house): Gen.43.16 Gen.44.1(steward) Gen.44.4 2Kgs.10.5(administrator)
H834 the one who (is over the wardrobe): 2Kgs.10.22
H854 from, away from: Isa.57.8
H854 with, together with: Josh.17.14 2Sam.19.31 2Chr.22.6 Jer.21.2
H855 plowshare: Isa.2.4 Joel.3.10 Mic.4.3
H865 long ago, before: Isa.30.33
H865 recently, of late: Mic.2.8
H875 well, watering place, spring: Prov.23.27
H887 to be put to shame: Isa.30.5
H905 pole, bar: Job.17.16
H926 to be quick, to be hasty, to be rash, sudden: Eccl.8.3
H929 domestic animals, livestock: Gen.7.23
H935 Lebo, entrance: Ezek.47.15
H935 entrance, approach: 2Chr.26.8 2Chr.33.14
H935 to bring: Ezek.22.3
H935 to bring upon: Josh.23.15(#2)
H935 to bring, to lead: Gen.29.23(gave) Gen.43.26(presented) 1Kgs.9.28(delivered) Jer.41.5(carrying)
H935 to bring, to lead: Dan.11.6(along) Dan.11.6(escort)
H935 to come in, to go, to arrive, to reach, to enter: Isa.23.1
H935 to come upon: Josh.23.15(#1)
H935 to come, to go, to enter: Gen.6.13
H935 to have sex, to have intercourse: Gen.29.23(slept) 2Sam.20.3(slept)
H935 to place, to put: Exod.38.7
H935 to set, to go down (of the sun): 2Sam.3.35(sets)
H935 to set, to go in: Isa.60.20
H944 block (of wood): Isa.44.19
H953 spring, well: 2Sam.3.26
H954 to be worried, to be at a loss: Judg.3.25
H970 choice, young man: 1Sam.9.2
H970 chosen, choice: Jer.50.44
H977 to choose (“did not choose”: refused): Ps.78.67
H982 to be careless, to be overconfident: Prov.14.16
H982 to stumble, to fall: Jer.12.5
H983 confident, unsuspecting, securely, off guard: Judg.8.11
H995 to consider, to pay heed, to perceive, to realize, to understand, to distinguish: Dan.1.17
H995 to instruct, to give instruction, to teach, to give understanding, to explain: Deut.32.10 Ezra.8.16
H996 between, among: Gen.1.4 Gen.1.14 Gen.1.18 Song.2.3
H1004 house: Gen.24.23 Gen.38.11 Deut.24.1 Deut.24.2 Deut.24.3 1Chr.4.21 Ezek.40.9 Mic.2.9
H1004 household, family, descendants, dynasty: Gen.24.28 Gen.39.2 Gen.45.2 Gen.45.8 Gen.50.7
H1004 palace, house: Gen.12.15 2Chr.28.7 Isa.36.3 Isa.36.22 Isa.37.2
H1004 tomb, house: Isa.14.18
H1004 woven hanging, tapestry: 2Kgs.23.7(tapestries)
H1062 firstborn: Deut.14.23
H1077 among: Ps.57.9 Ps.108.3
H1077 on, among: Ps.149.7
H1086 to enjoy fully, to use up: Isa.65.22
H1086 to spend, to use up: Job.21.13
H1101 to feed, to give fodder: Judg.19.21
H1104 moment, time of a swallow: Num.4.20
H1104 to be swallowed up: Isa.9.16
H1115 nothing but, except: Isa.10.4
H1116 death: Ezek.43.7
H1121 Beno: 1Chr.24.26(beno) 1Chr.24.27(beno)
H1121 at the age of ...: Gen.21.5(old) Gen.37.2(old) Lev.9.3(old) Lev.12.6(year-old) Lev.23.18(old)
H1121 at the age of ...: Num.3.15(old) Num.3.40(old) Num.7.15(old) Num.7.17(old) Num.7.21(old) Num.7.23(old)
H1121 at the age of ...: Num.7.27(old) Num.7.29(old) Num.7.33(old) Num.7.35(old) Num.7.39(old) Num.7.41(old)
H1121 at the age of ...: Num.7.45(old) Num.7.47(old) Num.7.51(old) Num.7.53(old) Num.7.57(old) Num.7.59(old)
H1121 at the age of ...: Num.7.63(old) Num.7.65(old) Num.7.69(old) Num.7.71(old) Num.7.75(old) Num.7.77(old)
H1121 at the age of ...: Num.7.81(old) Num.7.83(old) Num.26.62(old) Num.28.11(old) Num.28.19(old)
H1121 at the age of ...: Num.28.27(old) Num.29.2(old) Num.29.8(old) Num.29.13(old) Num.29.17(old)
H1121 at the age of ...: 2Sam.2.10(old) 2Sam.4.4(old) 1Kgs.14.21(old)
H1121 builder: Isa.49.17
H1121 inhabitants of, originating from: Ezra.2.21 Ezra.2.25 Ezra.2.26 Ezra.2.33 Ezra.2.34 Neh.13.16
H1121 inhabitants of, originating from: Ezek.25.10(people)
H1121 one who is ..., one that is ...: Deut.3.18
H1121 son, child, descendant: Deut.3.18(#1) Neh.7.34 Neh.7.35 Neh.7.38 Neh.7.60 Neh.11.3 Ezek.2.4
H1121 young, colt, calf, foal, cub: Num.29.17(young) Job.38.32
H1156 to search out, to seek: Dan.4.36
H1157 access: Song.4.1 Song.4.3 Song.6.7
H1157 price (of), because of: Prov.6.26
H1166 to be master, to be husband: Jer.3.14
H1166 to rule: 1Chr.4.22
H1167 citizen, inhabitant: 1Sam.23.11 1Sam.23.12
H1167 citizens, inhabitants: Josh.24.11
H1167 master, owner, possessor, husband: Lev.21.4 2Sam.11.26
H1167 with, equipped with: Dan.8.6 Dan.8.20
H1175 Aloth, Bealoth: 1Kgs.4.16
H1197 to burn: Isa.4.4 Isa.6.13
H1197 to burn up, to sweep away: 1Kgs.14.10(burn) 1Kgs.14.10(burns)
H1197 to graze: Exod.22.5(graze) Exod.22.5(grazes)
H1215 cutting off: Jer.51.13
H1219 fortified: Num.13.28 Deut.1.28 Deut.3.5 Deut.9.1 Deut.28.52 Josh.14.12 2Sam.20.6 2Kgs.18.13 2Kgs.19.25
H1219 fortified: 2Chr.17.2 2Chr.19.5 2Chr.32.1 2Chr.33.14 Neh.9.25 Isa.2.15 Isa.25.2 Isa.27.10 Isa.36.1
H1219 fortified: Isa.37.26 Jer.15.20 Ezek.21.20 Ezek.36.35 Hos.8.14 Zeph.1.16
H1219 inaccessible, unsearchable, hidden: Jer.33.3
H1238 to be emptied: Isa.19.3
H1244 punishment, inquiry: Lev.19.20
H1245 to search, to seek, to look for: Judg.14.4
H1249 bright, pure: Song.6.10
H1271 Barzillai; priests: Ezra.2.61(#1) Neh.7.63(#1)
H1271 Barzillai; Rogelim: Ezra.2.61(#2) Neh.7.63(#2)
H1280 fugitive: Isa.15.5
H1288 to bless, to praise, to greet, to congratulate, to commend: Ps.10.3
H1293 pool: Ps.84.6
H1305 pure: 2Sam.22.27(#1)
H1305 to be pure, to show oneself pure: 2Sam.22.27(#2) Ps.18.26
H1310 to boil, to cook: Deut.16.7
H1320 body: Lev.13.13 Lev.15.3 Lev.15.7 Lev.15.16 Lev.15.19
H1323 daughter: Ps.17.8
H1323 daughters, villages, towns: Ezek.26.6 Ezek.26.8
H1323 daughters, women: Isa.4.4 Ezek.16.27
H1323 years old: Lev.14.10
H1327 steep, precipitous: Isa.7.19
H1346 surge, swelling: Ps.46.3
H1361 to take delight, to be encouraged: 2Chr.17.6
H1364 assuredly: Prov.16.5
H1364 spirit: Eccl.7.8
H1368 mighty, strong: Isa.10.21
H1368 prominent, wealthy: Ruth.2.1
H1375 pitcher, bowl: Jer.35.5
H1389 hill: 1Sam.23.19 1Sam.26.1 1Sam.26.3 2Sam.2.24
H1396 to become powerful, to grow mighty, to prevail: Gen.7.19 Gen.7.24
H1413 to gather in troops, to band together: Mic.5.1
H1417 gash, cut: Jer.48.37
H1419 Haggedolim: Neh.11.14
H1419 great: 2Kgs.23.2 2Kgs.25.26 2Chr.34.30
H1466 lifting up: Job.22.29
H1486 decision: Josh.21.4
H1495 Gazez; son of Caleb and: 1Chr.2.46(#1)
H1495 Gazez; son of Haran: 1Chr.2.46(#2)
H1504 to be cut off: Hab.3.17
H1534 whirlwind, wheel: Ps.77.18
H1540 to be exiled, to be stripped: Nah.2.7
H1540 to be removed: Isa.38.12
H1540 to be removed, to be carried off: Job.20.28
H1540 to be removed, to disappear: Prov.27.25
H1540 to take captive: 2Kgs.24.14 Lam.4.22(exile)
H1540 to uncover, to lay bare: Isa.22.8
H1550 folding, turning: 1Kgs.6.34(folding)
H1552 Geliloth, district: Josh.22.10 Josh.22.11
H1556 to roll: Isa.9.5
H1565 gaunt, barren: Job.30.3
H1571 also, too, even, moreover, what is more, what is worse, furthermore, besides, and, both … and: Ezek.16.52(too)
H1576 actions: Joel.3.7 Obad.1.15
H1578 recompense, reward: 2Sam.19.36
H1580 to benefit, to treat well: Prov.11.17
H1580 to do, to treat: Prov.3.30 Prov.31.12
H1580 to treat well, to reward: Ps.13.6 Ps.116.7 Ps.119.17 Ps.142.7
H1589 to sweep away, to carry off: Job.21.18 Job.27.20
H1602 to be defiled: 2Sam.1.21
H1610 alone: Exod.21.3 Exod.21.4
H1637 threshing floor: 2Sam.6.6
H1637 throat: Jer.2.25
H1641 to slash oneself: Hos.7.14
H1644 to be divorced, to be sent away: Lev.21.7 Lev.21.14 Lev.22.13 Num.30.9 Ezek.44.22
H1644 to be tossed about: Isa.57.20(storm-tossed)
H1644 to toss up, to churn up: Isa.57.20(churn)
H1696 to turn away, to depart: Song.5.6
H1697 Lo-debar: Amos.6.13
H1697 acts, events, matters: 1Kgs.14.19(acts) 1Kgs.14.29(acts) 1Kgs.15.7(acts) 1Kgs.15.23(acts)
H1697 acts, events, matters: 1Kgs.15.31(acts) 1Kgs.16.5(acts) 1Kgs.16.14(acts) 1Kgs.16.27(acts)
H1697 acts, events, matters: 1Kgs.22.39(acts) 1Kgs.22.45(acts) 2Kgs.1.18(acts) 2Kgs.8.23(acts)
H1697 acts, events, matters: 2Kgs.10.34(acts) 2Kgs.12.19(acts) 2Kgs.13.8(acts) 2Kgs.13.12(acts)
H1697 acts, events, matters: 2Kgs.14.15(acts) 2Kgs.14.18(acts) 2Kgs.14.28(acts) 2Kgs.15.6(acts)
H1697 acts, events, matters: 2Kgs.15.11(acts) 2Kgs.15.15(acts) 2Kgs.15.21(acts) 2Kgs.15.26(acts)
H1697 acts, events, matters: 2Kgs.15.31(acts) 2Kgs.15.36(acts) 2Kgs.16.19(acts) 2Kgs.20.20(acts)
H1697 acts, events, matters: 2Kgs.21.17(acts) 2Kgs.21.25(acts) 2Kgs.23.28(acts) 2Kgs.24.5(acts)
H1697 acts, events, matters: 1Chr.29.29(acts) 2Chr.9.29(acts) 2Chr.12.15(acts) 2Chr.13.22(acts)
H1697 acts, events, matters: 2Chr.20.34(acts) 2Chr.33.18(acts)
H1697 chronicles, annals: 1Kgs.16.20(chronicles)
H1697 thing, event, matter: Gen.39.19(what) Judg.18.7 1Kgs.8.59 1Kgs.12.24(doing)
H1697 word, words, message: Ps.56.5 Prov.16.20 Jer.38.21
H1697 words, message: Gen.39.19(story)
H1716 to gather (a brood), to brood: Isa.34.15
H1718 to walk slowly: Isa.38.15
H1733 uncle’s wife, aunt: Lev.20.20
H1739 faint, weak: Lam.5.17
H1739 menstrual, unclean: Isa.30.22
H1740 to spew out, to rinse out: Jer.51.34
H1754 ball: Isa.22.18
H1754 to pile, to stack: Ezek.24.5
H1767 sufficiency, enough: Mal.3.10
H1777 to contend, to strive, to judge: Gen.6.3
H1779 quarreling, strife: Prov.22.10
H1787 Dishan, Dishon: 1Chr.1.42
H1802 to draw up, to lift up: Ps.30.1
H1811 to melt, to weep: Ps.119.28
H1814 to pursue, to hunt down: Ps.10.2
H1818 blood: Lev.19.16 Ps.72.14
H1835 Dan; town: Josh.19.47(#3) Judg.18.29(#1)
H1835 Dan; man, tribe: Josh.19.47(#1) Josh.19.47(#2) Josh.19.47(#4) Judg.18.29(#2)
H1841 before, in the presence of: Dan.1.19
H1851 dwarf, thin man: Lev.21.20
H1869 to draw (a bow): 1Chr.5.18
H1870 journey, errand, mission: Judg.17.8
H1870 way, conduct: Joel.2.7
H1875 to inquire: 1Chr.15.13
H1875 to let oneself be sought: Isa.65.1
H1875 to seek, to pursue: Ps.10.4 Ps.119.45 Ps.119.94 Ps.119.155
H1879 rich, prosperous: Ps.22.29
H1882 decree: Dan.2.9 Dan.2.13 Dan.2.15
H1892 breeze: Job.7.16
H1897 to mutter, to speak: Prov.24.2
H1897 to ponder, to meditate: Isa.33.18
H1899 mourning, moaning: Ezek.2.10
H1921 rough place, mountain: Isa.45.2
H1945 ah!, alas!: Isa.1.24
H1961 to be (“not to be”: to fail): Josh.5.1(failed)
H1961 to be exhausted, to be undone: Dan.8.27
H1961 to be gone, to leave: Dan.2.1
H1980 to go, to come: Judg.21.24 1Sam.26.19 2Sam.12.23 Eccl.2.1 Isa.60.3 Jer.29.12 Mic.2.11
H1980 to send, to make go: 2Kgs.17.27(send)
H1986 here and there: 1Sam.14.16
H1986 to trample, to break down: Isa.16.8
H1995 large group, multitude: Ezek.7.11 Ezek.30.10 Ezek.39.11
H1995 to be insubordinate, to rage: Ezek.5.7
H1995 yearning, stirring: Isa.63.15
H2006 if, perhaps: Dan.4.27
H2008 to this side, to that side: 2Kgs.2.8 2Kgs.2.14
H2015 to change: Lam.3.3
H2022 mountain: Josh.15.10 Josh.24.30 Judg.2.9
H2029 mountain: Gen.49.26
H2041 sun, destruction: Isa.19.18
H2051 cask: Ezek.27.19
H2059 second: 1Chr.6.28
H2073 exalted dwelling, dwelling-place: 1Kgs.8.13 2Chr.6.2
H2073 exalted, lofty dwelling: 1Kgs.8.13
H2107 to despise: Lam.1.8
H2123 abundance: Isa.66.11
H2151 to quake: Isa.64.1
H2164 to conspire, to agree: Dan.2.9
H2181 prostitute: Hos.4.14(prostitutes)
H2205 elder: Lam.2.10
H2215 to dry up, to be scorched: Job.6.17
H2220 offspring, arm: Isa.9.20
H2220 shoulder, foreleg: Num.6.19 Deut.18.3
H2232 to sow (“not sown”: unsown): Deut.29.23
H2233 offspring, child, children: Lev.22.4(descendant) Num.5.28
H2233 seed, grain: Isa.6.13
H2233 semen, sperm: Lev.22.4(semen)
H2254 to be held liable, to owe: Prov.13.13
H2256 destruction: Job.21.17
H2256 measuring line, allotted land: Mic.2.5
H2256 rope, cord: 2Sam.22.6 Ps.116.3 Ps.119.61 Ps.140.5 Prov.5.22
H2280 healer, one who binds up: Isa.3.7
H2296 to come trembling: 2Sam.22.46
H2308 to fail, to stop: Job.19.14
H2318 to renew, to restore, to reaffirm, to reconfirm: Job.10.17
H2320 month: 1Sam.20.34
H2342 to pierce, to wound: Prov.26.10
H2342 to play the pipe, to dance: Ps.87.7
H2348 shore, coast: Jer.47.7
H2351 outside: Prov.22.13
H2355 to turn pale, white: Isa.19.9
H2363 to panic, to hasten: Isa.28.16
H2374 to see, to have a vision: Ezek.13.9 Ezek.22.28
H2388 to be courageous: Num.13.20
H2388 to be strong, to prevail, to overcome, to overpower: Ezek.3.14
H2388 to become strong, to become tight: Isa.28.22
H2388 to bind, to fasten: Isa.22.21
H2388 to hold fast, to encourage: Ps.64.5
H2388 to seize, to hold, to take hold, to grasp, to handle: Dan.11.21
H2388 to strengthen, to intensify: Ezek.16.49
H2388 to support, to help: Lev.25.35
H2388 to support, to strengthen: Ezra.1.6 Job.8.20
H2389 strong, powerful, mighty: Isa.27.1
H2399 sin offering: 2Kgs.12.16
H2403 sin-offering: Lev.4.3(#2) Lev.4.14(#2) Lev.5.6(#2)
H2416 alive, living: 2Sam.15.21(#1) 2Sam.15.21(#2) Song.4.15 Jer.2.13 Jer.17.13 Zech.14.8
H2416 company, band: 2Sam.23.13
H2416 raw, fresh, green: Jer.2.13 Jer.17.13
H2416 wild animal, living creature: Ezek.33.27(wild_animals)
H2421 to keep alive, to restore to life: Ezek.13.19(spared)
H2421 to preserve, to revive: Hab.3.2
H2426 army: 2Kgs.18.17 2Chr.16.7 2Chr.24.23 2Chr.24.24 2Chr.26.13 Neh.4.2 Isa.36.2 Ezek.29.19
H2426 army, force: 1Chr.20.1
H2426 host, army: Obad.1.20
H2428 caravan, company: 1Kgs.10.2 2Chr.9.1
H2428 riches, wealth: 2Kgs.15.20
H2428 substance: Deut.33.11 2Chr.13.3(valor) 2Chr.14.8(valor)
H2436 floor, body (of a chariot): 1Kgs.22.35
H2442 to defer action, to wait, to lie in wait, to delay, to hesitate, to long: Hos.6.9
H2450 wise (“not wise”: senseless): Deut.32.6
H2461 cheese, milk: 1Sam.17.18
H2470 to be in labor: Jer.4.31
H2470 to make oneself sick: 2Sam.13.2
H2472 to dream: Gen.37.6
H2483 affliction, sickness: Eccl.6.2
H2487 change: Job.10.17
H2487 renewal, change, relief: Job.14.14
H2490 to defile, to profane: Lev.21.9 Ezek.28.7
H2490 to profane: Ezek.28.16
H2491 slain, mortally wounded: Prov.7.26 Ezek.21.29
H2492 dream: Gen.37.6
H2502 to offer, to draw out: Lam.4.3
H2502 to plunder, to strip: Ps.7.4
H2505 to divide: Gen.49.7
H2505 to divide, to share: Josh.22.8
H2505 to scatter, to divide: Lam.4.16
H2506 part, portion, share: Job.17.5
H2513 flattering, smooth talk: Ps.12.2 Ps.12.3
H2513 pleasant words, smooth talk: Isa.30.10
H2513 slick ground, slippery place: Ps.73.18
H2530 desirable: 2Chr.20.25
H2530 precious, desirable: Ezra.8.27 Dan.10.3 Dan.10.11 Dan.10.19 Dan.11.38
H2530 precious, greatly loved: Dan.9.23
H2534 to be careful, to beware: Job.36.18
H2534 wineskin, wrath: Hab.2.15
H2552 sleep: Jer.51.39
H2554 to lay waste, to treat with violence: Lam.2.6
H2555 false, violent: Deut.19.16
H2568 five: Gen.11.32 Exod.30.23 Num.1.25 Num.2.15 Judg.20.45 1Kgs.7.3(#1) 1Kgs.7.3(#2) Ezek.45.2(500)
H2568 five: Ezek.45.5 Ezek.45.12(fifteen) Ezek.48.16(4,500)
H2572 fifty: Exod.30.23(250) 1Kgs.9.23 1Chr.5.21(50,000)
H2579 great: Amos.6.2(great)
H2580 favor (“not to find favor”: to be displeasing): Deut.24.1
H2580 kindness, grace: Zech.4.7
H2581 gracious, favor: Zech.6.14
H2583 to draw to a close, to end: Judg.19.9
H2610 to be polluted, to be defiled: Mic.4.11
H2617 glory, beauty: Isa.40.6
H2623 holy one, faithful one: Ps.16.10
H2623 kind, faithful: Ps.145.17
H2623 merciful, kind: Jer.3.12
H2625 destroying locust, locust: Joel.1.4
H2654 to sway, to bend: Job.40.17
H2658 to look around, to search: Job.11.18
H2658 to search for, to dig for: Job.3.21
H2664 to grasp: Job.30.18
H2664 to search, to look for: Prov.2.4
H2665 secret plan, plot: Ps.64.6
H2670 forsaken, set apart: Ps.88.5
H2671 arrow: Ps.58.7 Ps.64.3
H2677 half (of object or substance): Neh.4.6
H2680 half the Manahathites: 1Chr.2.54
H2686 singer: Judg.5.11
H2706 allowance, allotment, share, portion: Prov.31.15 Ezek.16.27
H2706 law, decree: Num.18.8 Num.18.11 Num.18.19 Job.23.14 Ps.148.6 Zeph.2.2
H2706 limit (“without limit”: enormous): Isa.5.14
H2708 portion, due, statute: Lev.7.36
H2714 depth: Job.11.7
H2714 recess, depth: Job.38.16
H2717 to be appalled, to be desolate: Jer.2.12
H2717 to be destroyed, to lie in ruins: Neh.2.3 Neh.2.17
H2717 to destroy, to lay waste, to cause destruction: Isa.42.15
H2719 drought: Deut.28.22
H2719 ruins: 2Chr.34.6
H2757 portion, cut: 1Sam.17.18
H2763 to be devoted to destruction, to be set apart: Josh.6.18
H2782 maimed: Lev.22.22
H2782 to move quickly, to act promptly: 2Sam.5.24
H2784 struggle, pain: Ps.73.4
H2790 to plow: Hos.10.11
H2791 magic, magician: Isa.3.3
H2794 implement, tool: Gen.4.22
H2796 craftsman: 1Chr.4.14
H2798 craftsmen: Neh.11.35
H2803 to consider, to count as: Num.18.27
H2814 to do nothing, to hesitate: 1Kgs.22.3
H2820 to be darkened: Ezek.30.18
H2820 to hold back (punishment): Ezra.9.13
H2820 to hold back (“not held back”: relentless): Isa.14.6
H2856 seal, model: Ezek.28.12
H2856 to put an end to, to seal up: Dan.9.24
H2856 to seal: Dan.9.24
H2856 to seal up: Job.14.17 Dan.9.24
H2856 to terrify: Job.33.16
H2859 mother-in-law: Deut.27.23
H2865 to be broken, to be shattered: Isa.30.31 Jer.50.2
H2865 to fear, to be afraid, to be discouraged: Jer.1.17(intimidated)
H2872 navel: Judg.9.37
H2883 to sink, to fall (into): Job.38.6
H2889 clean: Gen.7.2(unclean) Gen.7.8(unclean) Deut.23.10
H2889 clean (“not clean”: unclean): Gen.7.2(unclean) Gen.7.8(unclean) Deut.23.10 1Sam.20.26
H2891 to be pure, to be clean: Lev.13.6
H2891 to cleanse oneself, to purify oneself: Num.8.7(purify) Neh.12.30(had_purified_themselves)
H2891 to purify, to cleanse: Lev.14.11(cleansing) Num.8.7(cleanse) Neh.12.30(they_purified)
H2892 splendor, brightness: Ps.89.44
H2895 it is well (with someone): 1Sam.16.16 1Sam.16.23
H2895 to be good: Judg.11.25
H2896 good (“not good”: wrong): Isa.65.2
H2896 good, nice, beautiful, handsome: Gen.24.16 Gen.26.7
H2934 hidden place: Job.40.13(in_the_grave)
H2939 taste, influence: Dan.5.2
H2964 leaf, foliage: Ezek.17.9
H2967 people of Tripolis: Ezra.4.9
H2974 to try, to undertake: 1Sam.17.39
H2975 river Nile: Nah.3.8
H2983 Jebus: Josh.18.28
H3001 to be ashamed: Jer.6.15 Jer.8.12
H3001 to be shamed: Jer.48.1 Jer.50.2
H3001 to put to shame: Zech.10.5
H3001 to put to shame, to disgrace: 2Sam.19.5
H3001 to wither, to dry up: Ps.102.4 Ps.102.11
H3027 along with, by the side of: Jer.41.9
H3027 armrest: 1Kgs.10.19 2Chr.9.18
H3027 hand, charge, authority, control, power: 2Sam.8.3
H3027 hand, responsibility: 2Sam.4.1 Prov.13.11 Isa.26.11 Isa.45.9 Mic.5.9
H3027 nakedness: Isa.57.8
H3027 under the direction of: 2Sam.18.2
H3045 relative, kinsman: Ruth.2.1
H3045 to acknowledge: Ps.142.3
H3045 to break down: Ezek.19.7
H3045 to direct, to appoint: 1Sam.21.2(directed)
H3045 to know (“whom I did not know”: a stranger): Job.29.16
H3045 to know (“without knowing”: by surprise): Ps.35.8
H3045 to learn, to find out, to know: 1Sam.12.17 1Sam.24.11 Ezek.39.7(will_know)
H3045 to make known, to show, to inform, to tell, to teach: Ezek.39.7(known)
H3045 to make oneself known: Ezek.38.23(reveal)
H3046 to learn, to find out, to know: Dan.2.21
H3051 to give: Judg.20.7 1Sam.14.41 2Sam.16.20
H3060 Joash, Jehoash; king of Judah: 2Kgs.14.13(#1)
H3060 Joash, Jehoash; king of Israel: 2Kgs.13.10 2Kgs.14.13(#2) 2Kgs.14.17
H3071 banner: Exod.17.15(banner)
H3088 Joram, Jehoram; king of Judah: 2Kgs.1.17(#2) 2Kgs.8.16 2Kgs.8.29 2Chr.22.6(#1)
H3088 Joram, Jehoram; king of Israel: 2Kgs.1.17(#1) 2Chr.22.6(#2)
H3098 Joah; son of Zimmah: 2Chr.29.12(#1)
H3098 Joah; father of Eden: 2Chr.29.12(#2)
H3101 Joash, Jehoash; king of Judah: 2Kgs.13.10 2Kgs.14.1(#2) 2Kgs.14.17 2Kgs.14.23(#1) 2Chr.25.23(#1)
H3101 Joash, Jehoash; king of Judah: 2Chr.25.25(#1)
H3101 Joash, Jehoash; king of Israel: 2Kgs.13.12 2Kgs.14.1(#1) 2Kgs.14.23(#2) 2Chr.25.23(#2) 2Chr.25.25(#2)
H3111 Jehoiada: Neh.13.28
H3117 day: 2Chr.21.19(#2)
H3117 year: 1Sam.27.7(a_year) 2Chr.21.19(#3)
H3141 Joram, Jehoram; king of Israel: 2Kgs.8.16 2Kgs.8.29
H3157 Jezreel; son of prophet: Hos.1.4(#1)
H3157 Jezreel; town and valley: Hos.1.4(#2)
H3179 to be hot: Deut.19.6
H3179 to be warm: Eccl.4.11
H3190 to make right: Jer.7.5
H3201 to be able (“not able”: unable): Gen.13.6 Gen.45.3 Exod.40.35
H3201 to succeed, to prevail, to overcome: Dan.7.21
H3205 midwife: Exod.1.19(midwives)
H3205 to be born: Ps.90.2
H3205 to bear: Gen.35.17(labor) Gen.38.28(birth) Exod.1.19(birth) 1Chr.2.46(mother)
H3206 young: Isa.11.7
H3206 youth, young man: Dan.1.4 Dan.1.10 Dan.1.13 Dan.1.15 Dan.1.17
H3213 to taunt, to howl: Isa.52.5
H3220 Mediterranean Sea: Ezek.47.10
H3220 great round basin: 1Kgs.7.25(#2)
H3220 sea, lake, ocean: Ps.107.3
H3220 south, sea: Ps.107.3
H3220 west: Num.34.6(western) Josh.15.12(western) Josh.16.3(westward) Josh.16.8(westward) 1Kgs.7.25(#1)
H3220 west: 1Kgs.7.25(west) 2Chr.4.4(west) Ezek.47.20(western)
H3225 right side, right: 1Kgs.7.49 2Kgs.12.9
H3225 south, southern, southerly, southward: Ezek.10.3
H3228 Benjamite: 2Sam.20.1
H3232 Imnah: Num.26.44(#1)
H3232 Imnite: Num.26.44(#2)
H3245 foundation, to lay a foundation: 2Chr.3.3
H3254 to add, to increase: Isa.29.19
H3256 to instruct: Job.4.3
H3256 to train: Hos.7.15
H3289 adviser: 2Chr.25.16(counselor)
H3289 to advise, to give advice: Prov.12.20
H3289 to plan, to plot, to devise, to purpose: 2Chr.25.16(determined)
H3318 to bring out, to take out, to carry out, to make (someone) leave, to make (someone) depart: Num.27.17(lead)
H3318 to come forth, to flow out: Ezek.47.8
H3318 to follow: Eccl.7.18
H3318 to go on, to extend: Josh.16.2
H3318 to go out: Josh.16.1
H3320 to stand aloof: 2Sam.18.13
H3322 to leave behind: Gen.33.15
H3334 to be confined, to be restricted: Job.18.7
H3334 to be too narrow, to be cramped: Isa.49.19
H3334 to oppress, to distress: Neh.9.27
H3335 to form, to fashion: Ps.139.16
H3336 maker, craftsman: Hab.2.18(craftsman)
H3342 winepress: Judg.7.25
H3363 to turn away in disgust: Ezek.23.17 Ezek.23.18
H3368 cold: Zech.14.6
H3381 to come down: Ezek.30.6
H3381 to go down, to come down, to fall down, to sink down, to descend: Hag.2.22
H3381 to go out, to march out: 2Sam.18.4
H3384 to point, to signal: Prov.6.13
H3384 to shoot: 2Sam.11.24(shot) 2Chr.35.23(shot)
H3406 Jeremoth: Ezra.10.29
H3407 (tent) cover, (tent) cloth: Hab.3.7
H3409 side: Exod.32.27
H3415 to be grieved, to be sad: 1Sam.1.8
H3415 to do harm: 2Sam.20.6
H3419 green plant, green: 2Kgs.19.26 Isa.37.27
H3423 to dispossess, to make poor: Deut.9.4(driving) Deut.9.4(wickedness) Deut.9.5(driving) Josh.23.5(drive)
H3423 to dispossess, to make poor: Judg.1.19(drive)
H3423 to give as an inheritance: 2Chr.20.11
H3423 to inherit, to possess, to be (someone’s) heir: Judg.11.23(possess) Judg.18.7 Amos.9.12
H3425 possession, inheritance: Josh.12.7 Judg.21.17
H3427 to be enthroned: Jer.13.13(who_sit) Jer.17.25(they_will_sit) Jer.29.16(who_sits)
H3427 to live (“where no one lives”: abandoned): Job.15.28
H3427 to reside, to rule: 1Kgs.15.18 2Chr.16.2
H3427 to sit down, to be seated: 2Chr.9.18 Isa.37.28
H3427 to sit enthroned, to rule: Amos.1.5 Amos.1.8
H3427 to sit, to sit on a throne: Isa.52.2
H3427 to stay, to remain: 1Kgs.15.21
H3434 Jashobeam (a Korahite): 1Chr.12.6
H3462 to be stored long, to be old: Lev.26.10
H3465 Jeshanah, old: Neh.3.6
H3465 old: Isa.22.11
H3477 straight: Isa.26.7
H3498 to be left over, to remain: 1Kgs.17.17
H3513 to be heavy: 2Sam.14.26
H3519 (one’s) being, self: Gen.49.6
H3519 glory, splendor: Isa.10.16
H3519 honor, power, dignity: Isa.22.24
H3520 glorious: Ps.45.13
H3524 mighty (“not mighty”: feeble): Isa.16.14
H3533 to assault: Esth.7.8
H3545 relief, healing: Nah.3.19
H3557 to conduct, to guide: Ps.112.5
H3559 firmly decided, certain: Gen.41.32
H3559 to be able, to manage: Judg.12.6
H3559 to be established, to endure, to be secure: 1Sam.20.31
H3559 to be imminent, to be ready: Ezek.38.7(ready)
H3559 to establish: Job.28.27
H3559 to make steadfast: Prov.21.29
H3559 to prepare: Deut.19.3 1Chr.22.5
H3559 to prepare, to make ready, to make provisions (for something): Prov.6.8
H3559 to restore, to establish: 2Chr.33.16
H3576 to fail, to deceive: Isa.58.11
H3588 even: 1Sam.14.39(even)
H3588 even, for: 2Sam.5.6 2Chr.25.8(even)
H3588 even, though: Lam.3.32 Hos.9.12(even) Amos.5.22
H3588 for, because: Gen.32.28(because) Deut.11.22 Josh.23.12 2Sam.18.3(for) 2Kgs.13.7(because) Esth.4.14
H3588 for, because: Job.42.8(for) Prov.23.18 Eccl.4.10 Isa.65.18(for) Jer.7.5 Jer.22.4
H3588 for, but: Ps.1.4
H3588 for, so: Eccl.11.8(so)
H3588 indeed, for: Jer.37.10
H3588 surely: Jer.51.14
H3588 surely, but: Ezek.44.10
H3588 that: Gen.47.18 1Sam.20.9(that) Jer.26.15(that)
H3588 though, although: Jer.2.22
H3588 though, for: Isa.10.22
H3615 to be determined: 1Sam.20.33
H3615 to finish: Ps.72.20
H3627 device, plan, scheme: Eccl.9.18 Isa.13.5 Isa.39.2 Isa.54.16 Isa.54.17 Jer.21.4 Jer.22.7
H3627 object, vessel, instrument, tool, utensil, weapon, article, bag, furnishing: 1Sam.21.5(bodies)
H3627 object, vessel, instrument, tool, utensil, weapon, article, bag, furnishing: Prov.25.4 Isa.18.2
H3627 object, vessel, instrument, tool, utensil, weapon, article, bag, furnishing: Isa.22.24(vessels)
H3627 object, vessel, instrument, tool, utensil, weapon, article, bag, furnishing: Isa.52.11 Isa.65.4
H3627 object, vessel, instrument, tool, utensil, weapon, article, bag, furnishing: Isa.66.20 Jer.14.3
H3627 object, vessel, instrument, tool, utensil, weapon, article, bag, furnishing: Jer.18.4 Jer.19.11
H3627 object, vessel, instrument, tool, utensil, weapon, article, bag, furnishing: Jer.22.28 Jer.25.34
H3629 innermost being: Ps.139.13
H3632 whole, entire: Judg.20.40
H3637 to mistreat, to humiliate: 1Sam.25.7 1Sam.25.15
H3651 right: Judg.12.6 2Sam.23.5 2Kgs.7.9
H3653 pedestal, base: 1Kgs.7.29
H3655 to flatter, to give a title: Job.32.21 Job.32.22
H3667 merchant: Isa.23.8
H3669 Canaanite: Zech.14.21
H3678 chair, seat, throne: Jer.52.32
H3678 full moon: Job.26.9
H3680 to cover: Hab.3.3
H3682 covering: Exod.22.27
H3701 silver, money: Prov.26.23
H3709 handful: Lev.9.17
H3709 hollow, palm, sole, socket, handle: Song.5.5
H3709 palm branch, branch: Lev.23.40
H3709 palm, hand: Dan.10.10
H3709 paw, sole: Lev.11.27
H3715 village: Ezek.38.13
H3723 henna, wildflower: Song.7.11
H3741 well, cistern: Zeph.2.6
H3756 Carmi: Num.26.6
H3757 Carmite: Num.26.6
H3772 to be cut off (“not to be cut off”: perpetually): Josh.9.23
H3772 to be cut off, to be lacking: 2Chr.7.18(fail)
H3779 astrologer, Chaldean: Dan.2.5 Dan.2.10(astrologer) Dan.2.10(astrologers) Dan.3.8 Dan.4.7 Dan.5.7
H3779 astrologer, Chaldean: Dan.5.11
H3782 to deprive of children, to bereave: Ezek.36.14
H3789 script, writing: Esth.8.9(#2)
H3792 prescribed amount, limit: Ezra.7.22
H3803 to be crowned: Prov.14.18
H3808 by Him, to Him: 1Sam.2.3
H3840 pavement: Exod.24.10
H3860 for them, therefore: Ruth.1.13 Ruth.1.13(for_them)
H3861 but: Ezra.5.12
H3861 therefore: Dan.4.27
H3867 lender, to lend: Prov.22.7(lender) Isa.24.2(lender)
H3881 Levitical, Levite: Deut.18.1
H3887 insolent person: Job.16.20
H3894 eating, food: Job.20.23
H3899 bread, food: 1Sam.21.6 Jer.11.19
H3905 to press, to hold (something) against (someone): Num.22.25(crushing) Num.22.25(pressed)
H3925 to learn: Jer.12.16(to_learn)
H3940 misfortune: Job.12.5
H3943 to turn over: Ruth.3.8
H3947 to take, to receive: 1Sam.21.9
H3947 to take, to seize: 2Sam.22.17
H3966 desire: Ps.21.2
H3966 strength, might: Deut.6.5
H3967 hundredth part, percentage: Neh.5.11
H4013 ore: Jer.6.27
H4015 choice troops, fugitive: Ezek.17.21
H4033 dwelling, home: Ps.55.15
H4036 Terror on Every Side: Jer.20.3
H4041 horde: Hab.1.9
H4043 ruler, shield: Hos.4.18
H4050 axe: 1Chr.20.3(axes)
H4055 measure: Job.11.9
H4060 measure, size: Ezek.41.17
H4060 robe, garment: Ps.133.2
H4073 thrust, blow: Ps.140.11
H4100 what?: Amos.5.18
H4100 why?, for what purpose?: Gen.21.29 Exod.14.15 Exod.17.2(#1) Exod.17.2(#2) Jer.30.15 Jer.49.4 Lam.3.39
H4100 why?, for what purpose?: Ezek.21.7
H4102 to stop, to linger, to wait: Isa.29.9
H4109 place to walk, free access: Zech.3.7
H4116 to act quickly, to hasten: Eccl.5.2
H4124 Moab; son of Lot and: Gen.19.37(#1)
H4124 Moab; a nation: Gen.19.37(#2)
H4127 to deliver, to let melt away: Isa.64.7
H4127 to toss about, to dissolve: Job.30.22
H4128 to measure: Hab.3.6
H4135 to be blunted, to be cut off: Ps.58.7
H4136 to the left, opposite: Neh.12.38
H4145 punishment, appointed: Isa.30.32
H4148 bond: Job.12.18
H4148 trap, fetter: Prov.7.22
H4150 agreed signal, arrangement: Judg.20.38
H4150 appointed feast: Lev.23.4(appointed_feasts)
H4150 appointed time: Lev.23.4(times)
H4150 meeting place: Lam.2.6(meeting)
H4156 counsel, advice: Prov.22.20
H4159 omen, sign: Isa.20.3
H4164 narrowness (“not narrow”: spacious): Job.36.16
H4166 spout, pipe: Zech.4.2
H4170 bait, trap: Amos.3.5
H4186 apostasy, backsliding: Ezek.37.23
H4191 dying person: Num.6.9(someone)
H4191 to fail, to die: 1Sam.25.37
H4220 wealthy, fat one: Isa.5.17
H4264 Mahaneh-dan: Judg.13.25
H4272 to pierce, to shatter: Num.24.8
H4294 spear, rod: Mic.6.9 Hab.3.14
H4296 bier, litter: Song.3.7
H4310 how?, who?: Ruth.3.16 Amos.7.2 Amos.7.5
H4310 if only!: Exod.16.3 Num.11.29 Deut.5.29 Deut.28.67 Judg.9.29 2Sam.15.4 2Sam.18.33 Job.6.8 Job.11.5
H4310 if only!: Job.13.5 Job.14.13 Job.23.3 Job.29.2 Jer.9.2
H4310 oh that!, if only!: 2Sam.23.15 1Chr.11.17 Job.31.35 Ps.14.7 Ps.53.6 Ps.55.6 Song.8.1 Mal.1.10
H4324 Merab, Michal: 2Sam.21.8
H4325 line, waters: Isa.48.1
H4325 who?: Isa.44.24
H4347 affliction, plague: 1Sam.4.8
H4384 stumbling block, idol: Zeph.1.3
H4390 to arm oneself, to be filled: 2Sam.23.7
H4390 to be completed, to pass: Lev.8.33(complete)
H4390 to fill: Exod.35.35 Job.8.21 Job.23.4 Isa.33.5
H4390 to ordain, to install in office, to consecrate: Lev.21.10
H4392 full: Ruth.1.21 Isa.51.20
H4395 full: 2Sam.23.11 Isa.1.21 Isa.22.2 Amos.2.13 Nah.3.1
H4399 property: 2Chr.17.13
H4421 war, battle: 2Sam.11.7
H4421 weapons: Isa.30.32
H4428 Milcom: Jer.49.1 Jer.49.3 Zeph.1.5
H4428 king, ruler: Isa.57.9
H4475 forces, dominion: 2Chr.32.9
H4480 of one piece with: 1Kgs.7.35
H4496 easily, rest: Judg.20.43
H4496 resting place: Zech.9.1
H4503 gift, tribute: Isa.66.20(gift)
H4524 table, couch: Song.1.12
H4531 despair, trial: Job.9.23
H4549 worthless: 1Sam.15.9
H4557 report, account, list: 1Chr.27.24(book)
H4569 ford: Isa.10.29
H4569 stroke, sweep: Isa.30.32
H4575 cheerfully: 1Sam.15.32
H4580 feast, cake: Ps.35.16
H4592 almost, nearly: Ps.73.2 Ps.119.87
H4592 in an instant, easily: Ps.2.12
H4592 soon, almost: Ps.94.17
H4592 soon, in a little while: 2Chr.12.7
H4592 soon, quickly: Ps.81.14
H4593 drawn, sharpened: Ezek.21.15
H4605 upwards (in years): Prov.15.24
H4609 ascent: Josh.10.10
H4609 journey up, going up: Ezra.7.9
H4629 west, open space: Judg.20.33
H4634 row, layer: Lev.24.6
H4635 row, layer: 1Chr.9.32 1Chr.23.29 2Chr.13.11
H4639 case, cause: Job.13.18
H4639 judgment: Ps.119.84 Isa.34.5
H4639 justice: Job.40.8 Prov.13.23
H4639 part, thing made: 2Chr.4.6
H4639 treachery: Jer.12.1
H4660 shattering, slaughter: Ezek.9.2
H4672 to find: Neh.5.8 Job.3.22 Ps.10.15 Prov.4.22 Prov.16.20 Prov.17.20 Jer.10.18 Ezek.28.15 Amos.8.12
H4672 to find (“did not find”: failed): Job.32.3
H4672 to happen, to take place: 2Chr.19.3 2Chr.36.8 Jer.15.16 Jer.50.20 Dan.12.1
H4685 plunder, net: Prov.12.12
H4685 siege works, stronghold: Isa.29.7
H4686 net: Job.19.6
H4720 holy thing, sanctuary: Num.10.21
H4726 source, fountain: Lev.20.18
H4751 bitter: Ps.64.3
H4758 appearance, sight: Exod.24.17
H4784 to be bitter, to be grieved: 1Sam.30.6
H4791 proudly: Ps.56.2
H4798 funeral meal, mourning: Jer.16.5
H4805 bitter, rebellious: Job.23.2
H4808 dispute, quarrel, strife, argument: Num.27.14
H4838 belly, inmost part: Prov.20.30
H4853 music, song, singing: 1Chr.15.22
H4855 usury, lending on interest: Neh.5.10
H4864 lifting up: Ps.141.2
H4899 Messiah, anointed one: Dan.9.25 Dan.9.26
H4900 to be delayed, to be prolonged: Ezek.12.25 Ezek.12.28
H4900 to delay, to prolong: Isa.13.22
H4900 to delay, to put off: Prov.13.12
H4900 to draw: Jer.31.3
H4900 to draw, to cheer: Eccl.2.3
H4900 to draw, to pull: Isa.5.18
H4900 to hold, to wield: Judg.5.14
H4901 price, value: Job.28.18
H4901 trail, bag: Ps.126.6
H4910 to make a byword of, to mock: Joel.2.17
H4912 taunt, byword: 2Chr.7.20 Ps.44.14 Ps.69.11 Isa.14.4
H4914 byword: Job.17.6
H4931 safekeeping, protection: 1Sam.22.23
H4932 Second District: Neh.11.9
H4932 fat, choice: 1Sam.15.9
H4932 second: 2Chr.35.24
H4938 support: Isa.3.1
H4940 genus, kind (of animals), clan, family: Gen.8.19 Jer.15.3
H4941 crime, legal case: Ezek.7.23
H4941 judgment: Jer.12.1
H4941 judgment, trial, lawsuit, verdict, sentence: Hos.10.4
H4941 justice, what is just: Exod.23.6 1Sam.8.3 Zech.7.9
H4941 kind, manner: 2Kgs.1.7
H4941 law, rules: Ezek.44.24(ordinances)
H4941 quota, what is due: 1Kgs.4.28
H4941 what is right, proper way: Isa.28.26
H4948 weight: Ezra.8.30
H4974 all, everything: Judg.20.48
H5006 to blossom: Eccl.12.5
H5025 Nobah; captured: Num.32.42(#1)
H5025 Nobah; town, also: Num.32.42(#2)
H5045 Negeb, Negev: Josh.15.21
H5046 messenger: Jer.51.31(and_messenger) Jer.51.31(messenger)
H5058 song, music: Ps.77.6
H5060 to touch: Ps.105.15 Zech.2.8
H5061 blow, stroke: 2Sam.7.14 Ps.89.32 Prov.6.33 Isa.53.8
H5061 contaminated, infection: Lev.13.50(contaminated)
H5061 contamination, infection: Lev.14.34 Lev.14.35
H5061 diseased person, diseased object: Lev.13.17(person) Lev.13.31(person)
H5061 diseased spot, sore: Lev.13.17 Lev.13.31 Lev.13.50(mildew)
H5061 plague, disease, stroke, wound, assault: Deut.17.8 Prov.6.33
H5062 to be defeated, to be struck down: 1Sam.7.10
H5065 to oppress: Isa.3.12
H5066 to approach, to come near, to draw near, to come forward: Ps.91.7 Amos.9.10
H5066 to move away: Gen.19.9
H5067 to vanish, to flee: Isa.17.11
H5074 to shake the head: Ps.64.8
H5074 to stray, to wander: Hos.7.13
H5078 gift, payment: Ezek.16.33
H5079 purification: Num.19.9 Num.19.13 Num.19.20 Num.19.21 Num.31.23
H5081 honorable, noble: Isa.32.8(honorable)
H5081 worthy, noble: Isa.32.8(worthy)
H5086 to refute, to drive away: Job.32.13
H5095 to guide, to give rest: 2Chr.32.22
H5095 to guide, to lead: Ps.31.3
H5103 river, Euphrates: Dan.7.10
H5108 fruit, produce: Mal.1.12
H5110 to flutter, to flit: Prov.26.2
H5116 home, dwelling: Job.5.24
H5117 to be in league with, to settle on: Isa.7.2
H5117 to find rest, to find peace: Esth.9.17 Esth.9.18
H5117 to grant relief, to give rest: Zech.6.8
H5117 to have relief, to be at rest: Deut.5.14
H5117 to lay to rest, to soothe: Eccl.10.4(to_rest) Ezek.16.42
H5117 to leave alone, to let be: Exod.32.10 2Sam.16.11 Hos.4.17
H5117 to put, to place, to set aside, to deposit, to leave: Judg.2.23 Judg.3.1 1Kgs.7.47 Eccl.10.4
H5117 to subside, to come to rest: Ezek.24.13
H5117 to tolerate, to leave alone: Esth.3.8
H5118 to get relief, to rest: Esth.9.16
H5133 contents, feathers: Lev.1.16
H5140 to quake: Judg.5.5
H5154 copper, bronze: Job.28.2
H5157 to distribute, to give in possession: Josh.19.49
H5157 to give as an inheritance, to distribute: Josh.14.1
H5158 palm grove, valley: Num.24.6
H5158 shaft: Job.28.4
H5158 wadi, brook, stream: Ezek.47.19 Ezek.48.28
H5162 to satisfy oneself, to get satisfaction: Judg.21.6 Judg.21.15 Ps.90.13 Isa.1.24
H5172 to learn by divination: Gen.30.27
H5178 wealth, money: Ezek.16.36
H5181 to be shattered: 1Sam.2.10
H5186 to return, to turn back: Num.22.23(return)
H5186 to side, to turn aside: Exod.23.2(siding)
H5186 to spread, to extend: Job.15.29
H5186 to turn, to turn aside: Num.22.23(turned)
H5201 to tend (“did not tend”: neglected): Song.1.6(i_have_neglected)
H5203 to leave, to forsake, to abandon: Hos.12.14
H5221 to kill: Gen.4.15
H5223 contrite, crushed: Isa.66.2
H5227 on behalf of, before: Gen.25.21
H5234 to acknowledge (“not to acknowledge”: to disregard): Deut.33.9
H5234 to treat as foreign, to profane: Jer.19.4
H5251 banner: Ezek.27.7
H5251 pole: Num.21.8 Num.21.9
H5251 sign, warning sign: Num.26.10
H5253 to acquire: Mic.6.14
H5253 to overtake: Mic.2.6
H5259 to cover, to spread over: Isa.25.7
H5304 Nephusim: Ezra.2.50
H5307 to cause to fall, to let fall: Gen.2.21
H5307 to fell, to cut down: 2Kgs.6.5(cutting)
H5310 to separate, to break up: 1Kgs.5.9
H5310 to spread out, to scatter: Isa.11.12
H5315 appetite: Prov.23.2
H5315 appetite, desire: Num.11.6 Prov.13.2
H5315 appetite, hunger: Prov.16.26
H5315 appetite, throat: Hab.2.5
H5315 breath: Gen.1.30 Gen.35.18
H5315 desire, zeal: Prov.19.2
H5315 life (“to ask someone’s life”: to ask for their death): 1Kgs.3.11
H5315 life, life principle, soul, self, greed, craving: Job.24.12 Prov.3.22 Isa.58.11 Jonah.2.5
H5315 will, desire: Ps.27.12 Ps.41.2
H5315 wish, desire: 2Kgs.9.15 Ps.35.25
H5315 “a soul”, a person, someone: Num.19.13
H5316 Naphath, height: Josh.17.11
H5323 to be laid waste: Jer.48.9
H5324 pillar: Judg.9.6
H5324 to set up, to establish: Prov.15.25
H5327 to lie in ruins, to be desolated: Jer.2.15
H5331 strength, endurance: Lam.3.18
H5344 to curse: Num.23.8 Num.23.25
H5352 to avenge, to clear: Joel.3.21
H5352 to cleanse, to acquit: Ps.19.12
H5356 cleanness: Amos.4.6
H5372 gossip, slanderer: Prov.18.8 Prov.26.20 Prov.26.22
H5375 to carry, to bear: Gen.37.25(carrying) Exod.28.12 Exod.28.29 Exod.28.30 Hag.2.12
H5375 to carry, to take, to bring: Gen.46.5
H5375 to endure, to bear: Ezek.36.7(endure)
H5375 to exalt oneself: Hos.13.1
H5375 to forget: Ezek.39.26
H5375 to lift up (one’s) hands, to lift up (one’s) palms: Lam.2.19 Hab.3.10
H5375 to lift up, to raise, to raise up: Lev.9.22 Num.6.26 Deut.32.40 Job.2.12(lifted) Ps.24.7 Ps.24.9
H5375 to lift up, to raise, to raise up: Ps.28.2 Ps.63.4 Ps.119.48 Ps.134.2 Isa.37.23 Isa.49.22(lift)
H5375 to lift up, to raise, to raise up: Lam.2.19 Ezek.10.16 Hab.3.10 Zech.5.9(they_lifted)
H5375 to lift up, to reach the skies: Lev.9.22 Job.2.12(lifted) Ps.24.7 Ps.24.9 Ps.28.2 Ps.63.4 Ps.119.48
H5375 to lift up, to reach the skies: Ps.134.2 Isa.49.22 Lam.2.19 Hab.3.10
H5375 to look up: Job.2.12(lifted_up)
H5375 to pick up, to take up: 2Kgs.9.25
H5375 to pull up, to lift: Ezek.17.9
H5375 to receive, to get, to undergo: 2Sam.19.42
H5375 to require, to lay upon: 2Chr.6.22
H5375 to rise: Ps.139.9
H5375 to shout: Job.2.12(aloud)
H5375 to spread, to lift up: Ezek.11.22
H5375 to swear: Ezek.36.7(sworn)
H5375 to take, to take up, to lift up, to carry: Isa.49.22(carry)
H5375 to tremble, to heave: Nah.1.5
H5377 to exact, to demand payment: Ps.89.22
H5377 to take by surprise: Ps.55.15
H5378 creditor: 1Sam.22.2
H5381 to move: Job.24.2
H5382 to exact less, to overlook: Job.11.6
H5383 to borrow, to lend: Jer.15.10(borrowed)
H5391 to earn interest, to be lent: Deut.23.19(type_of_loan)
H5414 to grant, “oh that”: Num.11.29(wish) Jer.9.1
H5416 Nathan; father of Azariah: 1Kgs.4.5(#1)
H5416 Nathan; father of Zabud: 1Kgs.4.5(#2)
H5416 Nathan; son of David: Zech.12.12
H5423 to come up onto, to be drawn out: Josh.4.18
H5425 to untie, to loosen: Isa.58.6
H5435 drunkard: Deut.21.20
H5437 to surround: Hos.7.2
H5445 to bear a load, to be laden: Ps.144.14
H5447 load, burden: Neh.4.17 Ps.81.6
H5475 counsel: Prov.15.22
H5480 flesh, body: Exod.30.32
H5493 captain, commander: 1Sam.22.14
H5493 rebel, one who turns away: Jer.6.28
H5493 rejected, outcast: Isa.49.21
H5493 to escape, to depart: Job.15.30 Mal.2.8
H5493 to remove (“not remove”: to maintain): Job.27.5
H5493 to remove, to take away: 2Sam.7.15(removed)
H5493 to turn aside, to turn away: Exod.32.8 Deut.9.12 Deut.9.16 Deut.11.28 Deut.31.29 Judg.2.17
H5493 to turn away, to depart: Hos.9.12
H5502 to lay low, to throw down: Jer.46.15
H5503 to travel, to roam: Jer.14.18
H5526 to incite, to stir up: Isa.19.2
H5526 to join together, to stir up: Isa.9.11
H5582 to strengthen, to support, to sustain: Ps.104.15
H5595 to add: Isa.29.1
H5595 to come to an end, to be swept away: Amos.3.15
H5596 to strike with sores: Isa.3.17
H5606 to clap (one’s hands): Job.34.37
H5606 to strike (hands), to clasp: Isa.2.6
H5618 Sophereth: Neh.7.57
H5627 crime, wrongdoing: Deut.19.16
H5643 ravine, hidden place: 1Sam.25.20
H5643 secret, secrecy: Ps.139.15
H5645 mold: 2Chr.4.17
H5645 thickness, cloud: Exod.19.9
H5647 to cultivate, to work: Ezek.48.19(cultivate)
H5647 to do work, to labor: Ezek.29.18(expended)
H5647 to make labor, to make work: Ezek.29.18(labor)
H5647 to make serve, to require to serve: 2Chr.34.33(required)
H5647 to work, to till, to plow (soil, flax), to dress (a vineyard): Jer.27.11(to_cultivate_it)
H5647 worker: Ezek.48.19(workers)
H5668 so that, in order that: Gen.21.30 Gen.27.4 Gen.27.10 Gen.27.19 Gen.27.31 Gen.46.34 Exod.9.14 Exod.19.9
H5668 so that, in order that: Exod.20.20 1Sam.1.6 2Sam.10.3 2Sam.14.20 2Sam.18.18 1Chr.19.3 Ps.105.45
H5668 while, for the sake of: 2Sam.12.21
H5674 to be reckless, to be hot-headed: Prov.14.16
H5674 to carry over, to bring across: 2Sam.19.18(carry) 2Sam.19.40(escorted)
H5674 to cultivate, to pass through: Isa.23.10
H5674 to enslave, to make serve: Jer.15.14
H5674 to exceed, to pass: Job.14.5
H5674 to pass away, to perish: Ps.148.6
H5674 to pass, to pass by, to pass on, to pass through, to cross: Ps.104.9 Jer.5.22(cross)
H5674 to place, to put on: Hos.10.11
H5674 to reduce (to servitude), to transfer: Gen.47.21
H5674 to set apart, to set aside: Exod.13.12
H5680 Hebrew woman: Deut.15.12(woman)
H5688 clouds, thick branches: Ezek.31.3 Ezek.31.10 Ezek.31.14
H5688 thick branches, foliage: Ezek.19.11
H5693 thrush, crane: Jer.8.7
H5703 forever, everlasting, for all times: Num.24.20 Num.24.24 Ps.83.17 Ps.132.12 Ps.132.14
H5703 witness: Isa.30.8
H5704 for, on behalf of: Jer.42.2 Jer.42.20
H5707 witness: Gen.31.52 Ps.89.37
H5712 community, congregation, company, swarm, herd: Judg.14.8
H5716 years of life, desire: Ps.103.5
H5718 Iddo: Neh.12.16
H5722 to wield: 2Sam.23.8
H5730 Eden: Amos.1.5
H5748 flute, pipe: Job.30.31
H5749 to testify, to bring a charge, to bear witness: Amos.3.13
H5761 in front of, east of: Josh.13.3
H5769 Elam: Jer.49.36
H5769 long ago, ancient times: Josh.24.2 Job.22.15
H5771 to eye with suspicion: 1Sam.18.9
H5774 to be weary, to be exhausted: Judg.4.21
H5774 to be weary, to be faint: 1Sam.14.28 2Sam.21.15
H5774 to fly: Prov.23.5(flies)
H5774 to glance, to let fly: Prov.23.5
H5791 to be crooked, to be bent: Eccl.1.15
H5791 to stoop, to bend: Eccl.12.3
H5794 strong, fierce, intense: Amos.5.9
H5797 strength (“without strength”: feeble): Job.26.2
H5797 strength, might: Ezek.30.6 Ezek.30.18 Ezek.33.28
H5800 to help, to release: Exod.23.5(must)
H5800 to leave off, to give up: Neh.5.10
H5800 to withhold, to forsake: Gen.24.27
H5804 Ayyah: 1Chr.7.28
H5810 to gush, to be strong: Prov.8.28
H5826 to restrain, to help: Job.30.13
H5838 Ahaziah: 2Chr.22.6
H5838 Azariah; son of Jeroham: 2Chr.23.1(#1)
H5838 Azariah; son of Obed: 2Chr.23.1(#2)
H5838 Azariah; father of Joel: 2Chr.29.12(#1)
H5838 Azariah; son of Jehallelel: 2Chr.29.12(#2)
H5844 to cover oneself, to wrap oneself: Song.1.7
H5844 to take hold of, to seize: Isa.22.17(hold)
H5848 to be weak: Gen.30.42(weak) Gen.30.42(weaker)
H5849 to crown: Isa.23.8
H5869 affliction: 2Sam.16.12
H5869 eye: Dan.8.5 Dan.8.21 Dan.10.6(eyes)
H5869 gleam, appearance: Dan.10.6
H5869 iniquity, appearance: Zech.5.6
H5869 transgression, iniquity: Hos.10.10
H5869 well, spring: Neh.2.13
H5892 district, citadel: 2Sam.12.26
H5914 to bound, to skip: Prov.7.22
H5920 Most High, height: Hos.7.16 Hos.11.7
H5921 apart from, beyond: Ps.16.2
H5927 to attack: 1Kgs.14.25 2Kgs.17.3
H5927 to bring up: Exod.8.5 Exod.8.7 Josh.24.17 Ezek.26.3(raise) Ezek.26.19 Hos.12.13 Amos.2.10 Amos.3.1
H5927 to go up, to rise up: 2Sam.2.27
H5927 to light, to keep burning: Lev.24.2
H5927 to offer, to sacrifice: Judg.20.26(presented) 2Sam.15.24 1Kgs.12.33 2Kgs.16.12
H5927 to withdraw: 2Sam.20.2 2Sam.23.9 2Chr.16.3
H5930 ascent, to go up: Ezek.40.26
H5944 burnt offering: 2Chr.9.4
H5957 ancient times, antiquity: Ezra.4.15 Ezra.4.19
H5959 virgin, young woman: Isa.7.14
H5971 army, people: Jer.6.22
H5975 to cause to stand, to present, to station: Ezra.3.10
H5975 to stand (for someone), to represent: Ezra.10.14
H5975 to stand, to stand still, to stop: Ps.1.1 Dan.12.13 Hos.13.13
H5975 to stay, to remain: Lev.13.23
H5984 Meunite: 2Chr.20.1
H5991 Ammihud: 2Sam.13.37
H6004 to be hidden: Ezek.28.3
H6012 depths, deep place: Prov.9.18
H6026 to mock, to make fun of: Isa.57.4
H6030 to sing: Jer.51.14
H6076 tumor: 1Sam.5.12 1Sam.6.4
H6083 ashes, dust: Num.19.17
H6083 plaster, mortar: Lev.14.41 Lev.14.42 Lev.14.45
H6086 (piece of) wood, lumber: 1Kgs.17.10 Ezek.15.2(wood) Ezek.15.6(wood)
H6089 pain, toil: Gen.3.16
H6089 sorrow, toil: Prov.10.22
H6098 counselor, adviser: Isa.19.11(counselors)
H6098 wooden idol, counsel: Hos.10.6
H6099 numerous: Prov.7.26
H6106 body: Job.7.15
H6112 spear: 2Sam.23.8
H6113 slave, bond: Deut.32.36 1Kgs.14.10 1Kgs.21.21 2Kgs.9.8 2Kgs.14.26
H6113 to prevail, to retain power: 2Chr.14.11
H6117 to grasp by the heel: Hos.12.3
H6119 heel, hoof: Gen.49.19
H6150 to grow dark, to become gloomy: Isa.24.11
H6160 ford, plain: 2Sam.17.16 Zech.14.10
H6176 juniper, shrub: Jer.48.6
H6189 uncircumcised: Lev.26.41
H6213 to acquire, to get, to obtain: Ezek.28.4
H6213 to cause to happen, to bring about: Esth.5.8(and_fulfill) Esth.5.8(then_i_will_answer) Esth.6.6
H6213 to do, to perform, to commit, to practice, to observe, to celebrate, to keep: Neh.13.7(had_done)
H6213 to do, to perform, to commit, to practice, to observe, to celebrate, to keep: Isa.32.6(#2)
H6213 to make, to create, to produce, to build: Num.15.3(produce) Neh.9.18(they_cast) Neh.13.7(by_providing)
H6213 to make, to create, to produce, to build: Esth.5.5(had_prepared) Esth.5.8(i_will_prepare) Ezek.18.31
H6213 to plan, to determine, to plot: Isa.32.6(#1)
H6213 to prepare: Num.15.3(present) Num.28.8 Ezek.46.12(offer)
H6252 Ashtoreth (goddess): Judg.2.13 Judg.10.6 1Sam.7.3 1Sam.7.4 1Sam.12.10 1Sam.31.10
H6264 treasure: Isa.10.13
H6285 side, edge, corner, leg: Neh.9.22
H6287 ornament, headdress: Exod.39.28
H6293 to spare, to meet: Isa.47.3 Isa.64.5
H6298 to meet, to run into, to find, to come across, to come upon: Ps.85.10 Isa.34.14
H6302 ransomed, redeemed: Num.3.49
H6304 distinction, deliverance: Exod.8.23
H6310 according to, in proportion to: Gen.43.7 Gen.47.12 Exod.12.4 Exod.16.16 Exod.16.18 Exod.16.21
H6310 according to, in proportion to: Exod.34.27 Lev.25.16 Lev.25.51 Lev.25.52 Lev.27.8 Lev.27.16 Lev.27.18
H6310 according to, in proportion to: Num.6.21 Num.7.5 Num.7.7 Num.7.8 Num.9.17 Num.26.54 Num.26.56 Num.35.8
H6310 according to, in proportion to: Deut.17.10 Deut.17.11 Josh.18.4 1Kgs.17.1 2Chr.31.2 Job.33.6 Prov.12.8
H6310 according to, in proportion to: Prov.22.6 Prov.27.21 Jer.29.10 Hos.10.12 Zech.1.21 Mal.2.9
H6310 beak (of a bird): Gen.8.11
H6310 mouth, beak: Gen.8.11 Isa.10.14 Isa.19.7
H6310 mouth, opening: Exod.28.32 Exod.39.23
H6315 to testify, to speak: Hab.2.3
H6320 turquoise, antimony: 1Chr.29.2
H6327 to chase, to harass: Job.18.11
H6330 remorse, stumbling: 1Sam.25.31
H6332 lot: Esth.9.26(pur)
H6341 snare (others read “coals”): Ps.11.6
H6370 lover, paramour: Ezek.23.20
H6381 to be too difficult: Deut.17.8
H6381 to do (something) in an extraordinary way: Num.15.3
H6395 to be wonderful, to be distinguished: Ps.139.14
H6395 to show to be wonderful: Ps.17.7
H6403 to save, to preserve, to bring to safety: Mic.6.14
H6413 deliverance, escape: Joel.2.32 Obad.1.17
H6418 staff, spindle: 2Sam.3.29
H6424 to make level, to consider carefully: Prov.4.26
H6437 to look at (“not to look at”: to overlook): Deut.9.27
H6437 to turn, to turn around: 2Sam.1.7 2Kgs.2.24
H6438 cornerstone: Isa.19.13 Zech.10.4
H6440 because of: Gen.27.46 Exod.3.7 Deut.2.25(#2) Deut.20.3 Deut.28.20 Josh.2.11 Josh.6.1 Josh.9.24(#2)
H6440 because of: Judg.6.2 2Chr.12.5 2Chr.20.15 Job.35.12 Job.37.19 Ps.38.3(#1) Ps.38.3(#2) Ps.38.5 Ps.44.16
H6440 because of: Ps.102.10 Isa.19.20 Isa.51.13 Jer.4.4 Jer.7.12 Jer.9.7 Jer.13.17 Jer.14.16 Jer.21.12
H6440 because of: Jer.23.9(#1) Jer.23.9(#2) Jer.23.10 Jer.25.16 Jer.25.27 Jer.25.37 Jer.26.3 Jer.44.3
H6440 because of: Jer.51.64 Lam.5.9 Ezek.16.63 Hos.10.15
H6440 east of, facing: 1Kgs.11.7 2Kgs.23.13
H6440 formerly, in the beginning: Ps.102.25
H6440 inside, inner: 1Kgs.6.29
H6452 lame: 2Sam.5.6
H6467 acquisition, making: Prov.21.6
H6477 charge, price: 1Sam.13.21
H6485 to appoint, to assign: Num.4.32 Num.4.49(assigned)
H6485 to attend to, to care for: Jer.23.2(attend) Jer.23.2(attended) Zech.10.3(attends) Zech.11.16
H6485 to be deprived of: Isa.38.10
H6485 to put (in custody), to commit: Jer.37.21
H6485 to summon, to call up: Ezek.38.8
H6486 charge, oversight, duty: 2Chr.23.18
H6486 executioner, one in charge: Ezek.9.1
H6491 to make see: 2Kgs.4.35
H6499 bull (others read “fruit”): Hos.14.2
H6504 to be detached, to be disjointed, to be spread out, to be split: Ezek.1.11
H6509 to bear fruit, to be fruitful: Isa.11.1
H6529 fruit: Isa.14.29
H6529 offspring: Isa.14.29
H6537 half shekel: Dan.5.28(peres)
H6544 to let loose, to let run wild: Exod.32.25
H6544 to take the lead, to let (hair) hang loose: Judg.5.2
H6545 leader, long hair: Deut.32.42
H6546 leader, prince: Judg.5.2
H6555 to break, to break down, to damage, to destroy: Ps.60.1
H6555 widespread, frequent (“not frequent”: scarce): 1Sam.3.1
H6566 to break (bread), to hand out: Lam.4.4
H6571 horseman (others read “foot soldier”): 2Sam.10.18
H6571 steed, horse: Jer.46.4
H6571 war-horse: 2Chr.1.14(horses) 2Chr.8.6 2Chr.9.25
H6605 to loose, to untie: Isa.58.6
H6605 to open: Neh.7.3 Ezek.1.1
H6605 to open (one’s) mouth: Num.22.28
H6605 to ungird, to loosen: Isa.45.1(disarm)
H6607 entrance (others read “drawn sword”): Mic.5.6
H6618 crooked, cunning: Deut.32.5
H6632 covered, covered wagon: Num.7.3
H6633 serving women: Exod.38.8(women)
H6635 of Hosts, Almighty One: Isa.9.7
H6635 soldier fit for war: Gen.21.22 Gen.21.32 Gen.26.26 Num.1.3(army) 1Chr.18.15 1Chr.19.8 1Chr.19.16
H6635 soldier fit for war: 1Chr.19.18 1Chr.25.1 1Chr.26.26 1Chr.27.3 1Chr.27.5 1Chr.27.34 2Chr.25.7
H6635 soldier fit for war: 2Chr.26.14 2Chr.28.9 2Chr.33.11 Ps.44.9 Ps.60.10 Ps.68.12 Jer.51.3 Jer.52.25
H6635 war, campaign, battle: 1Chr.12.25
H6643 honor, glory: Ezek.20.6 Ezek.20.15
H6654 side: 1Sam.23.26 2Sam.13.34
H6660 lying in wait (“not lying in wait”: unintentionally): Num.35.22
H6662 righteous (others read “tyrant”): Isa.49.24
H6664 righteousness (“not righteousness”: unrighteousness): Jer.22.13
H6680 to command (“not to command”: to forbid): Deut.17.3
H6692 to gleam, to shine: Ps.132.18
H6696 to be a foe: Exod.23.22
H6696 to be an enemy, to be hostile: Exod.23.22
H6696 to besiege, to lay siege, to attack: 2Chr.6.28
H6696 to show hostility to, to attack, to harass: 2Chr.28.20
H6697 flint: Josh.5.2 Josh.5.3
H6711 to caress, to play: Gen.26.8
H6711 to laugh: Gen.21.6
H6728 nomad, desert dweller: Ps.72.9
H6744 to promote, to cause to prosper: Dan.3.30
H6761 side (others read “fall”): Job.18.12
H6767 whirring, buzzing: Isa.18.1
H6772 thirst: Ezek.19.13
H6779 to sprout (“not to sprout”: to be unproductive): Deut.29.23
H6789 to put an end to, to cut off: Lam.3.53
H6793 hook: Amos.4.2
H6807 ankle chain: Isa.3.20
H6808 one who tilts (vessels), wanderer: Jer.48.12(wanderers)
H6833 bird, fowl: Hos.11.11
H6836 watchtower, watch: Lam.4.17
H6862 distress: Judg.11.7 1Sam.13.6 2Sam.24.14 1Chr.21.13 Ps.102.2 Ezek.30.16
H6862 pent-up, rushing: Isa.59.19
H6884 goldsmith, silversmith, refiner: Mal.3.2 Mal.3.3
H6884 metalworker, goldsmith: Isa.40.19(metalworker)
H6884 to work (metal), to smelt: Isa.40.19(fits)
H6887 adversary: Esth.3.10
H6887 foe, adversary: Exod.23.22
H6887 to harass, to be hostile: Isa.11.13
H6903 because of, according to: Ezra.4.14 Ezra.4.16 Ezra.7.14 Ezra.7.17 Dan.2.8 Dan.2.10 Dan.2.40 Dan.2.45
H6903 because of, according to: Dan.3.7 Dan.3.8 Dan.3.22 Dan.3.29 Dan.4.18 Dan.5.12 Dan.6.3 Dan.6.4 Dan.6.9
H6903 because of, according to: Dan.6.22
H6903 before, in front of: Dan.3.3
H6903 opposite, in front of: Dan.5.5
H6912 to be buried: Job.27.15
H6921 east (others read “south”): Ezek.42.10
H6923 to approach, to come before, to stand before, to confront: Ps.95.2
H6923 to go before, to be in front: Ps.68.25 Ps.89.14
H6924 east, eastern, easterly, eastward: Isa.19.11
H6937 to grow dark, to be darkened: Jer.4.28
H6942 to be forfeited (to the sanctuary), to become holy: Deut.22.9
H6942 to consecrate: Lev.25.10
H6942 to sanctify, to show as holy: Ezek.36.23
H6944 holiness, holy: Lev.12.4 Num.4.16
H6957 line (others read “voice”): Ps.19.4
H6958 to vomit, to vomit out: Job.20.15
H6965 to arise, to rise up, to stand up, to sit up: Josh.8.1
H6965 to be fixed, to be set: 1Sam.4.15
H6965 to be fixed, to grow dim: 1Kgs.14.4(dim)
H6965 to confirm: Isa.44.26(confirms)
H6965 to establish: Ps.78.5
H6965 to fulfill: Esth.9.31
H6965 to raise up: 2Sam.12.11 Isa.44.26(restore) Amos.9.11
H6965 to remain (“not to remain”: to fail): Josh.2.11
H6965 to stand, to rise: Prov.28.12 Prov.28.28 Jer.51.64
H6965 to take position, to stand: Deut.19.15
H6966 to arise, to rise up, to stand up, to sit up: Dan.7.5(get)
H6976 Hakkoz: Neh.3.4 Neh.3.21
H6978 strange speech, mighty: Isa.18.2 Isa.18.7
H6979 to gush, to pour out, to keep fresh: Jer.6.7
H6990 to be fragile, to snap: Job.8.14
H6996 small, trivial, insignificant: 2Chr.34.30
H7023 wall (“the walls of my heart”): Jer.4.19
H7043 to despise, to bring dishonor, to treat with contempt: Gen.16.4 Gen.16.5
H7068 zeal, passion, rage, fury: Ezek.5.13
H7069 to gain, to bring forth: Gen.4.1
H7069 to provoke to jealousy: Ezek.8.3
H7070 measuring rod (others read “cubit”): Ezek.42.17(cubits) Ezek.42.18(cubits) Ezek.42.19(cubits)
H7078 end: Job.18.2
H7094 to cut off from, to strip, to shear: Song.4.2
H7119 cool: Prov.17.27
H7121 to be proclaimed, to happen: Jer.4.20
H7121 to call by name, to name: 1Chr.6.65
H7121 to call, to summon, to invite: Num.26.9 Isa.41.2
H7121 to cry out: Gen.4.26(call)
H7121 to name: Josh.21.9
H7122 to grasp, to meet: Prov.27.16
H7123 to cry out: Dan.5.7(called)
H7126 to bring near: Ps.65.4 Isa.46.13 Ezek.22.4 Hos.7.6
H7126 to come near, to approach: Num.1.51 Num.3.38 Num.18.7
H7126 to draw near: Ezek.9.1
H7126 to prepare, to bring near: Hos.7.6
H7130 inner parts, entrails, stomach, womb: 1Sam.25.37
H7130 inner thought (others read “grave”): Ps.49.11
H7131 tabernacle: Num.1.51
H7146 back, inner side: Lev.13.55
H7172 floor (others read “ceiling”): 1Kgs.7.7(ceiling)
H7200 seer: Isa.30.10
H7200 to appear (others read “to soar”): 2Sam.22.11
H7200 to be afraid: Neh.6.16
H7200 to be seen (“not seen”: hidden): Job.33.21
H7200 to let see, to show: Deut.5.24(shown)
H7200 to provide, to see to: Gen.22.8 Gen.22.14
H7200 to see (others read “fear”): 2Chr.26.5
H7200 to see (others read “to be afraid”): 1Kgs.19.3
H7200 to see (others read “to fear”): Mic.6.9
H7200 to see, to look, to notice: Jer.44.17
H7201 red kite, kite: Deut.14.13
H7203 to see visions: Isa.30.10
H7210 appearance: 1Sam.16.12
H7217 sum, summary: Dan.7.1(summary)
H7218 beginning: Lam.2.19(first)
H7218 branch, group, company, division: Job.1.17
H7218 corner, head: Lam.4.1 Ezek.16.25 Ezek.16.31 Nah.3.10
H7218 count, sum: Num.31.26(#1)
H7218 head: Judg.5.30 2Chr.20.27 Amos.6.7
H7218 junction, head: Ezek.21.19 Ezek.21.21
H7218 top, peak, head: 2Sam.15.32(summit) Isa.28.1 Isa.28.4
H7223 ancestor, forefather: Lev.26.45 Deut.19.14
H7225 beginning: Gen.49.3
H7227 archer: Prov.26.10
H7227 defender: Isa.19.20
H7227 enough: 2Sam.24.16
H7227 great: 2Chr.14.11 Job.30.18
H7227 large: Job.36.18 Amos.6.2
H7227 many, numerous: 1Sam.2.5 2Sam.23.20 1Chr.11.22 Neh.9.28 Prov.28.27
H7227 much, long: Ps.120.6
H7227 much, many a time: Ps.129.1 Ps.129.2
H7229 great: Dan.4.30
H7235 to be many (“not much”: seldom): Eccl.5.20
H7235 to make great: Ps.18.35
H7235 to make great, to increase: 2Sam.22.36
H7243 four-sided, rectangular, square, with four indents: Ezek.48.20
H7264 to be angry, to tremble: Ps.4.4
H7264 to shake, to make tremble, to disturb: 1Sam.28.15
H7283 to rage, to be in an uproar: Ps.2.1
H7286 to go down, to decline: Judg.19.11
H7287 to come down (others read “to rule”): Judg.5.13
H7287 to prevail, to overpower: Lam.1.13
H7287 to tread, to trample: Joel.3.13
H7291 to be pursued, to pass away: Eccl.3.15
H7291 to follow, to pursue, to chase after, to hunt: Jer.29.18
H7291 to pursue, to intimidate: Prov.19.7
H7300 to roam, to walk: Hos.11.12
H7306 to smell: Amos.5.21
H7307 (human) spirit, mind: Ps.31.5
H7307 Spirit: Ezek.3.14(spirit)
H7307 breath: 2Sam.22.16 Ps.18.15 Isa.25.4
H7307 breeze, wind: Eccl.8.8(it) Eccl.8.8(wind) Eccl.11.5 Isa.11.15 Ezek.37.9(winds)
H7307 spirit: Exod.28.3 Num.16.22 Num.27.16 2Kgs.2.9 2Kgs.2.15 Job.10.12 Job.34.14 Ps.31.5 Eccl.3.21(spirit)
H7307 spirit: Eccl.12.7 Isa.57.16 Zech.6.5 Zech.12.1
H7311 haughty, proud: Prov.6.17
H7311 to be high, to become high, to mount up: Deut.32.27
H7311 to exalt: Prov.14.29 Hos.11.7
H7311 to exalt oneself: Ps.66.7
H7311 to lift: Hos.11.4
H7311 to lift up, to raise: Exod.29.27
H7311 to rise, to ascend: Ezek.10.17
H7313 to exalt oneself, to rebel: Dan.5.23
H7323 courier: Jer.51.31(another)
H7323 to crush, to pulverize: 2Kgs.23.12
H7323 to run, to hurry, to race: Ps.119.32
H7324 to empty, to pour out: Ps.18.42
H7326 to be poor: Prov.10.4
H7337 to enlarge, to make large: Ps.25.17
H7338 broad place: Job.36.16
H7341 breadth, width, thickness: 1Kgs.4.29
H7350 long ago, in the distant future: 2Sam.7.19
H7356 girl, young woman: Judg.5.30
H7368 to be severed, to be snapped: Eccl.12.6
H7368 to put far away, to remove: Ezek.43.9
H7378 to plead (one’s case), to contend: Mic.6.1
H7390 inexperienced: 2Chr.13.7
H7390 to be weak: 2Sam.3.39
H7393 chariot horses: 2Sam.8.4(horses)
H7393 chariotry: 1Chr.18.4(chariots) Isa.21.7(chariots)
H7401 to be tender, to be soft: 2Kgs.22.19 2Chr.34.27
H7411 raised, high: Num.15.30
H7417 Rimmon: 2Sam.4.2 2Sam.4.5 2Sam.4.9 2Kgs.5.18
H7430 to creep, to crawl: Gen.9.2 Lev.20.25
H7431 moving things, animals: Gen.9.3
H7442 to be overcome: Ps.78.65
H7451 bad: Exod.33.4 Num.14.37 Deut.15.21 Prov.20.14 Jer.49.23
H7451 evil, wickedness, wrong: Jer.11.15
H7451 harm, misery, trouble, disaster, evil: Eccl.5.16
H7451 severe, harmful: Deut.6.22
H7451 severe, terrible: Deut.28.59
H7451 terrible, evil: Deut.7.15
H7451 trouble, disaster, harm, misfortune: Ps.140.11 Isa.7.5 Jer.24.9 Jer.36.3(the_calamity) Jer.44.7
H7451 trouble, disaster, harm, misfortune: Mic.2.3(a_disaster) Mic.2.3(of_calamity)
H7453 husband, companion: Jer.3.20
H7453 lover, companion: Jer.3.1
H7462 shepherd: Song.1.8(shepherds) Jer.23.2(the_shepherds) Jer.23.4(shepherds) Ezek.34.2(shepherds)
H7462 shepherd: Ezek.34.8(shepherd) Ezek.34.8(shepherds) Ezek.34.10(shepherds) Ezek.34.23(shepherd)
H7462 to pasture, to feed, to shepherd: Ezek.34.15 Mic.5.6
H7462 to pursue: Job.24.21 Ps.37.3
H7465 broken: Prov.25.19
H7475 to pursue the wind: Eccl.2.22
H7477 to be brandished, to quiver: Nah.2.3
H7481 to irritate, to taunt: 1Sam.1.6
H7489 to band together, to be broken: Isa.8.9
H7489 to do harm: Jer.10.5
H7491 to drip, to pour down: Isa.45.8
H7494 commotion, tumult: Jer.10.22
H7494 earthquake, trembling, quaking, shaking: Ezek.12.18
H7494 tumult, battle: Isa.9.5
H7503 to loosen, to disarm: Job.12.21
H7521 to enjoy: Lev.26.34(enjoy) Lev.26.43(enjoy) 2Chr.36.21 Job.14.6
H7523 to attack, to strike down: Ps.62.3
H7531 glowing coal, hot stone: Isa.6.6
H7535 if only: Deut.17.16
H7535 only, just, except: Gen.24.8 Gen.26.29 Josh.1.7 Josh.1.18
H7561 to defeat, to rout: 1Sam.14.47
H7563 guilty (deserving death): Num.35.31
H7584 to come: Prov.1.27
H7588 desolation, despair: Ps.40.2
H7592 to give: 1Sam.2.20
H7607 body: Jer.51.35
H7613 acceptance, lifting up: Gen.4.7
H7626 authority, rule: Ezek.21.10
H7626 club, stick: 2Sam.23.21 1Chr.11.23
H7626 leader, ruler: 2Sam.7.7
H7633 captivity: Deut.21.13 2Chr.6.38
H7641 stream, flood: Isa.27.12
H7665 to be shattered, to be broken: Jer.14.17 Zech.11.16
H7665 to break, to shatter: Isa.8.15 Jer.17.18
H7665 to crush, to break: Lam.1.15
H7667 injury, fracture: Jer.30.12 Nah.3.19
H7667 wound, injury: Jer.30.15 Lam.2.13
H7673 to end (something), to make cease, to stop: Jer.48.33 Jer.48.35 Ezek.30.13
H7673 to silence, to make cease: Ps.8.2
H7686 to be captivated, to be intoxicated: Prov.5.19 Prov.5.20
H7690 many: Dan.2.48
H7704 territory: Ruth.4.3(#2)
H7709 scorched (grain): Isa.37.27
H7723 destruction, emptiness: Isa.30.28
H7723 futility, delusion: Ezek.13.8
H7723 in vain, falsely: Exod.20.7(vain) Deut.5.11(vain) Ps.139.20
H7725 to bring back, to restore: Jer.29.14 Jer.30.3 Lam.5.21(restore) Ezek.29.14(restore) Zech.10.6
H7725 to change (one’s) mind, to repent, to relent: Hos.11.5(repent)
H7725 to change, to turn into: Lev.13.16
H7725 to live, to dwell: 2Chr.19.8
H7725 to restore: Ps.60.1(restore_us)
H7725 to return: 2Chr.6.24 Ps.78.34 Ps.90.13 Hos.14.7 Mic.1.7
H7725 to take action (against): Amos.1.8
H7725 to take one’s seat, to return: Ps.7.7
H7725 to turn: 2Kgs.4.35 Ps.119.59 Mal.4.6
H7725 to turn back: Josh.23.12 Ps.89.43
H7737 storm, roar: Job.30.22
H7737 to compose oneself, to calm: Isa.38.13
H7742 to meditate: Gen.24.63
H7760 to place, to put, to lay, to set, to keep: Gen.28.11 Gen.28.18(placed) Num.6.27 Ezek.14.4 Ezek.14.7
H7760 to provide for: Isa.61.3
H7760 to turn into, to change: Gen.48.20(make)
H7787 to put to work (with saws), to saw: 1Chr.20.3
H7837 to charm away: Isa.47.11
H7845 corruption, pit: Job.17.14
H7845 decay, pit: Ps.16.10 Ps.49.9
H7845 destruction, pit: Ps.55.23
H7878 to complain, to lament: Job.7.11
H7878 to ponder, to meditate: Judg.5.10
H7896 to place (in a position), to make, to appoint: Gen.4.25
H7896 to place, to put, to lay, to set, to keep: Gen.3.15 Jer.51.39
H7896 to put (to flight): Ps.21.12
H7919 maskil, psalm: Ps.47.7
H7927 Shechem; town: Josh.24.32(#1)
H7927 Shechem; son of Hamor: Josh.24.32(#2)
H7945 because of, on account of: Jonah.1.12
H7960 something amiss, offense: Dan.3.29
H7965 retribution, recompense: Ps.69.22
H7970 officer: 1Chr.11.11
H7970 thirty: 2Sam.23.13
H7971 to let roam freely, to let loose: Isa.32.20
H7971 to release, to let go, to let loose, to set free: Lev.16.10 Lev.16.22 Lev.16.26
H7971 to send away, to divorce, to expel, to remove, to cast out: Ps.44.2
H7971 to send out, to extend: Ezek.31.4
H7971 to send word (to someone): 1Kgs.5.9
H7971 to send, to cause to happen, to stir up: Job.18.8 Ps.57.3
H7971 to turn against, to set against: Zech.8.10
H7982 quiver: Jer.51.11
H7991 the Three: 2Sam.23.8
H7992 three: 2Sam.23.18
H7999 to restore, to repay: Isa.57.18
H8003 allied, at full strength: Nah.1.12
H8023 Shelanite, descendant of Shelah: Neh.11.5
H8025 to draw (a sword): 2Sam.24.9
H8025 to grow, to spring up: Ps.129.6
H8032 thirty: Prov.22.20
H8033 name: Gen.49.24
H8040 left side, left: Josh.19.27 1Kgs.7.49
H8052 byword, talk: Ezek.16.56
H8068 flint, very hard stone: Zech.7.12
H8071 clothing: Exod.3.22 Exod.12.35
H8073 Shalmai: Ezra.2.46
H8074 to be destitute, to be desolate: Lam.4.5
H8074 to destroy oneself, to ruin oneself: Eccl.7.16
H8074 to make desolate, to lay waste: Jer.49.20 Jer.50.45
H8077 desolation: Ezek.23.33
H8077 despair, horror: Ezek.7.27
H8081 fertile, rich: Isa.28.1 Isa.28.4
H8081 without fat, lean: Ps.109.24
H8085 to cause to hear, to proclaim, to announce: Isa.41.26(foretold)
H8085 to hear, to listen: 1Kgs.20.12 2Chr.9.1 Neh.8.2 Neh.13.27
H8088 clashing, sound: Ps.150.5
H8104 to avoid, to keep from: Ps.17.4
H8104 to be careful, to make sure, to take precautions: Deut.12.28
H8104 to watch over, to guard, to be in charge of, to take care of, to protect, to tend, to keep: Prov.19.16(preserves)
H8104 watchman, guard: Ps.130.6
H8121 pinnacle, battlement: Isa.54.12
H8121 sun: Ps.50.1 Ps.84.11 Isa.45.6 Isa.59.19
H8130 to hate, to reject: Prov.29.24
H8138 to change (something), to alter: 1Sam.21.13
H8159 to be closed, to be blinded: Isa.32.3
H8159 to be dismayed, to be afraid: Isa.41.23
H8163 shaggy, hairy: Dan.8.21
H8163 wild goat, male goat: Isa.13.21 Isa.34.14
H8173 to be blinded: Isa.29.9(sightless)
H8193 speech, words, talk, utterance: Isa.28.11
H8199 to judge, to condemn, to punish: Ezek.24.14
H8199 to judge, to vindicate, to deliver, to defend, to do justice: Jer.5.28
H8210 to pour out: Ezek.24.7
H8217 low: Ezek.17.14 Ezek.29.14 Ezek.29.15
H8242 sackcloth: Lev.11.32
H8248 to subside, to sink: Amos.8.8
H8267 falsehood, lies: Jer.23.14
H8305 combed flax: Isa.19.9
H8316 burning, fire: Num.16.37
H8323 to deliver, to set free: Jer.15.11
H8356 weaver, worker in cloth: Isa.19.10
H8376 to crave, to desire: Prov.23.3
H8378 desire, longing: Gen.3.6
H8382 to be double, to be joined: Exod.26.24 Exod.36.29
H8415 ocean, great deep: Ps.42.7
H8433 rebuke, punishment: Isa.37.3
H8444 escape, rescue: Ps.68.20
H8446 merchant, to travel about: 1Kgs.10.15 2Chr.9.14
H8446 to be cautious, to search out: Prov.12.26
H8451 instruction, law: Mal.2.6 Mal.2.7 Mal.2.8
H8478 in (one’s) place, under: Isa.25.10
H8478 instead of, in exchange for: Ps.38.20(with)
H8478 under, underneath, below, beneath: Job.30.7
H8483 Tahtim-hodshi: 2Sam.24.6
H8497 to sit down, to settle: Deut.33.3
H8501 oppression: Prov.29.13
H8505 to direct, to measure: Isa.40.13
H8537 at random, without aiming: 1Kgs.22.34 2Chr.18.33
H8537 completion, full: Lev.25.29
H8548 daily sacrifice, regular offering: Dan.8.11 Dan.8.12 Dan.8.13 Dan.11.31 Dan.12.11
H8549 Thummim: 1Sam.14.41
H8552 to count up, to complete: 2Kgs.22.4
H8552 to purge, to put an end to: Ezek.22.15
H8562 to scour, to cleanse away: Prov.20.30
H8573 brandishing, shaking: Isa.30.32
H8577 snake, serpent: Neh.2.13
H8581 to degrade, to make detestable: Ezek.16.25
H8582 to go astray: Prov.10.17
H8598 apple tree, apple: Joel.1.12
H8600 shattering, dispersion: Jer.25.34
H8609 to sew: Job.16.15
H8641 portion set apart, contribution: Ezek.45.6 Ezek.45.7 Ezek.48.9 Ezek.48.10 Ezek.48.12 Ezek.48.18
H8641 portion set apart, contribution: Ezek.48.20 Ezek.48.21
H8641 tribute, contribution: Prov.29.4
H8643 trumpet blast: Lev.23.24 Num.10.5 Num.10.6
H8643 trumpet signal: Num.31.6
H8665 woven work, checkered work: Exod.28.4
G32 messenger: 2Cor.12.7
G40 God’s people: 2Cor.13.13
G40 holy, pure, divine: 2Cor.13.14
G50 to not know, to be unaware of, to be ignorant of, ignorance: Acts.13.27
G59 to buy, to purchase: 1Cor.6.20 1Cor.7.23
G66 wild: Matt.3.4 Mark.1.6
G71 to lead, to bring: 2Tim.3.6
G71 to pass, to spend (a day): Luke.24.21
G73 opposition, struggle: 1Thess.2.2
G73 to struggle, to fight: 1Tim.6.12
G94 unjust, unjustly, unrighteous: 1Cor.6.9
G96 failing the test, unqualified: 2Cor.13.7
G96 not fitting, what should not be done, bad: Rom.1.28
G111 detestable, unlawful: 1Pet.4.3
G142 to lift up, to raise: Luke.17.13 Acts.4.24 Rev.10.5
G142 to lift up, to take up: Acts.27.17
G142 to pick up, to take up: Mark.16.18
G142 to take away from, to remove from: Mark.4.15
G142 to take away, to remove: Matt.9.16 Acts.8.33(was_deprived) Acts.8.33(was_removed)
G142 to take up, to carry: Matt.11.29
G142 to weigh anchor, to lift up: Acts.27.13
G156 accusation, charge, complaint: John.18.38 John.19.6
G159 guilt, wrongdoing, reason for condemning: Luke.23.14 Luke.23.22
G163 to make captive, to take captive, to capture someone in war: Rom.7.23 2Cor.10.5
G165 age, era: Eph.2.2 1Tim.6.17
G165 world system, world’s standards, world: 2Tim.4.10
G181 disorder, confusion: 1Cor.14.33
G189 to accept, to listen to, to listen and respond, to pay attention and respond, to heed: 2Tim.4.3 2Tim.4.4
G189 to hear, hearing: Acts.28.26
G190 to follow, to be a disciple of: John.13.36
G191 to hear, hearing: Matt.2.9 John.8.43 John.12.34 Acts.11.18 Acts.14.14 Acts.22.2 Acts.26.14 Acts.28.26
G191 to hear, hearing: Rom.11.8
G245 foreign: Heb.11.34
G260 at the same time: Matt.20.1 1Tim.5.13
G265 sin, wrongdoing: 2Pet.1.9
G281 Amen: 2Pet.3.18
G294 to clothe: Matt.6.30
G302 if: John.20.23
G345 to recline at the table: John.13.23
G363 to recall, to remember: Mark.14.72
G373 rest, to rest: Rev.6.11
G377 to lean back, to recline: John.13.25
G396 to overturn, to upset: John.2.15
G397 to raise, to rear, to bring up: Acts.22.3
G399 to bear, to take upon oneself: Heb.9.28
G418 impossible (not to happen): Luke.17.1
G435 man: John.1.13
G450 to cause to stand, to raise up: Matt.22.24 Acts.3.22 Acts.3.26
G450 to come back to life, to live again, to be resurrected, resurrection: Acts.5.17 Eph.5.14 1Thess.4.14
G450 to come back to life, to live again, to be resurrected, resurrection: 1Thess.4.16
G450 to depart, to go away from, to leave: Acts.5.6 Acts.5.17
G482 to benefit from, to receive: 1Tim.6.2
G509 again: John.3.3 John.3.7
G509 from the beginning: Luke.1.3
G515 to think worth, to desire: Acts.28.22
G536 foretaste, pledge, foretaste and pledge: 1Cor.15.20 1Cor.15.23 Rev.14.4
G568 to abstain from, to keep away from: 1Thess.5.22
G568 to receive in full, to be paid in full: Luke.6.24
G573 good, healthy, sound: Matt.6.22 Luke.11.34
G575 against, from: Luke.18.3
G575 at, from: Rev.18.15(at)
G575 by, on (the basis of), of, upon: Luke.12.1 Luke.12.4 Acts.20.26 2Tim.2.21 Rev.16.12
G575 from, away from: Rev.18.15(from)
G575 in, from: Rev.22.19(in)
G575 on, from: Rev.21.13
G577 to throw away, to discard: Heb.10.35
G581 to die to, to have no part in: 1Pet.2.24
G599 to die, death: Rom.6.7 Rom.6.8 Rom.7.9
G620 to remain: Heb.4.6
G622 to be lost, to perish: Luke.13.3 Luke.21.18 John.6.12 John.6.27 John.11.50 John.17.12
G622 to lose: Luke.9.24 Luke.15.4(loses) Luke.15.4(lost) Luke.15.8
G630 to release, to set free: Matt.18.27
G645 to take leave of, to say goodbye: Acts.21.6
G654 to incite, to mislead: Luke.23.14
G654 to turn away: 2Tim.4.4
G681 to light, to kindle: Luke.8.16
G686 so, then, consequently, as a result: Matt.24.45 Luke.12.42
G721 lamb, sheep, ram: John.21.15
G724 to rob, to carry off, to plunder, to forcefully seize: Matt.23.25
G725 something to be grasped: Phil.2.6
G727 swindler, robber: Luke.18.11
G746 beginning: Luke.1.2 2Thess.2.13 Heb.3.14 1John.2.24
G749 chief priest: Matt.26.3 Matt.26.47 Matt.27.12 Mark.14.53 Mark.15.1 Luke.22.52 John.19.15 Acts.25.15
G758 ruler, governor: Rev.1.5
G772 weak: 1Thess.5.14
G813 unruly, disorderly, idle: 1Thess.5.14
G839 next day, tomorrow: Luke.10.35
G839 the next day: Acts.4.5
G846 -self, -selves: Luke.20.42 Luke.23.7(himself) Luke.24.15(himself) Luke.24.36(himself) John.4.12(himself)
G846 -self, -selves: Acts.2.22(you_yourselves) Acts.10.26(myself) Acts.21.24(you) Acts.22.20(i)
G846 -self, -selves: Acts.24.8(yourself) 1Cor.11.14(itself) 1Cor.15.28(himself) 1Thess.3.3
G846 he, him, she, her, it, they, them: Acts.22.20(him) 1Cor.15.28(him) 1Cor.15.28(under_him) Eph.2.15
G846 he, him, she, her, it, they, them: 2Thess.2.4 2Thess.2.10
G846 same: Luke.10.7(the_same) Luke.10.21(that) Luke.13.1(that) Luke.13.31(very) Luke.24.33(very)
G846 same: 1Cor.11.5(just)
G846 very, same: John.5.36(very)
G851 to cut off: Mark.14.47 Luke.22.50
G863 that is not what I mean, that is not the issue, that is not the point: Matt.27.49
G863 to leave, to leave behind: Matt.18.12
G863 to let go away, to dismiss: Mark.4.36
G863 to neglect, to disregard: Matt.23.23
G891 to, up to, as far as: Acts.27.33
G891 until, to, at last, at length: Acts.13.11
G894 wormwood: Rev.8.11(#1)
G894 wormwood, bitter: Rev.8.11(#2)
G901 deep: Acts.20.9
G906 to cast, to throw: Luke.12.49 Rev.2.22
G906 to lie sick in bed: Matt.8.14
G906 to lie, to be laid: Matt.8.6 Matt.9.2 Mark.7.30 Luke.16.20
G907 to baptize, baptism: Mark.10.38(baptized) Mark.10.39(baptized)
G917 with difficulty, hardly: Matt.13.15 Acts.28.27
G922 weight, authority: 1Thess.2.6
G922 weight, fullness: 2Cor.4.17
G934 palace, royal house: Luke.7.25
G941 to carry, to bear: Luke.14.27 Acts.9.15
G979 to live, daily life, life, existence: 1John.2.16
G991 to see (here with “not”: blind): John.9.39(the_blind)
G1062 wedding hall: Matt.22.10
G1074 age, epoch: Matt.1.17 Luke.1.48
G1078 genealogy, lineage, origin: Matt.1.1
G1080 to be born: John.3.5 John.3.6
G1080 to bear, to give birth: Gal.4.24
G1080 to conceive, to beget: Matt.1.20
G1085 family, offspring: Acts.7.13
G1096 to become: Matt.10.25
G1096 to belong to, to have: Rom.7.4
G1096 to happen, to occur, to come to be: Rom.3.4(certainly) Rom.7.13(certainly) Gal.2.17
G1124 Scripture, Scripture passage: Luke.4.21
G1135 to marry, to get married: 1Cor.7.13
G1135 wife: Eph.5.31
G1135 woman: Luke.4.26 1Cor.11.3 1Cor.14.34 1Tim.3.11
G1163 to be necessary, must: Luke.13.16
G1176 eighteen: Luke.13.16
G1178 fifteen (stadia: about two miles): John.11.18
G1184 favorable, acceptable: 2Cor.6.2
G1184 pleasing, acceptable: Luke.4.19
G1188 right hand: Acts.2.33
G1199 bond, bondage: Luke.13.16
G1209 to receive, receiving, to accept: 1Cor.2.14 1Thess.2.13 Jas.1.21
G1209 to welcome, to receive, to accept, to have as a guest: 1Thess.1.6
G1210 to restrict, to place under (the jurisdiction of): Luke.13.16
G1223 because of, on account of, by reason of: Matt.9.14 Matt.13.10 Matt.17.19 Matt.18.23 Matt.21.25
G1223 because of, on account of, by reason of: Mark.2.18 Mark.11.31 Luke.5.30 Luke.19.23 Luke.20.5 Luke.24.38
G1223 because of, on account of, by reason of: John.7.45 John.8.43 John.8.46 John.12.5 John.13.37 John.15.3
G1223 because of, on account of, by reason of: Rev.18.10 Rev.18.15
G1223 because of, on account of, for this reason: Matt.6.25 Matt.12.27 Matt.12.31 Matt.13.13 Matt.14.2
G1223 because of, on account of, for this reason: Matt.21.43 Matt.23.34 Matt.24.44 Mark.6.14 Mark.12.24
G1223 because of, on account of, for this reason: Luke.11.19 Luke.11.49 Luke.12.22 Luke.14.20 John.1.31
G1223 because of, on account of, for this reason: John.6.65 John.7.22 John.8.47 John.10.17 John.12.18
G1223 because of, on account of, for this reason: John.12.39 John.13.11 John.15.19 John.16.15
G1242 covenant, pact: Heb.9.20
G1247 to take care of: Matt.27.55 Heb.6.10
G1247 to wait on, to serve: Acts.6.2
G1250 two hundred (cubits: about a hundred yards): John.21.8
G1263 to declare, to assert, to testify: Acts.2.40
G1268 to spread: Acts.4.17
G1272 to open (the womb): Luke.2.23
G1308 to make a difference, to matter: Gal.2.6
G1313 superior, excellent: Heb.1.4 Heb.8.6
G1325 to give oneself, to venture: Acts.19.31
G1325 to give, giving: John.9.24 Acts.9.41 Gal.2.9(had_been_given) Rev.17.13
G1343 righteousness, doing what God requires, doing what is right: Matt.6.1 Rom.9.30(it)
G1344 to acknowledge as just, to justify: Luke.7.29
G1360 therefore: Acts.13.35 Acts.20.26 Rom.3.20
G1364 twice: Jude.1.12
G1364 two times ten thousand: Rev.9.16
G1380 to seem good, to think best: Heb.12.10
G1380 to seem, to appear, to assume, to think: 2Cor.10.9
G1381 to see fit, to think worthwhile: Rom.1.28
G1382 proven character, worth: Rom.5.4
G1391 glory, splendor: Matt.6.29
G1391 greatness, glory: Col.1.27(glorious) Col.1.27(glory)
G1396 to make a slave of, to enslave: 1Cor.9.27
G1410 can, to be able to: Acts.13.39
G1411 power: Phil.3.10
G1415 possible (here with “not”): Acts.2.24
G1417 two (measures of about ten gallons): John.2.6
G1437 except, but: Gal.2.16
G1438 each other, one another: Eph.5.19
G1453 to belong to, to have: Acts.3.6
G1453 to get up, to stand up: Matt.2.13 Matt.2.14 Matt.2.20 Matt.2.21 Acts.3.6
G1453 to rise, to stand up: Matt.12.42
G1453 to wake up, to become awake: Eph.5.14
G1465 to delay, to detain: Acts.24.4
G1484 nation, people: Gal.3.8(nations) 1Tim.3.16
G1487 certainly not (in an oath): Mark.8.12
G1492 to know, to know about, to have knowledge of, to be acquainted with, acquaintance: Acts.20.22 1Tim.1.9
G1492 to know, to know about, to have knowledge of, to be acquainted with, acquaintance: Rev.19.12
G1519 for the purpose of, in order to: Matt.14.31 Matt.26.8 Mark.1.38 Mark.14.4 Acts.2.38
G1537 at: Acts.7.55
G1537 because of: Rev.16.10
G1537 from: Luke.1.15 Luke.17.24 Gal.2.12
G1537 of, consisting of, out of, made of: Rev.3.9
G1537 to sit on the right side of, to be granted high position: Matt.25.33 Matt.25.34 Matt.25.41 Matt.27.38
G1537 to sit on the right side of, to be granted high position: Mark.15.27 Luke.23.33 Acts.7.56
G1540 one hundred (Roman pounds): John.19.39
G1544 to lead out, to bring forth: Matt.12.35
G1544 to send away, to drive out, to expel: Mark.1.12
G1544 to take out, to bring out: Luke.10.35
G1544 to take out, to remove: Matt.7.4 Matt.7.5
G1553 to be absent, to be away from: 2Cor.5.8
G1557 justice, vengeance: Acts.7.24
G1557 to pay back, to revenge, to seek retribution, retribution, seeking retribution: 2Thess.1.8 Heb.10.30
G1557 vindication, justice: 2Cor.7.11
G1577 congregation, church: 1Cor.6.4
G1587 to be darkened, to fail: Luke.23.45
G1587 to give out, to fail: Luke.22.32
G1618 deep, earnest, fervent: 1Pet.4.8
G1624 to be put out of joint, to be disabled: Heb.12.13
G1632 to pour out: John.2.15 Rom.5.5
G1632 to rush headlong, to give oneself over: Jude.1.11
G1643 to row: Mark.6.48 John.6.19
G1675 Greek, Greek-speaking person: Acts.11.20
G1687 to go into detail about, to dwell on: Col.2.18
G1689 to see (here with “not”): Acts.22.11
G1709 to breathe: Acts.9.1
G1722 among, with a position within: Matt.27.56 1Thess.2.7 1Pet.2.12(among)
G1722 by, with: Mark.9.50
G1722 in, with: Acts.1.10 1Pet.3.16(in)
G1722 on, at: Matt.22.40 2Thess.1.10(on) 1Pet.2.12(on)
G1727 against: Acts.28.17
G1736 to be at home, to fit in a place: 2Cor.5.6
G1752 on account of, because of: Luke.4.18
G1764 present, to be present: 1Cor.7.26
G1803 six (months): Luke.4.25
G1832 to be lawful (here with “not”): Matt.12.2 Matt.27.6 Mark.2.24 Luke.6.2 John.5.10 Acts.16.21
G1836 soon afterward, next: Luke.7.11
G1854 outer, outward: 2Cor.4.16
G1872 to follow, to appear later: 1Tim.5.24
G1893 otherwise: Rom.11.6 Rom.11.22 1Cor.7.14 1Cor.14.16 Heb.9.26
G1893 otherwise, if that is not so: 1Cor.15.29
G1893 otherwise, in that case: Rom.3.6
G1909 as long as, for: 2Pet.1.13
G1909 at, by: Matt.24.33 Mark.13.29
G1909 before: Luke.12.11
G1909 concerning, with respect to, with reference to, about, in: Acts.4.27(in)
G1909 in the time of, under: Acts.11.28(under)
G1909 on, upon: Matt.10.27 Luke.12.3 Acts.18.6 Rom.9.28 Eph.4.26
G1909 to, at, on: Luke.1.16
G1909 together: Matt.22.34
G1909 with: Heb.8.8
G1911 to break down, to begin: Mark.14.72
G1911 to put on, to place on, to lay on: Luke.9.62
G1912 to overstate, to say too much: 2Cor.2.5
G1941 to call upon, to appeal to, to ask for help: Acts.7.59 Acts.9.21 1Pet.1.17
G1949 to take hold of, to grasp: 1Tim.6.12 1Tim.6.19
G1962 to consent (here with “not”): Acts.18.20
G1968 to throw oneself on, to fall on: Acts.20.10
G1984 office, position, ministry as church leader: Acts.1.20
G1994 to return to, to go back to, to turn around: Acts.16.18
G2032 heavenly, in heaven, pertaining to heaven: John.3.12
G2036 to say, to talk, to tell, to speak: John.1.22
G2038 to do, to make, to perform: Gal.6.10
G2038 to work, to labor: Acts.18.3
G2039 effort: Luke.12.58
G2042 to stir up, to motivate: 2Cor.9.2
G2046 to say, to talk, to tell, to speak: Matt.2.23
G2064 to come, coming: Matt.7.15
G2068 to eat (here with “not”): Rom.14.6(#3) Rom.14.6(abstains)
G2068 to eat, to drink, to consume food, to use food: Rom.14.6(#2)
G2089 in addition, besides: 1Cor.12.31
G2106 to be pleased with, to take pleasure in: Col.1.19 2Thess.2.12
G2107 goodwill: Phil.1.15
G2112 immediately, right away, then: Mark.7.35
G2115 gladly, cheerfully: Acts.24.10
G2147 to be found to be, to discover to be, to turn out to be: 1Pet.1.7
G2147 to learn the whereabouts of something, to find, to discover, to come upon, to happen to find: Acts.13.22
G2147 to learn the whereabouts of something, to find, to discover, to come upon, to happen to find: Phil.3.9
G2157 modesty, propriety: 1Cor.12.23
G2158 proper, fitting, presentable: 1Cor.7.35
G2192 pregnant, to be pregnant: Matt.24.19
G2192 to experience, to have: Luke.17.6 John.8.26 1Cor.7.25 1Cor.13.2 Rev.20.6(has)
G2198 to be alive, to live: Luke.2.36
G2206 to be earnest, to set one’s heart on, to be completely intent upon: 1Cor.14.1
G2225 to keep alive (“not to be kept alive”: to die): Acts.7.19
G2228 than: Acts.2.20 Acts.24.21 1Tim.1.4 2Tim.3.4 Heb.11.25 1Pet.3.17 2Pet.2.21 1John.4.4
G2235 now, already: John.4.51
G2261 gentle, kind: 1Thess.2.7
G2288 to die, death: Rev.18.8
G2310 foundation: 1Cor.3.10 1Cor.3.12
G2316 God: 1Cor.1.14
G2316 god: Gal.4.8(gods)
G2323 to heal, to cure, to take care of, healing: Matt.12.10
G2346 narrow, pressed together: Matt.7.14
G2350 to make a commotion, to be in an uproar: Mark.5.39
G2350 to make a noise, to be in an uproar: Matt.9.23
G2364 daughter: Acts.2.17
G2385 James; Zebedee: Acts.1.13(#1)
G2385 James; Alphaeus: Acts.1.13(#2)
G2385 James; father of Judas: Acts.1.13(#3)
G2398 one’s own, one’s property: Titus.2.5
G2424 Jesus; Barabbas: Matt.27.17(#1)
G2424 Jesus; Nazareth: Matt.27.17(#2)
G2425 considerable, many, quite: Rom.15.23
G2425 large, considerable, extensive: Acts.20.37
G2425 long, considerable: Luke.20.9 Luke.23.8
G2425 worthy, qualified (here with “not”): 1Cor.15.9
G2433 to make atonement: Heb.2.17
G2453 a Jew: Acts.10.28 Acts.22.3
G2455 Judas; son of James: Luke.6.16(#1)
G2455 Judas; Iscariot: Luke.6.16(#2)
G2458 Junia: Rom.16.7
G2470 in agreement (here with “not”): Mark.14.56 Mark.14.59
G2474 Israel; Jacob: Rom.9.6(#1)
G2474 Israel; true Israel: Rom.9.6(#2)
G2476 to stand: John.1.26
G2480 to be of value, to have force: Gal.5.6
G2480 to overpower, to be strong: Acts.19.16
G2480 to prevail, to be strong: Acts.19.20
G2504 and to me: John.17.6
G2504 me too, and me: John.7.28
G2517 soon afterward, next: Luke.8.1
G2518 to sleep, to be asleep, sleep: Eph.5.14
G2521 to dwell, to live: Rev.14.6
G2521 to sit, to sit down, to be seated, sitting: Acts.14.8
G2523 to sit, to sit down, to be seated, sitting: Rev.3.21(sat_down) Rev.3.21(to_sit)
G2537 new: Heb.8.8
G2540 season, time: Luke.8.13
G2540 time, period of time: Heb.9.9
G2560 seriously, severely, grievously, dangerously: Matt.17.15
G2570 fitting, good: Matt.17.4
G2570 good, fine: Luke.8.15(good) 1Thess.5.21 1Tim.3.7 1Tim.5.10 2Tim.2.3 Titus.2.14
G2570 noble, good, fine: Luke.8.15(a_noble)
G2573 fine, well, good, excellent, well done: Gal.5.7
G2588 heart, inner self, mind: Acts.5.3 Rev.17.17
G2596 after, according to: Jude.1.16 Jude.1.18
G2596 along, on: Jude.1.15(on)
G2596 at, according to: 2Cor.10.7 Rev.18.6
G2596 by, in the name of: Acts.21.19 Rom.2.7 Eph.3.3 1Tim.1.1 1Pet.1.3 3John.1.14
G2596 near, toward: Acts.2.10
G2596 out of, according to: 1Tim.5.21
G2596 to, at: Luke.10.32
G2596 upon, to: Luke.10.33
G2598 to strike down, to throw down: 2Cor.4.9
G2657 to look at closely, to observe: Acts.7.31
G2657 to notice, to discover: Acts.27.39
G2666 to overwhelm, to swallow up: 2Cor.2.7
G2673 to use up, to waste: Luke.13.7
G2681 to dwell, to live: Acts.2.26
G2722 to hold firmly, to hold fast: Heb.3.6 Heb.3.14
G2722 to keep, to retain: Phlm.1.13
G2749 to be appointed, to be destined: Phil.1.16 1Thess.3.3
G2749 to be laid down, to be set: 1Tim.1.9
G2756 in vain, for no purpose: Acts.4.25
G2768 horn: Luke.1.69
G2827 to draw near, to draw to a close: Luke.24.29
G2867 to whitewash: Acts.23.3
G2885 to put in order: Matt.12.44 Luke.11.25
G2885 to trim, to put in order: Matt.25.7
G2889 adornment: 1Pet.3.3
G2909 better, superior: Heb.9.23 Heb.11.40 Heb.12.24
G2919 to evaluate, to judge: Matt.19.28 Luke.12.57 John.7.24
G2919 to sue, to go to court: Matt.5.40
G2920 punishment: Matt.23.33
G2928 to mix into, to hide in: Luke.13.21
G2932 to gain control of, to acquire: 1Thess.4.4
G2932 to get, to acquire, to gain: Luke.21.19
G2934 beast of burden, riding animal, cattle: Rev.18.13
G2943 around, in a circle: Rev.4.8
G2962 owner, master, lord: Matt.17.15 Matt.20.30 Matt.20.31 Matt.20.33 Matt.25.11 Luke.13.25
G2967 to prevent (“not to prevent”: to permit): Acts.24.23
G2983 to receive, receiving, to accept: Mark.14.65 Rev.17.12(received) Rev.17.12(will_receive)
G2983 to seize, to take hold of: Luke.9.39
G2983 to take, to acquire, to obtain: Rev.22.17
G3004 to say, to talk, to tell, to speak: John.1.22
G3037 stone: Matt.24.2 Matt.27.60 Matt.27.66 Matt.28.2 Mark.12.10 Mark.13.1 Mark.13.2 Mark.15.46 Mark.16.3
G3037 stone: Mark.16.4 Luke.19.44 Luke.21.5 Luke.21.6 Luke.24.2 John.11.38 John.11.39 John.11.41 John.20.1
G3037 stone: Acts.4.11 1Pet.2.4 1Pet.2.5 1Pet.2.6 1Pet.2.7
G3056 account, credit, debit: Heb.4.13
G3056 word, saying, message, statement, question: Luke.3.4
G3063 finally, in summary, at last, beyond that: 1Cor.1.16
G3063 from now on, henceforth: Heb.10.13
G3064 from now on, henceforth: Gal.6.17
G3089 to break, to loosen: Rev.5.2
G3137 Mary; mother of Jesus: Mark.6.3
G3137 Mary; Magdalene: Matt.27.56(#1) Matt.27.61(#1) Matt.28.1(#1) Mark.15.40(#1) Mark.15.47(#1)
G3137 Mary; Magdalene: Mark.16.1(#1) Luke.24.10(#1) John.19.25(#2)
G3137 Mary; mother of James: Matt.27.56(#2) Matt.27.61(#2) Matt.28.1(#2) Mark.15.40(#2) Mark.15.47(#2)
G3137 Mary; mother of James: Mark.16.1(#2) Luke.24.10(#2)
G3137 Mary; Clopas: John.19.25(#1)
G3140 to speak well of, to approve of: Heb.11.4
G3173 much, big, great, extensive: 1Cor.9.11
G3179 to transfer, to remove: Col.1.13
G3191 to practice, to be diligent in: 1Tim.4.15
G3195 the future: Luke.3.7
G3195 to be about to: Matt.17.22 Mark.10.32 Luke.9.31
G3309 to be concerned about, to care for: 1Cor.7.32 1Cor.7.33 1Cor.7.34 Phil.2.20
G3309 to care for, to be concerned for: 1Cor.12.25
G3313 detail, part: Heb.9.5
G3313 regard, aspect: Col.2.16
G3319 middle (of the day): Acts.26.13
G3319 middle (of the night): Matt.25.6 Acts.27.27
G3319 midst, middle: 2Thess.2.7
G3326 after: John.20.26(later) Acts.24.1(later)
G3327 to cross over, to pass: John.5.24
G3335 to take (food), to share in: Acts.27.33 Acts.27.34
G3357 moderately (“not moderately”: greatly): Acts.20.12
G3360 until, to, at last, at length: Matt.13.30
G3361 in order that ... not, so that ... not, lest: 2Cor.9.4(otherwise)
G3385 could it be: John.4.29
G3385 surely not: Matt.26.22 Mark.14.19
G3385 surely not (asks for a “no”): Matt.7.16 Matt.12.23 Matt.26.22 Matt.26.25 Mark.4.21 Mark.14.19 Luke.6.39
G3385 surely not (asks for a “no”): John.4.29 John.8.22 John.18.35 Acts.10.47 2Cor.1.17 2Cor.12.18 Jas.3.11
G3421 to mention, to remember: Heb.11.22
G3421 to recall, to remember: John.16.21
G3440 alone, all by oneself: Matt.10.42
G3463 ten thousand: 1Cor.4.15
G3499 to be as good as dead: Rom.4.19 Heb.11.12
G3525 to be self-controlled, to be restrained, to be moderate in one’s behavior, to be sober: 1Thess.5.6
G3525 to be self-controlled, to be restrained, to be moderate in one’s behavior, to be sober: 1Thess.5.8
G3525 to be sober-minded, to be well composed in mind: 1Pet.4.7
G3543 to be customary, to suppose: Acts.16.13
G3579 to find strange, to be surprised: 1Pet.4.4
G3579 to sound strange, to surprise: Acts.17.20
G3579 to stay as a guest, to lodge: Acts.10.6
G3581 foreign, strange: Acts.17.18
G3581 stranger, foreigner: Matt.27.7
G3589 eighty (with “four”): Luke.2.37
G3598 road, highway, street, way: John.1.23 John.14.4 John.14.6 Rom.3.16
G3606 for this reason, therefore: Heb.2.17 Heb.3.1 Heb.9.18
G3622 to manage a household, to run a household, to be in charge of a household: Eph.3.2 Eph.3.9 1Tim.1.4
G3641 few, less: Luke.10.42
G3641 little (“not a little”: a long time): Acts.14.28
G3641 little (“not a little”: great): Acts.19.23
G3641 little (“not a little”: much): Acts.19.24
G3641 little (“not a little”: sharp): Acts.15.2
G3654 at all, wholly: Matt.5.34 1Cor.15.29
G3666 to be like, to resemble, to be similar to: Matt.25.1
G3708 look, listen, pay attention, come now, then: Rev.14.1
G3708 to appear, to be seen: Matt.17.3 Heb.9.28
G3708 to take notice of, to consider, to pay attention to, to concern oneself with: Matt.27.24(bear_the_responsibility)
G3739 one, another: Matt.21.35 Matt.22.5 Matt.25.15
G3739 some, the one: Matt.13.4 Mark.4.4
G3745 as many as, as much as: 1Tim.6.1
G3745 whatever, as much as: John.11.22
G3754 because, since, for, in view of the fact that: 2Cor.8.3 Eph.2.18
G3754 that, the fact that: Acts.4.16 Acts.10.45
G3754 why: Mark.2.16(why) Mark.9.11(why) Mark.9.28
G3781 debtor: Matt.6.12
G3783 debt, sin, offense: Matt.6.12
G3788 eye (“evil eye”: envy): Matt.20.15 Mark.7.22
G3816 slave: Luke.1.54 Luke.1.69
G3843 surely, doubtless: Luke.4.23
G3844 at, by, alongside, beside: Acts.4.37
G3853 to order, to command: Luke.8.29
G3860 to be ripe, to allow: Mark.4.29
G3860 to give up, to hand over: John.19.30
G3868 to ask for, to demand, to plead for: Mark.15.6
G3870 to plead with, to urge: Luke.15.28
G3870 to speak kindly, to encourage: 1Cor.4.13
G3870 to urge, to exhort: 2Thess.3.12
G3877 to follow closely: 2Tim.3.10
G3880 to welcome, to receive, to accept, to have as a guest: Heb.12.28
G3897 near to, nearly: Phil.2.27
G3908 to entrust, to commit: Luke.12.48 2Tim.2.2
G3918 to be present (“not present”: lacking): 2Pet.1.9
G3925 army: Heb.11.34
G3928 to cease to exist, to pass away, to cease: Luke.21.32
G3928 to disregard, to neglect: Luke.11.42
G3930 to offer: Luke.6.29
G3930 to show, to present: Titus.2.7
G3936 to bring near, to present: 1Cor.8.8
G3936 to cause to be, to cause to serve as, to make something be: 2Tim.2.15
G3936 to stand by: 2Tim.4.17
G3954 openness, publicity: John.7.4 John.7.13 John.7.26 John.18.20
G3954 plainness, openness: John.16.25
G3956 everyone (here with “not”: no one): John.12.46
G3957 Passover lamb: Mark.14.12
G3958 pain, suffering, to suffer, to be in pain: Heb.5.8
G3962 Father: 1John.2.13(father)
G3982 to obey: Gal.5.7
G3985 to test, to examine, to put to the test, examination, testing: Acts.15.10
G3986 trial, testing: Luke.8.13 Luke.22.28
G4002 five (“five ten-thousands”): Acts.19.19
G4016 to dress, to clothe: Luke.23.11 John.19.2
G4024 to gird oneself, to be girded, to be tied around: Eph.6.14
G4047 preserving, gaining: Heb.10.39
G4053 that which is more than, more than enough, beyond the norm, abundantly, superfluous: 2Cor.9.1
G4083 cubit (here: a span of time): Matt.6.27 Luke.12.25
G4098 to drop out, to fall: Luke.16.17
G4100 to believe (“not believe”): 2Thess.2.12
G4102 to believe in, to have confidence in, to have faith in, to trust, faith, trust: Luke.17.5 Luke.17.6
G4102 to believe in, to have confidence in, to have faith in, to trust, faith, trust: Luke.22.32
G4103 one who trusts in, trusting: Acts.16.1 1Tim.5.16 Titus.1.6
G4106 deceit, error: 1Thess.2.3
G4113 wide, broad: Matt.7.13
G4119 majority, most: Acts.27.12 1Cor.15.6
G4119 more (here with “not”: only): Luke.9.13
G4119 more, more than, to a greater degree, even more: Acts.4.22 Acts.18.20
G4124 greed, avarice, covetousness: Mark.7.22
G4127 plague, great suffering, distress: Rev.9.18 Rev.9.20 Rev.11.6
G4138 full number, full measure, fullness, completeness, totality: John.1.16
G4138 patch: Matt.9.16 Mark.2.21
G4151 spirit: Luke.1.17 Rom.8.15(spirit) 1Cor.2.12(spirit) 1Cor.14.12 Eph.1.17
G4177 neighbor, fellow citizen: Heb.8.11
G4183 late, much: Mark.6.35
G4183 many (“not many”: a few): Luke.15.13 John.2.12 Acts.1.5
G4183 many, a great deal of, a great number of: Luke.8.29
G4183 often, many times: Mark.5.10 Rom.15.22
G4226 where (here with “not”: nowhere): Luke.12.17
G4226 where, in which: Luke.9.58
G4229 matter, regard: 1Thess.4.6
G4253 before, previous: Col.1.17
G4261 to push forward, to put forward: Acts.19.33
G4270 to write beforehand: Jude.1.4
G4291 to lead, to care for: 1Thess.5.12
G4291 to lead, to direct, to manage: 1Tim.5.17
G4291 to strive for, to devote oneself to: Titus.3.8
G4307 provision, forethought: Rom.13.14
G4314 for: 2Tim.3.17
G4314 for, in: 1Tim.4.8(in) 1Tim.4.8(of)
G4327 to accept (with “not”: to refuse): Heb.11.35
G4327 to await, to wait for: Jude.1.21
G4330 to let go farther (with “not”: to impede): Acts.27.7
G4334 to agree with (with “not”: to disagree): 1Tim.6.3
G4337 to pay attention to, to keep on the lookout for, to be alert for, to be on one’s guard against: Heb.2.1
G4342 to stand ready, to wait on: Mark.3.9
G4346 to join, to side with: Acts.5.36
G4350 to stumble: Rom.14.21
G4374 to treat, to deal with: Heb.12.7
G4383 face: Col.2.1 1Pet.3.12
G4383 person, individual: Jude.1.16
G4434 poor, destitute: Matt.5.3
G4435 fist (to wash “with the fist”: with care): Mark.7.3
G4448 to refine, to heat: Rev.3.18
G4459 how, how much: John.11.36
G4464 rule, governing: Heb.1.8
G4472 to sprinkle, sprinkling: Heb.9.13 Heb.9.21
G4487 word, saying: Luke.1.37
G4490 expressly, explicitly: 1Tim.4.1
G4496 to throw, to hurl: Luke.4.35
G4517 farewell, to be in good health: Acts.15.29
G4613 Simon; Peter: Acts.10.32(#1) Acts.11.13
G4613 Simon; tanner: Acts.10.32(#2)
G4632 vessel, container: Acts.10.16 1Pet.3.7
G4674 person, human being, individual, people, persons, mankind: John.17.6
G4674 yours, your: John.17.6
G4678 to be prudent, wisdom: Luke.7.35 Luke.11.49
G4690 seed: 1John.3.9
G4704 to be eager, eagerness, devotion: 1Thess.2.17
G4723 barren, not able: Heb.11.11
G4729 to be restricted, to be cramped: 2Cor.6.12
G4741 to strengthen, to make more firm: Acts.18.23
G4747 spiritual forces, basic principles: Col.2.8 Col.2.20
G4750 mouth: Luke.4.22 Luke.22.71
G4753 army: Matt.22.7
G4755 commander of the Temple guard: Acts.5.26
G4761 to distort, to twist: 2Pet.3.16
G4762 to turn back, to turn toward: Acts.7.39
G4786 to share, to unite with: Heb.4.2
G4811 to cheat, to extort: Luke.19.8
G4863 to gather together, to call together: Luke.15.13
G4863 to take in, to welcome as a guest: Matt.25.35 Matt.25.38 Matt.25.43
G4912 to cover, to hold shut: Acts.7.57
G4920 to understand (with “not”: to be without understanding): 2Cor.10.12
G4931 to make, to establish: Heb.8.8
G4976 appearance, form: Phil.2.8
G4987 to heap, to pile up: Rom.12.20
G4987 to load down, to heap up: 2Tim.3.6
G5013 to make humble, to humble: Luke.14.11 Luke.18.14
G5030 quickly, hurriedly, swift, speedy: 2Thess.2.2
G5043 child, offspring: Eph.5.1
G5046 mature, grown-up: Phil.3.15
G5046 perfect: 1John.4.18
G5056 end: 1Cor.15.24
G5056 utmost, completely: 1Thess.2.16
G5083 to cause to continue, to retain, to keep: 2Tim.4.7
G5092 honor, respect, status: Acts.28.10 1Tim.5.17
G5100 a kind of, some, a certain: Jas.1.18
G5101 how, what: Luke.12.49
G5101 what?: Luke.5.30 Luke.19.23 Luke.20.5 Luke.23.22 John.2.4 John.4.27(what) John.7.45 John.8.43 John.12.5
G5101 what?: John.13.37
G5101 who? what?: Matt.6.3 Matt.8.29 Mark.1.24 Mark.5.7 Mark.11.31(what) Luke.1.18 Luke.8.28
G5101 why? for what reason?: Matt.9.14 Matt.15.2 Matt.15.3 Matt.26.65 Mark.7.5 Mark.14.63 Mark.15.34
G5101 why? for what reason?: Luke.19.31 Luke.22.71
G5101 why?, what?: John.14.22
G5141 to tremble (with “not”: to be unafraid): 2Pet.2.10
G5143 to run, to rush: Gal.5.7
G5164 wheel, course: Jas.3.6
G5177 no doubt, perhaps: 1Cor.14.10
G5177 ordinary (with “not”: extraordinary): Acts.19.11 Acts.28.2
G5207 male descendant: Matt.1.1 Matt.15.22 Matt.20.30 Matt.20.31 Matt.21.9 Matt.21.15 Matt.22.42 Mark.10.47
G5207 male descendant: Mark.10.48
G5207 son: Matt.12.23 Luke.18.38 Luke.18.39
G5225 to possess, to be: 2Pet.1.8
G5227 against, hostile: Col.2.14
G5228 extreme, extremely, to an extreme degree, to a very great degree: Eph.3.20(immeasurably)
G5228 more than, to a greater degree than, beyond: Eph.3.20(more_than)
G5242 to be supreme, to be in authority: 1Pet.2.13
G5274 to make ascend, to take up: Acts.1.9
G5278 to persevere, to endure: Jas.1.12
G5288 to draw back, to withdraw: Gal.2.12
G5293 to obey, to submit to, obedience, submission: Luke.2.51
G5306 later, last: 1Tim.4.1
G5308 highly prized, high: Luke.16.15
G5342 to move, to come, to blow: 2Pet.1.17 2Pet.1.18
G5342 to take, to carry, to bring: 2Pet.2.11
G5356 ruin, destruction: Gal.6.8
G5409 to carry, to bear: Rom.13.4
G5418 hedge, fence: Luke.14.23
G5449 nature (“against nature”: unnatural): Rom.1.26
G5456 sound: Rev.8.13(blasts) Rev.19.1
G5456 tone, voice: Gal.4.20
G5456 voice: 2Pet.2.16
G5493 valley, winter stream: John.18.1
G5504 yesterday: Heb.13.8
G5547 Christ: Rom.16.20 2Cor.13.14 1Thess.2.6
G5562 to have room, to find a place: John.8.37
G5565 without, not with, no relationship to, apart from, independent of: Heb.11.40
G5579 lie (“is not a lie”: genuine): 1John.2.27
G5579 lie, falsehood: 1John.2.27
G5590 inner self, mind, thoughts, feelings, heart, being: Heb.6.19 Heb.13.17 Jas.1.21
G5590 life: Luke.17.33
G5590 person, people: Matt.16.26 Mark.8.36 Mark.8.37
G5591 unspiritual, worldly, natural: 1Cor.2.14
G5623 to help: Matt.16.26
`;

export interface VerseMeaning {
  readonly label: string;
  readonly person?: string;
  /** In lower case; null where the verse has the word once. */
  readonly surface: string | null;
}

/** By verse and number: "Amos.4.2 H6793". */
export const VERSE_MEANINGS: ReadonlyMap<string, readonly VerseMeaning[]> = new Map(
  Array.from(
    groupBy(LINES.trim().split("\n").flatMap(readLine), ([key]) => key),
    ([key, meanings]) => [key, meanings.map(([, meaning]) => meaning)],
  ),
);

function readLine(line: string): (readonly [key: string, meaning: VerseMeaning])[] {
  const [, lexiconId, text = "", places = ""] = /^(\S+) (.+): (.+)$/u.exec(line) ?? [];
  const [label = "", person] = text.split("; ");
  return Array.from(places.matchAll(/(\S+?)(?:\((\S+)\))?(?= |$)/gu), ([, osis, surface]) => [
    `${osis} ${lexiconId}`,
    { label, ...(person && { person }), surface: surface?.replaceAll("_", " ") ?? null },
  ]);
}
