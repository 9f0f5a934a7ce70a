namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks, and then takes the player out of his guild. During a tournament the question names what that costs.</summary>
/// <param name="onCancel">When he stays.</param>
public sealed class LeaveGuildCommand(Action? onCancel = null) : AUIAction
{
    protected override void DoExecute()
    {
        const int Share = GuildTournament.PointReductionPercentOnLeave;
        var tournament = GameModel.GuildTournament;
        long lost = (long)Math.Ceiling(tournament.Points * Share / 100.0);
        new OpenDialogAction(new()
        {
            TitelTextID = "guild_leave_confirmation_title",
            ContentTextID = tournament is { IsActive: true, Joined: true } ? "gt_leave_dialog_text" : "guild_leave_confirmation_text",
            ContentTextValues = [Share.ToNumberString(), lost.ToNumberString(), GuildTournament.NoContributionTimeLeave.ToNumberString()],
            OKAction = Leave,
            CancelAction = onCancel,
            ForceShowCancelButton = true,
        }).Execute();
    }

    /// <summary>Without a question. The guild of a lone leader ends with it. The hub then leads to the town by itself.</summary>
    public static void Leave()
    {
        var model = GameModelManager.CurrentGameModel;
        long guildID = model.Guilds.OwnGuildID;
        new GroupRemoveMemberRequest(model.Players.Own.ID) { ResponseAction = OnResponse }.Execute();

        void OnResponse(Response response)
        {
            if (response.Success) model.Guilds.RemoveGuild(guildID);
        }
    }
}
