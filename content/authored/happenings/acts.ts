import type { HappeningTexts } from "./types";

/** The first Christians, and the journeys of Paul. */
export const ACTS: HappeningTexts = {
  "The Holy Spirit Is Promised":
    "The risen Jesus tells his disciples not to leave Jerusalem yet. John baptized with water; they will soon be baptized with the Holy Spirit.",
  "Jesus Ascends to Heaven":
    "“You will be My witnesses,” says Jesus, “to the ends of the earth,” and a cloud hides him from their eyes. Two men in white tell the disciples that he will come back.",
  "Matthias Replaces Judas":
    "About 120 believers meet and pray in Jerusalem. Judas has left a gap among the Twelve, and of two men who have been with Jesus from the beginning the lot falls to Matthias.",
  "The Holy Spirit Comes":
    "At Pentecost a sound like a storm fills the house, and tongues like fire rest on each of the believers. Visitors from many countries hear them speak of God’s wonders, each in his own language.",
  "Peter Preaches at Pentecost":
    "They are not drunk, Peter tells the crowd: God has poured out his Spirit, and the Jesus who was crucified has been raised. About three thousand people are baptized that day.",
  "The Church Grows":
    "The believers learn from the apostles, break bread together and pray. They sell what they own to help whoever is in need, and every day others join them.",
  "A Lame Man Is Healed":
    "A man who has never walked begs at the temple gate called Beautiful. “Silver or gold I do not have,” says Peter, takes his hand in the name of Jesus, and the man leaps into the temple, praising God.",
  "Peter Preaches in Solomon’s Colonnade":
    "People run together to stare at the healed man. It was not our power, says Peter, but faith in Jesus, whom you rejected and whom God has raised; turn back to God, and he will wipe away your sins.",
  "Peter and John’s Trial":
    "The council is amazed at the courage of two ordinary men, Peter and John, and forbids them to speak of Jesus. “We cannot stop speaking about what we have seen and heard,” they answer.",
  "Believers Pray for Boldness":
    "Threatened by the leaders, the believers do not ask to be safe but to speak God’s word without fear. When they have prayed the house shakes, and the Holy Spirit fills them all.",
  "Believers Share All Things":
    "Nobody among the believers is in need, for those who have land or houses sell them and bring the money. One of them is Joseph of Cyprus, whom the apostles call Barnabas, “Son of Encouragement.”",
  "Ananias and Sapphira Lie to God":
    "Ananias and Sapphira sell some land, keep part of the price and pretend to give it all. They were free to keep it, says Peter, but they have lied to God; one after the other they fall down dead.",
  "Signs and Wonders in Solomon’s Colonnade":
    "The sick are laid in the streets on mats, so that at least Peter’s shadow may fall on them. More and more people believe, and the high priest’s party is filled with jealousy.",
  "The Apostles on Trial":
    "An angel lets the apostles out of jail at night, and in the morning they are teaching in the temple again. Brought before the council, they say, “We must obey God rather than men.”",
  "Gamaliel Advises the Council":
    "Leave these men alone, the teacher Gamaliel tells the council. If this is only from men it will fail, and if it is from God nobody can stop it. The apostles are beaten and set free, and go on teaching.",
  "Seven Chosen to Serve":
    "Some widows are being overlooked when food is given out. So that the apostles can go on teaching, the believers choose seven men to see to it, Stephen and Philip among them.",
  "Stephen Is Seized":
    "Nobody can stand up to Stephen’s wisdom, so his opponents find men to say that he speaks against Moses and the temple. The whole council looks at him and sees a face like an angel’s.",
  "Stephen Addresses the Council":
    "Stephen tells the council the story of Israel from Abraham to Solomon, a people that turned away the very men whom God sent. You have done the same, he ends, with the Righteous One.",
  "Stephen Is Stoned":
    "Stephen sees heaven open and Jesus at the right hand of God. As the stones strike him he prays for those who throw them; a young man named Saul looks after their clothes.",
  "Saul Persecutes the Church":
    "Saul goes from house to house in Jerusalem and drags men and women off to prison. All but the apostles flee to Judea and Samaria.",
  "Philip Preaches in Samaria":
    "Philip brings joy to a city in Samaria, where even Simon the sorcerer is baptized. Simon offers Peter money for the power to give the Holy Spirit, and is told that God’s gift cannot be bought.",
  "Conversion of the Ethiopian Eunuch":
    "On the desert road to Gaza a court official of the queen of the Ethiopians is reading Isaiah in his chariot. Philip explains it to him, and at the next water he asks to be baptized and goes on rejoicing.",
  "Saul Is Converted":
    "On the way to arrest the believers in Damascus, Saul is thrown to the ground by a light from heaven: “I am Jesus, whom you are persecuting.” He is blind for three days, until Ananias comes and calls him brother.",
  "Saul Proclaims Jesus":
    "Saul now preaches Jesus in Damascus, and friends must let him down the city wall in a basket to save his life. In Jerusalem everyone is afraid of him until Barnabas speaks up for him.",
  "Peter Heals Aeneas":
    "At Lydda Peter finds Aeneas, who has been in bed for eight years. “Jesus Christ heals you!” he says, and Aeneas gets up.",
  "Peter Raises Dorcas":
    "In Joppa the widows weep for Dorcas and show Peter the clothes that she made for them. He kneels and prays, tells her to get up, and gives her back to them alive.",
  "Peter’s Vision on the Roof":
    "Peter is praying on a roof in Joppa when he sees a sheet full of animals, unclean ones too, and a voice tells him to kill and eat. He is still wondering what it means when three strangers ask for him at the gate.",
  "Peter Meets Cornelius":
    "An angel tells Cornelius, a Roman centurion who prays and gives to the poor, to send for Peter. Peter comes into his house, where he could never have gone before: God has shown him to call nobody unclean.",
  "Peter Preaches to Gentiles in Caesarea":
    "God has no favorites, Peter says in the house of Cornelius, and tells of Jesus. He is still speaking when the Holy Spirit comes on all his hearers, and so he has them baptized.",
  "Peter Defends His Visit to the Gentiles":
    "Back in Jerusalem Peter is blamed for eating with people who are not Jews. He tells the whole story from the beginning: “Who was I to hinder the work of God?” And the others praise God.",
  "Disciples First Called Christians":
    "Believers who fled to Antioch speak of Jesus to Greeks as well, and many turn to him. Barnabas fetches Saul to teach there with him for a year, and there the disciples are first called Christians.",
  "Herod Kills James": "King Herod has James, the brother of John, put to death with the sword.",
  "Herod Imprisons Peter":
    "Herod arrests Peter at Passover time and has sixteen soldiers guard him. The church prays for him without stopping.",
  "An Angel Rescues Peter from Prison":
    "An angel wakes Peter between two soldiers, his chains fall off, and the iron gate opens by itself. At the house where his friends are praying, Rhoda is so happy to hear him that she forgets to let him in.",
  "Herod Dies":
    "Herod speaks in his royal robes, and people shout that it is the voice of a god. He does not give God the glory, and at once he is struck down and dies.",
  "First Missionary Journey Begins":
    "In the church at Antioch prophets and teachers are fasting when the Holy Spirit tells them to set apart Barnabas and Saul. They pray, lay their hands on the two and let them go.",
  "First Missionary Journey":
    "Barnabas and Paul bring the good news to Cyprus and to the cities of southern Asia Minor. They are taken for gods in Lystra, and Paul is stoned there; on the way back they encourage the new churches.",
  "Barnabas and Saul Go to Cyprus":
    "The governor of Cyprus wants to hear the word of God, and the sorcerer Elymas tries to keep him from it. Saul, now called Paul, tells him that he will be blind for a time, and the governor believes.",
  "Mission to Antioch in Pisidia":
    "In the synagogue Paul tells Israel’s story up to Jesus, and a week later almost the whole city comes to hear more. Some of the Jews oppose him, so he turns to the Gentiles, and is driven out.",
  "Mission to Iconium":
    "Many Jews and Greeks believe in Iconium, but the city is divided over Paul and Barnabas. When people plan to stone them, they leave.",
  "Mission to Lystra and Derbe":
    "Paul heals a lame man in Lystra, and the crowd wants to sacrifice to him and Barnabas as to gods. Soon afterward it stones Paul and leaves him for dead, but he gets up and goes on to Derbe.",
  "Return to Antioch in Syria":
    "Paul and Barnabas go back the way they came, through the cities that drove them out, and appoint elders in every church. At home in Antioch they tell how God “had opened the door of faith to the Gentiles.”",
  "Jerusalem Council":
    "Must Gentiles who believe in Jesus be circumcised and keep the law of Moses? The apostles and elders hear Peter, Paul and Barnabas, and write to them that they need not, and ask only a few things of them.",
  "Second Missionary Journey":
    "Paul sets out with Silas, finds Timothy at Lystra, and is called across the sea to Macedonia. He preaches in Philippi, Thessalonica, Berea and Athens and stays in Corinth for a year and a half.",
  "Paul and Barnabas Part Ways":
    "Barnabas wants to take Mark along again, and Paul does not, because he turned back the first time. They quarrel so sharply that Barnabas sails to Cyprus with Mark, without Paul.",
  "Paul Writes Galatians":
    "Paul writes to the churches in Galatia as an apostle “sent not from men nor by man, but by Jesus Christ.” They are being told to keep the law of Moses as well; he reminds them that they are free.",
  "Second Missionary Journey Begins":
    "Paul chooses Silas to go with him. They travel through Syria and Cilicia and strengthen the churches there.",
  "Timothy Joins Paul and Silas":
    "At Lystra Paul finds Timothy, a young disciple with a Jewish mother and a Greek father, of whom everyone speaks well, and takes him along.",
  "Journey through Phrygia and Galatia":
    "Twice the Spirit closes the way before Paul and his companions, to Asia and to Bithynia. So they come down to the sea at Troas.",
  "Call to Macedonia":
    "In a vision at night a man begs Paul, “Come over to Macedonia and help us.” He and his friends sail across at once and come to Philippi.",
  "Lydia’s Conversion":
    "By the river outside Philippi Paul speaks to some women who meet there to pray. Lydia, who deals in purple cloth, believes, is baptized with her household and will not hear of them staying anywhere else.",
  "Paul Frees a Slave Girl in Philippi":
    "A slave girl whose fortune-telling makes her masters rich follows Paul and shouts after him for days. In the name of Jesus he orders the spirit to leave her, and it does.",
  "Paul and Silas Imprisoned":
    "Beaten with rods and with their feet in the stocks, Paul and Silas sing hymns at midnight. An earthquake throws open every door, and nobody runs away.",
  "The Philippian Jailer Converted":
    "The jailer sees the doors open and is about to kill himself, when Paul calls out that they are all there. “What must I do to be saved?” he asks, and that night he washes their wounds and is baptized.",
  "Paul and Silas Released":
    "The magistrates want to let Paul and Silas go quietly. But they have beaten Roman citizens without a trial, and Paul insists that they come themselves and lead them out.",
  "Uproar in Thessalonica":
    "For three Sabbaths Paul shows from the Scriptures that Jesus is the Christ, and many believe. A mob storms the house of Jason, his host, and accuses them of honoring another king than Caesar.",
  "Mission to Berea":
    "The people of Berea listen eagerly and examine the Scriptures every day to see whether Paul is right. Troublemakers follow him from Thessalonica, and his friends bring him to the coast.",
  "Paul Preaches in Athens":
    "Among all the idols of Athens Paul finds an altar “to an unknown god,” and tells the Areopagus of the one who made the world. Some laugh when he speaks of the resurrection; a few believe.",
  "Mission to Corinth":
    "Paul makes tents with Aquila and Priscilla and teaches in Corinth for a year and a half. “Do not be afraid; keep on speaking,” the Lord tells him at night, and the governor Gallio will not hear his accusers.",
  "Return from the Second Missionary Journey":
    "Paul sails for Syria with Priscilla and Aquila and leaves them in Ephesus, promising to come back if God is willing. From Antioch he sets out again to visit the churches.",
  "Apollos Teaches in Ephesus":
    "Apollos speaks well about Jesus but knows only the baptism of John. Priscilla and Aquila take him aside and explain the rest, and he becomes a great help to the believers in Achaia.",
  "Third Missionary Journey":
    "Paul works in Ephesus for more than two years, until the silversmiths riot for their goddess. He visits Macedonia and Greece once more and hurries toward Jerusalem.",
  "Mission to Ephesus":
    "Paul teaches in Ephesus every day for two years, until the whole province has heard the word. Many who practiced magic bring their precious books and burn them.",
  "Riot in Ephesus":
    "Paul is bad for business, says Demetrius, who makes silver shrines of Artemis. A crowd fills the theater and shouts “Great is Artemis of the Ephesians!” for two hours, until the city clerk sends it home.",
  "Mission to Macedonia and Greece":
    "Paul encourages the churches of Macedonia and spends three months in Greece. A plot against him changes his plans, and he goes back by land; friends from many towns wait for him in Troas.",
  "Eutychus Revived":
    "Paul talks on past midnight, and young Eutychus, sitting in a window, falls asleep and drops from the third story. He is taken up for dead, but Paul throws his arms around him: “He is still alive!”",
  "Voyage to Miletus":
    "Paul walks to Assos and boards the ship there. Island by island they sail to Miletus and pass by Ephesus, for he wants to be in Jerusalem by Pentecost.",
  "Paul Speaks to the Ephesian Elders":
    "At Miletus Paul says goodbye to the elders of Ephesus and asks them to look after their flock. They weep and embrace him, because they will not see his face again.",
  "Voyage from Miletus to Jerusalem":
    "In Tyre and again in Caesarea friends beg Paul not to go on to Jerusalem. The prophet Agabus ties himself up with Paul’s belt to show what awaits him. He is ready even to die there, Paul answers.",
  "Paul Visits Elders in Jerusalem":
    "James and the elders praise God for what Paul has to tell. To quiet a rumor that he teaches Jews to give up the law, he joins four men in the temple who have taken a vow.",
  "Paul Arrested in the Temple":
    "People who think that Paul has brought a Greek into the temple drag him out and try to kill him. Roman soldiers run down, put him in chains and have to carry him through the mob.",
  "Paul Gives His Testimony":
    "From the steps of the barracks Paul tells the crowd how he met Jesus on the road to Damascus. At the word “Gentiles” it shouts for his death; he escapes a flogging because he is a Roman citizen.",
  "Paul Goes before the Council":
    "Paul is on trial, he tells the council, for his hope in the resurrection, and at once its Pharisees and Sadducees fight each other. That night the Lord tells him to take courage, for he will speak in Rome too.",
  "The Conspiracy to Kill Paul":
    "More than forty men swear not to eat or drink until they have killed Paul. His sister’s son hears of it and tells the Roman commander.",
  "Paul Sent to Felix":
    "Almost five hundred soldiers bring Paul out of Jerusalem by night. In Caesarea the governor Felix hears him, is frightened, hopes for a bribe, and leaves him in prison for two years.",
  "Paul Appeals to Caesar":
    "Festus, the new governor, would like to move the trial to Jerusalem, and Paul’s enemies plan to kill him on the way. “I appeal to Caesar!” says Paul, and to Caesar he will go.",
  "Agrippa and Bernice Meet Festus":
    "Festus tells his guests, King Agrippa and Bernice, of a prisoner who puzzles him. It is all about “a certain Jesus who had died, but whom Paul affirmed to be alive.”",
  "Paul Goes before Agrippa":
    "Before King Agrippa Paul tells his life, from his hatred of Jesus to the light on the Damascus road. You are insane, cries Festus; but all agree that he has done nothing worthy of death.",
  "Journey to Rome Begins":
    "Paul sails for Italy as a prisoner of the centurion Julius, with the wind against them all the way to Crete. It is late in the year, and he warns them to stay, but they look for a better harbor.",
  "Paul’s Journey to Rome":
    "A storm drives Paul’s ship across the sea for two weeks and wrecks it on Malta, and everyone is saved. Three months later he sails on to Rome, where he lives under guard and teaches all who come.",
  "Paul Is Shipwrecked by a Storm":
    "For fourteen days the storm drives them on, and they give up hope. Paul, whom an angel has promised the lives of all 276, makes them eat; the ship breaks up on a sandbar, and everyone reaches the shore.",
  "Paul Stays at Malta":
    "The people of Malta light a fire for the shipwrecked in the rain. A viper bites Paul and does him no harm, and he heals the father of Publius and many other sick people of the island.",
  "Paul Arrives at Rome":
    "Believers from Rome walk out a long way to meet Paul, and the sight of them gives him courage. He may live by himself, with a soldier to guard him.",
  "Paul under Guard in Rome":
    "For two years Paul lives in a rented house in Rome, under guard, and welcomes everyone who comes. He speaks of Jesus boldly and freely.",
};
