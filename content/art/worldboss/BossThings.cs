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

    const int Side = 420, CupSide = 160;

    static readonly SKSizeI Square = new(Side, Side);

    public BossThings()
    {
        AddFrames("siege/catapult", 3, Square, (pen, level) => Fit(pen, Side, figure => new Catapult(figure).Draw(level), ground: true));
        AddFrames("siege/fighter", Fighters, Square,
            (pen, number) => Fit(pen, Side, figure => Garrison.Create(figure, number % 3 == 0 ? "mage" : "archer", number).Draw(), ground: true, mirrored: true));
        Add("siege/sign", Square, pen => Fit(pen, Side, figure => new SiegeThings(figure).Sign()));
        AddFrames("bracket", Brackets, new(CupSide, CupSide), (pen, number) => Fit(pen, CupSide, figure => new SiegeThings(figure).Cup(number)));
        AddChest("fightchest", wood: 0x8A5A3A, fittings: 0xB4BEC8, emblem: 3);
        AddChest("participationchest", wood: 0x3F6FA8, fittings: 0xD8E0E8, emblem: 10);
        AddChest("lasthitchest", wood: 0xA8342E, fittings: 0xF0C042, emblem: 2);
        AddChest("mostdamagechest", wood: 0x7A4AA8, fittings: 0xF8DC80, emblem: 11);
        foreach (var (effect, condition, level) in Upgrades)
            Add(UpgradePicture(effect, condition, level), Square, pen => DrawUpgrade(pen, effect, condition, Array.IndexOf(TowerLevels, level)));
    }

    public static IEnumerable<(string Effect, string Condition, string Level)> Upgrades =>
        from effect in Effects from condition in Conditions from level in TowerLevels select (effect, condition, level);

    public static string UpgradePicture(string effect, string condition, string level) => $"siege/{effect}/{condition}/{level}".ToLowerInvariant();

    void AddChest(string name, uint wood, uint fittings, int emblem)
    {
        Add($"siege/{name}closed", Square, pen => Fit(pen, Side, figure => Chest(figure).Closed()));
        Add($"siege/{name}open", Square, pen => Fit(pen, Side, figure => Chest(figure).Open()));

        Chests Chest(Figure figure) => new(figure) { Wood = Hex(wood), Fittings = Material.Metal(fittings), Sign = () => new Emblems(figure).Draw(emblem, 0, 0, 60) };
    }

    static void Fit(Pen pen, int side, Action<Figure> draw, bool ground = false, bool mirrored = false)
    {
        var figure = new Figure(pen.Dice, mirrored) { InkWidth = side == CupSide ? 8 : 7 };
        draw(figure);
        figure.DrawIn(pen.Canvas, new SKRect(8, 8, side - 8, side - 12), ground, centred: side == CupSide);
    }

    /// <summary>A little tower shows the only level on which it acts, a heart how much life the giant must have.</summary>
    /// <param name="level">From 1 at the top; 0 for all.</param>
    static void DrawUpgrade(Pen pen, string effect, string condition, int level)
    {
        pen.At(34, 34, 0, .84, .84, () => Fit(pen, Side, figure => new SiegeThings(figure).Upgrade(effect.ToLowerInvariant())));
        for (var deck = 1; level > 0 && deck <= 3; deck++) pen.Cel(RoundBox(16, 150 + deck * 62, 112, 62, 10), deck == level ? Hex(0x7CE05A) : Hex(0x4A3A44), 10, 0);
        if (condition == "None") return;
        var heart = Smooth(Sharp(330, 176), (256, 104), (254, 36), (300, 22), Sharp(330, 56), (360, 22), (406, 36), (404, 104));
        pen.Cel(heart, condition == "HighHp" ? Brick.Light(.4) : Hex(0x4A3A44), 10, 0);
        pen.Fill(heart & RoundBox(240, 112, 180, 80, 0), Brick.Light(.4));
    }
}
