/*
 * Registers the siege's pictures: catapults, fighters, chests, plasters, tower tokens, bracket
 * cups and one picture for every possible upgrade. Nearly all of them pass through Fit, which lets
 * a callback draw on a fresh figure and then places the result inside a square. Upgrade pictures
 * lay a tower mark and a heart over such a figure. Their names come from UpgradePicture, for the
 * registration here as for whoever looks one up.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What stands and lies about in the siege: defenders, catapults and their upgrades, chests, and the cups of reward brackets.</summary>
[Draws("siege", "bracket")]
sealed class BossThings : ListedPainter
{
    public const int Fighters = 9, Brackets = 10;

    /// <summary>What tells the upgrades apart, called as the game calls it. The tower's levels stand from the top down, after the word for all.</summary>
    public static readonly string[] Effects = ["AttackDamage", "AttackSpeed", "CriticalChance", "CriticalDamage"], Conditions = ["None", "LowHp", "HighHp"],
        TowerLevels = ["None", "Top", "Middle", "Bottom"];

    /// <summary>
    /// Fit compares its side with CupSide to choose line width and centring, so the two sizes must
    /// stay different.
    /// </summary>
    const int Side = 420, CupSide = 160;

    static readonly SKSizeI Square = new(Side, Side);
    static readonly SKColor Unlit = Hex(0x4A3A44);

    public BossThings()
    {
        AddFrames("siege/catapult", 3, Square, (pen, level) => Fit(pen, Side, figure => new Catapult(figure).Draw(level), ground: true));
        // Every third fighter is a mage, the others archers. The number goes on to Garrison as
        // well.
        AddFrames("siege/fighter", Fighters, Square,
            (pen, number) => Fit(pen, Side, figure => Garrison.Create(figure, number % 3 == 0 ? "mage" : "archer", number).Draw(), ground: true, mirrored: true));
        Add("siege/sign", Square, pen => Fit(pen, Side, figure => new SiegeThings(figure).Sign()));
        AddFrames("bracket", Brackets, new(CupSide, CupSide), (pen, number) => Fit(pen, CupSide, figure => new SiegeThings(figure).Cup(number)));
        // Borders of 52 on the left and right leave the middle 96 of the 200 units to stretch.
        foreach (var (name, colour) in new[] { ("plaster", Hex(0xE2B480)), ("plaster/own", Hex(0x6AD8B8)) })
            Add($"siege/{name}", new(200, 60), pen => DrawPlaster(pen, colour), border: new(52, 0, 52, 0));
        AddFrames("siege/load", 3, new(CupSide, CupSide), (pen, level) => Fit(pen, CupSide, figure => new Catapult(figure).Load(level)));
        // Skips "None", which leaves "siege/part/top", "middle" and "bottom".
        foreach (string level in TowerLevels[1..].Select(level => level.ToLowerInvariant()))
            Add($"siege/part/{level}", new(CupSide, CupSide), pen => DrawToken(pen, level));
        AddChest("fightchest", wood: 0x8A5A3A, fittings: 0xB4BEC8, emblem: 3);
        AddChest("participationchest", wood: 0x3F6FA8, fittings: 0xD8E0E8, emblem: 10);
        AddChest("lasthitchest", wood: 0xA8342E, fittings: 0xF0C042, emblem: 2);
        AddChest("mostdamagechest", wood: 0x7A4AA8, fittings: 0xF8DC80, emblem: 11);
        // Four effects, three conditions and four levels make 48 pictures. The index in
        // TowerLevels becomes the level number: None 0, Top 1, Middle 2, Bottom 3.
        foreach (var (effect, condition, level) in Upgrades)
            Add(UpgradePicture(effect, condition, level), Square, pen => DrawUpgrade(pen, effect, condition, Array.IndexOf(TowerLevels, level)));
    }

    public static IEnumerable<(string Effect, string Condition, string Level)> Upgrades =>
        from effect in Effects from condition in Conditions from level in TowerLevels select (effect, condition, level);

    /// <summary>
    /// All in lower case: AttackDamage, LowHp and Top give "siege/attackdamage/lowhp/top". "None"
    /// is written out as well, so a name always has four sections.
    /// </summary>
    public static string UpgradePicture(string effect, string condition, string level) => $"siege/{effect}/{condition}/{level}".ToLowerInvariant();

    void AddChest(string name, uint wood, uint fittings, int emblem)
    {
        // The state is joined on without a slash, as in "siege/fightchestclosed".
        Add($"siege/{name}closed", Square, pen => Fit(pen, Side, figure => Chest(figure).Closed()));
        Add($"siege/{name}open", Square, pen => Fit(pen, Side, figure => Chest(figure).Open()));

        // Builds a new chest for each figure, because the emblem on its front must be drawn on
        // that same figure.
        Chests Chest(Figure figure) => new(figure) { Wood = Hex(wood), Fittings = Material.Metal(fittings), Sign = () => new Emblems(figure).Draw(emblem, 0, 0, 60) };
    }

    /// <summary>
    /// The callback has to finish before DrawIn, which places what was drawn.
    /// </summary>
    static void Fit(Pen pen, int side, Action<Figure> draw, bool ground = false, bool mirrored = false)
    {
        // Small pictures get the thicker line, 8 instead of 7.
        var figure = new Figure(pen.Dice, mirrored) { InkWidth = side == CupSide ? 8 : 7 };
        draw(figure);
        // Leaves 8 free at the top and sides and 12 below: a side of 420 gives a box from 8 to 412
        // across and 8 to 408 down.
        figure.DrawIn(pen.Canvas, new SKRect(8, 8, side - 8, side - 12), ground, centred: side == CupSide);
    }

    /// <summary>A little tower shows the only level on which it acts, a heart how much life the giant must have.</summary>
    /// <param name="level">From 1 at the top; 0 for all.</param>
    static void DrawUpgrade(Pen pen, string effect, string condition, int level)
    {
        // Shrunk to 353 of 420 and moved in by 34, which keeps it in the middle; the marks then go
        // on top.
        pen.At(34, 34, 0, .84, .84, () => Fit(pen, Side, figure => new SiegeThings(figure).Upgrade(effect.ToLowerInvariant())));
        if (level > 0) DrawTowerMark(pen, level);
        // Any condition but "None" and "HighHp" shows the drained heart.
        if (condition != "None") DrawLifeMark(pen, isHigh: condition == "HighHp");
    }

    static void DrawToken(Pen pen, string level)
    {
        pen.Cel(Oval(CupSide / 2, CupSide / 2, 74, 74), Parchment, 5, 6);
        pen.At(16, 16, 0, .8, .8, () => Fit(pen, CupSide, figure => new Giant(figure, strength: 1, kind: 1).DrawToken(level)));
    }

    static void DrawTowerMark(Pen pen, int level)
    {
        const int Storey = 62, Eaves = 226;
        var lit = Hex(0x8CF05A);
        pen.Cel(RoundBox(22, Eaves, 116, 3 * Storey, 6), Hex(0xC8925A), 11, 0);
        // Decks count from 0 at the top and levels from 1, hence the + 1. A deck starts 58 below
        // the one above it.
        for (int deck = 0; deck < 3; deck++) pen.Cel(RoundBox(40, Eaves + 11 + deck * (Storey - 4), 80, Storey - 16, 8), deck + 1 == level ? lit : Unlit, 5, 0);
        pen.Cel(Polygon(1, 0, (8, Eaves), (80, Eaves - 76), (152, Eaves)), Brick, 10, 8);
        // The middle of the lit deck: 11 down to its edge plus half its height of 46 makes 34.
        // Level 2 gives 226 + 34 + 58 = 318.
        double y = Eaves + 34 + (level - 1) * (Storey - 4);
        pen.Cel(Polygon(1, 0, (140, y), (196, y - 36), (196, y + 36)), lit, 9, 0);
    }

    /// <summary>Full and shining, or cracked and nearly drained.</summary>
    static void DrawLifeMark(Pen pen, bool isHigh)
    {
        var heart = SiegeThings.Heart(324, 98, 86);
        var blood = Hex(0xF0443A);
        pen.Cel(heart, isHigh ? blood : Hex(0xF4E6D8), 11, 10);
        if (isHigh)
        {
            pen.Dot(282, 52, 20, 14, SKColors.White.Fade(.85));
            return;
        }
        // The overlap of heart and box keeps only what lies below y = 122, so a little blood is
        // left at the tip.
        pen.Fill(heart & RoundBox(230, 122, 190, 80, 0), blood);
        pen.Fill(Polygon(1, 0, (314, 52), (338, 52), (322, 80), (346, 100), (316, 140), (324, 104), (300, 82)), Ink);
    }

    /// <summary>Stretches in its middle, where a name is written.</summary>
    static void DrawPlaster(Pen pen, SKColor colour)
    {
        pen.Cel(RoundBox(3, 3, 194, 54, 24), colour, 3, 4);
        pen.Fill(RoundBox(44, 8, 112, 44, 5), colour.Lighter(.55));
        // Twelve holes, six at each end, all within the borders of 52 that do not stretch.
        foreach (int x in (int[])[20, 32, 168, 180]) foreach (int y in (int[])[20, 30, 40]) pen.Dot(x, y, 2.2, 2.2, colour.Darker(.4));
    }
}
