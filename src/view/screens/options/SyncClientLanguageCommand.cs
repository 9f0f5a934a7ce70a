namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Tells the server in which language the game is played, if it believes in another.</summary>
public sealed class SyncClientLanguageCommand : AUIAction
{
    /// <summary>A language and a region, such as "pt-br".</summary>
    const int CodeWithRegion = 5, LanguageLength = 2, RegionStart = 3;

    protected override void DoExecute()
    {
        string client = GameModel.Settings.Language;
        if (GameModel.Server.SessionID == "" || client.Length < LanguageLength || IsSame(GameModel.UserSettings.Language, client)) return;
        new UserSettingsUpdateRequest(UserSettingsUpdateRequest.UserSettingsID.Language, BetaHelper.IsBeta ? BetaHelper.BetaLanguage : client).Execute();
    }

    /// <summary>A plain language stands for all its regions.</summary>
    static bool IsSame(string server, string client)
    {
        return server.Length >= LanguageLength && IsSameFrom(0)
            && (client.Length == LanguageLength || (server.Length >= CodeWithRegion && client.Length >= CodeWithRegion && IsSameFrom(RegionStart)));

        bool IsSameFrom(int start) => string.CompareOrdinal(server, start, client, start, LanguageLength) == 0;
    }
}
