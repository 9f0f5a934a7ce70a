namespace KestroGames.PracticeWorld;

class WorldBossEnter : Command
{
    public override void Run(Call call)
    {
        call.Me.Siege.Enter(call);
        call.Send(SiegeSheets.Polled);
    }
}
