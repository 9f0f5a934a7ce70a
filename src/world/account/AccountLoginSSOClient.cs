namespace KestroGames.PracticeWorld;

/// <summary>With the ticket that the account service gave out.</summary>
sealed class AccountLoginSSOClient : Command
{
    public override bool NeedsSession => false;

    public override void Run(Call call)
    {
        var hero = call.Realm.OtherServices.TakeTicket(call.Text(0));
        call.Refuse(hero == null || hero.World != call.World || hero.ID != call.Int(1), "sessionid invalid");
        AccountLogin.Enter(call, hero);
    }
}
