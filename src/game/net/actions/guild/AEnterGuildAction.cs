namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Makes the character a member of a guild. The first time is told to those who count it.</summary>
public abstract class AEnterGuildAction(ACommand<GameModel>? followCommand, Action? followAction = null) : AGameAction(followCommand, null, followAction)
{
    readonly bool isFirstJoinOrFound = GameModelManager.CurrentGameModel.Players.Own.GuildJoinDate == 0;

    protected abstract ARequest CreateRequest();

    protected override void DoExecute()
    {
        var request = CreateRequest();
        request.ResponseAction = OnAnswer;
        Send(request);
    }

    void OnAnswer(Response response)
    {
        if (!response.Success) return;
        if (isFirstJoinOrFound) new TrackAttributionCommand("guild_first_join").Execute();
        ExecuteFollowCommand();
        ExecuteFollowAction();
    }
}
