/**
 * What things and ideas are, in a sentence of our own, by the id of their subject, where a dictionary
 * says it in learned words: "Positive human condition that can be either feeling or action" is joy.
 */
export const PLAIN_DEFINITIONS: Readonly<Record<string, string>> = {
  "realia:Altar": "A raised place of stones, earth or bronze, where offerings are brought to God.",
  "realia:Banner": "A flag on a pole, which shows people where to gather.",
  "realia:Basin":
    "A vessel for washing: of bronze for the priests, and the one in which Jesus washed his disciples’ feet.",
  "realia:Belt": "It held the long clothes together. Paul speaks of the belt of truth.",
  "realia:Book": "In Bible times a scroll, written by hand and rolled up.",
  "realia:Bow": "The weapon that shoots arrows, in hunting and in war.",
  "realia:Bread": "The food of every day, baked of barley or wheat.",
  "realia:Breastplate":
    "What protects a soldier’s chest. Paul speaks of the breastplate of righteousness.",
  "realia:Bricks": "Made of mud and straw. As slaves in Egypt the Israelites had to make them.",
  "realia:Bronze":
    "Copper melted together with tin: a hard metal for tools, for weapons and for the altar.",
  "realia:Censer": "A pan for hot coals, on which incense is burned.",
  "realia:Chariot": "A fast cart with two wheels, drawn by horses, for war and for great men.",
  "realia:Cistern":
    "A pit in the rock that keeps rainwater. Jeremiah was let down into one that held only mud.",
  "realia:Cloak": "The outer garment, in which the poor also slept.",
  "realia:Crown":
    "A sign of honor for a king or a winner. The soldiers put one of thorns on Jesus.",
  "realia:Cup": "What people drink from, and a picture of what God gives them to enjoy or to bear.",
  "realia:Cymbals": "Two plates of metal that are struck together, in the music of the temple.",
  "realia:Ephod":
    "A priest’s garment. The high priest’s was woven with gold and carried the breastpiece.",
  "realia:Flour": "Grain ground fine, for bread and for the grain offering.",
  "realia:Flute": "A wind instrument, played at weddings and at funerals.",
  "realia:Footstool":
    "A rest for the feet before a throne. The earth is God’s footstool, says Isaiah.",
  "realia:Furnace":
    "An oven of great heat, for bricks and for metal. Daniel’s three friends came out of one unharmed.",
  "realia:Glass": "Rare and precious in Bible times, and clear as the sea before God’s throne.",
  "realia:Gold":
    "The precious metal of kings and of the temple, which the wise men brought to Jesus.",
  "realia:Harp": "The instrument that David played for Saul, and to which psalms were sung.",
  "realia:Helmet": "What protects a soldier’s head. Paul speaks of the helmet of salvation.",
  "realia:Honey":
    "Sweet food from wild bees, or a syrup of dates or grapes. God’s words are sweeter, says a psalm.",
  "realia:Incense": "Spices burned for their scent. The rising smoke is a picture of prayer.",
  "realia:Iron": "A hard metal for tools and weapons, and a picture of strength.",
  "realia:Leather": "Tanned animal skin. Elijah and John the Baptist wore a belt of it.",
  "realia:Leaven": "Old dough that makes the new dough rise, and a picture of what spreads unseen.",
  "realia:Manger": "The trough from which animals eat. Mary laid her newborn child in one.",
  "realia:Manna":
    "The bread from heaven that God gave Israel in the wilderness, every morning but on the Sabbath.",
  "realia:MercySeat":
    "The golden cover of the ark, with two cherubim, above which God met with Moses.",
  "realia:Needle":
    "A tool for sewing, through whose eye, says Jesus, a camel goes more easily than a rich man into God’s kingdom.",
  "realia:Oil":
    "Pressed from olives, for food, for lamps, and for anointing kings, guests and the sick.",
  "realia:Pipe": "A wind instrument, in the music before Nebuchadnezzar’s golden image.",
  "realia:PreciousStones":
    "Gems such as sapphire and jasper. Twelve of them, for the twelve tribes, were set on the high priest’s breastpiece.",
  "realia:Sackcloth":
    "Rough cloth of goat hair, worn in mourning or to show that one is sorry for a wrong.",
  "realia:Scales": "An instrument to weigh silver and goods. The law asks for honest ones.",
  "realia:Scepter": "A king’s staff. King Xerxes held his out to Esther, and her life was safe.",
  "realia:Seal":
    "A mark pressed into clay or wax. It keeps a letter closed, or shows to whom something belongs.",
  "realia:Shield": "What a soldier holds before him, and what God is to those who trust in him.",
  "realia:Sponge": "It soaks up water. On one Jesus was given sour wine to drink on the cross.",
  "realia:Sulfur":
    "A yellow mineral that burns with a choking smell. It rained on Sodom with fire.",
  "realia:Sword": "The weapon of a soldier, and a picture of war, and of God’s word.",
  "realia:Talent":
    "The largest weight for silver and gold, about 75 pounds, and so a great sum of money.",
  "realia:Tambourine":
    "A small hand drum. Miriam played one, and the women danced, when Israel had crossed the sea.",
  "realia:Throne":
    "The high seat of a king. Heaven is God’s throne, says Isaiah, and the earth his footstool.",
  "realia:Wheel": "Part of a cart or a chariot, and in Ezekiel’s vision full of eyes.",
  "realia:Wine": "Made of grapes, drunk at meals and feasts, and poured out as an offering.",
  "realia:Winepress": "A pit, often cut into the rock, where people trod grapes with bare feet.",
  "realia:Wineskin": "A goatskin sewn up to hold wine. New wine, says Jesus, bursts an old one.",
  "realia:Wool": "The hair of sheep, for clothing, and a picture of what is white and clean.",
  "realia:Yoke":
    "The wooden bar that joins two oxen to a plow, and a picture of service. The yoke of Jesus is easy.",

  "fauna:Animals": "All living creatures but people. God made them, and saw that it was good.",
  "fauna:Bear": "A strong, shaggy wild animal. Young David fought one to save his father’s sheep.",
  "fauna:Birds": "The creatures of the air, which neither sow nor reap, and yet God feeds them.",
  "fauna:Camel": "The animal for long journeys through dry land, and for carrying loads.",
  "fauna:Cattle": "Cows, bulls and oxen, which gave milk and meat and pulled the plow.",
  "fauna:Deer": "A swift, shy animal, which in Psalm 42 pants for water as the soul longs for God.",
  "fauna:Dog":
    "Seldom a pet in Bible times: dogs guarded the flocks, or roamed the streets for food.",
  "fauna:Dragon": "A monster, often of the sea. In Revelation the dragon is the devil.",
  "fauna:Eagle":
    "A large bird of prey with strong wings, and a picture of the strength that God gives.",
  "fauna:Fish": "Food from the lake and the sea, and the catch by which Peter and Andrew lived.",
  "fauna:Fox":
    "A sly wild animal. Foxes have dens, says Jesus, but he had no place to lay his head.",
  "fauna:Frog": "A small animal of ponds and rivers. In the second plague frogs covered Egypt.",
  "fauna:Gazelle":
    "A swift, graceful wild animal, to which the Song of Solomon compares the beloved.",
  "fauna:Goat": "Kept for its milk, its meat and its hair, and brought as an offering.",
  "fauna:Jackal": "A wild dog of lonely places, whose howling the prophets hear in ruined cities.",
  "fauna:Leopard": "A spotted wild cat, swift and dangerous.",
  "fauna:Lions": "The wild animals that shepherds feared most, and a picture of strength.",
  "fauna:Locust": "A flying insect that comes in great swarms and eats the fields bare.",
  "fauna:Moth":
    "A small insect whose grubs eat clothes. No moth, says Jesus, destroys treasures in heaven.",
  "fauna:Ostrich":
    "A large bird that cannot fly. When it runs, says the book of Job, it laughs at horse and rider.",
  "fauna:Owl": "A bird of the night, at home in ruins and lonely places.",
  "fauna:Raven": "A large black bird. Ravens brought Elijah food, and God feeds them too.",
  "fauna:Scorpions": "Small creatures of the desert with a sting in their tail.",
  "fauna:Serpent": "A snake, like the one that deceived Eve in the garden.",
  "fauna:Sheep": "Animals that need a shepherd, with whom the Bible often compares people.",
  "fauna:Snake":
    "In the wilderness snakes bit the Israelites, and whoever looked at the bronze one of Moses lived.",
  "fauna:Sparrow": "A small bird of little price, and yet, says Jesus, God forgets none of them.",
  "fauna:Stork": "A large white bird that knows, says Jeremiah, when it is time to travel.",
  "fauna:Vulture": "A large bird that feeds on dead animals.",
  "fauna:WildOx": "A strong animal with great horns, which nobody can tame for the plow.",
  "fauna:Wolf": "A wild animal that attacks the flock, and a picture of false teachers.",
  "fauna:Worm": "A maggot or a caterpillar, and a picture of how small someone feels.",

  "flora:Acacia": "A tree of the desert with hard wood, of which the ark of the covenant was made.",
  "flora:Almond": "A tree that blossoms early. Aaron’s staff bore almonds in one night.",
  "flora:Barley":
    "The grain for the bread of the poor. With five loaves of it Jesus fed five thousand.",
  "flora:Bush":
    "A low, woody plant, such as the one that burned before Moses and was not consumed.",
  "flora:Cedar": "A tall, fragrant tree of Lebanon. Solomon built the temple with its wood.",
  "flora:Cypress": "An evergreen tree with dark leaves, whose wood was used in the temple.",
  "flora:Fig":
    "A tree with broad leaves and sweet fruit. To sit under one’s own fig tree was to live in peace.",
  "flora:Frankincense":
    "The sweet-smelling gum of a tree, burned as incense. The wise men brought some to Jesus.",
  "flora:Grape": "The fruit of the vine, eaten fresh or dried, or pressed for wine.",
  "flora:Hyssop": "A small bushy herb, used to sprinkle blood or water on what was to be clean.",
  "flora:Lily": "A flower of the fields, clothed more beautifully, says Jesus, than Solomon.",
  "flora:Mustard":
    "A plant with a tiny seed, to which Jesus compares the kingdom of God, and faith.",
  "flora:Myrrh":
    "The scented gum of a shrub, for perfume and for burial. The wise men brought some to Jesus.",
  "flora:Reed":
    "Tall grass by the water. A bruised one, says Isaiah, God’s servant will not break.",
  "flora:Sycamore": "A large tree with fruit like figs. Zacchaeus climbed one to see Jesus.",
  "flora:Tumbleweed": "A dry plant that the wind rolls away.",
  "flora:Vine":
    "The plant that bears grapes. Jesus calls himself the true vine, and his disciples the branches.",
  "flora:WildGourd": "A poisonous fruit that looked good to eat, until Elisha healed the stew.",

  "keyterm:Adoption":
    "To be taken into a family as a child, as God does with those who believe in Christ.",
  "keyterm:Amen": "“So be it”: the word by which people make a prayer their own.",
  "keyterm:Angel": "A messenger whom God sends to speak, to protect or to serve.",
  "keyterm:Anoint": "To put oil on someone, as was done to kings, to priests and to the sick.",
  "keyterm:Atonement": "What takes away guilt, so that God and people are at peace again.",
  "keyterm:Baptism":
    "A washing with water, as a sign of turning to God and of a new life with Christ.",
  "keyterm:Birthright": "The eldest son’s right to the largest share. Esau sold his for a meal.",
  "keyterm:Blasphemy": "To speak of God with contempt.",
  "keyterm:BurntOffering":
    "An animal that was burned on the altar whole, so that nobody ate of it.",
  "keyterm:Circumcision":
    "The sign of God’s covenant with Abraham, given to every boy of Israel on the eighth day.",
  "keyterm:Confession": "To say openly what one has done wrong, or what one believes.",
  "keyterm:Conscience": "The inner voice that tells right from wrong.",
  "keyterm:Consecration": "To set someone or something apart for God.",
  "keyterm:Covenant":
    "A solemn promise that binds two sides, as God bound himself to Noah, to Abraham and to Israel.",
  "keyterm:Creation": "Heaven and earth and all that God has made.",
  "keyterm:Deacon": "Someone who serves a church. The Greek word means “servant”.",
  "keyterm:Disciple": "Someone who follows a teacher and learns from him, above all from Jesus.",
  "keyterm:EternalLife": "Life with God, which death does not end.",
  "keyterm:Evangelist": "Someone who brings others the good news of Jesus.",
  "keyterm:Expiation":
    "Guilt is taken away and people are made clean. Another word for it is atonement.",
  "keyterm:Fasting": "To go without food for a time, in order to pray or to mourn.",
  "keyterm:FeastOfTabernacles":
    "The autumn harvest feast, when Israel lives in shelters for a week and remembers the wilderness.",
  "keyterm:Fellowship": "What believers share with God and with one another.",
  "keyterm:Firstborn":
    "The first child of a family or the first young of an animal, which belonged to God. Of Christ it means that he stands above all.",
  "keyterm:Firstfruits": "The first of the harvest, which belonged to God.",
  "keyterm:FreewillOffering": "A gift that nobody has to bring, given to God from a willing heart.",
  "keyterm:Glory": "The splendor of God, and the honor that is due to him.",
  "keyterm:Grace": "God’s kindness to people who have not earned it.",
  "keyterm:Hades": "The Greek name for the place of the dead, which the Old Testament calls Sheol.",
  "keyterm:Hallelujah": "Hebrew for “Praise the LORD!”",
  "keyterm:Heaven": "The sky above, and the place where God is.",
  "keyterm:Hell": "The place of punishment for evil, of which Jesus warns.",
  "keyterm:HolyOfHolies":
    "The innermost room of the tabernacle and the temple, where the ark stood.",
  "keyterm:Hope": "To wait for what God has promised, and to count on it.",
  "keyterm:KingdomOfGod":
    "Where God is king: close at hand in Jesus, and complete when he comes again.",
  "keyterm:Life": "God’s gift to all that breathes, and the life with him that Jesus gives.",
  "keyterm:Mercy": "Kindness to someone in need or in the wrong, such as God shows.",
  "keyterm:Minister": "Someone who serves, as the priests do before God.",
  "keyterm:Miracle": "A mighty deed that shows God at work, such as those that Jesus did.",
  "keyterm:Mystery": "God’s plan, long hidden and now made known in Christ.",
  "keyterm:Parable":
    "A short story or comparison that teaches something, such as Jesus often told.",
  "keyterm:Passover": "The feast that remembers the night when God led Israel out of Egypt.",
  "keyterm:Prayer": "To speak with God: to thank him, to ask him, and to be still before him.",
  "keyterm:Prophecy": "What God says through a prophet, of the present or of what is to come.",
  "keyterm:Prophet": "A man or woman through whom God speaks.",
  "keyterm:Providence": "God’s care for all that he has made.",
  "keyterm:Ransom":
    "The price for which a slave or a prisoner goes free. Jesus gave his life as one.",
  "keyterm:Reconciliation": "To make peace where there was enmity, as God does in Christ.",
  "keyterm:Rest": "To stop working and be at peace, as God rested on the seventh day.",
  "keyterm:Revelation": "What God makes known, and nobody could find out alone.",
  "keyterm:Saint":
    "Someone who belongs to God. Paul calls all believers saints, that is, “holy ones”.",
  "keyterm:Salvation": "Rescue from danger, from sin and from death, which God gives.",
  "keyterm:Savior": "Someone who rescues others. So the Bible calls God, and Jesus.",
  "keyterm:Scripture":
    "The holy writings in which God speaks to people. Christians call them the Bible.",
  "keyterm:Seraphim":
    "Beings with six wings, whom Isaiah heard call “Holy, holy, holy” before God’s throne.",
  "keyterm:SonOfGod": "A title of Jesus, who is God’s Son as no one else is.",
  "keyterm:SonOfMan":
    "What Jesus most often calls himself, after the one who comes with the clouds in Daniel’s vision.",
  "keyterm:Tabernacle":
    "The tent in which God lived among Israel on the way through the wilderness.",
  "keyterm:Tribulation": "Great trouble and suffering.",
  "keyterm:Truth": "What is real and can be relied on, as God and his word can.",
  "keyterm:Vows":
    "Promises that people make to God. Better none, says Ecclesiastes, than one that is not kept.",
  "keyterm:Wisdom": "To know how to live well, which begins with the fear of the LORD.",
  "keyterm:Worship": "To honor God, in prayer, in song and with one’s life.",
  "keyterm:Zeal": "To be on fire for something. Zeal for God needs knowledge too, writes Paul.",

  "topic:Abomination": "What God detests, such as idols and false scales.",
  "topic:Anger": "Strong displeasure at a wrong. God is slow to anger, and we should be too.",
  "topic:ArkOfTheCovenant":
    "The chest of wood and gold that held the tablets of the law, Israel’s holiest thing.",
  "topic:Ashes":
    "What remains after a fire. People in grief sat in ashes, or put them on their heads.",
  "topic:BabylonianCaptivity":
    "The years that the people of Judah spent in Babylon, after Jerusalem had been destroyed.",
  "topic:Backsliding": "To turn away from God again. “Return,” he calls through the prophets.",
  "topic:Bag": "A pouch for money, or for what a traveler needs.",
  "topic:Banquet": "A great meal with guests, and a picture of the joy that God prepares.",
  "topic:BaptismOfJesus":
    "John baptized Jesus in the Jordan, and a voice from heaven called him God’s beloved Son.",
  "topic:BaptismOfTheSpirit":
    "To be filled with the Holy Spirit, as the disciples were at Pentecost.",
  "topic:Barrenness":
    "To have no children, though one longs for them, as Sarah, Hannah and Elizabeth did.",
  "topic:Bathe": "To wash oneself. Naaman did so seven times in the Jordan, and was healed.",
  "topic:Beard": "Worn by men in Israel. To have it cut off was a shame.",
  "topic:Beast":
    "An animal. In the visions of Daniel and Revelation beasts stand for cruel powers.",
  "topic:Beauty": "What is good to look at. A psalm longs to see the beauty of the LORD.",
  "topic:Belief": "To hold something to be true, and to trust in it.",
  "topic:Belly": "The stomach, and a picture of greed.",
  "topic:Blindness":
    "To be unable to see, with the eyes or with the heart. Jesus healed a man born blind.",
  "topic:Blot": "To wipe out, like ink from a scroll.",
  "topic:Boast":
    "To speak proudly of oneself. Whoever boasts, writes Paul, should boast in the Lord.",
  "topic:Boat":
    "Most often a small one for fishing. From one Jesus taught, and in one he slept in a storm.",
  "topic:Body":
    "The living person whom one can see and touch. The church is called the body of Christ.",
  "topic:BodyOfChrist":
    "Christ’s own body, and the church, whose members belong together like those of a body.",
  "topic:Boil": "A painful swelling of the skin, such as Job had from head to foot.",
  "topic:Bone": "What holds the body together. Ezekiel saw a valley of dry bones come to life.",
  "topic:BookOfLife": "God’s book, in which the names of those who belong to him are written.",
  "topic:BookOfTheCovenant":
    "The laws that Moses read to Israel at Sinai when God made his covenant with them.",
  "topic:Branch":
    "A part of a tree. The prophets call the promised king a Branch, and Jesus calls his disciples branches of the vine.",
  "topic:Bribe":
    "Money given in secret to bend what is right. It blinds those who see, says the law.",
  "topic:Brother": "A son of the same parents, and anyone who belongs to the same people or faith.",
  "topic:Brothers": "What Christians call one another, as children of one Father.",
  "topic:Burden": "A heavy load, and whatever is hard to bear.",
  "topic:Burial":
    "The dead were wrapped in cloth and laid in a grave or in a cave, as Abraham did with Sarah.",
  "topic:Calvary": "The place where Jesus was crucified, also called Golgotha, “the skull”.",
  "topic:Carpenter": "Someone who works with wood, as Jesus did.",
  "topic:Centurion":
    "A Roman officer over a hundred soldiers. One trusted that Jesus could heal with a word.",
  "topic:Cherubim":
    "Winged beings, who guard the way to the tree of life and stand on the ark of the covenant.",
  "topic:Christ":
    "The Anointed One, the king whom God had promised; in Hebrew he is called Messiah.",
  "topic:Christian":
    "Someone who belongs to Christ. The disciples were first called so at Antioch.",
  "topic:City": "A place where many live, most often behind a wall.",
  "topic:Clothing": "Most people wore a tunic, a belt, a cloak and sandals.",
  "topic:Coal": "Glowing embers, such as the one from the altar that touched Isaiah’s lips.",
  "topic:Coat": "A garment worn over others.",
  "topic:Color": "Israel knew few names for colors. Purple, blue and scarlet were the costly ones.",
  "topic:Compassion": "To feel another’s need, and to help.",
  "topic:Contentment": "To be at peace with what one has.",
  "topic:Corner": "Where two walls, edges or streets meet.",
  "topic:Cornerstone": "The stone that holds a building together, as Christ does his people.",
  "topic:Counsel":
    "Good advice, and whoever gives it: the child whom Isaiah promises is a Wonderful Counselor.",
  "topic:Curse": "To wish or speak evil on someone; the opposite of a blessing.",
  "topic:Dance": "People danced for joy, as Miriam did by the sea and David before the ark.",
  "topic:Darkness": "The night, and a picture of evil, of sorrow and of life without God.",
  "topic:DaughterOfZion": "What the prophets call Jerusalem and its people.",
  "topic:Day": "The time of light, a day and a night together, or a longer time, past or to come.",
  "topic:DayOfTheLord": "The time when God comes to judge and to save.",
  "topic:Dayspring": "The dawn, or the star that rises before it.",
  "topic:Deaf": "Unable to hear, with the ears or with the heart.",
  "topic:Death": "The end of life on earth, which came with sin and which Christ has overcome.",
  "topic:Debt": "What one owes to another. In the Lord’s Prayer it is a picture of guilt.",
  "topic:Deliverance": "Rescue from danger, from enemies or from sin, and whoever brings it.",
  "topic:Demon": "An evil spirit. Jesus drove many of them out.",
  "topic:DemonPossession":
    "To be in the power of an evil spirit, from which Jesus set people free.",
  "topic:Den": "The lair of a wild animal, or a hideout of robbers.",
  "topic:Desert": "Dry, empty land, where few can live.",
  "topic:Desire": "What the heart longs for, good or evil.",
  "topic:Dew": "The drops that a cool night leaves on the grass, a blessing in a dry land.",
  "topic:Discipline":
    "Training that makes people better, though it may hurt for a time. God gives it as a father does.",
  "topic:Disease": "An illness of the body. Jesus healed many who were sick.",
  "topic:Divorce":
    "The end of a marriage. What God has joined together, says Jesus, no one should separate.",
  "topic:Dreams": "What people see in their sleep, and one of the ways in which God spoke to them.",
  "topic:Drunk": "Overcome by too much wine, against which Proverbs and Paul warn.",
  "topic:Dysentery": "An illness of the bowels, of which Paul healed the father of Publius.",
  "topic:Earth": "The dry land, and the whole world in which people live.",
  "topic:Earthquake": "A shaking of the ground. One shook Jerusalem when Jesus died.",
  "topic:East": "Where the sun rises.",
  "topic:ElectLady":
    "The woman, or perhaps the church, to whom the Second Epistle of John is written.",
  "topic:Elements": "What the world is made of.",
  "topic:Epileptic": "Someone who has seizures. Jesus healed a boy who did.",
  "topic:Exhortation": "Words that encourage others and urge them to do what is right.",
  "topic:Faithfulness": "To keep one’s word and stay true, as God does.",
  "topic:Famine": "A time when there is too little to eat. One brought Jacob’s family to Egypt.",
  "topic:Fat": "The best part of an offering, which was burned for God.",
  "topic:Fear": "To be afraid, and also to hold God in deep respect.",
  "topic:Field": "Land for grain or pasture. In one lies the treasure of which Jesus tells.",
  "topic:Fishermen": "Those who live by fishing, as Peter, Andrew, James and John did.",
  "topic:Flesh": "The body, and human life as it is, weak and passing.",
  "topic:Foreigner":
    "Someone who lives among another people. Love them, says the law, for you were foreigners in Egypt.",
  "topic:Fountain": "Water that rises from the ground, and a picture of God, who gives life.",
  "topic:Friends": "What Jesus calls his disciples, for whom he gives his life.",
  "topic:FruitOfTheSpirit":
    "What the Holy Spirit lets grow in people: love, joy, peace and all that Paul names with them.",
  "topic:Fullness":
    "All that something holds: the earth and what is in it, and all that God is, in Christ.",
  "topic:GardenOfEden":
    "The garden that God planted for Adam and Eve, with the tree of life in its middle.",
  "topic:Gates": "The way into a city, where people also met, traded and judged.",
  "topic:Gentleness": "To be mild and patient with others, as Christ is.",
  "topic:Giants": "People of great height, such as Goliath and King Og.",
  "topic:GoodWorks": "The good that we do for others, for which God has made us, as Paul writes.",
  "topic:Governor": "Someone who rules a province for a king or an emperor, as Pilate did.",
  "topic:Gratitude": "To give thanks for what one has received.",
  "topic:Grief": "The pain of a loss. Jesus wept at the grave of his friend Lazarus.",
  "topic:Hair": "Women wore it long, and a Nazirite did not cut his.",
  "topic:Harvest":
    "The gathering of grain, grapes and olives, and a picture of the end of the age.",
  "topic:Harvesting":
    "Barley was cut in spring, then wheat; grapes and olives followed in late summer and autumn.",
  "topic:Hatred": "To wish another harm. Jesus asks us to love even our enemies.",
  "topic:Heal": "To make well. Jesus healed many who were brought to him.",
  "topic:Hebrew":
    "What other peoples called an Israelite, and the language of most of the Old Testament.",
  "topic:Heir":
    "Someone who will receive an inheritance. God’s children are his heirs, writes Paul.",
  "topic:Highway": "A raised road. Isaiah sees one in the desert, on which God’s people come home.",
  "topic:Honor": "Respect, which is due to God, to parents, and to everyone.",
  "topic:Hospitality": "To welcome guests and strangers.",
  "topic:HouseOfGod": "The tabernacle or the temple, where Israel came before God.",
  "topic:Hypocrisy": "To seem better than one is, above all in matters of faith.",
  "topic:Idols": "Images and gods that people worship in place of God.",
  "topic:ImageOfGod": "What every human being is, man and woman: made to be like God.",
  "topic:Inheritance":
    "What parents leave to their children, and what God keeps ready for his own.",
  "topic:Jewelry": "Rings, bracelets and necklaces, worn at feasts and given to a bride.",
  "topic:Joy": "The gladness that God gives, even in hard times.",
  "topic:Kindness": "To be good to others, as God is to us.",
  "topic:Kiss": "A greeting, and a sign of love. With one Judas betrayed Jesus.",
  "topic:Knowledge":
    "What one has learned and understood. It begins with the fear of the LORD, says Proverbs.",
  "topic:LambOfGod": "What John the Baptist calls Jesus, who takes away the sin of the world.",
  "topic:Land": "The ground from which people live, and the country that God promised to Abraham.",
  "topic:LastDays": "The last time of this world, which, says Peter at Pentecost, has begun.",
  "topic:Liberty": "To be free, and no longer a slave or a prisoner.",
  "topic:Lie": "What someone says though he knows that it is not true.",
  "topic:Lightning": "The fire of a storm, sudden and bright.",
  "topic:Magi": "Wise men from the east, who followed a star to find the newborn king.",
  "topic:Market": "The open place of a town, where people bought, sold and met.",
  "topic:Master": "Someone whom others serve or follow.",
  "topic:Memorial": "Something that helps to remember, such as the twelve stones from the Jordan.",
  "topic:Merchant":
    "Someone who buys and sells. One in a parable of Jesus gives all that he has for a pearl.",
  "topic:Messenger": "Someone who brings a message. God’s messengers are prophets and angels.",
  "topic:Mind": "How someone thinks, understands and decides.",
  "topic:Money": "What people pay with. No one can serve both God and money, says Jesus.",
  "topic:Months": "They began with the new moon. The first was the month of Passover.",
  "topic:Moon": "The light of the night, by which Israel counted its months.",
  "topic:Mount": "A mountain or a high hill, often a place to pray.",
  "topic:Mourning": "How people show their grief: with tears, torn clothes and ashes.",
  "topic:Music": "Songs and instruments, at feasts, in the temple, and wherever people praise God.",
  "topic:Nations": "The peoples of the earth, to all of whom the good news is sent.",
  "topic:Nazirite":
    "Someone who vowed to live for God in a special way, without wine and with uncut hair.",
  "topic:Neighbor":
    "Whoever is near us and needs us, as Jesus tells in the story of the good Samaritan.",
  "topic:New":
    "What was not there before, such as the new heart and the new earth that God promises.",
  "topic:NewCommandment": "“Love one another,” says Jesus to his disciples, as he has loved them.",
  "topic:NewCovenant":
    "God’s promise through Jeremiah, fulfilled in Christ: his law in our hearts, and our sins forgiven.",
  "topic:NewCreation": "What God makes of whoever is in Christ.",
  "topic:NewJerusalem":
    "The city in which God lives with his people, as John sees it at the end of Revelation.",
  "topic:Night": "The time from dusk to dawn.",
  "topic:Oath":
    "A solemn promise that calls on God as witness. A simple “yes” should do, says Jesus.",
  "topic:Obedience": "To listen to God and do what he says.",
  "topic:Offend": "To do wrong, or to lead someone else into it.",
  "topic:OldAndNewMan": "What someone was without Christ, and becomes with him.",
  "topic:OnlyBegotten": "What the Gospel of John calls Jesus, who is God’s Son as no one else is.",
  "topic:Orphan": "A child who has lost father or mother, and whom God protects.",
  "topic:Outcast": "Someone driven away, whom God takes in.",
  "topic:Overseer": "Someone who leads a church and cares for it, in other Bibles a bishop.",
  "topic:Palace": "The house of a king. Solomon built his in thirteen years.",
  "topic:Paralyzed": "Unable to move. Four men let a paralyzed man down through a roof to Jesus.",
  "topic:Pastor": "A shepherd: someone who cares for a church as for a flock.",
  "topic:Patience": "To bear with others, and to wait without giving up.",
  "topic:Peace": "More than the end of war: to be whole and safe, with God and with one another.",
  "topic:Penny": "A small copper coin, for which two sparrows were sold.",
  "topic:PeopleOfTheLand": "The common people of Judah, and after the exile also their neighbors.",
  "topic:Perdition": "An old word for being lost for ever.",
  "topic:Perfume": "Scented oil. A woman poured a whole jar of it on Jesus, days before his death.",
  "topic:Perseverance": "To keep going in faith, as a runner does until the finish.",
  "topic:Pinnacle": "The highest point of the temple, where the devil led Jesus.",
  "topic:Pit": "A deep hole, and a picture of the grave.",
  "topic:Plague": "An illness that strikes many, or another great disaster.",
  "topic:PlaguesUponEgypt": "The ten blows that struck Egypt until Pharaoh let Israel go.",
  "topic:Porch": "A covered hall with pillars at a temple or a palace.",
  "topic:Power": "The strength to act, which God has, and which he gives to the weak.",
  "topic:Praetorium": "The Roman governor’s headquarters, where Pilate questioned Jesus.",
  "topic:Praise": "To tell how great and good God is.",
  "topic:Pride": "To think highly of oneself and little of others. It goes before a fall.",
  "topic:PrincipalitiesAndPowers": "Unseen powers, good or evil, over all of which Christ stands.",
  "topic:Promise": "A word on which one can rely, above all God’s.",
  "topic:Proselyte": "Someone of another people who joins the faith of Israel.",
  "topic:Punishment": "What follows a wrong, by the word of a judge or of God.",
  "topic:Queen": "A woman who rules, or the wife or mother of a king.",
  "topic:Rabbi": "A word for a teacher, by which many spoke to Jesus.",
  "topic:Rephaim": "A people of giants before Israel’s time. King Og was the last of them.",
  "topic:Riches": "Money and goods in plenty. Do not set your heart on them, says a psalm.",
  "topic:RightHand": "The hand of strength, and the place of honor, where Christ sits beside God.",
  "topic:Righteousness": "To be right with God, and to do what is right.",
  "topic:Sabachthani": "Aramaic for “have You forsaken Me?”, which Jesus cried on the cross.",
  "topic:Sailors": "Those who work on a ship. Jonah’s rowed hard to save him.",
  "topic:Sanctuary": "A holy place, where God is near.",
  "topic:Servant":
    "Someone who works for another. Whoever wants to be great, says Jesus, must be a servant.",
  "topic:Shepherd":
    "Someone who leads and guards sheep, as young David did. “The LORD is my shepherd,” says his psalm.",
  "topic:Sign": "Something that points beyond itself, such as a miracle of Jesus.",
  "topic:Sin": "What people do against God and against one another.",
  "topic:Singer": "Someone who sings for others, above all the Levites in the temple.",
  "topic:Sleep":
    "The rest of the night, and a picture of death, from which God will wake his people.",
  "topic:Snare": "A trap for birds and animals, and a picture of what catches people unawares.",
  "topic:Soldier": "A man who serves in an army.",
  "topic:Spirit":
    "What lives and cannot be seen: God’s Spirit, the spirit within a person, and spirits good or evil.",
  "topic:SpiritualGifts": "What the Holy Spirit gives to each believer, for the good of all.",
  "topic:Steel": "In older Bibles the metal of a strong bow. It was really bronze.",
  "topic:StumblingBlock": "What makes others fall, or leads them into wrong.",
  "topic:Suffering":
    "Pain and distress. It will not compare, writes Paul, with the glory that is to come.",
  "topic:Sun": "The greater of the two lights that God made, which rules the day.",
  "topic:SwaddlingClothes": "The strips of cloth in which Mary wrapped the newborn Jesus.",
  "topic:Tax": "Money that people owe to a ruler. Give to Caesar what is Caesar’s, says Jesus.",
  "topic:TaxCollector":
    "Someone who took in taxes for Rome, and often more than was due. Matthew was one.",
  "topic:Teacher": "Someone from whom others learn, as many did from Jesus.",
  "topic:TheFlood": "The water that covered the earth in Noah’s day.",
  "topic:TheHeavenlies": "The unseen world, where Christ reigns above every power.",
  "topic:ThePoor":
    "Those who have little, and those who know how much they need God. He cares for them.",
  "topic:Tradition":
    "What one generation hands on to the next. It must not replace God’s command, says Jesus.",
  "topic:TreeOfLife": "The tree in the middle of Eden, which John sees again in the new Jerusalem.",
  "topic:Tribe": "All the families that come from one forefather, such as a son of Jacob.",
  "topic:Uncircumcision":
    "To be without the sign of God’s covenant with Abraham, as the other peoples are.",
  "topic:UnleavenedBread":
    "Flat bread without leaven, such as Israel ate on the night when it left Egypt.",
  "topic:UpperRoom":
    "A room on the upper floor. In one Jesus ate the Last Supper with his disciples.",
  "topic:Virgin": "A woman who has never been with a man. Mary was a virgin when she bore Jesus.",
  "topic:Vision": "What God lets a person see, awake or by night, that others do not see.",
  "topic:Wages": "What a worker earns. The law has it paid on the same day.",
  "topic:Watchman": "Someone who keeps watch on a wall or a tower, and warns the town.",
  "topic:Water": "What all that lives needs, and a picture of the life that God gives.",
  "topic:Wealth":
    "Money and goods in plenty. Where your treasure is, says Jesus, there your heart will be also.",
  "topic:Well":
    "A deep hole dug for water, where people met. At one Jesus spoke with a woman of Samaria.",
  "topic:Whirlwind": "A violent storm, such as the one in which Elijah went up to heaven.",
  "topic:Widow":
    "A woman whose husband has died. The law and the prophets ask for justice for her.",
  "topic:Wilderness": "Dry land where few can live. Israel wandered in it for forty years.",
  "topic:WillOfGod": "What God wants.",
  "topic:Witness":
    "Someone who says in court what he has seen. The apostles were witnesses of Jesus.",
  "topic:Woe": "A cry of grief, or of warning to those who do wrong.",
  "topic:Work":
    "What people do for a living, and what God does. The first man was to tend a garden.",
  "group:Cushites":
    "The people of Cush, south of Egypt. One of them pulled Jeremiah out of the cistern.",
  "group:Ishmaelites": "The descendants of Ishmael. Traders among them took Joseph to Egypt.",
  "group:Kenites": "A people of the desert. Jael, who killed Sisera, lived among them.",
  "group:Korahites":
    "Levites of Korah’s line, who kept the temple’s gates and sang. Eleven psalms bear their name.",
  "group:Perizzites": "One of the peoples who lived in Canaan before Israel came.",
};
