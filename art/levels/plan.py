"""The handwritten plan of all levels, so that each is memorable. build.py picks the remaining toys."""

# Toys by theme. A level uses the toys of its theme that are already unlocked, and fills up with others.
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
    "rain": "umbrella, rain boot, frog, snail, watering can, mushroom, turtle, sock, teapot, tulip, bobble hat, bee",
    "night": "moon, star, teddy bear, milk carton, bobble hat, mug, cat, sock, hedgehog, honey jar, ringed planet, bell, key",
    "camping": "guitar, hammer, mug, trainer, mushroom, acorn, fried egg, moon, hedgehog, umbrella, cheese, handbag, key",
    "stall": "banana, pumpkin, carrot, cheese, honey jar, cherries, watermelon, sunflower, tulip, handbag, croissant, avocado, pineapple",
    "school": "apple, dice, bell, xylophone, paintbrush, trainer, football, brick, robot, magnet, milk carton, key, bus",
    "treasure": "crown, key, trophy, star, anchor, gift, bell, moon, sailing boat, magnet, trumpet, octopus",
    "sky": "helicopter, aeroplane, hot-air balloon, rocket, flying saucer, bee, moon, star, umbrella, balloon dog, ringed planet",
    "pets": "cat, rabbit, turtle, clownfish, duck, carrot, sock, tennis ball, birdhouse, milk carton, hedgehog",
    "moving": "teapot, umbrella, toaster, cooking pot, paint bucket, key, teddy bear, hammer, mug, gift, handbag, guitar",
    "fair": "lollipop, hot-air balloon, doughnut, teddy bear, duck, bowling pin, star, drum, cupcake, beach ball, basketball, ice cream",
    "lunch": "burger, pizza, cheese, avocado, fried egg, watermelon, carrot, milk carton, mug, pineapple, croissant",
    "space": "rocket, moon, alien, flying saucer, ringed planet, astronaut, star, robot, magnet",
    # Toys of one shape or colour, which are harder to tell apart.
    "round": "apple, beach ball, football, basketball, tennis ball, pumpkin, acorn, doughnut, lifebuoy, hot-air balloon, lollipop, ringed planet",
    "long": "carrot, bowling pin, guitar, paintbrush, spanner, key, rolling pin, maraca, lighthouse, rocket, banana, lollipop, tulip",
    "yellow": "banana, cheese, star, duck, bus, sunflower, bell, honey jar, rain boot, key, trumpet, crown, moon",
    "red": "apple, strawberry, watermelon, mushroom, brick, drum, mug, trainer, boxing glove, magnet, hammer, crab, cherries, locomotive",
    "blue": "gift, penguin, whale, sailing boat, watering can, xylophone, dumbbell, anchor, spanner, bobble hat, lollipop, balloon dog",
    "green": "pear, avocado, frog, cactus, tractor, turtle, paint bucket, car, umbrella, octopus, alien, sock, tennis ball, flying saucer",
    "white": "rabbit, cow, teapot, milk carton, football, dice, lifebuoy, lighthouse, rocket, birdhouse, astronaut, fried egg, beach ball, bowling pin",
    "orange": "carrot, pumpkin, cat, helicopter, guitar, basketball, cooking pot, clownfish, ringed planet, paintbrush",
    "boxes": "gift, brick, dice, car, bus, locomotive, tractor, birdhouse, milk carton, toaster, handbag, robot",
    "spikes": "pineapple, star, hedgehog, starfish, crown, sunflower, cactus, crab, tulip, octopus",
}

