/*
 * Gives the fight tiles a common frame and a small set of end states. SetData clears the shared
 * parts and calls the subclass's Show, which picks ShowOffer, ShowDone, ShowIdle or ShowMuster.
 * Those write the text through ShowInfo and turn on only what their state needs. A click on the
 * primary button sends the command that the last ShowOffer left behind.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A window with a notice under its sill, and at most one thing to do.</summary>
public abstract class GuildActionTileView : Component
{
    [Bound] protected Image backgroundImage = null!;
    [Bound] protected Image icon = null!;
    [Bound] protected LocaText titleText = null!;
    [Bound] SceneObject iconCheckmark = null!;
    [Bound] KestroText infoText = null!;
    [Bound] LocaText secondaryInfoText = null!;
    [Bound] KestroButton primaryButton = null!;
    /// <summary>
    /// Only ShowOffer sets it, and nothing clears it. It is a factory, so each click sends a newly
    /// built command.
    /// </summary>
    Func<ACommand>? primaryAction;

    protected static GameModel Model => GameModelManager.CurrentGameModel;

    public void SetData(Guild guild)
    {
        // The states below only switch parts on or set their own, so leaving this out would let a
        // checkmark or button from the last state linger. The icon is off too until a subclass
        // enables it, for instance through ShowMonster.
        iconCheckmark.Active = secondaryInfoText.Object.Active = primaryButton.Object.Active = icon.Enabled = false;
        Show(guild);
    }

    /// <summary>
    /// Relies on the button being pressable only after ShowOffer; with no action set, the call
    /// would throw.
    /// </summary>
    public void OnPrimaryButtonClicked() => primaryButton.Send(primaryAction!());

    /// <summary>Begins with a bare tile, and ends in one of the states below.</summary>
    protected abstract void Show(Guild guild);

    protected void ShowOffer(string info, string captionID, Func<ACommand> action)
    {
        ShowInfo(info, isInactive: false);
        primaryAction = action;
        primaryButton.Object.Active = primaryButton.Interactable = true;
        primaryButton.Text!.TextID = captionID;
    }

    /// <summary>The player has done his part.</summary>
    protected void ShowDone(string info, string remarkID)
    {
        ShowInfo(info, isInactive: false);
        iconCheckmark.Active = secondaryInfoText.Object.Active = true;
        secondaryInfoText.TextID = remarkID;
    }

    /// <param name="captionID">Of a button that cannot be pressed yet; empty for none.</param>
    protected void ShowIdle(string info, string captionID = "")
    {
        // Inactive here greys the background and the icon; ShowOffer and ShowDone pass false and
        // so undo it.
        ShowInfo(info, isInactive: true);
        primaryButton.Object.Active = captionID != "";
        primaryButton.Interactable = false;
        primaryButton.Text!.TextID = captionID;
    }

    /// <summary>
    /// Turns a yes or no into one of two states: joined gives the checkmark and remark, not joined
    /// gives a "join" button that sends the given command.
    /// </summary>
    protected void ShowMuster(string info, bool hasJoined, Func<ACommand> join)
    {
        if (hasJoined) ShowDone(info, "guild_action_player_has_joined");
        else ShowOffer(info, "join", join);
    }

    protected void ShowMonster(int monster)
    {
        icon.Enabled = true;
        MonsterSprites.Load(icon, monster);
    }

    protected static string Words(string textID, params string[] values) => LocaProvider.Localize(textID, values);
    protected static string Lines(params string[] lines) => string.Join(VQRichTextHelper.Break, lines);
    protected static string LinkTo(string guildName) => guildName.ToGuildNameLink(LinkSource.GuildHub, openMemberList: true).Bold();
    protected static string NameOf(int monster) => LocaProvider.Localize(QuestLocaHelper.MonsterTextID(monster), LocaSettings.FirstPart).Bold();

    protected static void ShowLife(ProgressBar bar, int percent)
    {
        bar.Object.Active = true;
        // The divisor is a double because whole-number division would give 0 for anything below
        // 100; 40 percent becomes 0.4 on the bar and "40" in its text.
        bar.Set(percent / 100.0, notify: false);
        bar.ProgressText!.SetValues(percent.ToString(CultureInfo.InvariantCulture));
    }

    void ShowInfo(string info, bool isInactive)
    {
        infoText.Text = info;
        backgroundImage.ShowInactive(isInactive);
        icon.ShowInactive(isInactive);
    }
}
