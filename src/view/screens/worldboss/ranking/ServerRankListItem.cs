/*
 * Fills a row of the ranking of worlds: the base class does the common part, then the world's name
 * and the colours are set over it. The passed isOwn is not used; the own world is known by its
 * rank.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A world, its best player, and the giants that have fallen there.</summary>
public sealed class ServerRankListItem : EventRankListItem
{
    [Bound] KestroText serverName = null!;

    public override void UpdateItem(long rankIndex, EventRankItem? rankItem, long maxRank, bool isOwn, bool showSeparator)
    {
        bool isOwnWorld = GameModelManager.CurrentGameModel.WorldBoss.InternationalRank == rankIndex;
        base.UpdateItem(rankIndex, rankItem, maxRank, isOwnWorld, showSeparator);
        serverName.Text = rankItem is WbServerRank world ? NameOf(world.ServerId) : "-";
        serverName.Color = scoreText.Color = isOwnWorld ? ColorOwn : ColorDefault;
    }

    /// <summary>
    /// A name is localized once for each ID and then read from the shared WorldBoss.ServerNames.
    /// </summary>
    static string NameOf(int id) => WorldBoss.ServerNames.TryGetValue(id, out string? name) ? name
        : WorldBoss.ServerNames[id] = WorldSelectLocaHelper.GetLocalizedWorldName(Config.GetWorldDomain(id));
}
