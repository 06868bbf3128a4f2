/*
 * Holds the fixed names from which robots and their guilds are named. Robots.NameOf picks a
 * member's name by calculation and nothing stores the result, so moving, inserting or removing a
 * name renames robots that players already know.
 */
namespace Ternalis.Desktop.Servers;

internal static class GuildNames
{
    public static readonly string[] Guilds = // at most nine letters
    [
        "Toyland", "Moonlight", "Bumblebee", "Cosy Den", "Lucky 7", "Puddles", "Starfish", "Royals", "Treehouse", "Pancakes",
        "Sunbeam", "Ducklings", "Marbles", "Night Owl", "Jellybean", "Red Kites", "Teapots", "Snowdrops", "Pirates", "Blue Moon",
        "Otters", "Firefly", "Cookies", "Pebbles", "Hedgehogs", "Rainbow", "Tin Robot", "Windmill", "Acorns", "Dreamers",
    ];

    /// <summary>
    /// NameOf steps through this list by seven per robot, so the names in a guild stay unique only
    /// while the length isn't a multiple of 7. With these 120 names, guild 1 gets index 37, "Night
    /// Cat", for place 0 and index 44, "Jasper", for place 1.
    /// </summary>
    public static readonly string[] Members = // at most ten letters
    [
        "Blue Fox", "Tiny Cloud", "Mia", "Captain Jo", "Pepper", "Bumble", "Noah", "Sunny", "Old Bear", "Lotte",
        "Mr. Button", "Rosie", "Finn", "Waffle", "Nora B", "Kiwi", "Tom Tom", "Hazel", "Doctor Pi", "Momo",
        "Juna", "Red Robin", "Otto", "Sprinkle", "Lina", "Big Ben", "Clover", "Yuki", "Pavel", "Daisy",
        "Aunt May", "Ziggy", "Leo K", "Snowball", "Amira", "Bruno", "Coco", "Night Cat", "Ella", "Hugo",
        "Poppy", "Sam", "Moonpie", "Ines", "Jasper", "Tulip", "Karl", "Lucky Lu", "Olga", "Ravi",
        "Bubbles", "Emil", "Quinn", "Maple", "Grandpa", "Sofia", "Theo", "Biscuit", "Wren", "Ada",
        "Jelly Jim", "Nico", "Paula", "Comet", "Fritz", "Ivy", "Uncle Al", "Suki", "Oscar", "Marble",
        "Lea", "Toffee", "Max M", "Willow", "Pia", "Rocket", "Gus", "Honey", "Anton", "Zoe",
        "Teacup", "Ben", "Luna Lu", "Ferdi", "Kim", "Pumpkin", "Alma", "Joris", "Velvet", "Tilda",
        "Mister Z", "Ruby", "Elias", "Pickle", "Noor", "Sailor", "Greta", "Hiro", "Plum", "Vera",
        "Domino", "Ida", "Lars", "Cricket", "Mina", "Big Paw", "Olive", "Tariq", "Pixel", "Frida",
        "Sparrow", "Jan", "Cherry", "Mo", "Lily Pad", "Arlo", "Nell", "Turtle", "Eva", "Cosmo",
    ];
}
