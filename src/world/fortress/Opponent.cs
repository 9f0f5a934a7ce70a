namespace KestroGames.PracticeWorld;

/// <summary>The stranger whose fortress the hero would attack.</summary>
/// <param name="Advice">How many soldiers should do. Worked out once, since the client looks at him every few seconds.</param>
/// <param name="Revenge">The raid in the log that is paid back; 0 for none.</param>
sealed record Opponent(int ID, int Advice, long Revenge = 0)
{
    const int Neighbours = 30;

    public static Opponent Of(Hero me, Stranger stranger, long revenge = 0) =>
        new(stranger.ID, me.Fortress.Army.SoldiersNeededAgainst(stranger.Fortress.Army, me.Realm.Random), revenge);

    /// <summary>One of those whose keep is about as high as the hero's, but not the one he has just seen.</summary>
    public static Stranger Neighbour(Hero me)
    {
        int keep = me.Fortress.LevelOf(BuildingType.Fortress);
        var random = me.Realm.Random;
        var near = FortressRanks.Lords(me.Realm, me.World).Where(lord => lord.ID != me.Fortress.Opponent?.ID)
            .OrderBy(lord => Math.Abs(lord.Fortress.Keep - keep) + 2 * random.NextDouble()).Take(Neighbours).ToArray();
        return near.Length > 0 ? near[random.Next(near.Length)] : throw new Refusal(Refusal.NotPossible);
    }
}
