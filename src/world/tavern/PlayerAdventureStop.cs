/*
 * Gives up the quest under way and returns only the thirst that it took: 300 seconds with an
 * Overrun of 200 give back 100.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerAdventureStop : Command
{
    public override void Run(Call call)
    {
        var me = call.Me;
        call.Refuse(me.Character.Action != ActionStatus.Questing);
        int used = (int)(me.Character.ActionEnd - me.Character.ActionStart) - me.Tavern.Overrun;
        me.Tavern.Thirst = Math.Min(Tavern.FullThirst, me.Tavern.Thirst + used);
        me.Character.Stop();
    }
}
