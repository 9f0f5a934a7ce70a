/*
 * Opens the news of the given date and replies with its text, or refuses if there is none.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerNewsView : Command
{
    public override void Run(Call call)
    {
        long date = call.Long(0);
        string? text = call.Me.News.Open(date);
        call.Refuse(text == null);
        call.Reply("messagetext", Wire.Letters(text));
    }
}
