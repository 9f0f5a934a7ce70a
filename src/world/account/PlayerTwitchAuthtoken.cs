/*
 * Answers with a token made on the spot, of 30 random hex digits, a slash and the time one
 * Balance.Day after now.
 */
using System.Security.Cryptography;

namespace KestroGames.PracticeWorld;

/// <summary>Lets the client ask the live-streaming service.</summary>
sealed class PlayerTwitchAuthtoken : Command
{
    public override bool NeedsSession => false;

    /// <summary>
    /// Nothing about the player goes into the token, so the call does without a session.
    /// </summary>
    public override void Run(Call call) =>
        call.Reply("twitchtoken", $".s:{RandomNumberGenerator.GetHexString(30, lowercase: true)}/{call.Now + Balance.Day}");
}
