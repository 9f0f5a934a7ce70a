/*
 * Looks up who holds a rank, asks for that hero's last fight, and opens the fight screen once the
 * answer reports success.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Fetches the last fight of somebody in the international hall of fame, and shows it.</summary>
public sealed class ShowLastPlayerFightCommand(long rank) : AUIAction
{
    protected override void DoExecute()
    {
        var isAwaited = OpeningRequests.WatchLatest();
        if (GameModel.Ranking.GlobalHero.TryGetRank(rank, Fetch, out var known)) Fetch(known);

        void Fetch(HeroRank? hero)
        {
            // The rank may arrive only after a wait, so isAwaited is asked here, just before
            // sending. Without a hero nothing is sent.
            if (hero != null && isAwaited()) new GetLastPlayerFightGlobalRequest(hero.Rank, hero.GuildName).SendThenOpen(Show);
        }
    }

    static void Show(Response? response)
    {
        if (response is { Success: true })
            new OpenFightScreenCommand(FightType.Battle, FightOrigin.GlobalHallOfFameHeroes) { UserTriggered = true }.Execute();
    }
}
