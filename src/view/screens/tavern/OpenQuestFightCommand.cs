/*
 * Shows the result of the current battle in a dialog whose closing hands on the postponed messages
 * and opens the tavern.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Tells how the fight at the journey's end went, and leads back into the tavern.</summary>
public sealed class OpenQuestFightCommand(bool userTriggered) : AUIAction
{
    protected override void DoExecute()
    {
        // May be null; the dialog then has the title for a lost quest and no message, but still
        // leads back.
        var battle = GameModel.Battles.CurrentBattle;
        new OpenDialogAction(new()
        {
            TitelTextID = battle?.Won == true ? "ui_quest_won_title" : "ui_quest_lost_title",
            Message = battle == null ? "" : Tell(battle),
            CloseAction = Return,
            AlwaysCallCloseAction = true,
        }, PopupType.Automatic, hideChat: userTriggered).Execute();
    }

    static string Tell(Battle battle)
    {
        // Without a last fight the remaining life counts as 0. Coins and experience are added only
        // after a win.
        var story = LocaProvider.Localize(QuestLocaHelper.FightResultTextID(FightType.Quest, battle.LastFight?.RemainingLifeWinner ?? 0, battle.Won));
        return battle.Won ? $"{story}<br><br>{ResourceLocaHelper.LocalizeCoins(battle.Gold)}   {ResourceLocaHelper.LocalizeXP(battle.XP)}" : story;
    }

    void Return()
    {
        // Done before the tavern opens, so that it starts with the postponed messages already
        // handled.
        GameModel.PostponedResponses.ClearPostponedMessageTypes(handlePostponedMessages: true);
        new OpenTavernCommand(forceOpenTavern: true).Execute();
    }
}
