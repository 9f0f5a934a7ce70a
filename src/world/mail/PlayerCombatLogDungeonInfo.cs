namespace KestroGames.PracticeWorld;

/// <summary>Tells of the monster of a logged battle. It follows the sheets, because a new log makes the client forget it.</summary>
sealed class PlayerCombatLogDungeonInfo : Command
{
    public override void Run(Call call)
    {
        var fight = call.Me.Mail.FindFight(call.Long(0));
        call.Refuse(fight == null);
        var (dungeon, floor, level, monsterClass, element) = fight.Dungeon ?? fight.Monster;
        long number = fight.Dungeon == null ? 0 : (long)dungeon + 1;
        call.ReplyLast("combatlogdungeoninfo", Wire.Numbers(number, floor, level, (long)monsterClass, (long)element));
    }
}