# Levels from the second on (played.md shows their numbers): type, theme, a name for this file, and toys that are always wanted: new ones at first, later those that match the name.
#   easy    few kinds, most of them wanted           rush    few kinds in large numbers, and little time
#   plain   the usual mix                            market  many kinds, few of each: the row fills up
#   search  one or two kinds, deep in the heap       test    the hard level at the end of ten
LEVELS = """
easy   | sweets    | Dessert            | ice cream, star
easy   | toys      | Bath time          | duck
easy   | road      | First car          | gift, car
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
market | party     | Balloons           | hot-air balloon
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
easy   | circus    | Balloon dogs       | balloon dog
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
easy   | stall     | Market morning
plain  | farm      | Early birds
rush   | fruit     | Juice bar
plain  | kitchen   | Family recipe
market | stall     | Bargain hunters
easy   | lunch     | Lunch break
plain  | garden    | Flower bed
search | farm      | The lost cat       | cat
plain  | picnic    | Under the apple tree
test   | orange    | Orange harvest     | carrot
easy   | rain      | First drops        | umbrella
plain  | pond      | Frog concert       | frog
search | rain      | Lost umbrella      | umbrella
plain  | clothes   | Wet feet
rush   | rain      | Cloudburst         | rain boot
easy   | breakfast | Tea by the window  | teapot
market | toys      | Rainy afternoon
easy   | toys      | Building blocks    | brick
plain  | rain      | Rainbow
test   | boxes     | All in boxes
easy   | school    | First day of school
plain  | school    | Art lesson         | paintbrush
rush   | sport     | Sports lesson
plain  | music     | School orchestra
market | school    | Satchels
easy   | lunch     | Long break
plain  | workshop  | Woodwork
search | school    | Who has the key?   | key
plain  | road      | School bus         | bus
test   | music     | School party
easy   | camping   | Pitch the tent
plain  | forest    | Into the woods
search | camping   | One trainer        | trainer
plain  | camping   | Campfire           | guitar
rush   | forest    | Squirrels          | acorn
easy   | picnic    | Sausages
market | camping   | Rucksack
easy   | pond      | Stepping stones    | turtle
plain  | night     | Sounds of the night
test   | forest    | Lost in the woods
easy   | fair      | Merry-go-round
plain  | fair      | Tombola
rush   | sweets    | Candyfloss
plain  | circus    | Clowns
market | fair      | Fairground
easy   | party     | Confetti
plain  | fair      | Shooting gallery   | duck
search | fair      | Lost balloon       | hot-air balloon
plain  | circus    | Tightrope
test   | round     | Big wheel
easy   | pets      | Puppy school
plain  | pets      | Feeding time
search | pets      | Runaway rabbit     | rabbit
plain  | zoo       | Petting zoo
rush   | zoo       | Stampede
easy   | pets      | Cat nap            | cat
market | zoo       | Noah
easy   | pond      | Paddling pool
plain  | farm      | Stable door
test   | zoo       | Night at the zoo
easy   | moving    | Packing
plain  | moving    | New flat
rush   | workshop  | Shelves
plain  | kitchen   | First supper
market | moving    | Attic
easy   | breakfast | Breakfast on the floor
plain  | clothes   | Wardrobe
search | moving    | Where is the tea?  | teapot
plain  | workshop  | Hanging pictures   | hammer
test   | white     | Freshly painted
easy   | sky       | Kites
plain  | sky       | Clear for take-off
search | sky       | Bird's-eye view    | helicopter
plain  | travel    | Window seat
rush   | travel    | Last call
easy   | sky       | Soft landing
market | travel    | Lost luggage
easy   | beach     | Hotel pool
plain  | travel    | Postcards
test   | sky       | Air show           | aeroplane
easy   | beach     | Sandcastles
plain  | sea       | Tide pools
rush   | beach     | Ice cream van      | ice cream
plain  | sea       | Harbour
market | beach     | Beach bag
easy   | sea       | Snorkelling
plain  | treasure  | Message in a bottle | sailing boat
search | treasure  | X marks the spot   | key
plain  | sea       | Old wreck
test   | treasure  | Pirate gold        | crown
easy   | night     | Good night
plain  | night     | Story time
search | night     | The missing teddy  | teddy bear
plain  | winter    | Frost flowers
rush   | night     | Shooting stars     | star
easy   | breakfast | Warm milk          | milk carton
market | winter    | Winter sales
easy   | winter    | Snowman            | bobble hat
plain  | party     | New Year's Eve
test   | spikes    | Icicles
easy   | garden    | Snowdrops
plain  | garden    | Spring cleaning
rush   | garden    | Bees are back      | bee
plain  | farm      | Lambs and piglets  | pig
market | garden    | Garden centre
easy   | toys      | Out of the cellar
plain  | road      | Bicycle tour
search | garden    | Easter eggs        | rabbit
plain  | pond      | Tadpoles           | frog
test   | green     | Everything grows   | cactus
easy   | sport     | Warm-up
plain  | sport     | Relay
search | sport     | Lost ball          | tennis ball
plain  | sport     | Second half
rush   | sport     | Penalties
easy   | lunch     | Half-time oranges
market | sport     | Locker room
easy   | clothes   | Clean shirts
plain  | sport     | Photo finish       | trophy
test   | round     | World cup          | football
easy   | music     | Humming
plain  | music     | Street music       | guitar
rush   | music     | Drum roll          | drum
plain  | party     | Dance floor
market | music     | Music shop
easy   | circus    | Parade
plain  | music     | Encore
search | music     | The wrong note     | bell
plain  | long      | Baton
test   | circus    | Gala night         | elephant
easy   | lunch     | Sandwiches
plain  | kitchen   | Cooking lesson
search | stall     | One ripe avocado   | avocado
plain  | lunch     | Pizza night        | pizza
rush   | kitchen   | Boiling over
easy   | sweets    | Afters
market | lunch     | Buffet
easy   | fruit     | Five a day
plain  | breakfast | Sunday
test   | yellow    | Lemon tart         | banana, honey jar
easy   | road      | Green wave
plain  | road      | Roundabout
rush   | road      | Rush hour          | car
plain  | workshop  | Garage
market | road      | Car park
easy   | travel    | Night train        | locomotive
plain  | road      | Level crossing
search | road      | Car keys           | key
plain  | long      | Road works
test   | red       | Red light          | locomotive
easy   | space     | Countdown          | rocket
plain  | space     | Weightless
search | space     | Dark side          | moon
plain  | space     | Space station
rush   | space     | Meteor shower
easy   | night     | Stargazers
market | space     | Space market
easy   | sky       | Return capsule
plain  | space     | First contact      | alien
test   | space     | Far galaxy         | ringed planet
easy   | farm      | Hay
plain  | stall     | Honey and cheese   | honey jar, cheese
rush   | farm      | Thunder is coming
plain  | garden    | Scarecrow
market | farm      | Farm shop
easy   | picnic    | Harvest wreath
plain  | forest    | Mushroom hunt      | mushroom
search | forest    | Hidden acorn       | acorn
plain  | rain      | Autumn storm
test   | orange    | Pumpkin night      | pumpkin
easy   | toys      | Toy shop
plain  | toys      | Wind-up
search | toys      | The old robot      | robot
plain  | boxes     | Parcels
rush   | toys      | Closing time
easy   | party     | Wrapping paper
market | toys      | Shop window
easy   | fair      | Raffle             | gift
plain  | circus    | Puppet show
test   | blue      | Blue moon
easy   | sea       | Calm sea
plain  | sea       | Coral reef
rush   | sea       | Shoal
plain  | beach     | Surfers
market | sea       | Fish market
easy   | travel    | Island hopping
plain  | treasure  | Old map
search | sea       | Pearl diver        | clownfish
plain  | sea       | Full sails
test   | white     | White cliffs       | lighthouse
easy   | party     | Invitations
plain  | sweets    | Layer cake         | cupcake
search | party     | Hide and seek      | teddy bear
plain  | party     | Lanterns
rush   | circus    | Jugglers
easy   | fruit     | Punch
market | party     | A hundred guests
easy   | music     | Last dance
plain  | night     | Fireworks
test   | treasure  | The golden cup     | trophy
"""
