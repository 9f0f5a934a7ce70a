/*
 * Finds a drawing for the second part of a symbol's name and paints it on a small canvas. Paint
 * tries three ways in order: dividers are drawn as a wide line, classes and numbered gems and
 * runes are handed by PictureOf to other painters, and the rest are looked up in a table that
 * Build fills once. The third part of the name is not read here, which is why its number changes
 * nothing.
 */
namespace KestroGames.Content;

/// <summary>
/// Pictures inside texts, as high as the letters: "symbol/wood/1" is number 1 of the symbol "wood". Numbers tell sizes and places apart;
/// they show the same thing. A server's text may name any symbol: an unknown one is a question mark.
/// </summary>
[Draws("symbol")]
sealed class Symbols : Painter
{
    const int PictureSize = 64;

    const string ClassEnding = "_icon";

    /// <summary>
    /// Static fields are set in the order they are written, so Build runs while Classes and Runes
    /// are still null. It must not read those two arrays unless they are moved above this line.
    /// </summary>
    static readonly Dictionary<string, Action<Pen>> ByName = Build();

    /// <summary>In the order of their numbers.</summary>
    static readonly string[] Classes = ["warrior", "mage", "scout", "assassin", "battlemage", "berserker", "demonhunter", "druid", "bard", "necromancer", "paladin"];

    /// <summary>
    /// A rune's number is this plus its place in Runes: "rune31" is place 0, "adventuregoldbonus",
    /// and "rune42" is place 11, "damagethunder".
    /// </summary>
    const int FirstRune = 31;

    /// <summary>
    /// The order is the numbering, so a rune put in between would shift the pictures of those after
    /// it.
    /// </summary>
    static readonly string[] Runes =
    [
        "adventuregoldbonus", "findepicchance", "betteritemquality", "adventurexpbonus", "adventurehealthbonus",
        "resistancefire", "resistanceice", "resistancethunder", "resistanceall", "damagefire", "damageice", "damagethunder",
    ];

    /// <summary>
    /// Dividers are 5 × 64 = 320 wide; PaintDivider draws from the same product, so the two must
    /// change together.
    /// </summary>
    public override SKSizeI Size(ArtName name) => new(name[1].StartsWith("divider_", StringComparison.Ordinal) ? PictureSize * 5 : PictureSize, PictureSize);

    /// <summary>
    /// Names that Paint works out from a pattern are not keys of the table and have to be added
    /// here; for runes these are the first and last number.
    /// </summary>
    public override IEnumerable<string> Examples => ByName.Keys.Select(name => $"symbol/{name}/0").Append("symbol/divider_orange/0").Append("symbol/divider_blue/0")
        .Concat(Classes.Select(name => $"symbol/{name}{ClassEnding}/0")).Concat(["symbol/gem10/0", "symbol/gem35/0", "symbol/rune31/0", "symbol/rune42/0"]);

