/*
 * Holds the tables from which the badges of achievements are made: a kind and a subject for each
 * achievement, and two colours for each kind. The position in Subjects is what ties an entry to
 * its achievement, so a new one belongs at the place its achievement has, and inserting, removing
 * or sorting entries gives all later achievements another badge. Subjects holds drawing actions
 * rather than finished pictures: Of, With and Monster build them when the class is initialised,
 * and they paint only once they are called with a pen.
 */
namespace KestroGames.Content;

partial class Badges
{
    /// <summary>
    /// Sorts achievements by theme, and thereby by colour; it says nothing about the subject. The
    /// same subject may stand under two kinds and differ by colour alone: Things.Bag is there once
    /// as Fortress and once as Epic, Things.CoinPile as Guild and as Underworld. Both tables below
    /// name the kinds instead of counting them, so the order of the values carries no meaning
    /// there. A new kind needs a pair in Colours too, since the compiler does not notice a missing
    /// key.
    /// </summary>
    enum Kind { Travel, Fortress, Dungeon, LightDungeon, ShadowDungeon, Luck, Epic, Animal, Level, Guild, Craft, Underworld, Idle, Body }

    /// <summary>
    /// Colours are written as 0xRRGGBB, without alpha. Every kind has its pair here. The field is
    /// what tells the kinds apart, for no two share one, while rims repeat: 0xF0C042 goes around
    /// Travel, LightDungeon, Luck, Epic, Level and Idle, and 0xC8D0DA around Fortress, Guild and
    /// Body. Whoever adds a kind should therefore look for a field that is still free; the rim may
    /// be one of those in use. Changing a pair recolours all achievements of that kind at once.
    /// </summary>
    static readonly Dictionary<Kind, (uint Rim, uint Field)> Colours = new()
    {
        [Kind.Travel] = (0xF0C042, 0x3F8FC8), [Kind.Fortress] = (0xC8D0DA, 0xA84A3A), [Kind.Dungeon] = (0xC88A4A, 0x5A6A4A), [Kind.LightDungeon] = (0xF0C042, 0x4A8A6A),
        [Kind.ShadowDungeon] = (0x9A7AC8, 0x3A2A58), [Kind.Luck] = (0xF0C042, 0x4F9A46), [Kind.Epic] = (0xF0C042, 0x7A4AA8), [Kind.Animal] = (0xC88A4A, 0x6AA87A),
        [Kind.Level] = (0xF0C042, 0xB83A34), [Kind.Guild] = (0xC8D0DA, 0x3A5A9A), [Kind.Craft] = (0xC88A4A, 0x6A5A4A), [Kind.Underworld] = (0xC85A3A, 0x4A2A3A),
        [Kind.Idle] = (0xF0C042, 0x2F7F79), [Kind.Body] = (0xC8D0DA, 0xB07A4A),
    };

