/*
 * Notes that the player has rated; Settings.Write sends it as voteforapp.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerVoteForApp : Command
{
    public override void Run(Call call) => call.Me.Settings.HasRated = true;
}
