namespace KestroGames.PracticeWorld;

/// <summary>Fights in a dungeon of the light world, in the camp or in a storm. The tower's number means the twister here.</summary>
sealed class PlayerDungeonBattle : DungeonBattle
{
    public override void Run(Call call)
    {
        var type = (DungeonType)call.Index(0, Dungeon.Types.Length);
        FightAfterWait(call, new(type, IsShadow: type == DungeonType.Twister), pays: call.Flag(1));
    }
}
