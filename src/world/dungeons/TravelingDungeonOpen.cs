namespace KestroGames.PracticeWorld;

/// <summary>The first visit of a login. The sheets answer it.</summary>
sealed class TravelingDungeonOpen : Command
{
    public override void Run(Call call) => call.Refuse(!call.Me.Wagon.IsOpen);
}
