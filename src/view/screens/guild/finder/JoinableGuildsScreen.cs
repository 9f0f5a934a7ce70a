namespace KestroGames.Varnquist.View.Screens;

/// <summary>The board with the notices of guilds that have a place for the player.</summary>
public sealed class JoinableGuildsScreen : AGuildScreen<NullScreenProperties>, IListSource
{
    [Bound] RecyclingList scroller = null!;
    [Bound] JoinableGuildEntry entryTemplate = null!;
    [Bound] SceneObject showNoGuildText = null!;
    JoinableGuildEntryData[] joinableGuilds = [];

    public override ScreenType Type => ScreenType.JoinableGuilds;

    /// <summary>A member needs it no more, though the answer that made him one was lost.</summary>
    public override void RegisterEvents() => Follow(GameModel.Players.Own, () =>
    {
        if (GameModel.Guilds.Own != null) CloseDialog();
    });

    public override void OnOpenScreen()
    {
        joinableGuilds = [.. GameModel.Guilds.JoinableGuilds.Select(guild => new JoinableGuildEntryData(guild))];
        showNoGuildText.Active = joinableGuilds.Length == 0;
        scroller.Object.Active = joinableGuilds.Length > 0;
        scroller.Source = this;
        scroller.ReloadData();
    }

    public int GetNumberOfCells(RecyclingList list) => joinableGuilds.Length;
    public float GetCellViewSize(RecyclingList list, int index) => joinableGuilds[index].IsExpanded ? entryTemplate.SizeExpanded : entryTemplate.SizeCollapsed;

    public SceneObject GetCellView(RecyclingList list, int index)
    {
        var row = list.TakeRow(entryTemplate.Object);
        row.Get<JoinableGuildEntry>()!.SetupGuild(joinableGuilds[index], OnCellViewResized);
        return row;
    }

    /// <summary>Only what lies below the notice moves.</summary>
    void OnCellViewResized()
    {
        var place = scroller.Content.AnchoredPosition;
        scroller.ReloadData();
        scroller.Content.AnchoredPosition = place;
    }
}
