/*
 * Paints the square picture for an item's name, and hands out weapons and shields for a figure to
 * hold. Paint reads the type, class, number and colour from the name, sets up a figure with dice
 * of its own, derives rank and style, and lets Draw choose the sketch; whatever is not equipment
 * goes on to DrawGoods. Held relies on the same RankOf, StyleOf, DiceOf and ShapeOf, so a weapon
 * in the hand agrees with its picture in the slot.
 */
namespace KestroGames.Content;

/// <summary>
/// Everything that fits into a slot: "item/weapon/2/14/3" is type, class, picture and colour. From 50 pictures are epic, from 100 legendary.
/// </summary>
[Draws("item")]
sealed class Items : RuledPainter
{
    /// <summary>Potions from this number on are sacks of a resource.</summary>
    const int FirstResource = 17;

    /// <summary>
    /// Indexed by number minus FirstResource, so the order is part of the naming: 17 is Wooden and
    /// 22, the last, is LuckyCoin.
    /// </summary>
    static readonly Action<Pen>[] Resources = [Things.Wooden, Things.StoneBlocks, Things.Soul, Things.Splinter, Things.Ingots, Things.LuckyCoin];

    const int FirstEpic = 50, FirstLegendary = 100, Side = 256;

    /// <summary>The holy grail is counted among the hourglasses.</summary>
    const int GrailNumber = 4;

    protected override IEnumerable<string> MoreWords => ["key", "potion", "scroll", "gem", "egg", "openegg", "hourglass", "heart", "newwheel", "doll", "coins"];

    /// <summary>
    /// Sixteen pieces in seven pictures each make 112 examples. The colour follows from the
    /// picture, 4 giving 5 and 5 giving 1, and only tells for common pieces, as StyleOf ignores it
    /// for the higher ranks.
    /// </summary>
    public override IEnumerable<string> Examples =>
        from item in (string[])
        [
            "weapon/1", "weapon/2", "weapon/3", "shield/1", "helmet/1", "helmet/2", "helmet/3", "armor/1", "armor/2", "armor/3", "gloves/1", "shoes/2", "belt/3", "necklace/1", "ring/1", "talisman/1"
        ]
        from picture in (int[])[1, 2, 3, 4, 5, FirstEpic, FirstLegendary]
        select $"item/{item}/{picture}/{picture % 5 + 1}";

    /// <summary>Cloth and gems by which epic pieces differ; their violet metal and gold stay.</summary>
    static readonly (uint Accent, uint Gem)[] EpicColours = [(0x6A2E9A, 0xE060F0), (0x2A5A9A, 0x60D0F0), (0x9A2E5A, 0xF06080), (0x2E7A5A, 0x60F0A0)];

    /// <summary>Cloth, gems and metal of the legendary sets, from number 100.</summary>
    static readonly (uint Accent, uint Gem, uint Metal)[] SetColours =
    [
        (0xE06A20, 0xFF9A30, 0xF8D878), (0x8A3A2A, 0xFF5A30, 0xE0A868), (0x3E5AB8, 0x60C8FF, 0xF0E0A0), (0xD04A8A, 0xFFB0D8, 0xF8E8B0),
        (0x5A2A6A, 0xC880FF, 0xE8C870), (0x6A5A3A, 0xFFC040, 0xD8B890), (0x2A6A9A, 0xA0E8FF, 0xE8E8F8), (0x5A9A3A, 0xE0FF60, 0xF8D060),
        (0x2A4A3A, 0x60FFC0, 0xD8D0A0), (0x1E5A5A, 0x50F0D0, 0xA8C8B0), (0xC8301E, 0xFFA040, 0xF8C850), (0x1E7AB8, 0xFFE060, 0xF0D898),
    ];

    /// <summary>
    /// Potions up to 15 use the first five; gems use all seven, with the last for every final digit
    /// from 6 up.
    /// </summary>
    static readonly uint[] AttributeColours = [0xD8402E, 0x4FB04A, 0x3F8FD8, 0xF0B030, 0xB050D8, 0xE8F0F8, 0xFFC830];
    static readonly uint[] KeyMetals = [0xF0C042, 0xB4BEC6, 0xC8844A, 0x7A7488, 0x6FA89C, 0xD8B0A0];

    public override SKSizeI Size(ArtName name) => new(Side, Side);

    /// <summary>
    /// The order matters: the sparks come after the item so that they lie over it, and DrawIn comes
    /// last because it brings the finished figure to the canvas, 14 in from each edge.
    /// </summary>
    public override void Paint(SKCanvas canvas, ArtName name)
    {
        int number = name.Number(3, 1);
        var figure = new Figure(DiceOf(name[1], name.Number(2), number)) { InkWidth = 6.5, ContourWidth = 9 };
        var rank = !IsEquipment(name[1]) ? Rank.Common : RankOf(number);
        // The clamp makes any class number a valid line, 0 becoming Warrior and 7 Scout. The dice
        // above get the number as it was written.
        Draw(figure, name[1], (ItemLine)Math.Clamp(name.Number(2, 1), 1, 3), number, rank, StyleOf(rank, number, name.Number(4)));
        if (rank != Rank.Common) new Emblems(figure) { Rank = rank }.Sparks(170, 190);
        figure.DrawIn(canvas, new SKRect(14, 14, Side - 14, Side - 14), ground: false, centred: true);
    }

