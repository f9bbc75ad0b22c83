/**
 * Holds, as one block of text, hand-sized corrections that tie single English words in verses from
 * Genesis to Deuteronomy to Strong's Hebrew numbers. Each filled line is a verse reference, then
 * space-separated word>target pairs, so a space inside a pair would break it. A target is an H
 * number, or a lone dash where no number is given; hyphens inside words such as eighty-seven are
 * plain text. A #n suffix picks the nth occurrence on its side: Gen.3.4 ties "really" to H4191#1
 * and "die" to H4191#2. Several words may share one target, and the text starts and ends with a
 * newline, so splitting gives empty lines.
 */
export const LAW = `
Gen.1.2 empty>H922
Gen.1.4 saw#2>-
Gen.1.11 yield>H1876 herbs>H6212
Gen.1.12 herbs>H6212
Gen.1.16 He>- also>-
Gen.1.21 creature>H5315
Gen.1.28 God#2>H430#2 thing>H2416
Gen.1.30 is>-
Gen.2.3 in>-
Gen.2.4 history>H8435
Gen.2.5 plant>H7880 was#1>H1961
Gen.2.10 source>H7218 rivers>H7218
Gen.2.14 one>H1931#1
Gen.2.16 freely>H398#1
Gen.2.19 every#3>-
Gen.3.4 really>H4191#1 die>H4191#2
Gen.3.6 delight>H8378 tree#2>H6086#2 desired>H2530 make>H7919 one>H7919 too>H1571
Gen.3.7 themselves>-
Gen.3.14 above#2>H3605#2
Gen.3.16 greatly>H7235#1
Gen.3.19 dust#2>H6083#2
Gen.3.20 called>H7121
Gen.3.21 animal>H5785
Gen.3.23 Therefore>-
Gen.3.24 way#1>H2015
Gen.4.7 won’t>H3808#1
Gen.4.18 Irad#1>H5897#1
Gen.4.19 one#2>H8145
Gen.4.22 instrument>H2794 Cain’s>H8423#4
Gen.4.24 truly>- times#2>H7651
Gen.5.3 one>H3967
Gen.5.4 other>-
Gen.5.7 other>-
Gen.5.10 other>-
Gen.5.13 other>-
Gen.5.16 thirty>H7970 other>-
Gen.5.17 were>-
Gen.5.19 other>-
Gen.5.20 Jared>- were>H8672
Gen.5.23 were>-
Gen.5.24 found>H369
Gen.5.25 eighty-seven>H8084
Gen.5.26 eighty-two>H8084 other>-
Gen.5.27 were>H1961 sixty-nine>H8346
Gen.5.28 eighty-two>H8084
Gen.5.30 other>-
Gen.5.31 were>H1961
Gen.6.2 wanted>H977 themselves>-
Gen.6.4 children>H3205
Gen.6.9 history>H8435 people>H1755 time>H1755
Gen.6.17 even>H2009
Gen.6.19 thing>H2416 every#2>H3605#3 sort>H3605#3
Gen.7.2 pairs>H7651#2
Gen.7.8 animals#1>H929#1
Gen.7.11 month#2>H2320#2 on#2>H3117#2 that>H2088 day#2>H3117#2
Gen.7.16 went#2>H935#2
Gen.7.19 high#1>H1396
Gen.7.21 including>-
Gen.7.23 including>-
Gen.7.24 flooded>H1396
Gen.8.1 made>H5674 pass>H5674
Gen.8.3 continually>H1980 waters#2>H4325#2 receded#2>H2637
Gen.8.5 continually>H1980 tenth#2>H6224#2 month#2>H6224#2 day>H259 month#3>H2320#2
Gen.8.7 went>H3318#1
Gen.8.8 himself>H854
Gen.8.12 didn’t>H3808
Gen.8.13 first#2>H7223 month#1>H7223 saw>H2009
Gen.8.16 sons#1>H1121#1
Gen.8.17 including>-
Gen.8.22 time>H2233
Gen.9.2 along>H7430
Gen.9.3 gave>H5414
Gen.9.5 require#1>H1875#1
Gen.9.6 man#1>H120#2 man#2>H120#3
Gen.9.20 farmer>H127
Gen.10.1 history>H8435
Gen.10.11 Ir>H5892
Gen.10.20 according>H3956
Gen.10.21 Children>H3205
Gen.10.30 extended>H1961
Gen.10.31 according>H3956
Gen.10.32 according>H1471#1 nations#1>H1471#1
Gen.11.3 used>H1961#2
Gen.11.4 ourselves#1>-
Gen.11.6 one#1>H259#1
Gen.11.10 history>H8435 Shem#1>H8035#1
Gen.11.27 history>H8435 Haran#2>H2039#2
Gen.11.28 still>H6440 alive>H6440
Gen.11.31 son#3>H1121#3 his#4>H1121#5 son#4>H1121#5
Gen.12.1 go>H1980
Gen.12.2 make#2>H1431
Gen.12.8 having>-
Gen.12.9 traveled>H5265#1
Gen.12.11 look>H4758
Gen.12.13 sake>H5668
Gen.12.19 way>H1980
Gen.12.20 escorted>H7971
Gen.13.6 couldn’t>H3201
Gen.13.8 herdsmen#1>H7473#2
Gen.13.9 hand#1>H8040 go#3>H3225
Gen.13.11 other>H251
Gen.14.2 called>H1931
Gen.14.3 called>H1931
Gen.14.7 called>H1931 Hazazon>H2688#1
Gen.14.8 called>H1931 set>H6186
Gen.14.10 full>-
Gen.14.15 himself>H2505
Gen.14.20 Abram>-
Gen.14.21 yourself>-
Gen.14.23 made>H6238
Gen.15.2 since>-
Gen.15.3 one>H1121 born>H1121
Gen.15.4 man>H2088
Gen.15.5 Yahweh>-
Gen.15.9 three#1>H8027#1 years#1>H8027#1 old#1>H8027#1
Gen.15.10 half>H1335
Gen.15.13 Know>H3045#2 sure>H3045#1
Gen.15.18 river#2>H5104#2
Gen.15.19 land>-
Gen.16.1 children>H3205
Gen.16.2 children>H1129
Gen.16.5 fault>H5921
Gen.16.6 harshly>H6031
Gen.16.10 greatly>H7235#1
Gen.16.12 every#1>H3605#1 man>H3605#1 man’s>H3605#2 against#2>- him>- opposed>H6440
Gen.16.13 stayed>- alive>- seeing>H7200#2
Gen.16.15 Abram#2>H87#2
Gen.17.5 Your>H8034#1 name#1>H8034#1
Gen.17.6 make#1>H6509
Gen.17.12 any>H3605#2
Gen.17.16 Yes>-
Gen.17.17 child>H3205#1 old#1>H1121 old#2>H1323
Gen.17.19 No>H61 will>H3205
Gen.17.25 old>H1121#2
Gen.17.26 both>-
Gen.18.2 saw#1>H2009
Gen.18.5 way>H5674#1 come>H5674#2
Gen.18.11 age#1>H3117
Gen.18.14 comes>H2416 round>H2416
Gen.18.16 toward>H6440 way>H7971
Gen.18.18 since>- become>H1961#2
Gen.18.21 whether>H6818
Gen.18.25 like#1>H1697 like#2>H7563#2
Gen.19.2 come>H5493
Gen.19.3 came>H5493
Gen.19.6 door#1>H6607 himself>H310
Gen.19.8 virgin>H3045 seems>H5869
Gen.19.9 Stand>H5066#1 appoints>H8199#1 himself>H8199#1 hard>H3966
Gen.19.13 Yahweh#2>H3068#2
Gen.19.14 Get#1>H6965
Gen.19.16 hand#2>H3027#2 hands>H3027#3 took>H3318
Gen.19.17 taken>H3318
Gen.19.21 thing>H1697
Gen.19.22 can’t>H3201
Gen.19.27 went>H7925 early>H7925
Gen.19.28 toward#2>H6440#2
Gen.19.30 his#2>H8147#2 two#2>H8147#2 daughters#2>H1323#2
Gen.19.32 family>H2233
Gen.19.34 family>H2233
Gen.19.36 Thus>-
Gen.20.3 man>H4191 wife>H1166
Gen.20.7 sure>H4191#1
Gen.20.8 early>H7925 things>H1697
Gen.20.16 front>- all#2>H3605#2 are#2>H3198
Gen.20.17 God#1>H430#1
Gen.21.4 old>H1121#2
Gen.21.11 account>H182
Gen.21.14 early>H7925
Gen.21.16 good>H7368 way>H7368
Gen.21.20 grew#2>H7235
Gen.21.23 son’s>H5220 son#2>H5220
Gen.21.25 violently>H1497
Gen.21.26 thing>H1697
Gen.21.30 these>-
Gen.21.33 Abraham>-
Gen.22.1 things>H1697
Gen.22.2 son#2>H3173
Gen.22.5 come>H7725
Gen.22.12 since>- son#2>H3173
Gen.22.13 saw>H2009 that>H2009
Gen.22.16 myself>- thing>H1697 son#2>H3173
Gen.22.17 greatly#1>H1288#1 greatly#2>H7235#1
Gen.22.20 things>H1697
Gen.23.1 This>H8141#4 was>H8141#4
Gen.23.2 called>H1931
Gen.23.4 stranger>H1616 foreigner>H8453
Gen.23.15 piece>H776
Gen.24.1 things>H3605
Gen.24.8 again>H7725
Gen.24.11 made>H1288 women>H7579
Gen.24.21 steadfastly>H7583 made>H6743
Gen.24.22 shekels>- weight#2>H4948#2 gold>H2091#2
Gen.24.25 both>H1571#1
Gen.24.29 Laban#2>H3837#2
Gen.24.33 Laban>-
Gen.24.41 clear#1>H5352 oath#1>H423#1
Gen.24.53 jewels#2>H3627#2
Gen.24.56 since>-
Gen.24.60 mother>-
Gen.24.61 went>H1980#2 way>H1980#2
Gen.24.62 way>H935#2
Gen.24.67 death>-
Gen.25.6 Abraham’s>H85#1
Gen.25.8 old#2>H2205 years>-
Gen.25.11 Isaac#2>H3327#2 Roi>H883#3
Gen.25.12 history>H8435
Gen.25.19 history>H8435
Gen.25.22 like>H3651
Gen.25.28 ate>H6310
Gen.26.4 offspring#2>H2233#2
Gen.26.7 thought>-
Gen.26.12 times>H8180
Gen.26.13 grew#1>H1431#1 great#1>H1431#1 more#1>H1432 more#2>H1432 became>H1431#2
Gen.26.20 ours>-
Gen.26.22 place>H8033
Gen.26.27 since>-
Gen.26.28 plainly>H7200#1
Gen.27.4 savory>H4303
Gen.27.7 savory>H4303
Gen.27.9 savory>H4303
Gen.27.14 mother#1>H517#1 savory>H4303
Gen.27.17 savory>H4303
Gen.27.20 gave>H7136
Gen.27.23 like>H3027#2
Gen.27.27 smell#1>H7381#1
Gen.27.29 Cursed>H779#2 everyone#2>H1288#1
Gen.27.31 savory>H4303
Gen.27.33 violently>H1419
Gen.27.34 exceedingly>H3966
Gen.27.40 shake>H6561
Gen.27.45 both>H8147
Gen.28.5 away>H7971
Gen.28.8 didn’t>H7451 please>H7451
Gen.28.17 is#1>- other>H369
Gen.28.21 come>H7725
Gen.28.22 surely>H6237#1 give#2>H6237#2 tenth>H6237#2
Gen.29.1 went>H5375
Gen.29.3 put>H7725
Gen.29.10 mother’s#2>H517#2 brother#2>H251#2
Gen.29.13 Jacob#2>- Jacob#3>-
Gen.29.14 Jacob>-
Gen.29.27 one>H2063#1 other>H2063#2
Gen.29.33 therefore>-
Gen.30.1 children#1>H3205
Gen.30.3 children>H1129
Gen.30.8 mighty>H430
Gen.30.9 finished>H5975
Gen.30.15 Leah>-
Gen.30.16 hired>H7936#2
Gen.30.29 Jacob>-
Gen.30.30 turned>H7272
Gen.30.31 Laban>-
Gen.30.32 one#1>H7716#1 one#2>H7716#2
Gen.30.33 one>H3605
Gen.30.35 ones>H2345
Gen.30.37 white#2>H3836#2
Gen.30.38 flocks#2>H6629#1 came#2>H935#2 drink#2>H8354#2
Gen.30.41 rods#1>H4731#1 front>H5869
Gen.30.43 and#1>H1961
Gen.31.1 Jacob#1>- saying>H559 father’s#1>H1#1 obtained>H6213
Gen.31.9 Thus>-
Gen.31.10 During>H6256 mating>H3179
Gen.31.13 get>H3318
Gen.31.16 ours>-
Gen.31.18 took>H5090 including>- livestock#2>H4735#2
Gen.31.25 Laban#1>H3837#1 caught>H5381 Jacob#1>H3290#1
Gen.31.30 want>H1980#1
Gen.31.32 yours>-
Gen.31.33 into#2>H168#2 tent#2>H168#2
Gen.31.34 saddle>H3733 around>H4959
Gen.31.35 can’t>H3201
Gen.31.37 around>H4959
Gen.31.40 situation>H1961
Gen.31.43 mine>-
Gen.31.55 Early>H7925
Gen.32.10 least>H6994
Gen.32.12 surely>H3190#1
Gen.32.19 how>H1697
Gen.32.23 sent#2>H5674#2
Gen.32.24 breaking>H5927
Gen.32.25 Jacob’s>H3290 strained>H3363
Gen.32.26 man>- breaks>H5927 Jacob>-
Gen.32.30 said>-
Gen.32.32 hip#1>H5384#1 hip#2>H5384#2
Gen.33.8 Esau>-
Gen.33.11 enough>H3605
Gen.33.12 Esau>- take>H5265
Gen.33.13 Jacob>-
Gen.33.14 according#1>H7272#1 according#2>H7272#2
Gen.33.20 Elohe>H430
Gen.34.9 yourselves>-
Gen.34.14 can’t>H3201
Gen.34.16 to#1>- you#1>- daughters#2>H1323#2
Gen.34.21 peaceful>H8003
Gen.34.22 circumcised#1>H4135#1
Gen.34.23 give>H225
Gen.34.24 went#1>H3318#1 gate#1>H8179#1 city#1>H5892#1
Gen.35.8 Allon>H439#1
Gen.35.10 name#2>H8034#2
Gen.35.19 called>H1931
Gen.36.1 history>H8435
Gen.36.9 history>H8435
Gen.37.2 history>H8435
Gen.37.3 more>H3605
Gen.37.4 more>H3605 couldn’t>H3201
Gen.37.5 dreamed>H2492
Gen.37.7 came>H5437
Gen.37.8 dominion>H4910#2
Gen.37.9 dreamed#1>H2492#1 another#1>H312 dream#1>H2472#1 dreamed#2>H2492#2 dream#2>H2472#2
Gen.37.10 ourselves>H7812
Gen.37.13 flock>H7462
Gen.37.14 whether>-
Gen.37.23 tunic#2>H3801#2
Gen.37.28 merchants#2>-
Gen.37.32 took>H7971 see>H5234
Gen.37.33 torn>H2963#2 pieces>H2963#2
Gen.38.8 brother#1>H2992
Gen.38.9 semen>-
Gen.38.14 herself#1>H3680
Gen.38.19 away>H1980
Gen.38.28 one>-
Gen.38.29 made>H6555 breach>H6556 yourself>H5921
Gen.39.4 Potiphar>- made>H6485
Gen.39.5 made>H6485
Gen.39.7 things>H1697 set>H5375
Gen.39.17 according>H1697
Gen.39.20 where>H834
Gen.39.21 showed>H5186
Gen.39.23 didn’t>H369
Gen.40.1 things>H1697
Gen.40.4 took>H8334 many>H3117
Gen.40.5 dreamed>H2492 each#1>H376#1 man#1>H376#1 each#2>H376#2
Gen.40.6 saw#2>H2005
Gen.40.8 dreamed>H2492
Gen.40.10 though>H6524 ripe>H1310
Gen.40.11 cup#3>H3563#3
Gen.40.14 make>H2142#2
Gen.40.21 again>H7725
Gen.41.11 dreamed#1>H2492#1 dreamed#2>H2492#2
Gen.41.12 according>H2472#2
Gen.41.15 dream#1>H2472#1 one>H369
Gen.41.16 give>H6030#2
Gen.41.21 eaten#1>H935#1 were>-
Gen.41.24 one>H369
Gen.41.26 and>H7651#3
Gen.41.27 and#2>H7651#3
Gen.41.32 bring>H6213 pass>H6213
Gen.41.40 ruled>H5401 according>H5921#2
Gen.41.48 laid>H5414#1 food#2>H400#2 stored>H5414#2 food#3>H400#3 city#1>H5892#2 city#2>H5892#2
Gen.41.50 bore>H3205#2
Gen.42.7 acted>H5234#2 like>H5234#2
Gen.42.11 men>H3651
Gen.42.16 whether>- else>H518 surely>H3588
Gen.42.19 men>H3651
Gen.42.24 himself>H5437
Gen.42.28 turned>H2729
Gen.42.30 took>H5414
Gen.42.33 men>H3651
Gen.42.36 away>H3947
Gen.43.3 saying#1>H559#2 solemnly>H5749#1
Gen.43.6 badly>H7489
Gen.43.7 asked>H7592#2 directly>H7592#1 concerning#1>- ourselves>- questions>H1697
Gen.43.9 I’ll>H595 forever>H3117
Gen.43.12 take#2>H7725#2
Gen.43.14 bereaved#2>H7921#2
Gen.43.15 took#2>H3947#2
Gen.43.17 man#2>H376#2
Gen.43.18 along>-
Gen.43.20 came>H3381#2
Gen.43.23 brought>H3318
Gen.43.31 controlled>H662
Gen.43.32 himself>H905#1 themselves#1>H905#2
Gen.43.33 according#2>H6812
Gen.43.34 sent>H5375
Gen.44.1 much>H834#2
Gen.44.5 doing>H6213
Gen.44.11 took>H3381
Gen.44.15 divination>H5172#2
Gen.44.20 man>H2205
Gen.44.26 can’t>H3201#1 youngest#1>H6996#1 brother#1>H251#1 unless>H369
Gen.44.28 torn>H2963#2
Gen.44.32 forever>H3117
Gen.44.33 boy#1>H5288#1
Gen.44.34 come>H4672
Gen.45.1 couldn’t>H3201 one>H376#2
Gen.45.2 heard#1>H8085#1
Gen.45.10 your#2>H1121#3 children’s>H1121#3
Gen.45.16 well>H3190
Gen.45.17 travel>H935
Gen.45.20 Also>- yours>-
Gen.45.24 away>H7971
Gen.46.2 said#1>H559#2 Jacob#1>H3290#1 Jacob#2>H3290#2
Gen.46.3 God#2>H430
Gen.46.4 surely>H5927#2 again>H5927#1
Gen.46.7 sons#1>H1121#1 sons#3>H1121#2 daughters#1>H1323#1
Gen.46.20 bore>H3205#2
Gen.46.28 Jacob>-
Gen.46.29 good>H5750
Gen.46.31 speak>H5046
Gen.46.32 keepers>H582#2
Gen.46.34 keepers>H582
Gen.47.1 own>-
Gen.47.6 Make>H3427#1 dwell#1>H3427#1
Gen.47.9 years#2>H8141#2
Gen.47.11 placed>H3427
Gen.47.24 food#2>H398
Gen.47.30 burying>H6900 Joseph>- said#2>H1697
Gen.47.31 Israel#1>-
Gen.48.1 things>H1697
Gen.48.5 mine#1>- mine#2>-
Gen.48.6 yours>-
Gen.48.7 called>H1931
Gen.48.10 Joseph>-
Gen.48.13 toward#1>H8040#1 toward#2>H3225#2
Gen.48.14 knowingly>H7919
Gen.48.16 name#1>H8034#1 on>-
Gen.48.20 saying#1>H559#1
Gen.48.22 portion>H7926
Gen.49.6 self-will>H7522
Gen.49.11 vine#2>H8321
Gen.49.20 produce>H5414
Gen.49.23 severely>H4843
Gen.49.25 even>-
Gen.49.26 ancestors>H2029 above#2>H5704 boundaries>H8378
Gen.49.28 according>H1293 blessing>H1293
Gen.49.32 therein>-
Gen.50.3 days#1>H3117#1 used>H4390#1 how>H3651 many>H3651 takes>H4390#2
Gen.50.5 myself>- come>H7725
Gen.50.13 site>H6913
Gen.50.15 pay>H7725#2
Gen.50.22 Joseph#2>H3130#2 lived#2>H2421
Gen.50.25 will>H6485#2 surely>H6485#1
Gen.50.26 old>H1121
Exod.1.5 already>-
Exod.1.7 grew>H6105
Exod.1.10 themselves>H3254 escape>H5927
Exod.1.12 more#1>H834 more#2>H3651#1 more#3>H3651#2
Exod.1.13 made>H5647
Exod.1.14 made#1>H4843 made#2>H5647
Exod.1.16 perform>H3205 duty>H3205 women>H5680 birth>H70
Exod.1.17 baby>H3206
Exod.1.18 thing>H1697
Exod.1.19 women#1>H5680 like>H802
Exod.1.20 grew>H6105
Exod.2.1 wife>-
Exod.2.9 away>H1980
Exod.2.12 way#2>H3541#2
Exod.2.13 each>H5327 other>H5327
Exod.2.22 lived>H1961
Exod.2.23 course>-
Exod.2.25 concerned>H3045
Exod.3.4 came>H5493
Exod.3.16 surely>H6485#1 visited>H6485#2 seen>-
Exod.4.1 But>H2005
Exod.4.7 again#1>H7725#1 put>H7725#2 again#2>H7725#2
Exod.4.10 slow#1>H3515#1
Exod.4.13 Moses>-
Exod.4.14 well>H1696#1
Exod.4.18 go>H1980#2
Exod.5.7 Let>H1980
Exod.5.8 anything>H4480
Exod.5.11 yourselves>H859
Exod.5.17 Pharaoh>-
Exod.5.20 met>H6293 along>H7122 way>H7122
Exod.5.21 stench>H7381
Exod.6.7 myself>-
Exod.6.16 one>H3967 hundred>H3967 years#2>H8141#2
Exod.6.18 one>H3967 years#2>H8141#2
Exod.6.20 one>H3967 hundred>H3967 years#2>H8141#2
Exod.7.7 old#1>H1121#1 old#2>H1121#2
Exod.7.19 ponds>H4723 vessels#1>- vessels#2>-
Exod.7.21 couldn’t>H3201
Exod.8.5 cause>H5927
Exod.8.9 time>H4970
Exod.8.10 Moses>-
Exod.8.21 Else>H3588 houses#2>H1004#2
Exod.8.24 land#2>H776#2
Exod.8.28 very>H7368#1
Exod.8.29 letting>H7971
Exod.9.5 thing>H1697
Exod.9.6 thing>H1697 died#1>H4191#1 died#2>H4191#2
Exod.9.7 much>H5704 one>H259
Exod.9.16 indeed>H199 cause>H5668#1 made>H5975
Exod.9.17 yourself>H5549
Exod.9.19 brought#1>H5756
Exod.9.20 made>H5127
Exod.9.23 flashed>H1980
Exod.9.25 field#3>H7704#3
Exod.9.28 mighty>H430
Exod.10.2 your#2>H1121#3 son’s>H1121#3 son#2>H1121#2 done#1>H5953
Exod.10.4 else>H3588
Exod.10.6 nor>H1#2 your#3>H1#3 fathers#2>H1#3 fathers#3>H1#2
Exod.10.9 must>-
Exod.10.10 clearly>-
Exod.10.14 ever>H3808#2 again>H310
Exod.10.15 either>-
Exod.10.18 Moses>-
Exod.10.19 sent>H2015
Exod.10.21 even>-
Exod.10.25 sacrifice>H6213
Exod.11.1 lets>H7971#2 go#2>H7971#2 thrust>H1644#2
Exod.11.2 every#2>H802
Exod.11.7 even>- bark>H2782
Exod.11.8 yours>H5650
Exod.12.3 day>H6218 according>H1004#1
Exod.12.4 one>- according#1>H4373
Exod.12.14 keep#2>H2287#2 feast#2>H2287#2
Exod.12.15 even>H389 day#2>H3117#3
Exod.12.16 convocation#1>H4744#1 holy#2>H6944#2 every>H3605#2 man>H5315 only>H905
Exod.12.17 Therefore>-
Exod.12.31 get>H3318
Exod.12.39 couldn’t>H3201 themselves>-
Exod.12.42 night#2>H3915#2 Yahweh#2>H3068#2 much#2>H8107#2 observed#2>H8107#2
Exod.12.48 stranger>H1616 foreigner>H1481
Exod.12.49 foreigner>H1481
Exod.13.2 mine>-
Exod.13.3 place>H2088#2
Exod.13.10 therefore>- year#1>H3117#1
Exod.13.12 every>H3605#2 firstborn>H6363#2 comes>H7698
Exod.13.14 come>H4279
Exod.13.15 both>-
Exod.13.18 led>H5437
Exod.13.19 surely>H6485#1 away>H5927
Exod.13.20 took>H5265
Exod.14.8 high>H7311
Exod.14.12 for>- us#2>-
Exod.14.13 work>H6213 today#2>H3117#2
Exod.14.18 I#2>H3513 gotten>H3513 myself>H3513
Exod.14.20 One>H2088#1 other>H2088#2
Exod.14.21 caused>H1980
Exod.14.22 hand>H3225
Exod.14.26 come>H7725
Exod.14.27 sea#1>H3220#1
Exod.14.28 There>H7604 much>H5704
Exod.14.29 hand>H3225
Exod.14.31 work>H3027
Exod.15.1 triumphed>H1342#2
Exod.15.21 gloriously>H1342#1
Exod.15.25 Yahweh#1>H3068#1 waters#2>H4325#2 made#1>H4985
Exod.15.26 diligently>H8085#1
Exod.16.1 took>H5265
Exod.16.5 come>H1961#1 pass>H1961#1
Exod.16.16 every>H376#2 man>H376#2
Exod.16.20 Notwithstanding>-
Exod.16.22 much>H4932
Exod.16.23 boil#2>H1310#1
Exod.16.31 like#1>H2233
Exod.16.32 Let>H4931
Exod.17.3 people#2>H5971#2
Exod.17.12 one#2>H2088#1 side#1>H2088#1 other#1>H259#2 side#2>H2088#2
Exod.17.14 utterly>H4229#1
Exod.17.16 generation#2>H1755#2
Exod.18.2 away>H7964
Exod.18.3 Moses>- lived>H1961
Exod.18.8 come>H4672 how>-
Exod.18.11 way>H1697
Exod.18.14 thing>H1697
Exod.18.18 surely>H5034#1
Exod.18.19 represent>H1961#2
Exod.18.20 must#1>H1980
Exod.18.21 Moreover>-
Exod.18.22 easier>H7043 load>H5375
Exod.18.27 depart>H7971 way>H1980
Exod.19.5 indeed>H8085#1 mine>-
Exod.19.12 onto>H2022#1 surely>H4191#1
Exod.19.13 surely>H5619#1
Exod.19.23 can’t>H3201
Exod.20.3 You>H1961
Exod.20.4 beneath>H8478#1
Exod.20.5 yourself>H7812
Exod.20.16 give>H6030
Exod.20.22 yourselves>H859
Exod.20.23 You>H6213#1 shall>H6213#1 not>H3808#1 make>H6213#1 gods#2>H430#2 of#2>H2091
Exod.21.3 married>H1167
Exod.21.8 doesn’t>H7451
Exod.21.12 One>H5221 put>H4191#3 death>H4191#3
Exod.21.14 comes>H2102
Exod.21.15 Anyone>H5221 surely>H4191#1
Exod.21.16 Anyone>H1589 put>H4191#2 death>H4191#2
Exod.21.17 put>H4191#2 death>H4191#2
Exod.21.19 thoroughly>H7495#1
Exod.21.22 gives>H3318 follows>H1961 surely>H6064#1 much>H834
Exod.21.23 take>H5414
Exod.21.26 eye#2>H5869#2
Exod.21.27 servant>-
Exod.21.28 surely>H5619#1
Exod.21.30 is#2>H7896#2
Exod.21.31 gored#2>H5055#2 according>H4941
Exod.21.33 man#2>H376#2
Exod.21.34 good>H7999 animal>H4191
Exod.21.36 habit>H5056 animal>H4191
Exod.22.1 sheep#1>H7716#1 sheep#3>H7716#2
Exod.22.4 property>H1591
Exod.22.5 eaten>H1197#1 loose>H7971 grazes>H1197#2 another>H312 man’s>H312
Exod.22.6 consumed>H398
Exod.22.8 find>- goods>H4399
Exod.22.9 whether>H5921#2 thing>H9 one>-
Exod.22.11 goods>H4399
Exod.22.13 torn#1>H2963#2 pieces>H2963#2 good>H7999
Exod.22.14 make>H7999#2 restitution>H7999#2
Exod.22.15 thing>H7916
Exod.22.16 married>H781 pay>H4117#2
Exod.22.22 take>H6031
Exod.22.23 take>H6031#2 surely>H8085#1
Exod.22.26 sun>H8121
Exod.22.29 outflow>H1831
Exod.23.2 side>H5186#1 pervert>H5186#2 justice>H5186#2
Exod.23.4 bring>H7725#2
Exod.23.6 people>H34
Exod.23.9 heart>H5315 since>H3588
Exod.23.11 year>H7637 eat#1>H398#1
Exod.23.22 adversaries>H6887
Exod.23.24 overthrow>H2040#2 demolish>H7665#2
Exod.24.4 early>H7925
Exod.24.5 offerings#1>H5930
Exod.24.10 stone>H5601 like#2>H6106
Exod.24.13 onto>H413
Exod.24.14 come>H7725
Exod.24.17 like>H784
Exod.25.5 skins>H5785#1
Exod.25.9 even>H3651
Exod.25.10 two>H520#1 half#1>H2677#1 cubits>H520#1 cubit#2>H520#3 half#3>H2677#3
Exod.25.11 You#2>H6823#2 shall#2>H6823#2 overlay#2>H6823#2 it#2>H6823#2
Exod.25.19 Make>H6213#1 one#1>H259#1 cherub#1>H3742#1 one#3>H259#2 other>H2088#2 end#2>H7098#2 one#4>-
Exod.25.20 faces#1>H6440#1 toward#1>H413#1 one>H376
Exod.25.23 cubit>H520#2 one>H520#3 cubits#2>H520#3
Exod.25.29 ladles>H7184
Exod.25.36 one#1>- piece>H4480
Exod.25.37 light#1>H5927 space>H5676
Exod.26.2 each#2>H259#2 curtain#2>H3407#2
Exod.26.3 together>H2266#1 one#1>H802#1 one#2>H802#2
Exod.26.4 edge#2>H7098
Exod.26.5 fifty#1>H2572#1 loops#1>H3924#1 make#2>H6213#2 opposite>H6901
Exod.26.6 one>H802
Exod.26.10 outermost#2>-
Exod.26.12 overhanging>H5629 part>H5629
Exod.26.16 one>H520#2
Exod.26.18 south>H5045 side>H6285
Exod.26.19 another>H259#2 two#4>H8147#4 tenons#2>H3027#2
Exod.26.21 another>H259#2
Exod.26.24 same>H3162 way>H3162
Exod.26.25 two#2>H8147#2 sockets#4>H134#4 another>H259#2 board#2>H7175#3
Exod.26.27 boards#1>H7175#1 five#2>H2568#2 bars#2>H1280#2 boards#2>H7175#2 side#2>H6763#2 tabernacle#2>H4908#2 side#3>H3411
Exod.26.29 places>H1004
Exod.26.33 most>H6944#3 holy#2>H6944#2
Exod.26.34 holy>H6944#1 place>H6944#1
Exod.27.3 hooks>H4207
Exod.27.4 network>H7568#1 net>H7568#2
Exod.27.6 poles#2>H905#2
Exod.27.11 cubits>-
Exod.27.12 ten#2>H6235#2
Exod.27.13 east>H6924 side>H6285
Exod.27.14 three#2>H7969#2
Exod.27.15 cubits>- three#2>H7969#2
Exod.27.16 linen>H8336 four#2>H702#2
Exod.27.21 behalf>H854
Exod.28.7 straps>H3802
Exod.28.8 same>H4480
Exod.28.11 like>H6603 according>H5921 enclosed>H4142
Exod.28.14 like>H4020 cords>H4020 braided#1>H5688#1 braided#2>H5688#2
Exod.28.17 set>H4390 row#2>H2905#3
Exod.28.18 emerald>H3095
Exod.28.20 enclosed>H7660
Exod.28.21 according#2>H5921#2 like>H6603 according#3>H5921#3
Exod.28.22 like>H1383 cords>H1383 braided>H5688
Exod.28.24 braided>H5688
Exod.28.25 braided>H5688
Exod.28.32 hole#2>H6310#2
Exod.28.33 hem#1>H7757#1
Exod.28.34 bell#1>H6472#1 golden#2>H2091#2 pomegranate#2>H7416#2
Exod.28.35 goes>H935
Exod.28.36 like>H6603
Exod.28.38 Aaron>H175#2
Exod.28.40 You#2>H6213#2 shall#2>H6213#2 make#2>H6213#2
Exod.29.5 ephod#2>H646#2 clothe>H640
Exod.29.21 sons#4>H1121#4
Exod.29.22 fat#1>H2459#1
Exod.29.23 one#1>H259#1 one#2>H259#2 oiled>H8081 one#3>H259#3
Exod.29.24 wave#2>H8573
Exod.29.26 wave#2>H8573 offering>H8573
Exod.29.28 wave#1>H8641#1 offering#1>H8641#1
Exod.29.34 anything>-
Exod.29.39 offer#2>H6213#2
Exod.29.41 according#1>H4503 according#2>H5262
Exod.29.43 place>-
Exod.30.2 cubit#2>H520#2 two>H520#3 cubits>H520#3
Exod.30.4 make#2>H6213#2 places>H1004
Exod.30.8 lights>H5927
Exod.30.12 census>H7218
Exod.30.13 according>H8255#2 shekel#3>H8255#3
Exod.30.22 Moreover>-
Exod.30.23 shekels>- two#1>H3967#2 hundred#2>H3967#2 fifty#1>H2572#1
Exod.30.24 according>H8255
Exod.30.25 perfume>H7545
Exod.30.32 according>H4971 holy#2>H6944#2
Exod.30.35 perfume>H7545
Exod.30.37 according>H4971
Exod.31.4 works>H4284
Exod.31.14 Everyone>H2490 put>H4191#2 therein>-
Exod.32.5 made>H7121 proclamation>H7121
Exod.32.8 themselves>-
Exod.32.12 talk>H559#1
Exod.32.13 self>-
Exod.32.15 side>H2088#1 other>H2088#2
Exod.32.16 writing#2>H4385#2
Exod.32.18 shout>H6030#1 cry>H6030#2
Exod.32.25 lose>H6544#2 causing>H8103
Exod.32.31 sin>H2401 made>H6213
Exod.33.3 Go>-
Exod.33.15 Moses>-
Exod.33.16 people#1>-
Exod.33.18 Moses>-
Exod.33.19 make>H5674
Exod.33.20 cannot>H3201
Exod.33.22 while>H5674#1
Exod.34.7 who>H5352#2
Exod.34.9 Lord#1>H136#1 Lord#2>H136#2 even>H3588
Exod.34.10 worked>H1254
Exod.34.14 is#2>H1931 jealous>H7067#2
Exod.34.15 gods#2>H430#2
Exod.34.16 make>H2181#2 gods#2>H430#2
Exod.34.17 idols>H430 yourselves>-
Exod.34.20 one>-
Exod.34.21 time>H2758
Exod.34.22 harvest#2>H614
Exod.34.29 reason>H1696
Exod.34.32 commandments>H6680
Exod.34.34 came#1>H3318#1
Exod.34.35 Moses#2>H4872#2 face#2>H6440#2 put>H7725
Exod.35.7 skins>H5785#1
Exod.35.11 covering>H168 roof>H4372
Exod.35.19 holy#1>H6944#1 place>H6944#1
Exod.35.21 willing>H5068
Exod.35.22 many>H3605#1 willing-hearted>H5081 every>H3605#3
Exod.35.24 offered>H7311
Exod.35.29 brought>H935#2
Exod.35.32 make>H2803 works>H4284
Exod.35.33 workmanship>H4399
Exod.35.35 work>H6213#1 make>H2803#2 skillful#2>H4284 works>H4284
Exod.36.2 whose#1>H834#1 heart#1>H3820#2
Exod.36.3 kept>H5750
Exod.36.5 much>H7235
Exod.36.6 commandment>H6680
Exod.36.7 too>H3498
Exod.36.8 men>H2450 made#2>H6213#3
Exod.36.9 each#2>H259#2 curtain#2>H3407#2
Exod.36.10 one#1>H259#1 another#2>H259#4
Exod.36.11 edge#2>H7098
Exod.36.12 fifty#1>H2572#1 loops#1>H3924#1 made#2>H6213#2 opposite>H6901
Exod.36.13 one>H259#1
Exod.36.17 fifty#1>H2572#1 loops#1>H3924#1 edge#1>H8193#1 curtain#1>H3407#1 outermost#2>-
Exod.36.22 Each>H259#1 another>H259#3
Exod.36.23 south>H5045 side>H6285
Exod.36.24 two#2>H8147#2 tenons#1>H3027#1 two#3>H8147#3 sockets#3>H134#3 another>H259#2 board#2>H7175#3
Exod.36.26 another>H259#2
Exod.36.29 same>H3162 way#1>H3162 way#2>H8382#2
Exod.36.30 sockets#2>H134#2
Exod.36.32 five#2>H2568#2 bars#2>H1280#2 hinder>H3411
Exod.36.34 places>H1004
Exod.37.1 two>H520#1 half#1>H2677#1 cubits>H520#1 cubit#2>H520#3 half#3>H2677#3
Exod.37.6 cubit>H520#2 half#2>H2677#2
Exod.37.8 cherub#1>H3742#1 end#1>H7098#1 one#4>-
Exod.37.9 faces#1>H6440#1 toward#1>H413#1 one>H376
Exod.37.10 cubit#1>H520#2
Exod.37.14 places>H1004
Exod.37.19 three#1>H7969#1 cups#1>H1375#1 made#1>H8246#1 like#1>H8246#1 almond#1>H8246#1 blossoms#1>H8246#1 one>H259#1 branch#1>H7070#1 bud#1>H3730#1
Exod.37.21 bud#1>H3730#1 two#1>H8147#1 branches#1>H7070#1 piece#1>H4480#1 bud#2>H3730#2
Exod.37.22 one#1>- piece>H4480
Exod.37.25 cubit#2>H520#2 two>H520#3 cubits>H520#3
Exod.37.27 two#3>H8147#3 sides>H6654 places>H1004
Exod.38.3 made#2>H6213#2 vessels#2>H3627#2
Exod.38.4 network>H7568
Exod.38.14 three#2>H7969#2
Exod.38.15 hand#1>H2088#1 hand#2>H2088#2 three#2>H7969#2
Exod.38.17 silver#1>H3701#1 silver#3>H3701#3 bands>H2836
Exod.38.18 along>H7341
Exod.38.21 Tabernacle>H4908#2 according>H5921
Exod.38.24 was#2>H1961 according>H8255#2
Exod.38.25 according>H8255#2
Exod.38.26 according>H8255#2
Exod.38.28 shekels>- made#2>H2836
Exod.39.1 holy#1>H6944#1 place>H6944#1
Exod.39.4 straps>H3802 joined#2>H2266#2 together#2>H2266#2
Exod.39.5 fasten>H642 same>H4480
Exod.39.6 worked>H6213 enclosed>H4142 according>H5921
Exod.39.9 span#1>H2239#1 span#2>H2239#2 double#2>H3717#2
Exod.39.10 row#2>H2905#3
Exod.39.11 emerald>H3095
Exod.39.13 enclosed>H4142 settings>H4865
Exod.39.14 according#2>H5921#2 like>H6603 according#3>H5921#3
Exod.39.15 like>H1383 cords>H1383 braided>H5688
Exod.39.17 braided>H5688
Exod.39.18 braided>H5688
Exod.39.21 come>H2118
Exod.39.23 opening#1>H6310#1 like>H6310#2 opening#2>H6310#2
Exod.39.25 between#1>H8432#1 pomegranates#1>H7416#1
Exod.39.28 fine#1>H8336#1 linen#1>H8336#1 linen#2>H8336#2 fine#2>H8336#2 linen#3>H8336#2 linen#4>H906 linen#5>H8336#3
Exod.39.30 like>H6603
Exod.39.31 tied>H5414#1
Exod.39.37 lamps#2>H5216#2
Exod.39.41 holy#2>H6944#2
Exod.40.4 things>H6187 light>H5927
Exod.40.7 therein>H8033
Exod.40.17 first#1>H7223 month#1>H2320#1
Exod.40.19 covering>H168#1 tent>H4908 roof>H4372 tabernacle>H168#2
Exod.40.23 set>H6186
Exod.40.30 therein>H8033
Exod.40.38 cloud#2>-
Lev.1.2 offers>H7126#1
Lev.1.3 offering#2>H5930 offer#1>H7126#1
Lev.1.8 order>H6186
Lev.1.9 offering#1>H5930
Lev.1.10 offering#2>H5930
Lev.1.13 offering#1>H5930
Lev.1.14 offering#3>H7133#2
Lev.1.17 offering#1>H5930
Lev.2.4 offer>H7126
Lev.2.10 part>H6944#2
Lev.2.13 Every>H3605#1 offering#1>H7133#1 offering#2>H4503#1
Lev.2.14 first#2>H1061#2 fruits#2>H1061#2 fresh>H24
Lev.2.16 part#1>H1643 part#2>H8081
Lev.3.1 offering>H7133 offerings>H8002
Lev.3.3 offering>H801
Lev.3.5 fire#2>H801
Lev.3.9 offerings>H8002 offering>H801 made>H801
Lev.3.14 offering#2>H801
Lev.4.2 commanded>H4687
Lev.4.3 offer>H7126
Lev.4.12 rest>H3605 where#1>H8211#1 where#2>H8211#2 ashes#2>H1880#2 poured#2>H8211#2
Lev.4.13 things>-
Lev.4.22 things>-
Lev.4.25 rest>-
Lev.4.27 things>-
Lev.4.35 made>H801
Lev.5.1 testify>-
Lev.5.2 unclean#1>H2931#1 thing>H1697 whether>H176#2
Lev.5.10 offer>H6213
Lev.5.11 put#2>H5414
Lev.5.12 priest#2>H3548#2
Lev.5.15 according#2>H8255#2
Lev.5.16 regarding>H4480
Lev.5.18 priest#1>H3548#1 thing>H7684
Lev.6.4 took>H1497 robbery>H1500 gotten>H6231
Lev.6.5 return>H5414
Lev.6.9 burnt#1>H5930#1 offering#1>H5930#1
Lev.6.10 he#1>H3847#2 shall#2>H3847#2 put#2>H3847#2 on#2>H3847#2
Lev.6.12 burning>H3344
Lev.6.14 offering>H4503
Lev.6.16 eaten>H398#2
Lev.6.18 Whoever>H3605#2
Lev.6.21 bring>H935
Lev.6.22 offer>H6213
Lev.7.3 fat#1>H2459#1
Lev.7.7 offering#2>H817
Lev.7.8 offers>H7126#1 himself>H3548#2
Lev.7.11 one>-
Lev.7.24 dies>H5038 eat>H398#2
Lev.7.25 offering>H801 made>H801
Lev.7.27 Whoever>H3605#1
Lev.7.30 breast#1>H2373#1 wave>H8573
Lev.7.37 offering#2>H4503 offering#4>H817
Lev.8.8 put>H5414
Lev.8.13 put>H2280
Lev.8.22 ram#2>H352#2
Lev.8.26 one#1>H259#1 one#2>H259#2 oiled>H8081 one#3>H259#3
Lev.8.30 sons#2>H1121#2
Lev.9.3 both>-
Lev.9.7 offer#1>H6213#1 offer#2>H6213#2
Lev.9.12 delivered>H4672
Lev.9.18 delivered>H4672
Lev.9.22 offering#1>H6213 offering#2>H2403 offering#3>H5930
Lev.10.14 your#3>H2706#1 portion#1>H2706#1
Lev.10.15 yours>-
Lev.10.19 offering#1>H2403#1
Lev.11.2 things>H2416
Lev.11.3 cloven-footed>H8156
Lev.11.16 owl#1>H3284
Lev.11.21 long>-
Lev.11.22 kind#2>H4327#2 kind#3>H4327#3 kind#4>H4327#4
Lev.11.30 lizard#1>H3581 wall>H3911
Lev.11.32 Anything>H3605#1 whether>H3605#2 must>H935
Lev.11.35 whether>- unclean#3>H2931#2
Lev.11.37 sowing>H2221
Lev.11.43 make#2>H2930#1
Lev.11.47 thing#1>H2416#1 thing#2>H2416#2
Lev.12.2 child>H2145 monthly>H1738
Lev.12.5 child>H5347 and>H3427
Lev.13.5 plague#2>H5061#2 more>H8145
Lev.13.6 plague#2>H5061#2
Lev.13.12 far>H3605#2
Lev.13.13 pronounce>H2891
Lev.13.16 turns>H7725 again>H7725
Lev.13.24 flesh>H4241
Lev.13.31 infected>H5061#2
Lev.13.33 one>H5424#2 more>H8145
Lev.13.37 clean#2>H2891
Lev.13.38 even>- bright#2>H934#2 spots#2>H934#2
Lev.13.45 Unclean#2>H2931#2
Lev.13.46 unclean#1>H2930
Lev.13.47 woolen>H6785 garment#2>H899#2
Lev.13.48 made>H4399
Lev.13.51 skin#2>H5785#2 plague#3>H5061#3
Lev.13.52 whether>H176#1
Lev.13.54 more>H8145
Lev.13.55 plague#1>H5061#1 color>H5869 plague#3>H5061#3 mildewed>H6356 spot>H6356 bareness>H7146 inside>H7146
Lev.13.58 thing>H3627
Lev.14.12 wave#2>H8573
Lev.14.13 offering#3>H2403#2
Lev.14.19 offer>H6213
Lev.14.20 burnt>H5930 offering#1>H5930 meal>H4503 offering#2>H4503 priest#2>H3548#2
Lev.14.21 offering#1>H817
Lev.14.30 offer>H6213
Lev.14.35 seems>H7200
Lev.14.36 made>H2930
Lev.14.39 come>H7725
Lev.14.41 inside>H1004#2 house>H1004#1
Lev.14.42 put>H935
Lev.14.46 while>H3117
Lev.14.48 house#2>H1004#2 pronounce>H2891 house#3>H1004#3
Lev.14.53 go>H7971
Lev.15.3 whether>-
Lev.15.13 himself>-
Lev.15.15 offer>H6213
Lev.15.18 themselves>-
Lev.15.24 monthly>H5079
Lev.15.25 time#2>-
Lev.15.26 Everything>H3605#3
Lev.15.28 herself>-
Lev.15.30 offer>H6213
Lev.16.4 linen#2>H906#2 put#2>H2296 clothed>H6801 linen#4>H906#4
Lev.16.6 himself#1>- himself#2>H1157#1
Lev.16.9 fell>H5927
Lev.16.10 fell>H5927
Lev.16.11 himself#1>- himself#2>H1157#1 himself#3>-
Lev.16.12 two>H2651 handfuls>H2651
Lev.16.17 himself>H1157#1
Lev.16.22 himself>H5921
Lev.16.24 offer>H6213 burnt#2>H5930#2 offering#2>H5930#2 himself#2>H1157#1
Lev.16.26 go>H7971
Lev.16.29 month#1>H2320#1 day>H6218 whether>-
Lev.16.32 garments#1>H899#1 garments#2>H899#2
Lev.17.3 Whatever>H376#1
Lev.17.4 man#2>H376#2 off>H3772
Lev.17.5 sacrifices#2>H2077#2
Lev.17.11 reason>H5315#3
Lev.17.12 eat#2>H398#2 blood#2>H1818#2
Lev.17.13 hunting>H6718 animal>H2416
Lev.17.15 dies>H5038
Lev.18.8 father’s#2>H1#2 nakedness#2>H6172#2
Lev.18.10 nakedness#1>H6172#1 daughter#2>H1323#2 own>H6172#3 nakedness#3>H6172#3
Lev.18.11 since>-
Lev.18.12 kinswoman>H7607
Lev.18.13 kinswoman>H7607
Lev.18.16 brother’s#2>H251#2 nakedness#2>H6172#2
Lev.18.17 daughter#3>H1323#3
Lev.18.18 addition>H413 sister#2>-
Lev.18.20 carnally>H2233
Lev.18.23 give>H5975 herself>H5975
Lev.18.24 things>H428#1
Lev.18.26 neither>-
Lev.19.4 yourselves>-
Lev.19.10 neither>H3808#2 vineyard#2>H3754#2
Lev.19.16 around>H1980
Lev.19.17 rebuke>H3198#2
Lev.19.20 carnally>H7902 who>H1931 married>H2778
Lev.19.23 kinds>H3605
Lev.19.26 meat>- still>-
Lev.19.27 hair>-
Lev.19.29 become>H4390
Lev.19.33 stranger>H1616
Lev.19.36 just#2>H6664#2 just#3>H6664#3 just#4>H6664#4
Lev.20.2 Moreover>- surely>H4191#1 person>-
Lev.20.10 man>H376#1 commits#1>H5003#1 adultery#1>H5003#1 another>H376#2 adulterer>H5003#3
Lev.20.14 both>-
Lev.20.17 thing>H2617
Lev.20.19 sister#1>H269#1 sister#2>H269#2
Lev.20.25 teems>H7430
Lev.20.26 mine>-
Lev.20.27 put>H4191#2 death>H4191#2 stoned>H7275 stones>H68 themselves>-
Lev.21.1 priest>-
Lev.21.5 shave#1>H7139
Lev.21.6 offerings>H801 fire>H801
Lev.21.7 marry#2>H3947#2
Lev.21.14 one>H1644 woman>H2491
Lev.21.20 itching>H1618 disease>H1618
Lev.21.21 come#1>H5066#1 near#1>H5066#1 offerings>H801 made>H801
Lev.21.22 both>- most>H6944#1 holy#1>H6944#2
Lev.21.23 come#1>H935 near#1>H935
Lev.22.3 anyone>H376
Lev.22.4 Whoever#1>H376#1 offspring>H2233#1 seminal>H2233#2
Lev.22.5 whereby>H834#2 made>H2930#1 unclean#1>H2930#1 become>H2930#2
Lev.22.8 dies>H5038
Lev.22.9 follow>H8104
Lev.22.11 purchased>H7075
Lev.22.14 something>H6944#1 value>-
Lev.22.16 cause>H5375
Lev.22.18 is#1>- Israel#2>H3478#2 whether>H3605#2
Lev.22.19 offer>-
Lev.22.22 wart>H2990 running>H3217 sore>H3217 make>H5414
Lev.22.23 Either>- offer>H6213
Lev.22.29 sacrifice#1>H2076#1
Lev.22.30 none>H3808
Lev.23.2 even>-
Lev.23.4 even>-
Lev.23.5 day>H702 month#2>H2320#2
Lev.23.8 offering>H801 made>H801
Lev.23.14 fresh>H3759 until#1>H5704#1
Lev.23.19 offer>H6213
Lev.23.21 make>H7121 regular>H5656
Lev.23.22 must#3>-
Lev.23.24 month#1>H2320#1 day>H259
Lev.23.25 regular>H5656 offering>H801 made>H801
Lev.23.27 day#1>H6218 offering>H801 made>H801
Lev.23.32 day>H8672
Lev.23.35 regular>H5656
Lev.23.36 offering#1>H801#1 made#1>H801#1 offering#2>H801#2 made#2>H801#2 regular>H5656
Lev.23.37 offering#1>H801 made>H801
Lev.23.39 day#2>H3117#3 solemn#1>H7677#1 rest#1>H7677#1
Lev.23.42 temporary#1>H5521#1 temporary#2>H5521#2
Lev.23.43 made>H3427 temporary>H5521
Lev.24.4 gold>-
Lev.24.6 gold>-
Lev.24.8 he>H6186 behalf>H854
Lev.24.12 until>-
Lev.24.16 put#1>H4191#2 death#1>H4191#2
Lev.24.17 mortally>H5315 surely>H4191#1
Lev.24.20 has>H5414#1
Lev.25.3 six#2>H8337#2 years#2>H8141#2
Lev.25.6 servant#2>H7916
Lev.25.8 even>-
Lev.25.9 month>H2320#1
Lev.25.10 make>H6942 holy>H6942
Lev.25.18 Therefore>H6213#1
Lev.25.19 therein>H5921
Lev.25.21 bear>H6213
Lev.25.23 mine>- foreigners>H8453
Lev.25.26 means>H1767 redeem#2>H1353
Lev.25.28 able>H4672 Jubilee#2>H3104#2
Lev.25.29 redeem>H1353#1 within>H5704 whole>H8537 year#1>H8141
Lev.25.30 within>H5704 made>H6965
Lev.25.32 Levites#2>H3881#2
Lev.25.39 make>H5647
Lev.25.41 own>H4940
Lev.25.46 make>H5157 hold>H3423 take>H5647
Lev.25.47 becomes>H5381
Lev.25.49 uncle’s>H1730#2 grown>H5381
Lev.25.50 according#2>H3117
Lev.25.51 price>H1353
Lev.26.5 until#1>- vintage#1>H1210#1 until#2>-
Lev.26.10 supplies>H3465#1 kept>H3462
Lev.26.13 made>H1980
Lev.26.16 even>- pine>H1727 away>H1727
Lev.26.18 spite>H5704
Lev.26.21 bring>H3254
Lev.26.22 make>H4591
Lev.26.23 turned>H3256 back>H3256
Lev.26.26 deliver>H7725
Lev.26.29 you>H398#2 will#2>H398#2 eat#2>H398#2 flesh#2>H1320#2
Lev.26.30 cast>H5414
Lev.26.31 desolation>H8074 take>H7306
Lev.26.32 desolation>H8074#1
Lev.26.35 rest#2>H7673#2
Lev.26.43 while>H8074
Lev.26.44 utterly>H3615
Lev.27.3 according>H8255#2
Lev.27.5 old#1>H1121#1 years#2>H8141#2
Lev.27.6 old#1>H1121#1
Lev.27.8 poorer>H4134 set>H5975 assign#1>H6186#1 priest#3>H3548#3 assign#2>H6186#2 value#2>H6186#2 pay>H5381
Lev.27.9 offering>H7133
Lev.27.12 whether>H996#1
Lev.27.16 valued>-
Lev.27.18 abatement>H1639
Lev.27.19 remain>H6965
Lev.27.21 owned>H272
Lev.27.24 belongs>-
Lev.27.25 according>H8255#1
Lev.27.27 buy>H6299 back>H6299
Lev.27.28 permanently>-
Lev.27.29 devoted#1>H2764 destruction>H2764 put>H4191#2 death>H4191#2
Lev.27.33 whether>H996
Num.1.1 day>H259
Num.1.2 census>H7218
Num.1.4 each>H376#3 one>H376#3
Num.1.18 day>H259
Num.1.20 according>H4557
Num.1.21 were#2>-
Num.1.22 according>H4557
Num.1.23 were#2>-
Num.1.24 according>H4557
Num.1.25 were#2>-
Num.1.26 according>H4557
Num.1.27 were#2>-
Num.1.28 according>H4557
Num.1.29 were#2>-
Num.1.30 according>H4557
Num.1.31 were#2>-
Num.1.32 according>H4557
Num.1.34 according>H4557
Num.1.35 were#2>-
Num.1.36 according>H4557
Num.1.37 were#2>-
Num.1.38 according>H4557
Num.1.39 were#2>-
Num.1.40 according>H4557
Num.1.41 were#2>-
Num.1.42 according>H4557
Num.1.43 were#2>-
Num.1.44 men>H376#1 each>H376#2
Num.1.50 belongs>- take>H8334
Num.1.51 set#1>H2583
Num.1.52 tents>H2583 according>H6635
Num.1.54 Thus>-
Num.2.2 encamp#1>H2583#1 every>H376
Num.2.4 were#2>-
Num.2.6 were#2>-
Num.2.11 were#2>-
Num.2.15 were#2>-
Num.2.16 one>H3967#1 fifty-one>H2572#1
Num.2.18 according>H6635
Num.2.21 were#2>-
Num.2.26 were#2>-
Num.2.31 one>H3967#1 hundred#1>H3967#1
Num.2.32 houses>H1004 according>H6635
Num.2.34 Thus>- according>H5921
Num.3.1 history>H8435
Num.3.7 requirements#1>H4931#1
Num.3.9 behalf>H854
Num.3.13 mine#2>-
Num.3.20 according>H1004
Num.3.32 princes>H5387#2
Num.3.39 were#2>-
Num.3.43 were#2>- two>H3967
Num.3.46 exceed>H5736 number>-
Num.3.47 according>H8255#2 shekel#2>H8255#3
Num.3.48 remainder>H5736
Num.3.49 number>-
Num.3.50 one>H505 shekels>- according>H8255
Num.3.51 according>H5921
Num.4.3 years#1>H8141#1 old#1>H1121#1
Num.4.7 bread#1>H6440 pour>H5262
Num.4.12 ministry>H8335
Num.4.14 hooks>H4207
Num.4.15 carry#2>H4853 belonging>-
Num.4.22 census>H7218
Num.4.23 years#1>H8141#1 old#1>H1121#1 service>H6635
Num.4.27 duty>H4931 responsibilities>H4853#2
Num.4.30 years#1>H8141#1 old#1>H1121#1 service>H6635
Num.4.35 years#1>H8141#1 old#1>H1121#1 service>H6635
Num.4.39 years#1>H8141#1 old#1>H1121#1 service>H6635
Num.4.41 according>H5921
Num.4.43 years#1>H8141#1 old#1>H1121#1 service>H6635
Num.4.45 according>H5921
Num.4.47 years#1>H8141#1 old#1>H1121#1 service>H5656#2 work#2>H5656#3
Num.4.49 According>H5921#1 according#1>H5921#2 according#2>H5921#3
Num.5.3 both>-
Num.5.7 restitution>H7725
Num.5.8 restitution#2>H7725#2 guilt#2>H817#2 made#2>H7725#2
Num.5.15 bringing>H2142 memory>H2142
Num.5.19 authority>H8478
Num.5.20 authority>H8478
Num.5.21 cause>H7650
Num.5.22 make>H6638 Amen#1>H543#1
Num.5.24 causes#1>H779#1 causes#2>H779#2
Num.5.27 causes>H779 become>-
Num.6.2 make>H6381
Num.6.3 drink#2>H8354#1 vinegar#2>H2558#2 neither>H3808#2 drink#4>H8354#2
Num.6.4 nothing>H3808 even>H5704
Num.6.5 come>H5674
Num.6.7 make>H2930
Num.6.9 man>H4191#2 dies>H4191#1
Num.6.11 reason>H5921#2
Num.6.16 offer>H6213 offering#1>H2403
Num.6.20 wave#2>H8573#1 together>H5921#1
Num.6.21 According>H6310
Num.6.23 how>H3541
Num.6.25 make>H215
Num.7.3 every>H5921
Num.7.5 used>H1961 doing>H5647
Num.7.10 gave#1>H7126#1 offerings#1>H7126#1 princes#2>H5387#2 gave#2>H7126#2
Num.7.13 one#2>H3967 shekels#1>- according>H8255#2
Num.7.14 shekels>-
Num.7.15 one#2>H259#2
Num.7.17 five#1>H2568#1 five#2>H2568#2 five#3>H2568#3
Num.7.18 gave>H7126
Num.7.19 offering#1>H7133 one#2>H3967 shekels#1>- according>H8255#2
Num.7.20 shekels>-
Num.7.21 one#2>H259#2
Num.7.23 five#1>H2568#1 five#2>H2568#2 five#3>H2568#3
Num.7.25 shekels#1>- according>H8255#2
Num.7.26 shekels>-
Num.7.27 one#2>H259#2
Num.7.29 five#1>H2568#1 five#2>H2568#2 five#3>H2568#3
Num.7.31 one#2>H3967 shekels#1>- according>H8255#2
Num.7.32 shekels>-
Num.7.33 one#2>H259#2
Num.7.35 five#1>H2568#1 five#2>H2568#2 five#3>H2568#3
Num.7.37 one#2>H3967 shekels#1>- according>H8255#2
Num.7.38 shekels>-
Num.7.39 one#2>H259#2
Num.7.41 five#1>H2568#1 five#2>H2568#2 five#3>H2568#3
Num.7.43 one#2>H3967 shekels#1>- according>H8255#2
Num.7.44 shekels>-
Num.7.45 one#2>H259#2
Num.7.47 five#1>H2568#1 five#2>H2568#2 five#3>H2568#3
Num.7.49 one#2>H3967 shekels#1>- according>H8255#2
Num.7.50 shekels>-
Num.7.51 one#2>H259#2
Num.7.53 five#1>H2568#1 five#2>H2568#2 five#3>H2568#3
Num.7.55 one#2>H3967 shekels#1>- according>H8255#2
Num.7.56 shekels>-
Num.7.57 one#2>H259#2
Num.7.59 five#1>H2568#1 five#2>H2568#2 five#3>H2568#3
Num.7.61 one#2>H3967 shekels#1>- according>H8255#2
Num.7.62 shekels>-
Num.7.63 one#2>H259#2
Num.7.65 five#1>H2568#1 five#2>H2568#2 five#3>H2568#3
Num.7.67 one#2>H3967 shekels#1>- according>H8255#2
Num.7.68 shekels>-
Num.7.69 one#2>H259#2
Num.7.71 five#1>H2568#1 five#2>H2568#2 five#3>H2568#3
Num.7.73 one#2>H3967 shekels#1>- according>H8255#2
Num.7.74 shekels>-
Num.7.75 one#2>H259#2
Num.7.77 five#1>H2568#1 five#2>H2568#2 five#3>H2568#3
Num.7.79 one#2>H3967 shekels#1>- according>H8255#2
Num.7.80 shekels>-
Num.7.81 one#2>H259#2
Num.7.83 five#1>H2568#1 five#2>H2568#2 five#3>H2568#3
Num.7.85 weighing>- one>H3967#1 shekels#1>- shekels#2>- according>H8255
Num.7.86 weighing>- ten>H6235#1 shekels#1>- according>H8255 weighed>- one>H3967 shekels#2>-
Num.7.87 and#1>H4503
Num.7.88 sixty#1>H8346#1 sixty#2>H8346#2 sixty#3>H8346#3
Num.8.2 light#1>H5927
Num.8.3 light>H5927 area>-
Num.8.7 shave>H5674
Num.8.11 behalf>H854 may>H1961 be>H1961 theirs>-
Num.8.13 wave>H8573 offering>H8573
Num.8.14 mine>-
Num.8.15 wave>H8573 offering>H8573
Num.8.17 myself>-
Num.8.19 children#4>H1121#5 Israel#4>H3478#4 children#5>H1121#6 Israel#5>H3478#5 come>H5066
Num.8.20 children#2>H1121#2 Israel#2>H3478#2
Num.8.21 wave>H8573
Num.8.24 assigned>-
Num.9.3 keep#2>H6213#2
Num.9.5 month#1>H7223
Num.9.10 still>-
Num.9.12 none>H3808#1
Num.9.13 offering>H7133
Num.9.14 according#1>H2708#1 according#2>H4941
Num.9.15 tabernacle#1>H4908#1 tabernacle#2>H4908#2 even>-
Num.9.20 according#1>H5921#2 remained>H2583 according#2>H5921#3
Num.9.22 Whether>H176#1
Num.9.23 Yahweh’s>H3068#3 command>H4931 commandment#3>H6310#3
Num.10.11 second#1>H8145#1 day>H6242 month#2>H2320#2
Num.10.14 according>H6635#1 armies>H6635#1 army>H6635#2
Num.10.18 according>H6635#1 armies>H6635#1 army>H6635#2
Num.10.22 according>H6635#1 armies>H6635#1 army>H6635#2
Num.10.25 according>H6635#1 armies>H6635#1 army>H6635#2
Num.10.30 own>H776
Num.10.31 Moses>-
Num.10.32 good>H2896 same>H3190#2
Num.11.4 give>H398
Num.11.6 lost>H3002
Num.11.7 like#1>H2233 like#2>H5869#2
Num.11.8 like>H2940#2
Num.11.10 throughout>H4940
Num.11.11 badly>H7489
Num.11.12 brought>H3205
Num.11.13 get>-
Num.11.15 right>H2026#2
Num.11.17 yourself>H859
Num.11.18 give#1>H398#2 Therefore>-
Num.11.19 day>H3117#1 days#4>H3117#5
Num.11.21 men>H7273
Num.11.23 grown>H7114
Num.11.28 chosen>H979 answered>H6030
Num.11.30 went>H622
Num.11.31 day’s#1>H3117#1 journey#1>H1870#1 side#1>H3541#1 other>H3541#2 side#2>H3541#2
Num.11.32 gathered#2>H4591 themselves>-
Num.11.33 still>H5750
Num.12.3 more>H3605
Num.12.8 mouth#1>H6310#1 mouth#2>H6310#2
Num.12.12 one>H4191
Num.13.2 every#2>H3605 one>H3605
Num.13.3 according>H5921
Num.13.11 tribe#2>H4294#2
Num.13.17 way>H2088
Num.13.18 therein>H5921 whether#1>H2389 whether#2>H4592
Num.13.20 whether#1>H8082
Num.13.22 and#2>H289 Now>H2275#2 Hebron#2>H2275#2
Num.13.30 go>H5927#2 once>H5927#1 well>H3201#1 able>H3201#2 overcome>H3201#2
Num.14.4 choose>H5414
Num.14.15 speak>H559#1
Num.14.25 Since>-
Num.14.30 make>H7931 therein>-
Num.14.40 early>H7925
Num.14.41 since>-
Num.14.43 therefore>-
Num.15.4 offering#1>H7133 one#1>H6241 one#2>H7243
Num.15.5 one>H7243
Num.15.10 offering#2>H801 made>H801
Num.15.11 each#2>H259#2 each#3>H7716
Num.15.12 prepare>H6213#1 according>H4557#2 number#2>H4557#2
Num.15.13 offering#2>H801 made>H801
Num.15.14 stranger>H1616 foreigner>H1481 offer>H6213#1 made>H801
Num.15.15 foreigner#1>H1481
Num.15.16 stranger>H1616
Num.15.20 wave#1>H8641#1 offering#1>H8641#1
Num.15.23 commandment>H6680#2
Num.15.24 offer>H6213#2
Num.15.26 stranger>H1616 regard>H3605#2
Num.15.29 stranger>H1616 foreigner>H1481
Num.15.30 anything>H6213 hand>H3027 off>H3772
Num.15.32 While>-
Num.15.38 each>H3671#2
Num.15.39 used>H2181
Num.16.2 two>H3967 hundred>H3967
Num.16.3 take>H7227 everyone>H3605#2 yourselves>H5375
Num.16.5 cause#1>H7126#1 come#1>H7126#1 near#1>H7126#1
Num.16.7 put#2>H7760 gone>H7227 too>H7227 far>H7227
Num.16.13 must>H8323#2 make>H8323#1 yourself>H8323#1 prince>H8323#1
Num.16.16 go>H1961
Num.16.17 two>H3967
Num.16.19 opposite>H5921
Num.16.26 theirs>-
Num.16.29 men#1>H428 common>H4194 men#2>H120#1 experience#1>H6485 experience#2>H6486
Num.16.30 makes>H1254
Num.16.35 two>H3967
Num.16.37 camp>-
Num.16.41 against#1>H5921#1
Num.16.47 already>H2490
Num.17.2 one>H4294#2 each#1>H4294#2 according>H1004#2 man’s>H376
Num.17.3 rod#2>H4294#2
Num.17.5 make>H7918
Num.17.6 according>H1004 total>-
Num.17.8 budded>H6525 produced>H6692 blossoms>H6731 bore>H1580 ripe>H1580
Num.17.10 make>H3615
Num.17.12 undone#1>H6#1
Num.17.13 approaching>H7131#2
Num.18.8 portion>H2706
Num.18.9 most#1>H6944#1
Num.18.10 like>H6944#1
Num.18.15 surely>H6299#1
Num.18.16 according#2>H8255#2 weighs>-
Num.18.23 inheritance>H5159
Num.18.24 offering>H8641 have#3>H5157 inheritance#2>H5159#2
Num.18.26 Moreover>- wave>H8641 offering>H8641
Num.18.27 though>H1715
Num.18.28 Thus>H3651
Num.18.29 parts>H2459
Num.18.30 Therefore>-
Num.18.32 reason>H5921
Num.19.6 scarlet>H8144
Num.19.10 stranger>H1616
Num.19.12 third#2>H7992#2 day#3>H3117#3 seventh#2>H7637#2 day#4>H3117#4
Num.19.13 person>H4191#1
Num.19.16 body>H4191
Num.19.17 poured>H5414
Num.19.18 person>H376
Num.19.19 person>H2889 seventh#1>H7637#1 day#2>H3117#2 himself>H7364
Num.20.5 made>H5927
Num.20.14 saying>-
Num.20.15 how>- time>H3117
Num.20.17 hand>H3225
Num.20.19 anything>H1697
Num.20.21 Thus>-
Num.20.27 onto>H413
Num.20.29 even>-
Num.21.6 among>H5971#1 people#1>H5971#1 and>H5391
Num.21.7 away>H5493
Num.21.15 toward>H3427
Num.21.23 Sihon#2>H5511#2
Num.21.31 Thus>-
Num.22.6 cursed>H779#3
Num.22.10 said#2>H7971
Num.22.17 therefore>-
Num.22.18 more>H1419
Num.22.22 placed>H3320
Num.22.26 hand>H3225
Num.22.27 Balaam’s>H1109#2
Num.22.30 ever>H5532#1 habit>H5532#2
Num.22.36 utmost>H7097
Num.22.41 Baal>H1120#2
Num.23.3 come>H7136
Num.23.10 part>H7255
Num.23.12 take>H8104
Num.23.13 see#1>H7200#1 see#3>H7200#3
Num.23.19 make>H6965 good>H6965
Num.23.29 here#1>H2088#1
Num.24.9 Everyone#1>H1288#1 curses>H779#1
Num.24.10 altogether>H1288#2
Num.24.13 either>-
Num.24.17 crush>H6979
Num.24.18 possession#1>H3424#1 possession#2>H3424#2
Num.24.19 one>-
Num.25.3 Peor>H1187#2
Num.25.5 Baal>H1187#1
Num.25.9 were>-
Num.25.14 slain#2>H5221#2
Num.25.18 incident>H1697#2 regarding>H5921#2
Num.26.2 census>H7218
Num.26.4 old>H1121#1
Num.26.7 were#2>H1961
Num.26.11 Notwithstanding>-
Num.26.19 Er#2>H6147#2 Onan#2>H209#2
Num.26.34 were#2>-
Num.26.41 were#2>-
Num.26.43 according>H6485 were#2>-
Num.26.50 were#2>-
Num.26.51 one>H505#2
Num.26.54 give#1>H7235
Num.26.62 were#2>H1961
Num.27.21 even>-
Num.28.4 offer#2>H6213#2
Num.28.5 one>H6224
Num.28.8 offer#2>H6213#2
Num.28.9 offer>-
Num.28.14 every>H2320#2 throughout>H2320#3
Num.28.18 regular>H5656
Num.28.19 offering#1>H801 made>H801
Num.28.21 offer>H6213 one>H6241#1 every>H259 lamb>H3532#1
Num.28.25 regular>H5656
Num.28.26 offer>H7126 regular>H5656
Num.28.29 one>H6241#1
Num.29.1 month#1>H2320#1 day#1>H259 regular>H5656
Num.29.2 offer>H6213
Num.29.6 offering#2>H4503#1 meal#2>H4503#2 offering#4>H4503#2
Num.29.7 day>H6218
Num.29.10 one>H6241#1
Num.29.12 regular>H5656
Num.29.13 offering#1>H5930 offering#2>H801 made>H801 all>H8549
Num.29.15 one>H6241#1 tenth>H6241#2 every>H259
Num.29.16 offering#2>H5930 offering#4>H5262
Num.29.17 young>H1121#1 old>H1121#2
Num.29.19 offering#2>H5930 offerings>H5262
Num.29.25 offering#2>H5930 offering#4>H5262
Num.29.31 offering#2>H5930 offerings>H5262
Num.29.34 offering#2>H5930 offering#4>H5262
Num.29.35 regular>H5656
Num.29.36 offering#1>H5930 offering#2>H801 made>H801
Num.29.38 offering#2>H5930 offering#4>H5262
Num.29.39 offerings#3>H4503
Num.29.40 according>H3605
Num.30.4 stand#1>H6965#1
Num.30.6 while>- utterance>H4008
Num.30.7 hears#1>H8085#1 stand#1>H6965#1
Num.30.8 utterance>H4008
Num.30.11 stand#1>H6965#1
Num.30.12 null>H6565#1 concerning#1>H5088 concerning#2>H632
Num.30.15 null>H6565#1
Num.31.4 every>H4294#2
Num.31.11 captives>H7998
Num.31.17 kill#2>H2026#2
Num.31.19 whoever>H3605#2 yourselves>H2398 day#1>H3117#2 day#2>H3117#3
Num.31.20 every>H3605#1 made#1>H3627#1 things>H3627#2 made#2>H3627#2
Num.31.23 make#1>H5674#1 make#2>H5674#2
Num.31.27 two>H2673 men>H8610 skilled>H8610
Num.31.32 Now>H1961
Num.31.33 head>-
Num.31.38 were>-
Num.31.50 ornaments>H3627
Num.31.53 men>H582
Num.32.1 multitude>H7227
Num.32.2 spoke>H559#1
Num.32.11 Surely>H518 none>H518
Num.32.14 increase#2>H5595
Num.32.15 again>H3254
Num.32.17 ourselves>H587 go>-
Num.32.19 other>H5676#1 side#1>H5676#1 of#1>H3383#1 Jordan#1>H3383#1
Num.32.20 thing>H1697
Num.32.22 obligation>H5355
Num.32.32 remain>-
Num.32.38 Meon>H1186#2 gave>H7121
Num.32.39 therein>-
Num.32.41 Havvoth>H2334#1
Num.33.3 month#1>H2320#1 first#2>H7223#2 high>H7311
Num.33.4 while>-
Num.33.8 journey>H1870
Num.33.16 Kibroth>H6914#1
Num.33.19 Rimmon>H7428#1
Num.33.31 Bene>H1142#1
Num.33.32 Hor>H2735#1
Num.33.33 Hor>H2735#1
Num.33.38 day>H259
Num.33.39 one>H3967 hundred>H3967
Num.33.46 Diblathaim>H5963#2
Num.33.52 idols>H4906 destroy#2>H6#2
Num.33.53 therein>-
Num.33.54 families>H4940
Num.34.4 Hazar>H2692#1
Num.34.7 yourselves>-
Num.34.14 according#1>H1004#1 according#2>H1004#2
Num.35.7 together>-
Num.35.8 take#1>H7235 take#2>H4591
Num.35.15 foreigner>H8453
Num.35.16 murderer#2>H7523#2
Num.35.17 murderer#2>H7523#2
Num.35.18 murderer#2>H7523#2
Num.35.25 He>H3427 shall#3>H3427 therein>-
Num.35.26 time>H3318#1 beyond>H3318#2
Num.35.27 blood#2>H1818#2 man>H7523#2 slayer>H7523#2 guilty>H1818#3
Num.35.30 based>H6310 testimony>H6310 witnesses>H5707#1 testify>H6030 person#2>H5315#2
Num.35.31 surely>H4191#2 put>H4191#3 death#2>H4191#3
Num.35.32 come>H7725
Num.36.3 married>H802 other>-
Num.36.5 according>H5921
Num.36.6 married>H802#1 think>H5869 marry>H802#2
Num.36.9 tribe#2>H4294#2
Num.36.12 married>H802
Deut.1.2 It>- is>- eleven>H259 journey>- Barnea>H6947#2
Deut.1.7 take>H5265 places>H7934 near>H7934 river#1>H5104#1
Deut.1.9 saying>H559#2
Deut.1.17 partiality>H6440#1
Deut.1.23 men>H582
Deut.1.32 thing>H1697
Deut.1.39 Moreover>-
Deut.1.40 take>H5265
Deut.1.45 turn>H238
Deut.1.46 according>H3117#2 days#2>H3117#2
Deut.2.4 Therefore>-
Deut.2.5 much>H5704 tread>H4096
Deut.2.14 Kadesh>H6947#1 come>H5674
Deut.2.24 take>H5265
Deut.2.27 hand>H3225
Deut.2.30 made>H553
Deut.2.34 inhabited>H4962
Deut.2.35 plunder#1>H962 ourselves>-
Deut.2.36 too>H7682
Deut.3.5 great>H3966 villages>H5892#2 without>H6521 walls#2>H6521
Deut.3.6 inhabited>H4962
Deut.3.7 ourselves>-
Deut.3.14 even>-
Deut.3.24 yours#1>H4639 like#2>H1369
Deut.4.3 Peor#1>H1187#2 Baal#2>H1187#3 Peor#2>H1187#4
Deut.4.6 Keep>H8104
Deut.4.9 children#1>H1121#1 children’s>H1121#3
Deut.4.10 make>H8085
Deut.4.11 darkness#2>H6205
Deut.4.16 yourselves>H7843
Deut.4.21 Furthermore>- sakes>H1697 that#2>H1115#2 I#2>H1115#2 should#2>H1115#2 not#2>H1115#2
Deut.4.22 must#2>H5674#1
Deut.4.25 children’s>H1121#3 yourselves>H7843
Deut.4.30 come>H4672
Deut.4.32 whether>H1961#2 thing>H1697
Deut.4.36 made#1>H8085#1 made#2>H7200
Deut.4.39 therefore>-
Deut.4.40 go>H3190
Deut.4.47 land#2>H776#2
Deut.5.1 observe>H8104
Deut.5.5 onto>H2022
Deut.5.8 beneath>H8478#1
Deut.5.9 yourself>H7812
Deut.5.20 give>H6030
Deut.5.23 while>-
Deut.5.32 hand>H3225
Deut.6.2 son#1>H1121#1 your#3>H1121#3 son’s>H1121#3
Deut.6.3 therefore>-
Deut.6.11 things>H2898
Deut.6.14 of#1>H430#2 gods#2>H430#2
Deut.6.17 diligently>H8104#1
Deut.6.20 come>H4279 mean>H4100
Deut.6.24 always>H3117#1 that>H2421 he>H2421
Deut.7.2 destroy>H2763#2 show>H2603
Deut.7.5 like>H3541
Deut.7.7 number>H7230
Deut.7.9 therefore>-
Deut.7.11 therefore>-
Deut.7.13 livestock>H504 young>H6251
Deut.7.15 none>H3808 lay>H5414
Deut.7.18 remember>H2142#2 well>H2142#1
Deut.7.24 make>H6
Deut.7.25 yourself>-
Deut.7.26 detest>H8262#2 utterly#2>H8581#1
Deut.8.1 observe>H8104
Deut.8.3 allowed>H7456 man#2>H120#2 lives>H2421#2
Deut.8.4 grow>H1086
Deut.8.7 land#2>H776#2 underground>H8415
Deut.8.15 poured>H3318
Deut.8.17 lest>-
Deut.8.19 surely>H6#1
Deut.8.20 makes>H6#1
Deut.9.3 make>H6
Deut.9.6 doesn’t>H3808
Deut.9.7 wrath>H7107
Deut.9.8 Yahweh#2>H3068#2
Deut.9.9 onto>H2022#1 even>- tablets#2>H3871#2
Deut.9.11 pass>H1961 even>- tablets#2>H3871#2
Deut.9.12 get>H3381 themselves#2>-
Deut.9.13 Furthermore>-
Deut.9.16 yourselves>-
Deut.9.21 fine>H1854
Deut.10.1 onto>H2022
Deut.10.3 onto>H2022
Deut.10.14 belongs>H3068 therein>-
Deut.10.15 even>-
Deut.10.16 therefore>- be>H7185
Deut.10.19 Therefore>-
Deut.11.1 Therefore>-
Deut.11.4 overflow>H6687 how#2>-
Deut.11.12 of#2>H8141#2 year#2>H8141#2
Deut.11.18 Therefore>-
Deut.11.21 days#2>H3117#2
Deut.11.22 diligently>H8104#1
Deut.11.23 yourselves>H4480
Deut.11.24 yours>-
Deut.12.1 observe>H8104
Deut.12.22 eaten>H398#1
Deut.13.2 pass>H935
Deut.13.5 aside>H5080
Deut.13.9 surely>H2026#1
Deut.13.14 thing>H1697
Deut.13.15 surely>H5221#1 therein>-
Deut.13.17 show>H5414
Deut.14.6 hoof#2>H6541#2
Deut.14.7 rabbit>H8227
Deut.14.9 you#2>H398#2 may#2>H398#2 eat#2>H398#2
Deut.14.16 owl#1>H3563
Deut.14.21 dies>H5038
Deut.14.22 surely>H6237#1 year#2>H8141#2
Deut.14.25 turn>H5414
Deut.15.2 it>- creditor>H4874
Deut.15.3 yours>-
Deut.15.4 surely>H1288#1
Deut.15.5 observe>H8104
Deut.15.8 lend>H5670#2
Deut.15.9 year#2>H8141#2 hand>H7126
Deut.15.10 thing>H1697
Deut.15.11 needy>H6041 poor#2>H34#2
Deut.15.12 man>H5680#1
Deut.15.14 liberally>H6059#1
Deut.15.19 herd#2>H7794
Deut.15.20 year#2>H8141#2
Deut.15.21 whatever>H3605
Deut.16.9 time>H2490#1
Deut.16.15 altogether>H389
Deut.16.17 give>H4979
Deut.16.19 partiality>H6440
Deut.16.20 altogether>H6664#1
Deut.17.2 within>H259
Deut.17.4 certain>H3559
Deut.17.5 man#1>H376#1 woman#1>H802#1 same>H376#2
Deut.17.6 he#1>H4191#2 is>H4191#2 to#1>H4191#2 die>H4191#2 put#2>H4191#3 to#3>H4191#3 death#2>H4191#3
Deut.17.10 according#1>H5921 decisions>H6310
Deut.17.11 decisions>H6310 according>H5921#2 hand>H3225
Deut.17.12 put>H1197
Deut.17.15 one>-
Deut.17.20 hand>H3225
Deut.18.1 portion#2>H5159#2
Deut.18.3 two>H3895 inner>H6896
Deut.18.5 forever>H3117
Deut.18.8 like>H2506#2
Deut.18.10 makes>H5674 one#1>H7080 uses>H7080 one#2>H6049 tells>H6049 fortunes>H6049 enchanter>H5172
Deut.18.11 someone>H7592
Deut.18.16 neither>H3808#2 let>H3808#2
Deut.18.17 said#2>H3190
Deut.18.22 doesn’t>H3808#1 follow>H1961
Deut.19.2 yourselves>-
Deut.19.4 Whoever>H834#2
Deut.19.5 chop>H2404
Deut.19.6 though>-
Deut.19.7 yourselves>-
Deut.19.9 ever>H3117#2
Deut.19.15 sin>H2403
Deut.19.18 make>H1875
Deut.19.21 life#1>H5315#1 for#1>H5315#2 eye#1>H5869#2
Deut.20.6 used>H2490#1 use>H2490#2
Deut.20.7 married>H781
Deut.20.8 Let>H1980 lest>H3808 heart#1>H3824#2
Deut.20.11 gives>H6030 therein>-
Deut.20.12 make#1>H7999
Deut.20.14 plunder#2>H962 yourself>-
Deut.20.19 making>H3898 wielding>H5080
Deut.21.3 man>H2491
Deut.21.5 according>H5921 decided>-
Deut.21.6 man>H2491
Deut.21.10 away>H7617
Deut.21.15 both>- beloved#2>H157#2 hated#2>H8130#2
Deut.21.16 give>H1069 rights>H1069
Deut.22.1 bring>H7725#2
Deut.22.2 looking>H1875
Deut.22.3 thing>H9 lost#2>H6
Deut.22.5 neither>H3808#2 man>H1397#2
Deut.22.7 surely>H7971#1 go>H7971#2
Deut.22.8 anyone>H5307#2 falls>H5307#1
Deut.22.14 tokens>H1331
Deut.22.15 tokens>H1331
Deut.22.17 tokens#1>H1331#1 tokens#2>H1331#2
Deut.22.19 put>H7971
Deut.22.20 tokens>H1331
Deut.22.23 married>H781 man>H376#2
Deut.22.25 married>H781
Deut.22.27 married>H781
Deut.22.28 married>H781
Deut.22.29 put>H7971
Deut.23.1 emasculated>H6481 crushing>H1795
Deut.23.2 person>H4464 born>H4464 forbidden>H4464 union>H4464 enter#1>H935#1 Yahweh’s#1>H3068#1 assembly#1>H6951#1 one>- enter#2>H935#2 Yahweh’s#2>H3068#2 assembly#2>H6951#2
Deut.23.5 Nevertheless>-
Deut.23.10 happens>H7137
Deut.23.11 himself>H7364
Deut.23.12 relieve>H2351#2
Deut.23.18 wages>H4242 prostitute#2>H3611
Deut.23.19 interest#1>H5391#1 interest#5>H5391#2
Deut.23.20 interest#1>H5391#1
Deut.23.21 surely>H1875#1
Deut.23.23 observe>H8104 must>-
Deut.24.5 assigned>H5674
Deut.24.8 diligently>H3966
Deut.24.10 loan>H4859 get>H5670
Deut.24.13 restore>H7725#2 goes>H935
Deut.24.18 thing>H1697
Deut.24.21 yourselves>H310
Deut.24.22 thing>H1697
Deut.25.3 stripes#1>-
Deut.25.5 husband’s#2>H2992 brother#2>H2992
Deut.25.7 brother’s#1>H2994#1 wife#1>H2994#1 husband’s#2>H2992 brother#3>H2992
Deut.25.11 each>H376#1 other>H251
Deut.25.15 perfect#2>H8003#2 and#2>H6664#2 just#2>H6664#2
Deut.25.18 faint>H5889
Deut.26.5 ready>H6
Deut.26.9 land#2>H776#2
Deut.26.12 year#2>H8141#2
Deut.26.16 therefore>-
Deut.27.6 burnt>H5930 offerings>H5930
Deut.27.10 therefore>-
Deut.28.1 listen>H8085#2 diligently>H8085#1 observe>H8104
Deut.28.4 livestock>H504 young>H6251
Deut.28.11 abundant>H3498
Deut.28.13 observe>H8104
Deut.28.15 observe>H8104
Deut.28.18 livestock>H504 young>H6251
Deut.28.21 make>H1692
Deut.28.22 fiery>H2746
Deut.28.30 use>H2490
Deut.28.31 violently>H1497
Deut.28.32 longing>H3616
Deut.28.35 cannot>H3201 be>H7495
Deut.28.36 yourselves>H5921
Deut.28.47 things>H3605
Deut.28.48 things>H3605
Deut.28.50 facial>H6440#1
Deut.28.51 livestock#2>H504 young>H6251
Deut.28.54 toward#1>H251 toward#2>H802 toward#3>H3499
Deut.28.56 toward#1>H376 toward#2>H1121 toward#3>H1323
Deut.28.57 toward#1>H7988 toward#2>H1121 things>H3605
Deut.28.58 observe>H8104
Deut.28.59 make>H6381 plagues#1>H4347#1 fearful>H6381 long#1>H539#1 duration#1>H539#1 severe>H7451
Deut.28.62 few>H4592 number>H4962
Deut.28.65 find>H7280
Deut.28.68 again#1>H7725 offer>H4376
Deut.29.9 Therefore>-
Deut.29.11 one#2>H7579
Deut.29.16 came>H5674#1
Deut.29.19 himself>H1288
Deut.29.22 say>H559 made>H2470
Deut.29.24 Even>-
Deut.29.27 Therefore>-
Deut.30.3 release>H7725#1
Deut.30.5 possess>H3423#2
Deut.30.9 prosperous>H3498
Deut.30.11 too#2>H7350
Deut.30.18 surely>H6#1
Deut.30.19 Therefore>-
Deut.31.12 observe>H8104
Deut.31.13 long>H3117
Deut.31.14 must>H4191
Deut.31.15 cloud#1>H6051#1
Deut.31.17 come#1>H4672#1
Deut.31.18 surely>H5641#1
Deut.31.20 themselves>H7646 grown>H1878
Deut.31.27 neck>H6203
Deut.31.29 utterly>H7843#1 yourselves>H7843#2
Deut.32.2 misty>H8164
Deut.32.13 caused>H3243
Deut.32.15 grown#2>H5666 become>H3780
Deut.32.16 moved>H7065
Deut.32.17 gods#2>H2319 recently>H7138
Deut.32.21 moved>H7065#1
Deut.32.24 glide>H2119
Deut.32.26 afar>H6284
Deut.32.31 even>- themselves>-
Deut.32.32 of#1>H1612#1 vine#2>H1612#1
Deut.32.36 large>H5800
Deut.32.39 make>H2421
Deut.32.47 thing#2>H1697#2
Deut.32.51 uphold>H6942
Deut.33.15 things#1>H7218
Deut.33.17 herd>H7794
Deut.33.21 part>H7225 himself>-
Deut.33.27 place>H4585
Deut.34.4 caused>H7200
Deut.34.7 gone>H5127
Deut.34.8 until>-
`;
