/*
 * Leads from a chosen player to the dialog that asks about a duel, passing on where the wish came
 * from. Without a player it opens a notice instead. No fight is started here; that is left to the
 * dialog.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks whether somebody shall be attacked.</summary>
public sealed class AttackPlayerCommand(Player? player, FightOrigin fightOrigin) : AUIAction
{
    protected override void DoExecute()
    {
        if (player == null)
            new OpenDialogAction(new()
            {
                TitelTextID = "other_player_error_cannot_do_this_right_now_title",
                ContentTextID = "other_player_error_cannot_do_this_right_now_text",
            }).Execute();
        else
            new OpenDialogAction<PvPPrefightScreenProperties>(ScreenType.PvPPrefightDialog,
                new() { FightType = FightType.PVP, Enemy = player, FightOrigin = fightOrigin }).Execute();
    }
}
