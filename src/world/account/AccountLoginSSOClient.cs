/*
 * Logs a character in by a ticket instead of a password: the ticket yields the hero, and
 * AccountLogin.Enter then opens the session.
 */
namespace KestroGames.PracticeWorld;

/// <summary>With the ticket that the account service gave out.</summary>
sealed class AccountLoginSSOClient : Command
{
    public override bool NeedsSession => false;

    public override void Run(Call call)
    {
        string ticket = call.Text(0);
        int id = call.Int(1);
        var hero = call.Realm.OtherServices.TakeTicket(ticket);
        // A ticket for another world or character gets the same refusal as an unknown one.
        call.Refuse(hero == null || hero.World != call.World || hero.ID != id, "sessionid invalid");
        AccountLogin.Enter(call, hero, device: call.Text(2));
    }
}
