namespace KestroGames.PracticeWorld;

sealed class Bless : Command
{
    public override void Run(Call call)
    {
        var (word, number) = (call.Text(0), call.Long(1));
        call.Refuse(!call.Realm.Blessings.Give(call.Me, word, number), "unknown command");
    }
}
