import type { SceneTable } from "./types";

/** The life of Jesus, from the promise of John’s birth to the last words of the risen Christ. */
export const GOSPELS: SceneTable = {
  "Mary Is Pledged to Joseph": ["Nazareth", "Mary (mother of Jesus), Joseph.2 (Mary’s husband)"],
  "John’s Birth Is Foretold": ["Jerusalem", "Zechariah (father of John), Gabriel"],
  "An Angel Speaks to Joseph in a Dream": [
    "near Nazareth",
    "Joseph.2 (Mary’s husband), Mary (mother of Jesus)",
  ],
  "The Annunciation": ["Nazareth", "Mary (mother of Jesus), Gabriel"],
  "Mary Visits Elizabeth": ["Judea", "Mary (mother of Jesus), Elizabeth"],
  "Birth of John the Baptist": ["Judea", "JohnTheBaptist, Elizabeth, Zechariah (father of John)"],
  "Wise Men Visit Herod": ["Jerusalem", "HerodTheGreat"],
  "Wise Men Visit Jesus": ["Bethlehem", "Jesus, Mary (mother of Jesus)"],
  "Joseph and Mary Flee to Egypt": [
    "Egypt",
    "Joseph.2 (Mary’s husband), Mary (mother of Jesus), Jesus",
    "Bethlehem",
  ],
  "Herod Kills the Boys of Bethlehem": ["Bethlehem", "HerodTheGreat", "Jerusalem"],
  "Joseph and Mary Return from Egypt": [
    "Egypt",
    "Joseph.2 (Mary’s husband), Mary (mother of Jesus), Jesus",
    "Galilee",
  ],
  "Joseph and Mary Return to Nazareth": [
    "Nazareth",
    "Joseph.2 (Mary’s husband), Mary (mother of Jesus), Jesus",
  ],
  "Birth of Jesus": ["Bethlehem", "Jesus, Mary (mother of Jesus), Joseph.2 (Mary’s husband)"],
  "Jesus Is Presented in the Temple": [
    "Jerusalem",
    "Jesus, Mary (mother of Jesus), Joseph.2 (Mary’s husband), Simeon.2 (in the temple), Anna",
  ],
  "Childhood of Jesus": ["Nazareth", "Jesus, Mary (mother of Jesus), Joseph.2 (Mary’s husband)"],
  "Jesus as a Child in the Temple": [
    "Jerusalem",
    "Jesus, Mary (mother of Jesus), Joseph.2 (Mary’s husband)",
  ],
  "Jesus Growing Up": ["Nazareth", "Jesus, Mary (mother of Jesus), Joseph.2 (Mary’s husband)"],
  "John the Baptist Begins to Preach": ["Jordan", "JohnTheBaptist"],
  "John Baptizes Jesus": ["Jordan", "Jesus, JohnTheBaptist"],
  "Temptations of Jesus": ["near Jordan", "Jesus, Satan"],
  "Jesus Leaves Judea toward Galilee": ["Galilee", "Jesus", "Judea, Samaria"],
  "Jesus Visits Galilee": ["Cana", "Jesus"],
  "Jesus in Capernaum": ["Capernaum", "Jesus"],
  "Fishers of Men": [
    "SeaOfGalilee",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, Zebedee",
  ],
  "Peter’s Mother-in-law and Others Healed": [
    "Capernaum",
    "Jesus, SimonPeter, MotherOfTheWifeOfSimon, Andrew, James (son of Zebedee), JohnTheApostle",
  ],
  "A Man Is Set Free in the Synagogue": [
    "Capernaum",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle",
  ],
  "Jesus Rejected at Nazareth": ["Nazareth", "Jesus"],
  "John’s Witness": ["Bethany.2", "JohnTheBaptist, Jesus"],
  "The First Disciples": [
    "Bethany.2",
    "Jesus, Andrew, SimonPeter, PhilipTheApostle, Nathanael, JohnTheBaptist",
  ],
  "Water to Wine": [
    "Cana",
    "Jesus, Mary (mother of Jesus), Andrew, SimonPeter, PhilipTheApostle, Nathanael",
  ],
  "A Visit to Capernaum": [
    "Capernaum",
    "Jesus, Mary (mother of Jesus), James.2 (brother of Jesus), Joses (brother of Jesus), Simon.2 (brother of Jesus), Jude (brother of Jesus), Andrew, SimonPeter, PhilipTheApostle, Nathanael",
  ],
  "The First Cleansing of the Temple": ["Jerusalem", "Jesus"],
  "Jesus and Nicodemus": ["Jerusalem", "Jesus, Nicodemus"],
  "John the Baptist at Aenon": ["Aenon", "JohnTheBaptist"],
  "The Samaritan Woman": ["Sychar", "Jesus"],
  "Jesus’ First Tour of Galilee": [
    "Galilee",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle",
  ],
  "Sermon on the Mount": [
    "near Capernaum",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "Healing the Leper": ["Galilee", "Jesus"],
  "The Centurion’s Servant Is Healed": ["Capernaum", "Jesus"],
  "Parables by the Sea and the Storm Stilled": [
    "SeaOfGalilee",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "The Possessed Men of the Gadarenes": [
    "SeaOfGalilee",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "Jesus Calls Matthew": ["near Capernaum", "Jesus, Matthew"],
  "A Question about Fasting": ["near Capernaum", "Jesus"],
  "Parable of the Wineskins": ["near Capernaum", "Jesus"],
  "Jairus’ Daughter Is Raised": [
    "near Capernaum",
    "Jesus, Jairus, SimonPeter, James (son of Zebedee), JohnTheApostle",
  ],
  "The Twelve Apostles Chosen": [
    "near Capernaum",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "Jesus Speaks about John the Baptist": ["Galilee", "Jesus"],
  "Woe to Chorazin and Bethsaida": ["Galilee", "Jesus"],
  "Picking Grain on the Sabbath": [
    "Galilee",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "Healing a Withered Hand": ["near Capernaum", "Jesus"],
  "A Blind and Mute Man Is Healed": [
    "near Capernaum",
    "Jesus, Mary (mother of Jesus), James.2 (brother of Jesus), Joses (brother of Jesus), Simon.2 (brother of Jesus), Jude (brother of Jesus), SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "Healing of the Paralyzed Man": ["Capernaum", "Jesus"],
  "Jesus Heals the Crowds": [
    "SeaOfGalilee",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "A Widow’s Son Is Raised": [
    "Nain",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "A Sinful Woman Anoints Jesus": ["Galilee", "Jesus, SimonThePharisee"],
  "Jesus’ Second Tour of Galilee": [
    "Galilee",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot, MaryMagdalene, Joanna, Susanna",
  ],
  "Healing at the Pool of Bethesda": ["Bethesda", "Jesus", "Jerusalem"],
  "Jesus’ Third Tour of Galilee": [
    "Galilee",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "Jesus Is Rejected at Nazareth Again": [
    "Nazareth",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "Jesus Walks on Water": [
    "SeaOfGalilee",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "Healing in Gennesaret": [
    "Gennesaret",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "Feeding of the Five Thousand": [
    "near Bethsaida",
    "Jesus, SimonPeter, PhilipTheApostle, Andrew, James (son of Zebedee), JohnTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "Bread of Life Sermon": [
    "Capernaum",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "Peter’s Confession": [
    "near CaesareaPhilippi",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "The Transfiguration": [
    "near CaesareaPhilippi",
    "Jesus, SimonPeter, James (son of Zebedee), JohnTheApostle, Moses, Elijah",
  ],
  "A Boy Is Healed": [
    "near CaesareaPhilippi",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "Jesus with Martha and Mary": ["Bethany", "Jesus, Martha, MaryOfBethany"],
  "A Man Born Blind Sees": [
    "Jerusalem",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
    "Siloam",
  ],
  "The Triumphal Entry": [
    "Jerusalem",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
    "MountOfOlives",
  ],
  "Jesus Anointed at Bethany": [
    "Bethany",
    "Jesus, MaryOfBethany, Martha, LazarusOfBethany, SimonTheLeper, JudasIscariot, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes",
  ],
  "The Last Supper": [
    "Jerusalem",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  Gethsemane: [
    "Gethsemane",
    "Jesus, JudasIscariot, SimonPeter, James (son of Zebedee), JohnTheApostle, Malchus, Andrew, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes",
    "MountOfOlives, Jerusalem",
  ],
  "Peter Denies Jesus": ["Jerusalem", "SimonPeter, Jesus, Annas, Caiaphas"],
  "Jesus before the Council": ["Jerusalem", "Jesus, Caiaphas, Annas, SimonPeter"],
  "The Crucifixion": [
    "Golgotha",
    "Jesus, Mary (mother of Jesus), JohnTheApostle, MaryMagdalene, Mary.2 (mother of James), Salome, MotherOfZebedeesChildren, SimonOfCyrene",
    "Jerusalem",
  ],
  "The Burial of Jesus": [
    "near Golgotha",
    "Jesus, Joseph.3 (of Arimathea), Nicodemus, MaryMagdalene, Mary.2 (mother of James)",
    "Jerusalem",
  ],
  "The Resurrection": [
    "near Golgotha",
    "Jesus, MaryMagdalene, Mary.2 (mother of James), Salome, Joanna, SimonPeter, JohnTheApostle",
    "Jerusalem",
  ],
  "The Great Commission": [
    "Galilee",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes",
  ],
  "Ten Men Healed of Leprosy": ["near Samaria", "Jesus", "Galilee"],
  "Jesus Blesses the Children": [
    "near Jordan",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
    "Judea",
  ],
  "The Rich Young Man": [
    "near Jordan",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
    "Judea",
  ],
  "Bartimaeus Sees": [
    "near Jericho",
    "Jesus, Bartimaeus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "The Temple Courts Cleared": [
    "Jerusalem",
    "Jesus, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Thomas, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "Zacchaeus Meets Jesus": ["Jericho", "Jesus, Zacchaeus"],
  "Jesus before Pilate": [
    "TheStonePavement",
    "Jesus, PontiusPilate, Barabbas, HerodAntipas",
    "Jerusalem",
  ],
  "The Road to Emmaus": ["Emmaus", "Jesus, Cleopas"],
  "Jesus Appears to the Disciples": [
    "Jerusalem",
    "Jesus, Thomas, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, Cleopas",
  ],
  "Lazarus Is Raised": [
    "Bethany",
    "Jesus, LazarusOfBethany, Martha, MaryOfBethany, Thomas, SimonPeter, Andrew, James (son of Zebedee), JohnTheApostle, PhilipTheApostle, Bartholomew, Matthew, James.3 (son of Alphaeus), Thaddaeus, SimonZelotes, JudasIscariot",
  ],
  "Breakfast by the Sea": [
    "SeaOfGalilee",
    "Jesus, SimonPeter, JohnTheApostle, James (son of Zebedee), Thomas, Nathanael",
  ],
};
