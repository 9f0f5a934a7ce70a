namespace KestroGames.PracticeWorld;

/// <summary>Where a fortress stands among all of its world.</summary>
static class FortressRanks
{
    /// <summary>The strangers who have one.</summary>
    public static IEnumerable<Stranger> Lords(Realm realm, string world) =>
        realm.Population(world).All.Where(stranger => stranger.Level >= Restrictions.FortressUnlockLevel);

    /// <summary>Counted from 1.</summary>
    public static int Of(Realm realm, string world, long honor) =>
        1 + Lords(realm, world).Count(lord => lord.Fortress.Honor > honor)
        + realm.Population(world).Heroes.Count(hero => hero.Fortress.Honor > honor);
}
