namespace KestroGames.PracticeWorld;

/// <summary>Fights in a dungeon of the shadow world or in the gallery, behind the companions.</summary>
sealed class PlayerShadowBattle : DungeonBattle
{
    public override void Run(Call call) => FightAfterWait(call, new((DungeonType)call.Index(0, Dungeon.Types.Length), IsShadow: true), pays: call.Flag(1));
}
