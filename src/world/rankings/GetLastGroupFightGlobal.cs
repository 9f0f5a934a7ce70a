namespace KestroGames.PracticeWorld;

/// <summary>The day's battle of a world's best guild with its runner-up.</summary>
sealed class GetLastGroupFightGlobal : Command
{
    public override void Run(Call call)
    {
        string? world = GameConfig.LiveWorldAt(call.Text(1));
        call.Refuse(world == null);
        var population = call.Realm.Population(world);
        call.Reply(Clash.Exhibition(population.Guilds[0], population.Guilds[1], new Random((int)population.Day), call.Me.Membership.Guild).Messages);
    }
}