    /// <summary>
    /// The text is the seed: weapon 2, number 14 gives "weapon214", and class 0 is left out, as in
    /// "ring5". Colour is not in it, so recoloured items keep their shape. Warrior weapons take
    /// turns by number % 3 in ShapeOf, so dividing by 3 counts within one shape: swords 1, 4 and 7
    /// get 0, 1 and 2.
    /// </summary>
    static Dice DiceOf(string type, int line, int number) => new($"{type}{(line == 0 ? "" : line)}{number}") { Number = type == "weapon" && line == 1 ? number / 3 : number };

    static Rank RankOf(int number) => number < FirstEpic ? Rank.Common : number < FirstLegendary ? Rank.Epic : Rank.Legendary;

    /// <summary>Draws a weapon or shield as it lies in somebody's hand: the grip at the origin, the head up.</summary>
    /// <param name="type">"weapon" or "shield"; or "crossbow", whatever the weapon's picture is.</param>
    public static Action Held(Figure figure, string type, ItemLine line, int number, int colour)
    {
        var rank = RankOf(number);
        // The dice are seeded as in Paint, with "weapon" even for a crossbow, and IsHeld keeps
        // Aura from drawing.
        var weapons = new Weapons(figure)
        {
            Style = StyleOf(rank, number, colour), Rank = rank, Own = DiceOf(type == "shield" ? type : "weapon", (int)line, number), IsHeld = true
        };
        // Only the drawing is taken from ShapeOf; its turn and breadth are meant for the slot, and
        // the caller places the returned action himself.
        return type switch { "shield" => weapons.Shield, "crossbow" => weapons.Crossbow, _ => ShapeOf(weapons, line, number).Draw };
    }

    /// <summary>
    /// Must name the same types as the cases in Draw. A type missing here stays common whatever its
    /// number: potion 120 is no legendary.
    /// </summary>
    static bool IsEquipment(string type) => type is "weapon" or "shield" or "armor" or "shoes" or "gloves" or "helmet" or "belt" or "necklace" or "ring" or "talisman";

    static ItemStyle StyleOf(Rank rank, int number, int colour)
    {
        if (rank == Rank.Epic)
        {
            // The remainder is taken of the full number, so 50 gets the third pair (50 % 4 = 2)
            // and 52 the first.
            var (accent, gem) = EpicColours[number % EpicColours.Length];
            return ItemStyle.Epic with { Accent = accent, Gem = gem };
        }
        if (rank == Rank.Legendary)
        {
            // Counted from 100 so that the first set gets the first colours; with twelve entries,
            // 112 starts over.
            var (accent, gem, metal) = SetColours[(number - FirstLegendary) % SetColours.Length];
            return ItemStyle.Legendary with { Accent = accent, Gem = gem, Metal = metal };
        }
        // Without a colour the number chooses: number 7 gives (7 - 1) % 5 = 1, the second style.
        // Max keeps the index from going below zero.
        return ItemStyle.Common[(Math.Max(1, colour == 0 ? number : colour) - 1) % ItemStyle.Common.Length];
    }

    static void Draw(Figure figure, string type, ItemLine line, int number, Rank rank, ItemStyle style)
    {
        switch (type)
        {
            case "weapon":
                DrawWeapon(figure, line, number, new Weapons(figure) { Style = style, Rank = rank });
                break;
            case "shield":
                figure.At(0, 0, -6, 1, 1, new Weapons(figure) { Style = style, Rank = rank }.Shield);
                break;
            case "armor":
                new Clothes(figure) { Style = style, Rank = rank }.Draw(line);
                break;
            case "shoes":
                new Boots(figure) { Style = style, Rank = rank }.Draw(line);
                break;
            case "gloves":
                new Gloves(figure) { Style = style, Rank = rank }.Draw(line);
                break;
            case "helmet":
                new Helmets(figure) { Style = style, Rank = rank }.Draw(line);
                break;
            case "belt":
                new Belts(figure) { Style = style, Rank = rank }.Draw(line, number);
                break;
            case "necklace":
                new Jewellery(figure) { Style = style, Rank = rank }.Amulet();
                break;
            case "ring":
                figure.At(0, 0, 14, 1, 1, new Jewellery(figure) { Style = style, Rank = rank }.Ring);
                break;
            case "talisman":
                figure.At(0, 0, -8, 1, 1, () => new Talismans(figure) { Style = style, Rank = rank }.Draw(number));
                break;
            default:
                DrawGoods(new Goods(figure) { Style = style }, figure, type, number);
                break;
        }
    }

