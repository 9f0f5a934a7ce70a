/*
 * Holds the colours and things of each event in two tables, and draws them as a picture. A Theme
 * stores its things as drawing delegates, so a table entry costs nothing until somebody draws it.
 * The stall and the portrait of the mushroom dealer look up Dealer and fall back to its "default"
 * entry, which therefore has to stay. They also read the first things by index, so an entry needs
 * at least two, and their order matters: the first is the main one. Inside this record, Things
 * means the event's own list, which is why the tables write Content.Things for the drawings.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>How an event dresses whatever shows it: two colours and three or more things that tell what it is about.</summary>
sealed record Theme(uint Main, uint Accent, params Action<Pen>[] Things)
{
    /// <summary>Snow lies around.</summary>
    public bool IsWinter { get; init; }

    /// <summary>What the mushroom dealer goes as.</summary>
    public Costume Costume { get; init; }

    /// <summary>The events of the tasks, by the names of their bundles.</summary>
    public static readonly IReadOnlyDictionary<string, Theme> Tasks = new Dictionary<string, Theme>
    {
        ["daily"] = new(0x3F8FB0, 0xF0C86A, Content.Things.Calendar, Content.Things.Checklist, Content.Things.Chest),
        ["christmas"] = new(0xA8323A, 0x4E8A4A, Content.Things.Gift, Content.Things.Star, Content.Things.Sparkles) { IsWinter = true },
        ["egghunt"] = new(0x8FBA5A, 0xF0A8C8, Content.Things.Egg, Content.Things.Magnifier, Content.Things.Egg),
        ["fortress"] = new(0x8A7A6A, 0xD8C090, Content.Things.Castle, Content.Things.StoneBlocks, Content.Things.Wooden),
        ["gold"] = new(0xB07A1E, 0xFFD84A, Content.Things.CoinPile, Content.Things.Coin, Content.Things.Chest),
        ["hellevator"] = new(0x7A2424, 0xF0803A, Content.Things.Elevator, Content.Things.HornedSkull, Content.Things.Bolt),
        ["honor"] = new(0x3F5F9A, 0xF0D070, Content.Things.Trophy, Content.Things.Laurel, Content.Things.Medal),
        ["legendarydungeon"] = new(0x5A3A8A, 0xC89AF0, Content.Things.Gate, Content.Things.Skull, Content.Things.Sword),
        ["luck"] = new(0x3E8A4A, 0xB8E06A, Content.Things.Clover, Content.Things.LuckyCoin, Content.Things.Dice),
        ["pets"] = new(0x8A6A3A, 0xB8D870, Content.Things.Paw, Content.Things.Egg, Content.Things.FruitBasket),
        ["pvp"] = new(0xA8402E, 0xF0C070, Content.Things.Swords, Content.Things.Arena, Content.Things.Shield),
        ["pvpnudist"] = new(0xC87A5A, 0xF6D8B0, Content.Things.Boots, Content.Things.Arena, Content.Things.Belt),
        ["shopping"] = new(0x2F8A84, 0xF0D890, Content.Things.Bag, Content.Things.PriceTag, Content.Things.Stall),
        ["skippen"] = new(0x6A7AB0, 0xF0E0A0, Content.Things.Hourglass, Content.Things.Clock, Content.Things.Boot),
        ["smith"] = new(0x6A5A58, 0xF09A4A, Content.Things.Anvil, Content.Things.Hammer, Content.Things.Ingots),
        ["summer"] = new(0x3FA0C8, 0xFFE27A, Content.Things.Palm, Content.Things.Lemon, Content.Things.Star),
        ["underworld"] = new(0x4A2A5A, 0xB06AF0, Content.Things.HornedSkull, Content.Things.Soul, Content.Things.Gate),
        ["witch"] = new(0x4E6A3A, 0xA8E05A, Content.Things.Cauldron, Content.Things.Potion, Content.Things.MushroomHat),
        ["xp"] = new(0x2F6FA8, 0x8FD0F0, Content.Things.Experience, Content.Things.Star, Content.Things.Book),
    };

    /// <summary>The dresses of the mushroom dealer.</summary>
    public static readonly IReadOnlyDictionary<string, Theme> Dealer = new Dictionary<string, Theme>
    {
        ["default"] = new(0x7A4E34, 0xC8402F, Content.Things.Mushroom, Content.Things.MushroomBunch, Content.Things.Coin),
        ["defaultwinter"] = new(0x5E6A8A, 0xC8402F, Content.Things.Mushroom, Content.Things.MushroomBunch, Content.Things.Coin) { IsWinter = true },
        ["crazy"] = new(0x6A3A7A, 0xF0C842, Content.Things.MushroomBunch, Content.Things.PriceTag, Content.Things.Firework) { Costume = Costume.Jester },
        ["crazywinter"] = new(0x4E4A8A, 0xF0C842, Content.Things.MushroomBunch, Content.Things.PriceTag, Content.Things.Firework) { IsWinter = true, Costume = Costume.Jester },
        ["anniversary"] = new(0xA84A6A, 0xFFE08A, Content.Things.Gift, Content.Things.Firework, Content.Things.Crown) { Costume = Costume.Cake },
        ["prexmas"] = new(0x3E6A4A, 0xD8402E, Content.Things.Calendar, Content.Things.Star, Content.Things.Gift) { IsWinter = true, Costume = Costume.Wreath },
        ["xmas"] = new(0x9A2A34, 0x5AA05A, Content.Things.Gift, Content.Things.Star, Content.Things.Sparkles) { IsWinter = true, Costume = Costume.Sleeper },
        ["newyear"] = new(0x2A2A5A, 0xFFD84A, Content.Things.Firework, Content.Things.Clock, Content.Things.Clover) { IsWinter = true, Costume = Costume.Reveller },
        ["halloween"] = new(0x3A2448, 0xF08A2A, Content.Things.Skull, Content.Things.Doll, Content.Things.MushroomHat) { Costume = Costume.Witch },
        ["october"] = new(0x3F6FA8, 0xF0E2C0, Content.Things.Mug, Content.Things.Beer, Content.Things.Heart) { Costume = Costume.Hiker },
        ["lucky"] = new(0x2E7A44, 0xF0C842, Content.Things.Clover, Content.Things.LuckyCoin, Content.Things.MushroomHat) { Costume = Costume.Banker },
        ["blackfriday"] = new(0x2A2630, 0xE8402E, Content.Things.PriceTag, Content.Things.Bag, Content.Things.CoinPile) { Costume = Costume.Bucket },
        ["sale"] = new(0x2FA0B0, 0xFFE27A, Content.Things.PriceTag, Content.Things.Palm, Content.Things.Bag) { Costume = Costume.Gardener },
        ["salewinter"] = new(0x5A8AB8, 0xE8402E, Content.Things.PriceTag, Content.Things.Gloves, Content.Things.Bag) { IsWinter = true, Costume = Costume.Gardener },
        ["salefall"] = new(0xA8602A, 0xF0C04A, Content.Things.PriceTag, Content.Things.Apple, Content.Things.Bag) { Costume = Costume.Hiker },
        ["besouled"] = new(0x4A3A7A, 0x9AF0E0, Content.Things.Soul, Content.Things.Bubbles, Content.Things.RuneStone) { Costume = Costume.Seer },
        ["easter"] = new(0x8FBA5A, 0xF0A8C8, Content.Things.Egg, Content.Things.FruitBasket, Content.Things.Heart) { Costume = Costume.Hare },
    };

    /// <summary>Rays of the two colours with the things in the middle, for a box of any size.</summary>
    public void Draw(Pen pen, double width, double height)
    {
        var main = Hex(Main);
        var accent = Hex(Accent);
        // Width plus height is always more than the diagonal, so the rays leave the box in each
        // direction: a box of 560 by 640 has a diagonal of about 850 and a reach of 1200. Nothing
        // here cuts them off. The caller has to clip, as the dealer's portrait does.
        double reach = width + height;
        pen.GradientDown(RoundBox(0, 0, width, height, 0), main.Light(.5), main, main.Shade(.9));
        // The circle has 20 slices of 18 degrees, and the step of 2 fills every other one, which
        // makes ten rays with gaps as wide as themselves. For i = 2 the ray goes from 36 to 54
        // degrees.
        for (int i = 0; i < 20; i += 2)
        {
            double from = i * Math.Tau / 20;
            double to = from + Math.Tau / 20;
            // A triangle from the middle of the rays, at .6 of the height, to two points far
            // outside. The zeros are the corners' extra values and keep them plain.
            pen.Fill(Polygon(1, 0, (width / 2, height * .6, 0, 0), (width / 2 + Math.Cos(from) * reach, height * .6 + Math.Sin(from) * reach, 0, 0),
                (width / 2 + Math.Cos(to) * reach, height * .6 + Math.Sin(to) * reach, 0, 0)), accent.Fade(.14));
        }
        // The glow lies over the point where the rays meet and under the things, which then stand
        // out against it.
        pen.Glow(width / 2, height * .6, height * .8, accent.Light(1).Fade(.6), .8, SKBlendMode.SrcOver);
        for (int i = 0; i < Things.Length; i++)
        {
            // The first thing takes the middle, and the following ones go left and right in turn:
            // 0, -1, 1. They are drawn in this order, so the side ones cover the edge of the
            // middle one where they meet.
            int side = i == 0 ? 0 : i % 2 == 1 ? -1 : 1;
            double size = height * (i == 0 ? .62 : .44);
            // Distance and size both follow the height, not the width, so the group keeps its
            // shape in any box. In a wide box all of it shows. In one of 560 by 640 the side
            // things have their middles at about -117 and 677, outside the box, and with a size of
            // 282 only a strip of some 24 reaches in.
            double x = width / 2 + side * height * .62;
            // The smaller side things hang lower so that all stand on about the same ground: .52 +
            // .31 gives .83 of the height, .62 + .22 gives .84.
            double y = height * (i == 0 ? .52 : .62);
            // The shadow lies at the thing's lower edge, a little to the right, and has to come
            // before the thing that stands on it.
            pen.GroundShadow(x + size * .06, y + size * .5, size * .42, size * .07, .5);
            pen.Thing(Things[i], x, y, size, side * 6);
        }
        // Place and size come from the spark's number alone, so an event looks the same each time
        // it is drawn. The factor .7 keeps sparks out of the lowest part, where the shadows lie.
        for (int i = 0; i < 9; i++) pen.Spark(Dice.At(i, 1) * width, Dice.At(i, 2) * height * .7, height * (.02 + Dice.At(i, 3) * .03), accent.Light(1.4));
        // Snow uses the dice columns 4 and 5, so the flakes don't fall on the sparks, which use 1
        // to 3. The radius runs from 3 to 6 and doesn't grow with the box. Drawn last and unlit,
        // the flakes stay white in front of everything.
        if (IsWinter) for (int i = 0; i < 60; i++) pen.FillUnlit(Oval(Dice.At(i, 4) * width, Dice.At(i, 5) * height, 3 + i % 4, 3 + i % 4), SKColors.White.Fade(.85));
    }
}
