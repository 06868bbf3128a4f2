"""What each level is about: written by hand, so that a player remembers it. build.py draws up the rest."""

# What belongs together. A level takes what the player knows of its theme, and fills up with other toys.
THEMES = {
    "fruit": "apple, pear, banana, strawberry, watermelon, pineapple, cherries, avocado, pumpkin",
    "sweets": "doughnut, ice cream, cupcake, lollipop, croissant, honey jar, strawberry, cherries",
    "picnic": "burger, cheese, watermelon, apple, banana, croissant, lollipop, bee, beach ball, mushroom, guitar, umbrella, avocado",
    "breakfast": "fried egg, toaster, mug, milk carton, honey jar, croissant, banana, teapot, cheese, cow",
    "kitchen": "cooking pot, rolling pin, teapot, mug, toaster, milk carton, honey jar, carrot, cheese, pizza, fried egg, avocado",
    "party": "gift, cupcake, balloon dog, star, ice cream, lollipop, hot-air balloon, drum, trumpet, crown, teddy bear, beach ball",
    "toys": "teddy bear, brick, dice, spinning top, robot, stacking rings, balloon dog, beach ball, car, gift, duck",
    "farm": "pig, cow, duck, rabbit, cat, tractor, carrot, pumpkin, sunflower, milk carton, bee, apple, rain boot",
    "garden": "tulip, sunflower, cactus, mushroom, watering can, birdhouse, snail, bee, hedgehog, frog, carrot, strawberry",
    "pond": "duck, frog, turtle, snail, rain boot, umbrella, sailing boat, clownfish, watering can",
    "forest": "mushroom, acorn, hedgehog, snail, rabbit, birdhouse, bee, frog, strawberry, moon, rain boot",
    "zoo": "pig, frog, cat, rabbit, penguin, elephant, cow, turtle, duck, bee, hedgehog, snail, whale, crab, octopus",
    "sea": "octopus, clownfish, whale, crab, starfish, anchor, lifebuoy, lighthouse, sailing boat, penguin, turtle",
    "beach": "beach ball, starfish, crab, sunglasses, ice cream, lifebuoy, umbrella, watermelon, sailing boat, pineapple",
    "road": "car, bus, tractor, locomotive, skateboard, key, trainer, spanner, paint bucket",
    "travel": "aeroplane, bus, locomotive, hot-air balloon, sailing boat, helicopter, handbag, sunglasses, umbrella, lighthouse, key",
    "workshop": "hammer, spanner, paint bucket, paintbrush, magnet, key, brick, robot, birdhouse, car",
    "music": "drum, guitar, trumpet, maraca, bell, xylophone, star, trophy, balloon dog",
    "circus": "elephant, spinning top, drum, trumpet, balloon dog, star, beach ball, lollipop, crown, hot-air balloon, bowling pin, stacking rings",
    "winter": "bobble hat, sock, penguin, mug, gift, bell, star, rain boot, skateboard, rabbit, croissant, moon",
    "sport": "football, basketball, tennis ball, bowling pin, boxing glove, dumbbell, trophy, skateboard, trainer",
    "clothes": "trainer, sock, bobble hat, rain boot, sunglasses, crown, handbag, umbrella, boxing glove",
    "space": "rocket, moon, alien, flying saucer, ringed planet, astronaut, star, robot, magnet",
    # Of one shape or one colour: here it takes a second look.
    "round": "apple, beach ball, football, basketball, tennis ball, pumpkin, acorn, doughnut, lifebuoy, hot-air balloon, lollipop, ringed planet",
    "long": "carrot, bowling pin, guitar, paintbrush, spanner, key, rolling pin, maraca, lighthouse, rocket, banana, lollipop, tulip",
    "yellow": "banana, cheese, star, duck, bus, sunflower, bell, honey jar, rain boot, key, trumpet, crown, moon",
    "red": "apple, strawberry, watermelon, mushroom, brick, drum, mug, trainer, boxing glove, magnet, hammer, crab, cherries, locomotive",
    "blue": "gift, penguin, whale, sailing boat, watering can, xylophone, dumbbell, anchor, spanner, bobble hat, lollipop, balloon dog",
    "green": "pear, avocado, frog, cactus, tractor, turtle, paint bucket, car, umbrella, octopus, alien, sock, tennis ball, flying saucer",
}

