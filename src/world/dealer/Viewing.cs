namespace KestroGames.PracticeWorld;

/// <summary>The films that a character has watched, and what they have paid for.</summary>
sealed class Viewing : Part
{
    const int LuckyCoinsAFilm = 3;

    static readonly Dictionary<PlacementType, int> filmsADay = new()
    {
        [PlacementType.LuckyCoins] = 5,
        [PlacementType.SkipAdventure] = 20,
        [PlacementType.SkipArena] = 10,
        [PlacementType.RerollWeaponShop] = 1,
        [PlacementType.RerollMagicShop] = 1,
    };

    /// <summary>Watched, and not spent yet.</summary>
    public HashSet<PlacementType> Watched { get; set; } = [];
    public Dictionary<PlacementType, int> SpentToday { get; set; } = [];

    public bool MayWatch(PlacementType placement) => SpentToday.GetValueOrDefault(placement) < filmsADay.GetValueOrDefault(placement);

    /// <summary>The television pays at once; any other film waits for the command that spends it.</summary>
    public void Watch(PlacementType placement)
    {
        Watched.Add(placement);
        Me.Achievements.Count(AchievementType.SquareEyes);
        if (placement != PlacementType.LuckyCoins) return;
        Spend(placement);
        Me.Give(new Reward(RewardType.LuckyCoins, LuckyCoinsAFilm));
    }

    /// <summary>Uses up a watched film, or refuses. A client asks again for as long as a film could still be counted.</summary>
    public void Spend(PlacementType placement)
    {
        if (!Watched.Remove(placement)) throw new Refusal(MayWatch(placement) ? "need to watch more videos" : Refusal.NotPossible);
        SpentToday[placement] = SpentToday.GetValueOrDefault(placement) + 1;
    }

    public override void NewDay() => SpentToday.Clear();

    public override void Write(playersaveDataType save)
    {
        save.pvpskips = (short)(MayWatch(PlacementType.SkipArena) ? 1 : 0);
        save.storeSkipWeapon = SpentToday.GetValueOrDefault(PlacementType.RerollWeaponShop);
        save.storeSkipMagic = SpentToday.GetValueOrDefault(PlacementType.RerollMagicShop);
    }
}

partial class Hero
{
    public Viewing Viewing => Part<Viewing>();
}
