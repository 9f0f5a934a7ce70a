/*
 * Turns a sideways drag of a sheet into a command that shows the neighbouring hero or guild
 * member. Setup decides from the source whether swiping is possible and lets the equipment slots
 * pass their drags to the scroller. When the drag ends, OnLetGo takes the direction from the sign
 * of the offset and picks the next entry from the ranking or the member list.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Upright, a sheet from the hall of fame or from a guild can be swiped aside for the next hero of that list.</summary>
public sealed class SheetSwipe : Component
{
    /// <summary>The sheet must have been moved further than this when it is let go.</summary>
    const float LeastWay = 50;

    [Bound] SceneObject swipeIndicator = null!;

    CharacterScreenProperties sheet = null!;
    bool slotsPassDragsOn;

    KestroScrollRect Scroller => Get<KestroScrollRect>()!;

    /// <param name="slots">They would keep a drag to themselves.</param>
    public void Setup(CharacterScreenProperties properties, IEnumerable<Slot> slots)
    {
        sheet = properties;
        var source = sheet.SourceScreenInfo;
        bool isRanked = source?.Ranking == RankingType.Heroes;
        Scroller.Enabled = isRanked || (source != null && sheet.Mode == CharacterScreenMode.Guild);
        Scroller.OnEndDragCallback = OnLetGo;
        // Puts back a sheet that was left displaced when swiping is no longer possible.
        if (!Scroller.Enabled) Scroller.Content.AnchoredPosition = Vector2.Zero;
        // A guild of one has nobody to swipe to.
        swipeIndicator.Active = Scroller.Enabled && (isRanked || source?.Guild?.MemberCount > 1);
        // Setup runs again for later sheets, but a second subscription would pass each drag on
        // twice. PassTo checks the scroller at every event, so the handlers added once obey later
        // settings too.
        if (slotsPassDragsOn) return;
        slotsPassDragsOn = true;
        foreach (var slot in slots)
        {
            slot.OnBeginDrag += PassTo(Scroller.OnBeginDrag);
            slot.OnDrag += PassTo(Scroller.OnDrag);
            slot.OnEndDrag += PassTo(Scroller.OnEndDrag);
        }
    }

    Action<PointerEvent, Slot> PassTo(Action<PointerEvent> handler) => (e, _) =>
    {
        if (Scroller.Enabled) handler(e);
    };

    void OnLetGo()
    {
        float way = Scroller.Content.AnchoredPosition.X;
        // An offset of exactly 50 does not count yet. Beyond that only the sign matters: 80 leads
        // to +1, -80 to -1.
        if (Math.Abs(way) <= LeastWay || sheet.SourceScreenInfo is not { } source) return;
        if (source.Ranking == RankingType.Heroes) ShowNextHero(source, Math.Sign(way));
        else ShowNextGuildMember(source, Math.Sign(way));
    }

    void ShowNextHero(VQSourceScreenInfo source, int direction)
    {
        var heroes = GameModelManager.CurrentGameModel.Ranking.Hero;
        // Stops at both ends: from rank 1 the direction -1 gives 0 and nothing happens. A source
        // without a rank ends here too.
        if (source.Rank + direction is not { } rank || rank < 1 || rank > heroes.MaxRank) return;
        if (heroes.TryGetRank(rank, Show, out var known)) Show(known);

        void Show(HeroRank? entry)
        {
            // As a callback this may run late, when the sheet is closed or has come from another
            // source; the entry is then ignored.
            if (entry == null || !Running || sheet.SourceScreenInfo != source) return;
            // The next swipe counts on from this rank.
            source.Rank = (int)entry.Rank;
            new ShowPlayerCommand(entry.PlayerName, ScreenPosition.Right, CharacterScreenMode.Other, sourceScreenInfo: source).Execute();
        }
    }

    void ShowNextGuildMember(VQSourceScreenInfo source, int direction)
    {
        if (source.Guild is not { } guild || sheet.Player is not { } shown) return;
        var members = guild.JoinedMembers.ToList();
        int place = members.FindIndex(member => member.ID == shown.ID);
        // Ends quietly if the shown player is no longer a member, or at either end of the list, as
        // the index is then out of range.
        if (place < 0 || members.ElementAtOrDefault(place + direction) is not { } member) return;
        new ShowPlayerCommand(member.Name, ScreenPosition.Right, CharacterScreenMode.Guild, sourceScreenInfo: source, serverDomainProvider: source.GuildWorld)
            .Execute();
    }
}
