/*
 * Writes one row of an event's ranking from what EventScrollList knows of its rank. Each update
 * sets every text, colour and mark anew, so a reused row keeps nothing of its former entry.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A row of an event's ranking.</summary>
public class EventRankListItem : KestroListItem
{
    const string Loading = "...", Nobody = "-";

    [Bound] protected KestroText rankText = null!;
    [Bound] protected KestroText entryText = null!;
    [Bound] protected KestroText scoreText = null!;
    [Bound] Image? scoreIcon;
    [Bound] SceneObject divider = null!;
    [Bound] SceneObject ownHighlight = null!;

    public Color ColorDefault { get; set; }
    public Color ColorOwn { get; set; }
    public Image? ScoreIcon => scoreIcon;

    /// <param name="rankItem">Null while it is on its way, and beyond the last rank that anybody has.</param>
    public virtual void UpdateItem(long rankIndex, EventRankItem? rankItem, long maxRank, bool isOwn, bool showSeparator)
    {
        // Tells a missing entry from an empty place. With maxRank 40, rank 30 without an entry
        // shows dots in name and score, while rank 50 shows a dash, no score and no icon.
        bool exists = rankItem != null || rankIndex <= maxRank;
        rankText.Text = (rankItem?.Rank ?? rankIndex).ToNumberString();
        entryText.Text = rankItem != null ? RichText.Escape(rankItem.GetEntryText()) : exists ? Loading : Nobody;
        scoreText.Text = rankItem?.Points.ToNumberString() ?? (exists ? Loading : "");
        rankText.Color = entryText.Color = isOwn ? ColorOwn : ColorDefault;
        scoreText.Color = isOwn ? ColorOwn : ColorProvider.FontColors.White;
        scoreIcon?.Object.Active = exists;
        ownHighlight.Active = isOwn;
        divider.Active = showSeparator;
    }
}