    public override SKRect Overflow(ArtName name) => new(4, 4, 4, 4);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas);
        if (name[1].StartsWith("divider_", StringComparison.Ordinal)) PaintDivider(pen, name[1] == "divider_blue" ? Hex(0x4FA3E0) : Hex(0xE8922E));
        else if (PictureOf(name[1]) is { } picture) PaintOther(canvas, picture, SKRect.Create(PictureSize, PictureSize));
        else pen.Icon(ByName.GetValueOrDefault(name[1]) ?? Things.Unknown, PictureSize / 2.0, PictureSize / 2.0, PictureSize * .95);
    }

    /// <summary>Classes, gems and runes look in texts as they do elsewhere.</summary>
    static string? PictureOf(string symbol)
    {
        // IndexOf gives -1 for an unknown class, which fails the test and lets the name go on to
        // the table. Pictures count from 1: "mage_icon" is at place 1 and becomes "classicon/2".
        if (symbol.EndsWith(ClassEnding, StringComparison.Ordinal) && Array.IndexOf(Classes, symbol[..^ClassEnding.Length]) is >= 0 and var number) return $"classicon/{number + 1}";
        // The rest must be a number, which keeps "gem_socket" out, so that it reaches its own
        // entry in the table. "gem35" becomes "item/gem/1/35".
        if (symbol.StartsWith("gem", StringComparison.Ordinal) && int.TryParse(symbol[3..], out int gem)) return $"item/gem/1/{gem}";
        // A bare "rune" fails to parse and is left to the table. "rune30" gives place -1, for
        // which ElementAtOrDefault returns null, so it ends as the unknown sign and does not
        // throw.
        return symbol.StartsWith("rune", StringComparison.Ordinal) && int.TryParse(symbol[4..], out int rune) && Runes.ElementAtOrDefault(rune - FirstRune) is { } name
            ? $"rune/{name}runesprite"
            : null;
    }

    static void PaintDivider(Pen pen, SKColor colour)
    {
        double width = PictureSize * 5, middle = PictureSize / 2.0;
        pen.Gradient(Forms.RoundBox(0, middle - 2, width, 4, 2), SKPoint.Empty, new SKPoint((float)width, 0), colour.Fade(0), colour, colour.Fade(0));
        pen.Cel(Forms.Polygon(1, .2, (width / 2, middle - 11, 0, 2), (width / 2 + 11, middle, 0, 2), (width / 2, middle + 11, 0, 2), (width / 2 - 11, middle, 0, 2)), colour, 3, 3);
    }

    /// <summary>For what is still to be done.</summary>
    static void Box(Pen pen) => pen.Cel(Forms.RoundBox(-36, -36, 72, 72, 12), Hex(0xE7CF9C), 6, 5);

    static Dictionary<string, Action<Pen>> Build()
    {
        var symbols = new Dictionary<string, Action<Pen>>
        {
            ["rune"] = Things.RuneStone, ["notes"] = Office.Notes, ["xp"] = Things.Experience, ["souls"] = Things.Soul, ["metal"] = Things.Ingots,
            ["arcane"] = Things.Splinter, ["hourglass"] = Things.Hourglass, ["mana"] = Things.Drop, ["beer"] = Things.Mug, ["buy"] = Things.Stall,
            ["sell"] = Things.CoinPile, ["sell_witch"] = Things.Cauldron, ["dismantle"] = Things.Hammer, ["petegg"] = Things.Egg, ["tv"] = Things.Television,
            ["coin_gold"] = Things.Coin, ["mushroom"] = Things.Mushroom, ["wood"] = Things.Wooden, ["stone"] = Things.StoneBlocks, ["luckycoins"] = Things.LuckyCoin,
            ["gt_points"] = Things.Elevator, ["dismantle_points"] = Things.Nut, ["gt_ticket"] = pen => Things.Tickets(pen, Hex(0xE07A4A), Hex(0x6A1A1A)),
            ["item_upgrades"] = Things.ArrowUp, ["arrow_up"] = pen => Things.ArrowUpward(pen, SKColors.White),
            ["arrow_down"] = pen => pen.At(0, 0, 0, 1, -1, () => Things.ArrowUpward(pen, SKColors.White)),
            ["fruit_apple"] = Things.Apple, ["fruit_blackberry"] = Things.Blackberry, ["fruit_lemon"] = Things.Lemon, ["fruit_plum"] = Things.Plum,
            ["fruit_strawberry"] = Things.Strawberry, ["fruit_basket"] = Things.FruitBasket,
            ["guild_member"] = Things.GuildMember, ["guild"] = Things.Guild, ["admin"] = Things.GuildOfficer, ["vqa"] = Things.Key,
            ["portraitbg_gold"] = pen => Things.PortraitFrame(pen, Gold), ["portraitbg_silver"] = pen => Things.PortraitFrame(pen, Hex(0xB9C6D6)),
            ["portraitbg_bronze"] = pen => Things.PortraitFrame(pen, Hex(0xC98246)),
            ["bard_note_bad"] = pen => Things.Notes(pen, Hex(0xC8503A)), ["bard_note_medium"] = pen => Things.Notes(pen, Hex(0xE8B23A)), ["bard_note_good"] = pen => Things.Notes(pen, Hex(0x6AB84A)),
            ["tooltip_arrow"] = Things.Arrow, ["tooltip_greaterequal"] = pen => pen.Text("≥", 0, 28, 96, Hex(0xFFF3CE), outline: 5), ["hp"] = Things.Heart, ["duration"] = Things.Clock,
            ["equipment_bonus"] = Things.Armor, ["pet_bonus"] = Things.Paw, ["demonportal_bonus"] = pen => Things.Portals(pen, Hex(0xD8432C)),
            ["guildportal_bonus"] = Things.Portal, ["gladiator_bonus"] = Things.Arena,
            ["enchantment"] = Things.Sparkles, ["gem_socket"] = Things.Socket, ["item_washed"] = Things.Bubbles, ["item_level"] = Things.Star,
            ["circus_ticket"] = pen => Things.Tickets(pen, Hex(0xD8503E), Hex(0xFFF0D8)), ["circus_super_ticket"] = pen => Things.Tickets(pen, Hex(0xFFC828), Hex(0xFFFBE0)),
            ["circus_ranking_points_daily"] = Things.SilverToken, ["circus_ranking_points_super"] = Things.GoldenToken, ["circus_monster"] = Things.OneEyed, ["circus_reward"] = Things.Gift,
            ["wb_banner"] = Things.WarPennant, ["wb_medal"] = Things.GiantsMedal, ["wb_catalyst"] = pen => Things.Flask(pen, Hex(0x5AD0A0)), ["wb_loot"] = Things.Chest,
            ["checkbox_empty"] = Box, ["checkbox_marked"] = pen =>
            {
                Box(pen);
                pen.Sized(2, -4, .8, () => Things.Check(pen));
            },
            ["potion_life"] = pen => Things.Flask(pen, Hex(0xE85A8A)),
        };
        // Set by index, not with Add, so an emote that shares a name with an entry above replaces
        // it and does not throw.
        foreach (var (name, face) in Things.Emotes) symbols[name] = face;
        // Five names in three sizes make 15 entries, such as "potion_dex_small" at scale .68. Each
        // pass of foreach has its own variables, so the stored drawings keep their own colour and
        // scale though they run later.
        foreach (var (name, colour) in new[] { ("str", Hex(0xD8432C)), ("dex", Hex(0x5EB03E)), ("int", Hex(0x4A7AE0)), ("con", Hex(0xE0A02E)), ("lck", Hex(0xA85AD8)) })
        {
            foreach (var (size, scale) in new[] { ("small", .68), ("medium", .84), ("large", 1.0) })
                symbols[$"potion_{name}_{size}"] = pen => pen.Sized(0, 0, scale, () => Things.Flask(pen, colour));
        }
        return symbols;
    }
}
