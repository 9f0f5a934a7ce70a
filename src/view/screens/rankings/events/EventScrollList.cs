/*
 * Lays a paged ranking and its bracket heads into one scroll list. SetupScrollList gives the list
 * its callbacks for count, place, data and filling, sets the heads by the same GetY that places
 * the rows, and then forces a fill. Filling a row asks the ranking for its entry, and an answer
 * that differs from what was held forces another fill. GetY reads the brackets and the highest
 * rank from fields, and the heads are kept for later setups.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>An event's ranking, with a head above each bracket of ranks that win the same.</summary>
public sealed class EventScrollList(IEventGameModel dataModel, EventBracketItem bracketItemTemplate, KestroScrollList entries)
{
    readonly List<EventBracketItem> bracketItems = [];
    IReadOnlyList<EventBracket> brackets = [];
    int highestRank;

    /// <summary>Of the own entry, while the event runs.</summary>
    public Func<string?> OwnName { get; init; } = () => GameModelManager.CurrentGameModel.Players.Own.Name;

    float HeaderHeight => bracketItemTemplate.Rect.Size.Y;

    /// <param name="highestRank">The last rank that a bracket covers.</param>
    public void SetupScrollList(IRanking<EventRankItem> ranking, IReadOnlyList<EventBracket> brackets, long ownRank, int highestRank,
        EventRankingSprites rankingSprites, EventBracketSprites bracketSprites, Sprite? scoreIcon)
    {
        // Both fields must be set before the heads are placed below, because GetY reads them.
        this.brackets = brackets;
        this.highestRank = highestRank;
        entries.RenderNullEntries = entries.AddItemsAsFirstSibling = true;
        // Ranks that a bracket covers get a row even if nobody holds them yet.
        entries.GetCount = () => (int)Math.Max(ranking.MaxRank, highestRank);
        entries.GetY = GetY;
        // The place that a row after the last would take is the height of the whole list.
        entries.GetListHeight = () => GetY(entries.ItemCount);
        entries.GetData = GetData;
        entries.UpdateItemAction = (index, row, entry) => UpdateItem(index + 1, (EventRankListItem)row, (EventRankItem?)entry);
        UpdateEntryBrackets(hasRanksBeyond: ranking.MaxRank > highestRank, rankingSprites, bracketSprites);
        ForceScrollListUpdate();

        EventRankItem? GetData(int index)
        {
            // Ranks that nobody holds are not asked for.
            if (index >= ranking.MaxRank) return null;
            // Null at first, because the callback captures it before the call has set it.
            EventRankItem? held = null;
            // Filling the rows asks for what they lack, so a page that failed must not fill them: it would be asked for without end.
            ranking.TryGetRank(index + 1, arrived =>
            {
                if (arrived != held) ForceScrollListUpdate();
            }, out held);
            return held;
        }

        void UpdateItem(int rank, EventRankListItem row, EventRankItem? entry)
        {
            row.ScoreIcon?.Sprite = scoreIcon;
            // The last rank of a bracket gets no divider.
            row.UpdateItem(rank, entry, ranking.MaxRank, IsOwn(entry, ownRank), showSeparator: brackets.All(bracket => bracket.RankEnd != rank));
        }
    }

    public void ForceScrollListUpdate() => entries.ForceUpdateList();

    /// <summary>
    /// A running event finds the own row by name, an ended one by the given rank. A row without an
    /// entry is not marked.
    /// </summary>
    bool IsOwn(EventRankItem? entry, long ownRank) =>
        entry != null && (dataModel.IsActive ? entry.Name == OwnName() : entry.Rank == ownRank);

    /// <summary>Each head above a row moves it down.</summary>
    float GetY(int index)
    {
        // With brackets 1 and 2 - 10, rows of 50 and heads of 30, index 1 has two heads above it
        // and lies at 50 + 60 = 110; its own head goes 30 higher, at 80. From index 10 on, the
        // head of the ranks without reward counts as well.
        int heads = index < highestRank ? brackets.Count(bracket => bracket.RankStart <= index + 1) : brackets.Count + 1;
        return entries.ItemHeight * index + HeaderHeight * heads;
    }

    void UpdateEntryBrackets(bool hasRanksBeyond, EventRankingSprites rankingSprites, EventBracketSprites bracketSprites)
    {
        bracketItemTemplate.Object.Active = false;
        // Heads of an earlier setup are hidden first; Setup shows again those that are needed, and
        // surplus ones stay hidden.
        foreach (var item in bracketItems) item.Object.Active = false;
        if (brackets.Count == 0) return;
        while (bracketItems.Count <= brackets.Count) bracketItems.Add(Templates.Instantiate(bracketItemTemplate, entries.Content));
        foreach (var (bracket, item) in brackets.Zip(bracketItems))
            item.Setup(bracket, GetY(bracket.RankStart - 1) - HeaderHeight, bracketSprites, rankingSprites);
        // There is one head more than there are brackets, so this index exists.
        if (hasRanksBeyond) bracketItems[brackets.Count].SetupEnd(GetY(highestRank) - HeaderHeight, bracketSprites, rankingSprites);
    }
}
