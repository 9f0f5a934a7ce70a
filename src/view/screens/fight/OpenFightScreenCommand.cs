namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows the battle that the last answer brought.</summary>
public sealed class OpenFightScreenCommand(FightType fightType, bool isReplay, int level, DungeonType dungeonType, bool isShadow) : AUIAction
{
    readonly FightOrigin fightOrigin;

    /// <summary>A fight after which the player returns to where he came from.</summary>
    public OpenFightScreenCommand(FightType fightType, FightOrigin fightOrigin)
        : this(fightType, isReplay: false, level: 0, default, isShadow: false) => this.fightOrigin = fightOrigin;

    /// <summary>Hides the chat.</summary>
    public bool UserTriggered { get; set; }

    protected override void DoExecute() => new OpenScreenAction<FightScreenProperties>(ScreenType.Fight, new()
    {
        FightOrigin = fightOrigin,
        FightType = fightType,
        DungeonType = dungeonType,
        IsReplay = isReplay,
        Level = level,
        IsShadow = isShadow,
    }, hideChat: UserTriggered).Execute();
}
