/*
 * Takes the price of a gem search and starts its clock, given a mine and no search under way.
 */
namespace KestroGames.PracticeWorld;

sealed class FortressGemstoneStart : Command
{
    public override void Run(Call call)
    {
        var own = call.Me.Fortress;
        call.Refuse(own.LevelOf(BuildingType.GemMine) == 0 || own.GemSearch != null);
        Outlay.Of(own.SearchPrice).TakeFrom(call);
        own.GemSearch = Job.Begin(call.Me, own.SearchPrice.Time);
    }
}
