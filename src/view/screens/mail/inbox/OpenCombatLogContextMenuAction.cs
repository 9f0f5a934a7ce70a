/*
 * Opens a context menu for one entry of the combat log. DoExecute collects the entries that suit
 * the kind of fight and the opponent, then passes them with Title to PortraitContextMenu.
 * Attacking is the one choice handled here, since AskToAttack has to obtain the opponent before it
 * can start the fight.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>What can be done with a battle of the log, in portrait.</summary>
public sealed class OpenCombatLogContextMenuAction(CombatLogEntry entry) : AContextMenuAction
{
    const int DetailSize = 75;

    string Title
    {
        get
        {
            // The result brings its own leading break. With FightGlow the title has four lines
            // (kind, opponent, result, date), without it three, and no gap is left.
            string result = !entry.FightGlow ? "" : "\n" + (entry.Won ? Localize("lists_won").MakeGreen() : Localize("lists_lost").MakeRed());
            string date = TimeLocaHelper.LocalizeListTime(GameModel.Server.ToLocalDateTime(entry.Date)).Colorize(ColorProvider.FontColors.Disabled);
            return $"{CombatItem.KindOf(entry).MakeYellow()}\n{CombatItem.OpponentOf(entry)}{VQRichTextHelper.ToSize($"{result}\n{date}", DetailSize)}";
        }
    }

    protected override void DoExecute()
    {
        AddEntry(Localize("rewatch_fight"), () => InboxScreen.Current?.OnViewCombatLogClicked());
        if (entry.FightType == FightType.FortDefend) AddEntry(Localize("revenge"), new OpenFortressAttackScreen(entry.ID).Execute);
        if (ShowLoggedMonsterCommand.HasMonster(entry.FightType))
            AddEntry(Localize("view_opponent"), new ShowLoggedMonsterCommand(entry, ScreenPosition.Default).Execute);
        if (CombatItem.IsAgainstPlayer(entry))
        {
            AddEntry(Localize("view_character"), new ShowPlayerCommand(entry.Enemy, ScreenPosition.Right, CharacterScreenMode.Other,
                sourceScreenInfo: new() { InboxScreenMode = InboxScreenMode.Battles }).Execute);
            AddEntry(LocaProvider.Localize("attack_player_countdown", Localize("lists_fight_type_0")), AskToAttack);
        }
        PortraitContextMenu.Open(entries, title: Title);
    }

    void AskToAttack()
    {
        // Taken before the request, so that an answer arriving after something newer was asked for
        // is dropped. A player who could not be found arrives as null and starts nothing.
        var isAwaited = OpeningRequests.WatchLatest();
        GameModel.Players.GetPlayerFromMemoryOrRequest(entry.Enemy, player =>
        {
            if (player != null && isAwaited()) new AttackPlayerCommand(player, FightOrigin.BattleLog).Execute();
        });
    }

    static string Localize(string textID) => LocaProvider.Localize(textID);
}
