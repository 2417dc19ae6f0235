/*
 * Supplies the names of the invented players and, by its length, decides how many there are.
 * Townsfolk takes its Count from here, gives out the ids from 1 to Count, and shuffles the names
 * over them when the town moves in, so a name's place in the list says nothing about its bearer's
 * strength. The names are read only at that moment: rewording one later renames nobody in a world
 * that is already settled.
 */
namespace Server;

/// <summary>One name for each of the townsfolk, none longer than a player may choose.</summary>
static class TownNames
{
    /// <summary>
    /// The length reaches further than the names. Standing divides by Count - 1, so with these 160
    /// names id 80 stands at (79 / 159)^1.3, about 0.40, and another length shifts everybody's
    /// usual credit and highest level. In a settled world a longer list makes Live ask for fighters
    /// who never moved in, and a shorter one makes KeepPace take the last townsfolk for real
    /// players.
    /// </summary>
    public static readonly string[] All =
    [
        "Aunt Thunder", "Sir Naps-a-Lot", "Biscuit", "Mossy Boots", "Turnip Knight", "Little Wobble", "Captain Crumb", "Granny Sparks",
        "Puddlejump", "Odd Sock", "Lord Marmalade", "Button Thief", "Soup of the Day", "Fennel", "Two Left Boots", "Madam Teapot",
        "Dozy Dunstan", "Pickle Baron", "Not a Goose", "Three Ferrets", "Hob Nettle", "Wandering Wick", "Plum Duff", "Almost Brave",
        "Mrs Pennywhisk", "Old Drizzle", "Sprout", "Tin Whistle Tom", "Lady Lopsided", "Second Helping", "Bramblebee", "Uncle Umbrella",
        "Gooseberry", "Lost Again", "Major Muffin", "Snail Post", "Quiet Gerda", "Loud Gerda", "Acorn Admiral", "Dumpling",
        "Moth in a Coat", "Parsnip Pete", "Duchess of Dust", "Just Looking", "Wren Tumble", "Sleepy Anvil", "Jam Tomorrow", "Cobweb Carla",
        "Brother Bun", "Thimble", "Late for Tea", "Radish Rider", "Professor Pond", "Mudlark Mo", "Crooked Spoon", "Nutmeg",
        "The Other Otto", "Bucket Helm", "Fig and Fiddle", "Wee Avalanche", "Doctor Dither", "Hiccup", "Lantern Lou", "Cousin Cabbage",
        "Spare Button", "Miss Mildew", "Toast Warden", "Pocket Lint", "Barley Bess", "Grumblewick", "Sergeant Sorrel", "Half a Map",
        "Treacle", "Owl at Noon", "Patchwork Pia", "King of Ducks", "Damp Wizard", "Clover Clogs", "Nana Knuckles", "Tiptoe Tam",
        "Rhubarb", "Mister Maybe", "Kettle On", "Bog Ballerina", "Wrong Way Wim", "Honey Hammer", "Small Print", "Count Custard",
        "Pebble", "Dame Dandelion", "Early Worm", "Gravy Boatman", "Lucky Ladle", "Shy Volcano", "Inky Ines", "Warm Mittens",
        "Cheese Scout", "Polite Bandit", "Juniper", "Rusty Halo", "Back by Supper", "Yara Yarn", "Goat Whisperer", "Porridge Pirate",
        "Noodle", "Fog Collector", "Sister Sneeze", "Tall Gnome", "Mothball Max", "Apple Core", "Retired Ogre", "Pepperpot",
        "Humble Pie", "Bea Bumble", "One More Floor", "Chimney Kit", "Velvet Toad", "Sultan Sultana", "Wishbone", "Heron on Stilts",
        "Borrowed Sword", "Mochi", "Dizzy Miller", "Countess Crumpet", "Newt Deal", "Ravi Raindrop", "Snug Badger", "Cold Feet",
        "Tangle", "Pie Inspector", "Mild Peril", "Olga Oatcake", "Hedge Mayor", "Stray Comet", "Paprika", "Knits in Battle",
        "Squire Squash", "Bashful Yeti", "Lemon Curd", "Kofi Kite", "Under the Stairs", "Waffle Iron", "Gentle Stampede", "Mei Mooncake",
        "Truffle", "Off-Duty Ghost", "Baron Bathwater", "Whistling Ida", "Spilt Milk", "Frog Prince's Ex", "Cinder Sid", "Last Biscuit",
        "Nimble Walrus", "Amara Amble", "Pumpernickel", "Tuesday's Hero", "Grandpa Gale", "Reluctant Duke", "Wooden Nickel", "Home by Dark",
    ];
}
