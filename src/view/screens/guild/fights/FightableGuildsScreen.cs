/*
 * Shows the own guild's figures and a list of the guilds it may attack. OnOpenScreen copies the
 * targets, and the list then asks this screen for their number, height and rows. A click in a row
 * comes back through the inherited Declare, which sends the order and closes the dialog.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The guilds that the own one may attack.</summary>
public sealed class FightableGuildsScreen : ADeclarationScreen, IListSource
{
    [Bound] KestroText ownGuildName = null!;
    [Bound] KestroText ownGuildStats = null!;
    [Bound] SceneObject searchingForGuildText = null!;
    [Bound] RecyclingList scroller = null!;
    [Bound] FightableGuildEntry entryTemplate = null!;
    BasicGuild[] targets = [];

    public override ScreenType Type => ScreenType.FightableGuilds;

    public override void OnOpenScreen()
    {
        // Clears the mark of an earlier order; otherwise closing the reopened dialog would lead to
        // the guild actions instead of the choice.
        base.OnOpenScreen();
        var own = OwnGuild;
        ownGuildName.Text = RichText.Escape(own.Name);
        string[] stats =
        [
            GuildViewHelper.Labelled("guild_member", own.MemberCount.ToNumberString()),
            GuildViewHelper.Labelled("gt_rank", own.Rank.ToNumberString()),
            GuildViewHelper.Labelled("honor", own.Honor.ToNumberString()),
            GuildViewHelper.LevelsText(own.MinMemberLevel, own.MaxMemberLevel, own.AverageMemberLevel),
        ];
        // Each figure is kept whole, so a narrow line breaks only between two of them.
        ownGuildStats.Text = string.Join("<space=1em> ", stats.Select(stat => stat.NoBreak()));
        // A copy, so that the count and the indices the list uses stay in step until the screen is
        // opened again.
        targets = [.. GameModel.Guilds.FightableGuilds];
        searchingForGuildText.Active = targets.Length == 0;
        scroller.Object.Active = targets.Length > 0;
        // The source has to be set before ReloadData, which makes the list ask it for its cells.
        scroller.Source = this;
        scroller.ReloadData();
    }

    public int GetNumberOfCells(RecyclingList list) => targets.Length;
    public float GetCellViewSize(RecyclingList list, int index) => entryTemplate.Rect.Size.Y;

    public SceneObject GetCellView(RecyclingList list, int index)
    {
        var row = list.TakeRow(entryTemplate.Object);
        row.Get<FightableGuildEntry>()!.SetupGuild(this, OwnGuild, targets[index]);
        return row;
    }
}
