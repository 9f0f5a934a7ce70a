namespace KestroGames.PracticeWorld;

/// <summary>A command that posts what the player has written.</summary>
abstract class LetterCommand : Command
{
    const int LongestSubject = 100, LongestText = 1500, MostADay = 50;

    /// <summary>Takes the letter over the counter, or refuses it.</summary>
    protected static Letter Accept(Call call, string subject, string text)
    {
        var me = call.Me;
        call.Refuse(me.Character.Level < Restrictions.CanSendMailLevel, "level too low");
        call.Refuse(text == "");
        call.Refuse(subject.Length > LongestSubject || text.Length > LongestText, "message too long");
        call.Refuse(me.Correspondence.SentToday >= MostADay, "too many messages");
        me.Correspondence.SentToday++;
        return new Letter(me.Character.Name, subject, text) { SenderID = me.ID };
    }
}
