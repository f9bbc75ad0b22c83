/**
 * What things and ideas are, in a sentence of our own, by the id of their subject, where a dictionary
 * says it in learned words: "Positive human condition that can be either feeling or action" is joy.
 */
export const PLAIN_DEFINITIONS: Readonly<Record<string, string>> = {
  "realia:Banner": "A flag on a pole, which shows people where to gather.",
  "realia:Bread": "The food of every day, baked of barley or wheat.",
  "realia:Breastplate":
    "What protects a soldier’s chest. Paul speaks of the breastplate of righteousness.",
  "realia:Cloak": "The outer garment, in which the poor also slept.",
  "realia:Cup": "What people drink from, and a picture of what God gives them to enjoy or to bear.",
  "realia:Flute": "A wind instrument, played at weddings and at funerals.",
  "realia:Glass": "Rare and precious in Bible times, and clear as the sea before God’s throne.",
  "realia:Gold":
    "The precious metal of kings and of the temple, which the wise men brought to Jesus.",
  "realia:Harp": "The instrument that David played for Saul, and to which psalms were sung.",
  "realia:Helmet": "What protects a soldier’s head. Paul speaks of the helmet of salvation.",
  "realia:Iron": "A hard metal for tools and weapons, and a picture of strength.",
  "realia:Leaven": "Old dough that makes the new dough rise, and a picture of what spreads unseen.",
  "realia:Needle":
    "A tool for sewing, through whose eye, says Jesus, a camel goes more easily than a rich man into God’s kingdom.",
  "realia:Oil":
    "Pressed from olives, for food, for lamps, and for anointing kings, guests and the sick.",
  "realia:Pipe": "A wind instrument, in the music before Nebuchadnezzar’s golden image.",
  "realia:Shield": "What a soldier holds before him, and what God is to those who trust in him.",
  "realia:Sword": "The weapon of a soldier, and a picture of war, and of God’s word.",
  "realia:Wheel": "Part of a cart or a chariot, and in Ezekiel’s vision full of eyes.",
  "realia:Wine": "Made of grapes, drunk at meals and feasts, and poured out as an offering.",
  "realia:Wool": "The hair of sheep, for clothing, and a picture of what is white and clean.",

  "fauna:Birds": "The creatures of the air, which neither sow nor reap, and yet God feeds them.",
  "fauna:Cattle": "Cows, bulls and oxen, which gave milk and meat and pulled the plow.",
  "fauna:Deer": "A swift, shy animal, which in Psalm 42 pants for water as the soul longs for God.",
  "fauna:Dog":
    "Seldom a pet in Bible times: dogs guarded the flocks, or roamed the streets for food.",
  "fauna:Fish": "Food from the lake and the sea, and the catch by which Peter and Andrew lived.",
  "fauna:Goat": "Kept for its milk, its meat and its hair, and brought as an offering.",
  "fauna:Leopard": "A spotted wild cat, swift and dangerous.",
  "fauna:Lions": "The wild animals that shepherds feared most, and a picture of strength.",
  "fauna:Serpent": "A snake, like the one that deceived Eve in the garden.",
  "fauna:Sheep": "Animals that need a shepherd, with whom the Bible often compares people.",
  "fauna:Snake":
    "In the wilderness snakes bit the Israelites, and whoever looked at the bronze one of Moses lived.",
  "fauna:Sparrow": "A small bird of little price, and yet, says Jesus, God forgets none of them.",
  "fauna:Wolf": "A wild animal that attacks the flock, and a picture of false teachers.",

  "flora:Bush":
    "A low, woody plant, such as the one that burned before Moses and was not consumed.",
  "flora:Lily": "A flower of the fields, clothed more beautifully, says Jesus, than Solomon.",
  "flora:Mustard":
    "A plant with a tiny seed, to which Jesus compares the kingdom of God, and faith.",
  "flora:Tumbleweed": "A dry plant that the wind rolls away.",
  "flora:WildGourd": "A poisonous fruit that looked good to eat, until Elisha healed the stew.",

  "keyterm:Adoption":
    "To be taken into a family as a child, as God does with those who believe in Christ.",
  "keyterm:Angel": "A messenger whom God sends to speak, to protect or to serve.",
  "keyterm:Anoint": "To put oil on someone, as was done to kings, to priests and to the sick.",
  "keyterm:Atonement": "What takes away guilt, so that God and people are at peace again.",
  "keyterm:Baptism":
    "A washing with water, as a sign of turning to God and of a new life with Christ.",
  "keyterm:Circumcision":
    "The sign of God’s covenant with Abraham, given to every boy of Israel on the eighth day.",
  "keyterm:Covenant":
    "A solemn promise that binds two sides, as God bound himself to Noah, to Abraham and to Israel.",
  "keyterm:Creation": "Heaven and earth and all that God has made.",
  "keyterm:Disciple": "Someone who follows a teacher and learns from him, above all from Jesus.",
  "keyterm:EternalLife": "Life with God, which death does not end.",
  "keyterm:Evangelist": "Someone who brings others the good news of Jesus.",
  "keyterm:Fasting": "To go without food for a time, in order to pray or to mourn.",
  "keyterm:Fellowship": "What believers share with God and with one another.",
  "keyterm:Firstfruits": "The first of the harvest, which belonged to God.",
  "keyterm:Glory": "The splendor of God, and the honor that is due to him.",
  "keyterm:Grace": "God’s kindness to people who have not earned it.",
  "keyterm:Hallelujah": "Hebrew for “Praise the LORD!”",
  "keyterm:Heaven": "The sky above, and the place where God is.",
  "keyterm:Hope": "To wait for what God has promised, and to count on it.",
  "keyterm:KingdomOfGod":
    "Where God is king: close at hand in Jesus, and complete when he comes again.",
  "keyterm:Life": "God’s gift to all that breathes, and the life with him that Jesus gives.",
  "keyterm:Mercy": "Kindness to someone in need or in the wrong, such as God shows.",
  "keyterm:Mystery": "God’s plan, long hidden and now made known in Christ.",
  "keyterm:Parable":
    "A short story or comparison that teaches something, such as Jesus often told.",
  "keyterm:Prayer": "To speak with God: to thank him, to ask him, and to be still before him.",
  "keyterm:Prophecy": "What God says through a prophet, of the present or of what is to come.",
  "keyterm:Rest": "To stop working and be at peace, as God rested on the seventh day.",
  "keyterm:Revelation": "What God makes known, and nobody could find out alone.",
  "keyterm:SonOfGod": "A title of Jesus, who is God’s Son as no one else is.",
  "keyterm:SonOfMan":
    "What Jesus most often calls himself, after the one who comes with the clouds in Daniel’s vision.",
  "keyterm:Truth": "What is real and can be relied on, as God and his word can.",
  "keyterm:Wisdom": "To know how to live well, which begins with the fear of the LORD.",

  "topic:Belly": "The stomach, and a picture of greed.",
  "topic:Body":
    "The living person whom one can see and touch. The church is called the body of Christ.",
  "topic:BodyOfChrist":
    "Christ’s own body, and the church, whose members belong together like those of a body.",
  "topic:BookOfLife": "God’s book, in which the names of those who belong to him are written.",
  "topic:Brother": "A son of the same parents, and anyone who belongs to the same people or faith.",
  "topic:Brothers": "What Christians call one another, as children of one Father.",
  "topic:Christ":
    "The Anointed One, the king whom God had promised; in Hebrew he is called Messiah.",
  "topic:Coal": "Glowing embers, such as the one from the altar that touched Isaiah’s lips.",
  "topic:Contentment": "To be at peace with what one has.",
  "topic:Cornerstone": "The stone that holds a building together, as Christ does his people.",
  "topic:Counsel":
    "Good advice, and whoever gives it: the child whom Isaiah promises is a Wonderful Counselor.",
  "topic:Darkness": "The night, and a picture of evil, of sorrow and of life without God.",
  "topic:DaughterOfZion": "What the prophets call Jerusalem and its people.",
  "topic:Day": "The time of light, and the whole day, which in Israel begins in the evening.",
  "topic:DayOfTheLord": "The time when God comes to judge and to save.",
  "topic:Dayspring": "The dawn, or the star that rises before it.",
  "topic:Deaf": "Unable to hear, with the ears or with the heart.",
  "topic:Death": "The end of life on earth, which came with sin and which Christ has overcome.",
  "topic:Deliverance": "Rescue from danger, from enemies or from sin, and whoever brings it.",
  "topic:Den": "The lair of a wild animal, or a hideout of robbers.",
  "topic:Dreams": "What people see in their sleep, and one of the ways in which God spoke to them.",
  "topic:Drunk": "Overcome by too much wine, against which Proverbs and Paul warn.",
  "topic:Dysentery": "An illness of the bowels, of which Paul healed the father of Publius.",
  "topic:Earth": "The dry land, and the whole world in which people live.",
  "topic:East": "Where the sun rises.",
  "topic:Elements": "What the world is made of.",
  "topic:Exhortation": "Words that encourage others and urge them to do what is right.",
  "topic:Fear": "To be afraid, and also to hold God in deep respect.",
  "topic:Friends": "What Jesus calls his disciples, for whom he gives his life.",
  "topic:FruitOfTheSpirit":
    "What the Holy Spirit lets grow in people: love, joy, peace and all that Paul names with them.",
  "topic:Fullness":
    "All that something holds: the earth and what is in it, and all that God is, in Christ.",
  "topic:Gentleness": "To be mild and patient with others, as Christ is.",
  "topic:GoodWorks": "The good that we do for others, for which God has made us, as Paul writes.",
  "topic:Governor": "Someone who rules a province for a king or an emperor, as Pilate did.",
  "topic:Hair": "Women wore it long, and a Nazirite did not cut his.",
  "topic:Honor": "Respect, which is due to God, to parents, and to everyone.",
  "topic:Hospitality": "To welcome guests and strangers.",
  "topic:HouseOfGod": "The tabernacle or the temple, where Israel came before God.",
  "topic:ImageOfGod": "What every human being is, man and woman: made to be like God.",
  "topic:Joy": "The gladness that God gives, even in hard times.",
  "topic:Kindness": "To be good to others, as God is to us.",
  "topic:LambOfGod": "What John the Baptist calls Jesus, who takes away the sin of the world.",
  "topic:Land": "The ground from which people live, and the country that God promised to Abraham.",
  "topic:Liberty": "To be free, and no longer a slave or a prisoner.",
  "topic:Magi": "Wise men from the east, who followed a star to find the newborn king.",
  "topic:Master": "Someone whom others serve or follow.",
  "topic:Mind": "How someone thinks, understands and decides.",
  "topic:Moon": "The light of the night, by which Israel counted its months.",
  "topic:Mount": "A mountain or a high hill, often a place to pray.",
  "topic:Music": "Songs and instruments, at feasts, in the temple, and wherever people praise God.",
  "topic:Nations": "The peoples of the earth, to all of whom the good news is sent.",
  "topic:Neighbor":
    "Whoever is near us and needs us, as Jesus tells in the story of the good Samaritan.",
  "topic:New":
    "What was not there before, such as the new heart and the new earth that God promises.",
  "topic:NewCovenant":
    "God’s promise through Jeremiah, fulfilled in Christ: his law in our hearts, and our sins forgiven.",
  "topic:NewCreation": "What God makes of whoever is in Christ.",
  "topic:NewJerusalem":
    "The city in which God lives with his people, as John sees it at the end of Revelation.",
  "topic:Night": "The time from dusk to dawn.",
  "topic:Offend": "To do wrong, or to lead someone else into it.",
  "topic:Orphan": "A child who has lost father or mother, and whom God protects.",
  "topic:Outcast": "Someone driven away, whom God takes in.",
  "topic:Overseer": "Someone who leads a church and cares for it, in other Bibles a bishop.",
  "topic:Pastor": "A shepherd: someone who cares for a church as for a flock.",
  "topic:Patience": "To bear with others, and to wait without giving up.",
  "topic:Penny": "A small copper coin, for which two sparrows were sold.",
  "topic:Pinnacle": "The highest point of the temple, where the devil led Jesus.",
  "topic:Power": "The strength to act, which God has, and which he gives to the weak.",
  "topic:Praise": "To tell how great and good God is.",
  "topic:Pride": "To think highly of oneself and little of others. It goes before a fall.",
  "topic:Promise": "A word on which one can rely, above all God’s.",
  "topic:RightHand": "The hand of strength, and the place of honor, where Christ sits beside God.",
  "topic:Righteousness": "To be right with God, and to do what is right.",
  "topic:Sabachthani": "Aramaic for “have You forsaken Me?”, which Jesus cried on the cross.",
  "topic:Sanctuary": "A holy place, where God is near.",
  "topic:Sign": "Something that points beyond itself, such as a miracle of Jesus.",
  "topic:Sleep":
    "The rest of the night, and a picture of death, from which God will wake his people.",
  "topic:Spirit": "What is alive and cannot be seen. God is spirit, says Jesus.",
  "topic:SpiritualGifts": "What the Holy Spirit gives to each believer, for the good of all.",
  "topic:Teacher": "Someone from whom others learn, as many did from Jesus.",
  "topic:TheHeavenlies": "The unseen world, where Christ reigns above every power.",
  "topic:ThePoor": "Those who have little, and for whom God cares.",
  "topic:Uncircumcision":
    "To be without the sign of God’s covenant with Abraham, as the other peoples are.",
  "topic:Virgin":
    "A woman who has not yet been with a man, such as Mary when the angel came to her.",
  "topic:Water": "What all that lives needs, and a picture of the life that God gives.",
  "topic:Whirlwind": "A violent storm, such as the one in which Elijah went up to heaven.",
  "topic:Wilderness": "Dry land where few can live. Israel wandered in it for forty years.",
  "topic:WillOfGod": "What God wants.",
};
