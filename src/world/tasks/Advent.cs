namespace KestroGames.PracticeWorld;

/// <summary>The advent calendar: a gift on each of its days.</summary>
sealed class Advent : Part
{
    const int ChristmasEve = 24;

    /// <summary>The day of the last gift that was taken.</summary>
    public long TakenOn { get; set; }

    /// <summary>A day on which a developer's word has made it Christmas Eve.</summary>
    public long ForcedOn { get; set; }

    /// <summary>Void when none waits.</summary>
    public Reward Gift => TakenOn == Me.Realm.Today ? default : Door switch
    {
        0 => default,
        ChristmasEve => new(RewardType.Mushrooms, 10),
        var door => (door % 4) switch
        {
            1 => new(RewardType.Gold, Me.CoinsFor(10)),
            2 => new(RewardType.LuckyCoins, 10),
            3 => new(RewardType.Hourglass, 3),
            _ => new(RewardType.Mushrooms, 2),
        },
    };

    /// <summary>A new hero hears first how his story begins.</summary>
    int Door => ForcedOn == Me.Realm.Today ? ChristmasEve : Me.Realm.HasCalendar && Me.Character.Level > 1 ? Calendar.AdventDoorOn(Me.Realm.Today) : 0;
}

partial class Hero
{
    public Advent Advent => Part<Advent>();
}
