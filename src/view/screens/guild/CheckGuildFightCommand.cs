/*
 * Offers the replay of the guild's latest battle as a town dialog. CanExecute demands a guild, a
 * recent battle and the static flag HasAlreadyGuildFight, which is true while the question may be
 * asked. A yes marks the battle as read and opens its replay; a no or closing lowers the flag and
 * lets the town show its next dialog.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks in the town whether to watch the guild's last battle. After a no it asks no more until the next login.</summary>
public sealed class CheckGuildFightCommand : AUIAction
{
    const int OldestSeconds = 86_000;

    /// <summary>The question may still be asked.</summary>
    public static bool HasAlreadyGuildFight { get; set; } = true;

    /// <summary>
    /// Without a battle the date is null and the comparison false, so DoExecute can rely on finding
    /// one.
    /// </summary>
    public override bool CanExecute => base.CanExecute && HasAlreadyGuildFight && GameModel.Guilds.Own != null
        && GameModel.Server.EstimatedServerTime - GameModel.CombatLog.GetGuildBattleID()?.Date < OldestSeconds;

    [TownDialog(TownDialogType.GuildFight)]
    static ACommand FromTown(GameModel model) => new CheckGuildFightCommand();

    protected override void DoExecute()
    {
        var battle = GameModel.CombatLog.GetGuildBattleID()!;
        new OpenDialogAction(new()
        {
            TitelTextID = "guild_battle_title",
            ContentTextID = "guild_battle_text",
            OkTextID = "yes",
            CancelTextID = "no",
            OKAction = () => ShowGuildBattle(battle),
            CancelAction = DoNotShowGuildBattle,
            CloseAction = RefreshTownScreen,
        }, PopupType.Automatic, hideChat: false).Execute();
    }

    static void ShowGuildBattle(CombatLogEntry battle)
    {
        // Reading keeps the player's mark on the entry.
        battle.Status = battle.IsMarked ? CombatLogStatus.MarkedRead : CombatLogStatus.UnmarkedRead;
        var replay = AGuildFightCommand.Replay(battle.FightType).IfStillHere();
        new FightViewCombatLogCommand(battle.ID, replay) { FightType = battle.FightType }.Execute();
    }

    static void DoNotShowGuildBattle()
    {
        HasAlreadyGuildFight = false;
        new FightGuildBattleCommand(null, RefreshTownScreen).Execute();
    }

    static void RefreshTownScreen()
    {
        if (screenManager.CurrentScreen is not TownScreen town) return;
        // Lowered before the town looks for its next dialog, or this same question would qualify
        // again.
        HasAlreadyGuildFight = false;
        town.TryShowDialog(showDailyTask: false);
    }

    static void Forget() => HasAlreadyGuildFight = true;
}