# Levels from the second on: what it is like, its theme, a name for us, and what is new. The new toy is wanted at once.
#   easy    few kinds, and most of them wanted       rush    few kinds in big numbers, and a short clock
#   plain   the usual mix                            market  many kinds, few of each: the row fills up
#   search  one or two kinds, deep in the heap       test    the hard one at the end of ten
LEVELS = """
easy   | sweets    | Dessert            | ice cream, star
easy   | toys      | Bath time          | duck, gift
easy   | toys      | First car          | car
plain  | garden    | Toadstools         | mushroom
easy   | fruit     | Banana split       | banana
plain  | toys      | Bear hug           | teddy bear
plain  | garden    | Prickly friends    | cactus
rush   | party     | Beach ball         | beach ball
test   | party     | Birthday           | cupcake
easy   | fruit     | Fruit basket       | strawberry
plain  | sweets    | Sweet shop         | lollipop
rush   | toys      | Building site      | brick
plain  | garden    | Snail mail         | snail
plain  | picnic    | Picnic             | watermelon
easy   | round     | Kick-off           | football
search | toys      | Needle in a toybox | spinning top
plain  | farm      | Piglets            | pig
market | party     | Balloon dogs       | balloon dog
test   | picnic    | Burger stand       | burger
easy   | farm      | Milking time       | cow
plain  | farm      | Carrot patch       | carrot
rush   | breakfast | Sunny side up      | fried egg
plain  | garden    | Tulip field        | tulip
market | breakfast | Tea for two        | teapot
easy   | pond      | Frog pond          | frog
plain  | farm      | Tractor day        | tractor
search | garden    | Busy bee           | bee
plain  | breakfast | Milk round         | milk carton
test   | farm      | Harvest            | pumpkin
easy   | beach     | Low tide           | starfish
rush   | beach     | Man overboard      | lifebuoy
plain  | sea       | Eight arms         | octopus
plain  | beach     | Sunshine           | sunglasses
market | sea       | Regatta            | sailing boat
easy   | fruit     | Pineapple island   | pineapple
search | sea       | Lost fish          | clownfish
plain  | sea       | Lighthouse         | lighthouse
rush   | sea       | Whale watching     | whale
test   | sea       | Crab rock          | crab
easy   | road      | Bus stop           | bus
plain  | workshop  | Hammer and nails   | hammer
plain  | road      | Railway            | locomotive
rush   | workshop  | Paint shop         | paint bucket
market | travel    | Airport            | aeroplane
easy   | travel    | Up and away        | hot-air balloon
plain  | workshop  | Tighten up         | spanner
search | road      | Skate park         | skateboard
plain  | travel    | Rescue flight      | helicopter
test   | green     | Green day          | umbrella
easy   | music     | Drummers           | drum
plain  | music     | Campfire songs     | guitar
rush   | music     | Carnival           | maraca
plain  | zoo       | Elephants          | elephant
market | music     | Brass band         | trumpet
easy   | toys      | Game night         | dice
plain  | music     | School bell        | bell
search | toys      | Robot hunt         | robot
plain  | music     | Concert            | xylophone
test   | circus    | Big top            | stacking rings
easy   | winter    | First snow         | bobble hat
plain  | breakfast | Hot chocolate      | mug
rush   | winter    | South pole         | penguin
plain  | clothes   | Laundry day        | sock
market | clothes   | Puddles            | rain boot
easy   | breakfast | Honey moon         | honey jar
plain  | breakfast | Bakery             | croissant
search | kitchen   | Mouse wanted       | cheese
plain  | breakfast | Toast              | toaster
test   | yellow    | Gold rush          | sunflower
easy   | sport     | Slam dunk          | basketball
plain  | sport     | Match point        | tennis ball
rush   | sport     | Strike             | bowling pin
plain  | sport     | Gym                | dumbbell
market | sport     | Ring free          | boxing glove
easy   | clothes   | Running shoes      | trainer
plain  | travel    | City trip          | handbag
search | clothes   | Lost crown         | crown
plain  | workshop  | Key maker          | key
test   | red       | Red alert          | magnet
easy   | forest    | Hedgehogs          | hedgehog
plain  | forest    | Autumn             | acorn
rush   | zoo       | Rabbit race        | rabbit
plain  | pond      | Slow and steady    | turtle
market | zoo       | Zoo                | cat
easy   | garden    | Nest box           | birdhouse
plain  | garden    | Gardener           | watering can
search | kitchen   | Last slice         | pizza
plain  | kitchen   | Soup               | cooking pot
test   | blue      | Deep blue          | anchor
easy   | space     | Lift-off           | rocket
plain  | space     | Full moon          | moon
rush   | space     | Little green men   | alien
plain  | long      | Long things        | paintbrush
market | kitchen   | Bake-off           | rolling pin
easy   | fruit     | Cherry tree        | cherries
search | space     | Unidentified       | flying saucer
plain  | space     | Rings of Saturn    | ringed planet, astronaut
market | fruit     | Green grocer       | avocado
test   | sport     | Champions          | trophy
"""
