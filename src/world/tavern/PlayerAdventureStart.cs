/*
 * Sends the hero on an offered quest, numbered from 1, and takes its time off the thirst.
 * ReturnToSent comes first, so that the number is checked against, and picks from, the offers last
 * sent.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerAdventureStart : Command
{
    public override void Run(Call call)
    {
        var me = call.Me;
        me.Tavern.ReturnToSent();
        int number = call.Int(0, 1, call.Me.Tavern.Quests.Length);
        bool ignoresFullBackpack = call.Flag(1);
        call.Refuse(!me.Character.IsFree);
        call.Refuse(me.Bags.IsFull && !ignoresFullBackpack, "your backpack is full");
        int duration = me.QuestPay.Duration(me.Tavern.Quests[number - 1].Duration);
        call.Refuse(me.Tavern.Thirst <= 0);
        // Must be worked out before the thirst is lowered: 300 seconds against a thirst of 100
        // leave an Overrun of 200.
        me.Tavern.Overrun = Math.Max(0, duration - me.Tavern.Thirst);
        me.Tavern.Thirst = Math.Max(0, me.Tavern.Thirst - duration);
        me.Character.Start(ActionStatus.Questing, number, duration);
    }
}
