/*
 * Fills a row of the underworld ranking with the entry's level as amount.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class UnderworldRankView : APlayerRankView<UnderworldRank>
{
    protected override void SetData(UnderworldRank entry) =>
        SetPlayer(GameModel.Ranking.Underworld, entry, entry.GuildName, entry.Level.ToNumberString(), entry.Honor);
}
