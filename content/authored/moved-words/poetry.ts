export const POETRY = `
Job.1.17 still H2088 > H5750
Job.3.6 taken H1931 > H3947
Job.3.18 enjoy H3162 > H7599
Job.4.14 made H7230 > H6342
Job.5.7 surely H1121 > -
Job.5.27 and H859 > -
Job.6.3 no wonder H5921 > H3651
Job.6.16 and the inflow H5921 > -
Job.7.19 never H4100 > H3808
Job.8.2 How long H5704 > H575
Job.8.21 fill H6310 > H4390
Job.9.30 myself H1119 > -
Job.9.32 take H3162 > H935
Job.9.32 each other H935 > H3162
Job.10.2 why H5921 > H4100
Job.11.2 such H518 > -
Job.11.3 put H4962 > H2790
Job.12.5 fate H6248 > -
Job.13.8 show Him partiality H6440 > H5375
Job.13.10 showed partiality H6440 > H5375
Job.13.14 Why H5921 > H4100
Job.13.20 things H5978 > -
Job.14.3 you H5921 > -
Job.17.4 therefore H5921 > H3651
Job.18.2 end H7760 > H7078
Job.19.2 How long H5704 > H575
Job.19.4 truly H7686 > H551
Job.19.8 he has veiled H5921 > H7760
Job.20.20 satisfied H3045 > H7961
Job.20.21 thus H5921 > H3651
Job.22.8 belonged H2220 > -
Job.22.8 honor H6440 > H5375
Job.22.10 Therefore H5921 > H3651
Job.23.4 fill H6310 > H4390
Job.23.13 unchangeable H1931 > H259
Job.23.15 Therefore H5921 > H3651
Job.24.4 force H3162 > H2244
Job.26.14 whisper H1697 > H8102
Job.27.3 still H3605 > H5750
Job.27.3 long H5750 > H3605
Job.27.11 ways H834 > -
Job.28.25 God H6213 > -
Job.29.24 precious H5307 > -
Job.29.25 comforter H834 > H5162
Job.30.30 and peels H4480 > -
Job.31.35 accuser H376 > H7379
Job.31.39 broken H5315 > H5301
Job.32.6 that is why H5921 > H3651
Job.33.5 confront H6440 > H3320
Job.33.20 so that H2416 > -
Job.34.11 man’s H6467 > H120
Job.34.21 every H6806 > H3605
Job.34.23 him H413 > -
Job.35.4 to you H4405 > -
Job.35.15 much H3045 > H3966
Job.36.23 or H4310 > -
Job.37.6 Pour out H1653 > -
Job.37.12 earth H776 > H8398
Job.40.10 yourself H1935 > H3847
Job.40.19 can draw H2719 > H5066
Job.40.19 against him H5066 > -
Job.41.3 beg H7235 > H8469
Job.41.9 not H1571 > -
Job.41.9 him H413 > -
Job.41.13 bridle H3718 > H7448
Job.42.5 My H8088 > H241
Job.42.6 Therefore H5921 > H3651
Ps.1.5 Therefore H5921 > H3651
Ps.4.2 long H5704 > H4100
Ps.4.8 I will H3162 > H7901
Ps.6.3 How long H5704 > H4970
Ps.6.3 deeply H926 > H3966
Ps.7.1 all H7291 > H3605
Ps.8.1 all H776 > H3605
Ps.8.1 You have set H834 > H5414
Ps.9.1 all H3820 > H3605
Ps.9.1 all H6381 > H3605
Ps.9.20 O LORD - > H3068
Ps.9.20 upon them H3068 > -
Ps.10.9 in his H4900 > H7568
Ps.10.13 Why H5921 > H4100
Ps.12.1 for - > H3588
Ps.12.1 more H3588 > H1584
Ps.12.3 boastful H1696 > H1419
Ps.12.5 cause H7701 > -
Ps.12.6 like gold H776 > -
Ps.13.2 How long H5704 > H575
Ps.13.2 How long H5704 > H575
Ps.17.12 like H738 > H1825
Ps.18.44 foreigners H1121 > H5236
Ps.18.45 Foreigners H1121 > H5236
Ps.18.49 Therefore H5921 > H3651
Ps.18.50 forever H5704 > H5769
Ps.25.8 therefore H5921 > H3651
Ps.28.9 them H5704 > -
Ps.29.1 heavenly H1121 > H410
Ps.29.1 beings H410 > H1121
Ps.30.3 You pulled H5315 > H5927
Ps.30.7 stand H5797 > H5975
Ps.30.12 praises H3519 > H2167
Ps.30.12 my heart H4616 > H3519
Ps.31.23 the arrogant H6213 > H1346
Ps.32.6 rise H4325 > H7858
Ps.32.6 waters H7858 > H4325
Ps.34.1 all H6256 > H3605
Ps.35.13 unanswered H5921 > H2436
Ps.36.1 before H5869 > H5048
Ps.38.6 long H5704 > H3117
Ps.38.19 without cause H2416 > -
Ps.41.6 My visitor H518 > H935
Ps.42.2 presence H430 > H6440
Ps.42.4 festive H1995 > H2287
Ps.42.4 procession H2287 > H1995
Ps.42.5 I will H5750 > H3034
Ps.42.6 Therefore H5921 > H3651
Ps.42.11 I will H5750 > H3034
Ps.43.5 I will H5750 > H3034
Ps.44.21 discovered H2063 > H2713
Ps.45.1 theme H7370 > H1697
Ps.45.2 therefore H5921 > H3651
Ps.45.7 therefore H5921 > H3651
Ps.45.17 therefore H5921 > H3651
Ps.46.1 ever-present H5833 > H4672
Ps.46.2 Therefore H5921 > H3651
Ps.47.1 all H5971 > H3605
Ps.48.8 forever H5704 > H5769
Ps.49.1 all H3427 > H3605
Ps.49.1 all H5971 > H3605
Ps.49.8 payment suffice H2308 > -
Ps.49.19 who H5704 > -
Ps.55.8 raging H7307 > H5584
Ps.55.20 My H3027 > -
Ps.57.2 his purpose H5921 > -
Ps.58.3 liars H1696 > H3577
Ps.62.3 How long H5704 > H575
Ps.63.11 liars H1696 > H8267
Ps.66.1 all H776 > H3605
Ps.66.20 withheld H854 > -
Ps.68.13 and her feathers H3422 > H84
Ps.68.13 shimmering H84 > H3422
Ps.68.13 with H84 > H3422
Ps.69.22 table H1961 > H7979
Ps.69.22 become H7979 > H1961
Ps.70.3 because of H5921 > H6118
Ps.71.17 this day H5704 > H2008
Ps.73.7 iniquity H5869 > -
Ps.73.27 from You H3588 > H7369
Ps.74.5 like men H3045 > H935
Ps.74.9 how long H5704 > H4100
Ps.74.10 How long H5704 > H4970
Ps.74.11 strong H3027 > -
Ps.74.11 hand H3225 > H3027
Ps.74.11 Stretch it out H7130 > -
Ps.74.22 how H4480 > -
Ps.78.32 despite H5750 > -
Ps.78.52 He led H5971 > H5265
Ps.79.5 long H5704 > H4100
Ps.79.8 low H3966 > H1809
Ps.80.4 how long H5704 > H4970
Ps.81.10 Open wide H6310 > H7337
Ps.82.1 among H430 > H7130
Ps.82.1 divine H5712 > H410
Ps.82.1 renders H7130 > H8199
Ps.82.2 How long H5704 > H4970
Ps.82.2 show partiality H6440 > H5375
Ps.89.4 forever H5704 > H5769
Ps.89.6 heavenly H1121 > H410
Ps.89.13 your H5973 > -
Ps.89.46 long H5704 > H4100
Ps.89.47 lifespan H589 > H2465
Ps.90.4 are H3117 > -
Ps.90.4 day H865 > H3117
Ps.90.13 How long will it be H5704 > H4970
Ps.92.7 they H5704 > -
Ps.92.11 wailing H6965 > -
Ps.93.5 to come H3117 > H753
Ps.93.5 days H753 > H3117
Ps.94.3 How long H5704 > H4970
Ps.94.3 how long H5704 > H4970
Ps.94.9 He who H518 > H3335
Ps.94.15 righteous H4941 > H6664
Ps.94.15 judgment H6664 > H4941
Ps.99.5 footstool H7272 > H1916
Ps.100.1 all H776 > H3605
Ps.100.5 continues H5704 > -
Ps.101.3 no H1697 > H3808
Ps.103.1 all H7130 > H3605
Ps.103.5 things H5716 > H2896
Ps.103.10 with us H3808 > H6213
Ps.105.12 few H4962 > H4557
Ps.106.17 it H5921 > -
Ps.106.31 to come H5704 > H5769
Ps.106.43 rebellion H6098 > H4784
Ps.107.14 and broke away H4147 > H5423
Ps.108.4 reaches H5704 > -
Ps.109.7 let him be found H7563 > H3318
Ps.110.6 far H5921 > H776
Ps.110.7 therefore H5921 > H3651
Ps.112.6 never H5769 > H3808
Ps.113.2 forevermore H5704 > H5769
Ps.115.18 forevermore H5704 > H5769
Ps.116.7 to your rest H7725 > H4496
Ps.119.24 counselors H582 > H6098
Ps.119.37 word H1870 > -
Ps.119.38 to produce H834 > -
Ps.119.93 never H5769 > H3808
Ps.119.96 without limit H3966 > H7342
Ps.119.104 therefore H5921 > H3651
Ps.119.127 Therefore H5921 > H3651
Ps.119.128 Therefore H5921 > H3651
Ps.119.129 therefore H5921 > H3651
Ps.121.8 forevermore H5704 > H5769
Ps.125.2 forevermore H5704 > H5769
Ps.126.2 things H5973 > -
Ps.126.3 things H5973 > -
Ps.128.1 all H3373 > H3605
Ps.131.1 haughty H1361 > H7311
Ps.131.1 matters H1419 > H6381
Ps.131.3 forevermore H5704 > H5769
Ps.132.1 all H6031 > H3605
Ps.133.3 forevermore H5704 > H5769
Ps.138.1 all H3820 > H3605
Ps.139.14 you H5921 > -
Ps.140.11 slanderer H376 > H3956
Ps.141.8 are fixed H413 > -
Ps.144.3 man H1121 > H582
Ps.144.4 are like H5674 > H6738
Ps.144.11 foreigners H1121 > H5236
Ps.145.13 kind in all His actions H1755 > -
Ps.147.15 to H5704 > -
Ps.147.17 withstand H6440 > H5975
Ps.148.14 Israel H1121 > H3478
Prov.1.22 How H5704 > H4970
Prov.3.3 them H5921 > -
Prov.3.29 evil H2790 > H7451
Prov.3.29 devise H7451 > H2790
Prov.4.18 shining H1980 > H215
Prov.4.18 and brighter H5704 > H215
Prov.4.23 springs H2416 > H8444
Prov.4.25 fix H6079 > H3474
Prov.5.22 entangle H2256 > H8551
Prov.5.22 cords H8551 > H2256
Prov.6.9 long H5704 > H4970
Prov.6.15 Therefore H5921 > H3651
Prov.6.19 gives H3577 > H6315
Prov.6.19 testimony H6315 > H3577
Prov.7.15 So H5921 > H3651
Prov.7.26 number H3605 > -
Prov.8.26 or any H7218 > -
Prov.9.6 Leave H6612 > H5800
Prov.10.30 never H5769 > H1077
Prov.12.19 only H5704 > -
Prov.12.28 another H1870 > -
Prov.13.5 falsehood H1697 > H8267
Prov.14.24 effort H200 > -
Prov.15.12 consult H413 > H1980
Prov.17.12 It H376 > -
Prov.18.9 Whoever H1571 > -
Prov.19.21 of the LORD H1931 > H3068
Prov.19.22 than H376 > -
Prov.20.21 quickly H7223 > H973
Prov.20.30 cleanse H2315 > H8562
Prov.22.8 disaster H7114 > H205
Prov.22.21 answer H561 > H7725
Prov.23.35 drink H5750 > -
Prov.24.8 schemer H1167 > H4209
Prov.24.22 can bring H8147 > -
Prov.25.9 case H7378 > H7379
Prov.25.9 Argue H7379 > H7378
Prov.27.23 attention H7896 > H3820
Prov.29.8 Mockers H582 > H3944
Prov.29.12 lies H1697 > H8267
Prov.29.13 the oppressor H376 > H8501
Prov.31.29 them H5921 > -
Eccl.2.12 do H834 > -
Eccl.2.18 toiled H5999 > H6001
Eccl.2.20 So H589 > -
Eccl.4.4 spring H3588 > -
Eccl.4.4 that H3605 > H3588
Eccl.4.12 Moreover H2339 > -
Eccl.5.2 So H5921 > H3651
Eccl.5.14 or H1931 > -
Eccl.6.2 grievous H2483 > H7451
Eccl.6.2 affliction H7451 > H2483
Eccl.7.5 than H376 > -
Eccl.8.2 because of H5921 > H1700
Eccl.8.10 praised H7911 > -
Eccl.8.14 who H413 > H834
Eccl.9.3 they H413 > -
Eccl.11.3 where H6086 > -
Song.1.3 No wonder H5921 > H3651
Song.5.9 better than H1730 > -
Song.6.1 has H1730 > H6437
Song.6.5 Turn H5869 > H5437
Song.7.6 and H4100 > -
Song.7.9 teeth H3463 > -
`;
