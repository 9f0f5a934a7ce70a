namespace KestroGames.PracticeWorld;

sealed class PlayerNewsView : Command
{
    public override void Run(Call call)
    {
        var text = call.Me.News.Open(call.Long(0));
        call.Refuse(text == null);
        call.Reply("messagetext", Wire.Letters(text));
    }
}
