/*
 * Stores the rest of the call as the hero's description, up to 1500 characters; a longer text
 * changes nothing.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerSetDescription : Command
{
    const int Longest = 1500;

    public override void Run(Call call)
    {
        string text = call.Rest(0);
        call.Refuse(text.Length > Longest, "description too long");
        call.Me.Character.Description = text;
    }
}
