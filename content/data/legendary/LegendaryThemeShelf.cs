using static System.FormattableString;

namespace KestroGames.Content;

/// <summary>The data of the legendary dungeon's themes. Places count from the middle of a room, y upwards.</summary>
sealed class LegendaryThemeShelf : Shelf
{
    const int FireSide = 520, MonsterSide = 860, MiniBossSide = 920, BossSide = 1000;
    const int LastRoadMonster = 136;

    /// <summary>Where the feet of a foe are, and how far left of the way on a common one stands.</summary>
    const int Ground = -440, Aside = -170;

    /// <summary>The shadows of each floor, and of the last one's other look, lean toward a colour of their own.</summary>
    static readonly SKColor[] Moods = [.. new[] { "#FFFFFF", "#E4ECFF", "#ECE0FF", "#FFE0DC", "#FFE8D0" }.Select(SKColor.Parse)];

    /// <summary>What the families of monsters sound like.</summary>
    static readonly Dictionary<string, string> Kinds = new()
    {
        ["beast"] = "Beast", ["insect"] = "Spider", ["plant"] = "Pixie", ["folk"] = "Magician", ["skeleton"] = "Skeleton", ["zombie"] = "Undead",
        ["ghost"] = "Ghost", ["demon"] = "Deamon", ["golem"] = "Golem", ["dragon"] = "Deamon", ["sea"] = "Snake", ["bird"] = "Crow",
    };

    /// <summary>Those that come out of containers or have a room of their own, and some that sound unlike their family.</summary>
    static readonly Dictionary<int, string> Characters = new()
    {
        [20] = "BlackWarrior", [63] = "Rat", [85] = "BlackWarrior", [101] = "Witch", [112] = "Witch", [122] = "Pig", [133] = "Rat",
        [5000] = "Skeleton", [5001] = "Undead", [5149] = "Beast",
        [5010] = "Ghost", [5013] = "Deamon", [5019] = "Golem", [5020] = "TV", [5025] = "Pig", [5027] = "BlackWarrior", [5028] = "Skeleton",
    };

    public override void Fill()
    {
        if (Q != "") return;
        foreach (var theme in LegendaryTheme.All)
            Put($"dot/dot_data_{theme.Name}", Data(new
            {
                Info = InfoOf(theme),
                MonsterMapping = new { Monsters = MonstersOf(theme), Stranger = Foe(0, "Generic", Aside, MonsterSide) },
                VoiceMapping = NarratorShelf.MappingOf(theme),
                AmbientMapping = LegendaryNoiseShelf.MappingOf(theme),
            }));
    }

    static object InfoOf(LegendaryTheme theme) => new
    {
        Tints = Moods.Select(mood => Tint(SKColor.Parse(theme.Tint), mood)),
        theme.Flames,
        DoorLeftTorchPos = Fire(ThemeRoom.DoorFires[0]), DoorCenterTorchPos = Fire(ThemeRoom.DoorFires[1]), DoorRightTorchPos = Fire(ThemeRoom.DoorFires[2]),
        CorridorLeftTorchPos = Fire(ThemeRoom.CorridorFires[0]), CorridorRightTorchPos = Fire(ThemeRoom.CorridorFires[1]),
        RoomLeftTorchPos = Fire(ThemeRoom.RoomFires[0]), RoomRightTorchPos = Fire(ThemeRoom.RoomFires[1]),
        DoorRoomLeftZoomPoint = "-330 0", DoorRoomRightZoomPoint = "330 0", PassageZoomPoint = "60 60", FleeZoomPoint = "60 60",
        SpecialRightZoomPoint = "425 60", SpecialCenterExitPoint = "0 150",
        Bosses = theme.Bosses.Select(Caged),
        Effects = ThemeEffects.OfFloors(theme.Name),
        EffectsOtherScreens = ThemeEffects.Outside(theme.Name),
    };

    /// <summary>On the map each boss is a little larger than the one before, with its feet on the same board.</summary>
    static object Caged(int boss, int floor)
    {
        const int Smallest = 435, Growth = 15, Board = -244;
        int side = Smallest + Growth * floor;
        return new { Id = boss, Size = side, Position = Invariant($"0 {Board + side / 2}") };
    }

    static IEnumerable<object> MonstersOf(LegendaryTheme theme) =>
        Range(1, LastRoadMonster).Union(Characters.Keys).Select(number => Foe(number, KindOf(number), Aside, MonsterSide))
            .Concat(LegendaryTheme.MiniBosses.Select(number => Foe(number, "Boss", 0, MiniBossSide)))
            .Concat(theme.Bosses.Select(number => Foe(number, "Boss", 0, BossSide)));

    static string KindOf(int monster) => Characters.GetValueOrDefault(monster) ?? Kinds.GetValueOrDefault(Bestiary.FamilyOf(monster), "Generic");

    /// <summary>Its picture brings its shadow along.</summary>
    static object Foe(int number, string kind, int x, int side) => new
    {
        Id = number, Type = kind, IsFlying = kind == "Ghost",
        ZoomPoint = Invariant($"{x} {Ground + side / 2}"), AnchorPosition = Anchors(x, Ground + side / 2, side),
    };

    static string[] Fire(Knot basket) => [Anchors(basket.X, -basket.Y, FireSide)];

    static string Anchors(double x, double y, double side)
    {
        double left = 0.5 + (x - side / 2) / ThemeRoom.Width;
        double bottom = 0.5 + (y - side / 2) / ThemeRoom.Height;
        return Invariant($"{left:0.####} {bottom:0.####} {left + side / ThemeRoom.Width:0.####} {bottom + side / ThemeRoom.Height:0.####}");
    }

    static string Tint(SKColor light, SKColor mood) =>
        $"#{light.Red * mood.Red / byte.MaxValue:X2}{light.Green * mood.Green / byte.MaxValue:X2}{light.Blue * mood.Blue / byte.MaxValue:X2}";
}
