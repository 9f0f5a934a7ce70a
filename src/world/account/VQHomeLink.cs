namespace KestroGames.PracticeWorld;

/// <summary>The address of the player's page outside the game.</summary>
sealed class VQHomeLink : Command
{
    public override void Run(Call call) =>
        call.Reply("vqhomelink", $":https://{BuildSettings.ContentHost}/pages/community_{call.Me.Settings.Language}.html");
}
