namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Has the server decide a fight for the guild, and shows it.</summary>
public abstract class AGuildFightCommand : AUIAction
{
    const DungeonType NoDungeon = (DungeonType)(-1);

    public static OpenFightScreenCommand Replay(FightType type) => new(type, isReplay: false, level: 0, NoDungeon, isShadow: false) { UserTriggered = true };
}
