namespace KestroGames.Varnquist.View.Components;

/// <summary>What three or more equal dice win.</summary>
/// <param name="Face">From 0: gold, stone, wood, souls, arcane, hourglasses.</param>
/// <param name="Count">How many dice show it.</param>
public sealed record DicePrize(int Face, int Count)
{
    public const int WinningCount = 3, SoulsFace = 3;

    static readonly SpecialSubEvent[] days =
    [
        SpecialSubEvent.Gold, SpecialSubEvent.Fortress, SpecialSubEvent.Fortress,
        SpecialSubEvent.Underworld, SpecialSubEvent.Blacksmith, SpecialSubEvent.Hourglass,
    ];

    static Tavern Tavern => GameModelManager.CurrentGameModel.Tavern;

    public bool IsEpic => ShowsEpic(Face);
    public Sprite Icon => Sprite.Named($"gambler/prize/{NameOf(Face)}");

    /// <summary>The prize of the world's dice; none for two pairs or less.</summary>
    public static DicePrize? Of(long[]? roll) =>
        Enumerable.Range(0, days.Length).Select(face => new DicePrize(face, roll?.Count(value => value == face + 1) ?? 0))
            .FirstOrDefault(prize => prize.Count >= WinningCount);

    /// <summary>On its special day an epic item takes the place of the souls.</summary>
    public static bool ShowsEpic(int face) => face == SoulsFace && Tavern.IsEpicGambleEvent;

    public static Sprite PictureOf(int face) => Sprite.Named($"gambler/face/{NameOf(face)}");

    static string NameOf(int face) => ShowsEpic(face) ? "epic" : $"{face + 1}";

    /// <summary>By how much a special day multiplies the prize of a face; 0 on other days.</summary>
    public static int MultiplierOf(int face) =>
        !ShowsEpic(face) && Tavern.IsSubEventActive(days[face]) ? Math.Max(0, SpecialEventProvider.GetSubEventMultiplicator(days[face])) : 0;

    static string DescribeEpic(long amount)
    {
        string own = $"dice_epic_reward_{amount}";
        return LocaProvider.Localize(LocaProvider.HasLoca(own) ? own : "dice_epic_reward_1");
    }

    public string Describe(long amount) => Face switch
    {
        0 => ResourceLocaHelper.LocalizeCoinsIconFirst(amount),
        1 => ResourceLocaHelper.LocalizeStoneSmall(amount),
        2 => ResourceLocaHelper.LocalizeWoodSmall(amount),
        SoulsFace => IsEpic ? DescribeEpic(amount) : ResourceLocaHelper.LocalizeSouls(amount),
        4 => ResourceLocaHelper.LocalizeArcaneIconFirst(amount),
        _ => ResourceLocaHelper.LocalizeHourglassIconFirst(amount),
    };
}
