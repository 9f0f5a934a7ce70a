/*
 * Carries what the member books have in common: the guild's summary line, the way to a member's
 * sheet and the arrow keys. Rows call OnMemberClicked through AGuildMemberItem, and subclasses
 * name the list that the keys step through.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>An attendance book. A click or an arrow key opens a member's sheet.</summary>
public abstract class AMemberListScreen : AGuildScreen<GuildScreenProperties>
{
    [Bound] LocaText guildDetails = null!;

    protected Guild Guild => Properties.Guild;

    /// <summary>What the arrow keys step through; null while they do nothing.</summary>
    protected abstract KestroScrollList? SteppedList { get; }

    public virtual void OnMemberClicked(string playerName)
    {
        // Creates the source info if there is none and stores it in the properties, so later
        // clicks fill the same object. It tells the sheet which guild and world the player came
        // from.
        var source = Properties.SourceScreenInfo ??= new();
        source.Guild = Guild;
        source.GuildWorld = Properties.ServerDomainProvider;
        new ShowPlayerCommand(playerName, ScreenPosition.Right, CharacterScreenMode.Guild, sourceScreenInfo: source,
            serverDomainProvider: Properties.ServerDomainProvider).Execute();
    }

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this)) return;
        if (Input.WentUp(Key.Up)) SteppedList?.SelectPrevious();
        if (Input.WentUp(Key.Down)) SteppedList?.SelectNext();
    }

    /// <summary>
    /// The last value depends on the guild: Knights for the own one, HallOfKnightsLevel for others.
    /// </summary>
    protected void ShowDetails() => guildDetails.SetValues(
        LocaProvider.Localize(Guild.RealMembers == 1 ? "member_singular" : "member_plural", Guild.RealMembers.ToNumberString()),
        $"{Guild.AverageMemberLevel}", $"{Guild.MinMemberLevel}", $"{Guild.MaxMemberLevel}",
        (Guild.IsOwnGuild ? Guild.Knights : Guild.HallOfKnightsLevel).ToNumberString());
}
