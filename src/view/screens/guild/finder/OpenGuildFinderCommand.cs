namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the search for a guild, after asking which have a place unless that is known just now.</summary>
public sealed class OpenGuildFinderCommand : AUIAction
{
    const double FreshSeconds = 3;

    protected override void DoExecute()
    {
        if (GameModel.Server.EstimatedServerTime - GameModel.Guilds.JoinableGuildsLastUpdate < FreshSeconds) OpenGuildFinder();
        else
            new GroupJoinListRequest().SendThenOpen(response =>
            {
                if (response != null) OpenGuildFinder();
            });
    }

    static void OpenGuildFinder() => new OpenScreenAction<NullScreenProperties>(ScreenType.GuildFinder, NullScreenProperties.Properties).Execute();
}
