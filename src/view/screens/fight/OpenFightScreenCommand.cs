namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows the battle that the last answer brought.</summary>
public class OpenFightScreenCommand(FightType fightType, bool isReplay, int level, DungeonType dungeonType, bool isShadow) : AUIAction
{
    readonly FightOrigin fightOrigin;

    /// <summary>As the player asked for this one.</summary>
    readonly int? watchedBefore = Watched;

    /// <summary>A fight after which the player returns to where he came from.</summary>
    public OpenFightScreenCommand(FightType fightType, FightOrigin fightOrigin)
        : this(fightType, isReplay: false, level: 0, default, isShadow: false) => this.fightOrigin = fightOrigin;

    /// <summary>Wide it hides the chat. Upright the chat has been opened since, and the fight waits for it.</summary>
    public bool UserTriggered { get; set; }

    /// <summary>A late fight does not cut off one that was begun meanwhile, whose result hands over what both have brought.</summary>
    public override bool CanExecute => base.CanExecute && (Watched == null || Watched == watchedBefore);

    /// <summary>Which opening of the fight screen the player is watching, or is about to while it still loads, if any.</summary>
    static int? Watched => (ScreenManager.Instance?.CurrentScreen as FightScreen)?.Opening;

    protected override void DoExecute() => new OpenScreenAction<FightScreenProperties>(ScreenType.Fight, new()
    {
        Battle = GameModel.Battles.CurrentBattle,
        FightOrigin = fightOrigin,
        FightType = fightType,
        DungeonType = dungeonType,
        IsReplay = isReplay,
        Level = level,
        IsShadow = isShadow,
    }, hideChat: UserTriggered && !ScreenManager.IsPortrait).Execute();
}
