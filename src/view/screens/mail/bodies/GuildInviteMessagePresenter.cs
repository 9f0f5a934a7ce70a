/*
 * Shows a guild invitation and carries out its buttons, taking the guild's name from the message
 * text. Both the arms and the way into the guild go through WithGuild, whose callback may run at
 * once or later, so each callback checks that it is still wanted.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>An invitation, under the guild's arms. The message's text is the guild's name.</summary>
public sealed class GuildInviteMessagePresenter : MessagePresenter
{
    [Bound] KestroText messageText = null!;
    [Bound] KestroText expireDate = null!;
    [Bound] COAView coatOfArmsView = null!;
    [Bound] KestroButton joinGuildButton = null!;
    [Bound] WriteButton replyButton = null!;

    protected override int[] SystemIdResponsibilities => [MailLocaHelper.GuildInvitation];

    public void Join()
    {
        if (Message is not { Text: var name } invitation) return;
        // Taken before sending, so that a player who has moved on by the time the guild is there
        // is not pulled into its screen.
        var isStillHere = OpeningRequests.WatchPlace();
        joinGuildButton.Send(new AcceptGuildInvitationCommand(name, (int)invitation.ID, () => WithGuild(name, Enter)));

        void Enter(Guild guild)
        {
            if (isStillHere()) new OpenGuildCommand(guild, showMembers: true).Execute();
        }
    }

    public void ViewGuild() => new ShowGuildCommand(Message!.Text, new VQSourceScreenInfo { InboxScreenMode = InboxScreenMode.SystemInbox }).Execute();

    /// <summary>The arms may come late, when another message is being read.</summary>
    protected override void Fill(Message message)
    {
        messageText.Markup = MailLocaHelper.LocalizeBody(message);
        // Must come before WithGuild, which calls back at once for a known guild and would
        // otherwise have its arms hidden again.
        coatOfArmsView.Object.Active = false;
        replyButton.Refresh();
        // Fills in the time left now, so that no earlier invitation's time is seen until the next
        // update.
        OnUpdate();
        WithGuild(message.Text, guild =>
        {
            if (Message != message) return;
            coatOfArmsView.Object.Active = true;
            coatOfArmsView.SetGuildName(guild.Name);
            coatOfArmsView.SetCOA(guild.COA);
        });
    }

    protected override void OnUpdate()
    {
        if (Message == null) return;
        double left = Message.DeleteDate - GameModel.Server.EstimatedServerTime;
        expireDate.Text = LocaProvider.Localize("valid_until", TimeLocaHelper.LocalizeDuration(left, showReadyText: false).MakeYellow());
    }

    static void WithGuild(string name, Action<Guild> use)
    {
        // True means the guild is at hand and is used here; otherwise the callback is left with
        // the request.
        if (GameModel.Guilds.TryGetGuild(name, use, out var known)) use(known!);
    }
}
