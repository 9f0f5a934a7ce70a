namespace KestroGames.PracticeWorld;

sealed class Bless : Command
{
    public override void Run(Call call) => call.Refuse(!call.Realm.Blessings.Give(call.Me, call.Text(0), call.Long(1)), "command not served yet");
}
