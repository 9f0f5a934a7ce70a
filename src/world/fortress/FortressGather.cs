/*
 * Takes one resource out of the stockpile; wood and stone are limited by the room left in the
 * store, experience is not.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Fetches the wood, the stone or the experience that a building has made.</summary>
sealed class FortressGather : Command
{
    public override void Run(Call call)
    {
        int index = call.Index(0, 3);
        var me = call.Me;
        var own = call.Me.Fortress;
        call.Refuse(own.Level == 0);
        own.CountStock();
        switch ((ResourceType)index + 1)
        {
            // With room for 400 and 350 in the purse, the limit is 50.
            case ResourceType.Wood: me.Give(new Reward(RewardType.Wood, own.Stockpile.Take(index, own.WoodRoom - me.Purse.Wood))); break;
            case ResourceType.Stone: me.Give(new Reward(RewardType.Stone, own.Stockpile.Take(index, own.StoneRoom - me.Purse.Stone))); break;
            default:
                // Multiplied after the taking, so an event adds experience without drawing more
                // from the stockpile.
                long experience = own.Stockpile.Take(index) * me.Times(SpecialSubEvent.XP);
                me.Give(new Reward(RewardType.XP, experience));
                me.Report(TaskType.EarnXPAcademy, experience);
                break;
        }
    }
}
