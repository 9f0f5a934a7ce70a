/*
 * Lists all seats of the guild given in the screen's properties, invitations and open places
 * included. A click notes in SourceScreenInfo where the player came from and leaves the rest to
 * the base class. The charter beside it shares its member button with this screen, which resets
 * the icon on closing.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>All seats of any guild, only to be read.</summary>
public sealed class OtherGuildMemberListScreen : AMemberListScreen
{
    [Bound] KestroText guildName = null!;
    [Bound] KestroScrollList otherGuildMemberList = null!;
    int lastSelected = -1;

    public override ScreenType Type => ScreenType.OtherGuildMemberList;
    public override string AmbientSound => "halloffame";

    protected override KestroScrollList SteppedList => otherGuildMemberList;

    public override void OnOpenScreen()
    {
        guildName.Text = RichText.Escape(Guild.Name);
        ShowDetails();
        AGuildMemberItem.Fill(otherGuildMemberList, Guild, 0, Guild.SlotCount);
    }

    public override void OnCloseScreen()
    {
        otherGuildMemberList.Deselect();
        // GuildOverviewScreen changes this icon when it opens the list on the left. If no charter
        // is open, nothing happens.
        screenManager.GetScreen<GuildOverviewScreen>(ScreenType.GuildOverview, searchInSubscreens: true)
            ?.SetMemberButtonSprite(IconProvider.GuildMemberlistIcon);
    }

    public override void OnMemberClicked(string playerName)
    {
        // An existing record is reused, so what else it says about the way here is kept.
        var source = Properties.SourceScreenInfo ??= new();
        source.OtherGuildMember = true;
        source.SourceScreenType = screenManager.CurrentScreenType;
        // A rank among all worlds means nothing in the own world's list.
        if (source.Ranking != RankingType.GlobalGuilds) source.Ranking = RankingType.Guilds;
        // Remembered apart from the list, because closing deselects there. HighlightCurrentMember
        // brings it back; until the first click it is -1.
        lastSelected = otherGuildMemberList.SelectedIndex;
        base.OnMemberClicked(playerName);
    }

    public void HighlightCurrentMember() => otherGuildMemberList.SelectIndexSilently(lastSelected);
}
