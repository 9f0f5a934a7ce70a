/*
 * Delivers a letter to the inbox of the hero with that name or, if there is none, hands it to the
 * correspondence to await a stranger's answer.
 */
namespace KestroGames.PracticeWorld;

/// <summary>A letter to another player's hero, or to a stranger.</summary>
sealed class PlayerMessageSend : LetterCommand
{
    public override void Run(Call call)
    {
        var me = call.Me;
        string name = call.Text(0);
        long answered = call.Long(3);
        var letter = Accept(call, subject: call.Text(1), text: call.Text(2));
        if (call.Realm.Find(call.World, name) is { } hero) call.Refuse(!hero.Mail.Post(letter), "inbox full");
        else
        {
            var stranger = call.Realm.Population(call.World).Find(name);
            call.Refuse(stranger == null, "recipient not found");
            me.Correspondence.AwaitAnswer(stranger, letter);
        }
        // Comes last, so a refused letter leaves the original unmarked; an ID that finds no letter
        // is passed over.
        if (me.Mail.FindLetter(answered) is { } original) original.Status = MessageStatus.Replied;
    }
}