    /// <summary>Weapons lean to the right and are thickened, so that they fill their square.</summary>
    static void DrawWeapon(Figure figure, ItemLine line, int number, Weapons weapons)
    {
        var (turn, breadth, draw) = ShapeOf(weapons, line, number);
        // Breadth stretches only across the weapon, as the length keeps its scale of 1.
        figure.At(0, 0, turn, breadth, 1, draw);
    }

    /// <summary>
    /// The arms are tried in order. Mage 9 must precede the general mage arm, which would make it a
    /// wand, and a warrior's one-of-a-kind weapon wins over the three regular shapes. Otherwise
    /// number % 3 decides: warrior 4 is a sword, 5 an axe, 6 a mace; mage 5 is a staff, scout 6 a
    /// crossbow.
    /// </summary>
    static (double Turn, double Breadth, Action Draw) ShapeOf(Weapons weapons, ItemLine line, int number) => line switch
    {
        ItemLine.Mage when number == 9 => (34, 1.24, weapons.ValidPoint),
        ItemLine.Mage => number % 3 == 2 ? (32, 1.4, weapons.Staff) : (34, 1.24, weapons.Wand),
        ItemLine.Scout => number % 3 == 0 ? (36, 1.1, weapons.Crossbow) : (34, 1.1, weapons.Bow),
        _ when weapons.OneOfAKind(number) is { } own => (36, 1.1, own),
        _ => (number % 3) switch { 1 => (38, 1.12, weapons.Sword), 2 => (34, 1.12, weapons.Axe), _ => (36, 1.12, weapons.Mace) },
    };

    static void DrawGoods(Goods goods, Figure figure, string type, int number)
    {
        switch (type)
        {
            case "key":
                figure.At(0, 0, 38, 1, 1, () => goods.Key(KeyMetals[number % KeyMetals.Length]));
                break;
            // Has to stand before the plain potion, which accepts every number.
            case "potion" when number >= FirstResource:
                figure.Part(figure.Smooth((-70, -96), (0, -70), (70, -96), (56, -40), (130, 70), (100, 150), (-100, 150), (-130, 70), (-56, -40)), Hex(0xC8A468));
                figure.Part(figure.Tube((-58, -44, 11), (0, -34, 11), (58, -44, 11)), Brick);
                figure.Thing(Resources[number - FirstResource], 0, 58, 170);
                break;
            case "potion":
                // Numbers count from 1, five colours to a step: potion 7 takes the second colour
                // and step 2. Number 16 is pink, and Min holds it at step 3.
                figure.At(0, 0, number % 2 == 0 ? 8 : -8, 1, 1, () => goods.Potion(number > 15 ? 0xF070A0 : AttributeColours[(number - 1) % 5], Math.Min(3, (number - 1) / 5 + 1)));
                break;
            case "scroll":
                figure.At(0, 0, -10, 1, 1, goods.Scroll);
                break;
            case "gem":
                // The last digit chooses the colour, the tens the second argument: 4 and 14 give
                // 2, 24 gives 1, 34 gives 0. A final 6 always gives 5.
                goods.Gem(AttributeColours[Math.Min(6, number % 10)], number % 10 == 6 ? 5 : Math.Clamp(3 - number / 10, 0, 2));
                break;
            case "egg":
                // Numbers 31 to 35 are fruits 0 to 4 and 22 is the nest, which takes both whole
                // tables; the others repeat every five, so egg 7 looks like egg 2 in element and
                // colours.
                if (number is > 30 and <= 35) goods.Fruit(number - 31);
                else if (number == 22) goods.Nest(EggShells, EggSigns);
                else goods.Egg((Element)((number - 1) % 5), EggShells[(number - 1) % 5], EggSigns[(number - 1) % 5]);
                break;
            case "openegg":
                // Unlike whole eggs these do not wrap around: the number must be 1 to 5.
                goods.OpenEgg((Element)(number - 1), EggShells[number - 1], EggSigns[number - 1]);
                break;
            case "hourglass":
                if (number == GrailNumber) goods.Grail();
                else figure.At(0, 0, 9, 1, 1, () => goods.Hourglass());
                break;
            case "heart":
                goods.Heart();
                break;
            case "newwheel":
                goods.Wheel();
                break;
            case "doll":
                new TailorsDummy(figure).DrawOnStand();
                break;
            case "coins":
                goods.Coins(number - 1);
                break;
            default:
                figure.At(0, 0, -6, 1, 1, () => goods.Mushroom());
                break;
        }
    }

    /// <summary>
    /// Both tables run in the order of Element, since the same index is cast to it; keep all three
    /// in step.
    /// </summary>
    static readonly uint[] EggShells = [0x5E4A8C, 0xF6E2B0, 0x9A6E46, 0xE8642E, 0x4FA4D8], EggSigns = [0xD0B0F8, 0xF0A820, 0x8FC050, 0xFFD050, 0xD0F6FF];
}
