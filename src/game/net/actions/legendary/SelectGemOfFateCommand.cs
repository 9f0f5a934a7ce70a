/*
 * Sends the chosen gem of fate and runs the follow action when the request ends, even if the
 * answer is lost.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <param name="responseAction">Whatever the server says.</param>
public sealed class SelectGemOfFateCommand(DungeonGemOfFate selectedGemOfFate, Action? responseAction) : AGameAction(responseAction)
{
    protected override void DoExecute() => Send(new DungeonSelectGemOfFateRequest(selectedGemOfFate) { Ended = _ => ExecuteFollowAction() });
}
