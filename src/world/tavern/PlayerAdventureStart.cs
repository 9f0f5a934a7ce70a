namespace KestroGames.PracticeWorld;

sealed class PlayerAdventureStart : Command
{
    public override void Run(Call call)
    {
        var (me, number) = (call.Me, call.Int(0));
        call.Refuse(!me.Character.IsFree || number < 1 || number > me.Tavern.Quests.Length);
        call.Refuse(me.Bags.IsFull && call.Int(1) == 0, "your backpack is full");
        var quest = me.Tavern.Quests[number - 1];
        call.Refuse(me.Tavern.Thirst <= 0);
        me.Tavern.Thirst = Math.Max(0, me.Tavern.Thirst - quest.Duration);
        me.Character.Start(ActionStatus.Questing, number, quest.Duration);
    }
}
