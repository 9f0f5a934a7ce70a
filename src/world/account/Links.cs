using System.Security.Cryptography;

namespace KestroGames.PracticeWorld;

/// <summary>Lets the client ask the live-streaming service.</summary>
sealed class PlayerTwitchAuthtoken : Command
{
    public override bool NeedsSession => false;

    public override void Run(Call call) =>
        call.Reply("twitchtoken", $".s:{RandomNumberGenerator.GetHexString(30, lowercase: true)}/{call.Now + Balance.Day}");
}

/// <summary>The address of the player's page outside the game.</summary>
sealed class VQHomeLink : Command
{
    public override void Run(Call call) => call.Reply("vqhomelink", $":https://{BuildSettings.ContentHost}/home/{call.Me.ID}");
}
