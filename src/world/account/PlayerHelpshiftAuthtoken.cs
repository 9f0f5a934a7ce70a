/*
 * Answers a player in session with a token of 32 random hex digits, made anew for each call.
 */
using System.Security.Cryptography;

namespace KestroGames.PracticeWorld;

sealed class PlayerHelpshiftAuthtoken : Command
{
    public override void Run(Call call) => call.Reply("helpshiftauthtoken", ":" + RandomNumberGenerator.GetHexString(32, lowercase: true));
}
