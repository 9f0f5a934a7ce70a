/*
 * Loads the guild's catapult with mushrooms and handles one refusal itself.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class GuildLoadCatapultCommand(int mushroomCount) : AGameAction
{
    /// <summary>Somebody else was faster; the screen shows it.</summary>
    const string IsFull = "building maxed";

    protected override void DoExecute() => Send(new GroupLoadCatapultRequest(mushroomCount) { ResponseAction = OnAnswer });

    static void OnAnswer(Response response)
    {
        // Only this exact message counts as handled; other refusals stay unhandled here for the
        // common error handling.
        if (response.ErrorMessage == IsFull) response.ErrorHandled = true;
    }
}
