/*
 * Replies with the text of a letter and marks it read, but only from Unread, so Replied is kept.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerMessageView : Command
{
    public override void Run(Call call)
    {
        var letter = call.Me.Mail.FindLetter(call.Long(0));
        call.Refuse(letter == null);
        if (letter.Status == MessageStatus.Unread) letter.Status = MessageStatus.Read;
        call.Reply("messagetext", Wire.Letters(letter.Text));
    }
}
