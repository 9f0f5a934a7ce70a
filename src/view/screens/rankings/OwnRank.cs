/*
 * Chooses the lookup of the player's own rank that fits a list, and hands the callback on to it.
 * The callback also receives the list's type, and AOpenRankingCommand opens the list named there.
 */
namespace KestroGames.Varnquist.View.Components;

static class OwnRank
{
    /// <summary>Calls back with the player's rank in a list, or with 1 where he has none.</summary>
    public static void Find(GameModel model, RankingType type, Action<RankingType, long> found)
    {
        var own = model.Players.Own;
        switch (type)
        {
            case RankingType.Guilds: own.DynamicGuildRank(found); break;
            case RankingType.Fortresses: own.DynamicFortressRank(found); break;
            case RankingType.Pets: own.DynamicPetsRank(found); break;
            case RankingType.Underworld: own.DynamicUnderworldRank(found); break;
            // The global lists need the domain of the current world besides the callback.
            case RankingType.GlobalHeroes: own.DynamicGlobalHeroRank(found, model.Server.CurrentServerDomain); break;
            case RankingType.GlobalGuilds: own.DynamicGlobalGuildRank(found, model.Server.CurrentServerDomain); break;
            // Heroes, and any type without a case of its own, end here.
            default: own.DynamicHeroRank(found); break;
        }
    }
}