    /// <summary>In the order of the achievements.</summary>
    static readonly (Kind Kind, Action<Pen> Subject)[] Subjects =
    [
        (Kind.Travel, Of(Things.Globe)), (Kind.Fortress, Of(Things.Castle)), (Kind.Fortress, With(Things.Castle, Things.Crown)), (Kind.Fortress, With(Things.Castle, Things.Swords)),
        (Kind.Dungeon, Of(Things.WatchTower)), (Kind.LightDungeon, Monster(619)), (Kind.ShadowDungeon, Of(Things.Skull)), (Kind.ShadowDungeon, Monster(611)),
        (Kind.ShadowDungeon, Of(Things.Portal)), (Kind.Luck, Of(Things.MushroomBunch)), (Kind.Luck, Of(Things.Clover)), (Kind.Luck, Of(Things.Cups)),
        (Kind.Epic, Of("item/armor/1/50/1")), (Kind.Travel, Of(Things.Arena)), (Kind.Fortress, Of(pen => Things.Gems(pen, Hex(0xE0475E)))), (Kind.Fortress, Of(Things.Bag)),
        (Kind.Animal, Of("mount/evil/4")), (Kind.Animal, Monster(812)), (Kind.Animal, Of(Things.Paw)), (Kind.Animal, Of(Things.FruitBasket)),
        (Kind.Luck, Of(Things.Wheel)), (Kind.Level, Of(Things.Star)), (Kind.Level, With(Things.Star, Things.Star)), (Kind.Level, Of("monster/194")),
        (Kind.Level, Of(Things.Medal)), (Kind.Level, Of(Things.Crown)), (Kind.Travel, Of(Things.Book)), (Kind.Guild, Of(Things.CoinPile)),
        (Kind.Travel, Of(Things.Calendar)), (Kind.Travel, Of(Things.Clock)), (Kind.Fortress, Of(Things.Crown)), (Kind.Guild, Of(Things.Guild)),
        (Kind.Animal, Monster(836)), (Kind.Craft, Of(Things.Anvil)), (Kind.Craft, With(Things.Hammer, Things.ArrowUp)), (Kind.Travel, Of(Things.Firework)),
        (Kind.Animal, With(Things.Paw, Things.Heart)), (Kind.Level, Of(Things.Mug)), (Kind.ShadowDungeon, Of(Things.Map)), (Kind.Body, Of(Things.Toilet)),
        (Kind.Travel, Of(Things.Compass)), (Kind.Body, Of(Things.Palm)), (Kind.Epic, Of(Things.People)), (Kind.Body, Of(Things.Television)),
        (Kind.Fortress, Of("tool/pickaxe")), (Kind.Epic, Of("item/helmet/2/52/1")), (Kind.Fortress, Of(Things.StoneBlocks)), (Kind.Craft, Of(Things.Cauldron)),
        (Kind.Guild, Of(Things.Shield)), (Kind.Epic, Of(Things.Bag)), (Kind.Underworld, Of(Things.Gate)), (Kind.Underworld, Of(Things.HornedSkull)),
        (Kind.Underworld, Of(Things.House)), (Kind.Underworld, Of(Things.CoinPile)), (Kind.Underworld, Of(Things.Soul)), (Kind.Underworld, With(Things.Skull, Things.Crown)),
        (Kind.Underworld, Of(Things.Trophy)), (Kind.Underworld, Of(Things.Laurel)), (Kind.Underworld, Monster(925)), (Kind.Underworld, Monster(903)),
        (Kind.ShadowDungeon, Monster(1114)), (Kind.ShadowDungeon, Monster(1217)), (Kind.ShadowDungeon, Of(Things.TalkingPicture)), (Kind.Guild, Of(Things.Beer)),
        (Kind.Underworld, Of("tool/hammer")), (Kind.Travel, Of(Things.Checklist)), (Kind.Luck, Of(Things.Boots)), (Kind.Luck, With(Things.Wheel, Things.Wheel)),
        (Kind.Body, Of(Things.Camera)), (Kind.Travel, Of(Things.Gift)), (Kind.Idle, Of(Things.RuneStone)), (Kind.Idle, With(Things.RuneStone, Things.RuneStone)),
        (Kind.Idle, Of(Things.Chart)), (Kind.Idle, Of(Things.Ingots)), (Kind.Idle, With(Things.RuneStone, Things.Star)), (Kind.Idle, Of(Things.Arena)),
        (Kind.Epic, Of(Things.Chalice)), (Kind.Luck, With(Things.Calendar, Things.Gift)), (Kind.LightDungeon, Monster(1400)), (Kind.ShadowDungeon, Monster(1403)),
        (Kind.LightDungeon, Monster(1410)), (Kind.ShadowDungeon, Monster(1418)), (Kind.Luck, Of(Things.Dice)), (Kind.Craft, Of(Things.Chest)),
        (Kind.Epic, Of("item/weapon/1/100/1")), (Kind.Epic, Of("item/weapon/1/106/1")), (Kind.Epic, Of(Things.Doll)), (Kind.Body, Of(Things.ArrowUp)),
        (Kind.Body, With(Things.ArrowUp, Things.ArrowUp)), (Kind.Body, With(Things.ArrowUp, Things.Star)), (Kind.LightDungeon, Monster(1127)), (Kind.ShadowDungeon, Monster(1122)),
        (Kind.Idle, With(Things.RuneStone, Things.Crown)), (Kind.LightDungeon, Monster(1134)), (Kind.ShadowDungeon, Monster(1137)), (Kind.LightDungeon, Monster(1143)),
        (Kind.ShadowDungeon, Monster(1140)), (Kind.LightDungeon, Monster(1156)), (Kind.ShadowDungeon, Monster(1159)), (Kind.LightDungeon, Monster(1167)),
        (Kind.ShadowDungeon, Monster(1168)), (Kind.LightDungeon, Monster(1172)), (Kind.ShadowDungeon, Monster(1174)), (Kind.Body, With(Things.Television, Things.Heart)),
        (Kind.Dungeon, Of(Things.Hourglass)), (Kind.LightDungeon, Monster(1190)), (Kind.ShadowDungeon, Monster(1191)), (Kind.LightDungeon, Monster(1226)),
        (Kind.ShadowDungeon, Monster(1229)), (Kind.LightDungeon, Monster(1237)), (Kind.ShadowDungeon, Monster(1239)), (Kind.LightDungeon, Monster(1247)),
        (Kind.ShadowDungeon, Monster(1241)), (Kind.LightDungeon, Monster(1257)), (Kind.ShadowDungeon, Monster(1251)),
    ];
}
