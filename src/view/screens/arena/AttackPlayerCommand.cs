namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks whether somebody shall be attacked.</summary>
public sealed class AttackPlayerCommand(Player? player, FightOrigin fightOrigin) : AUIAction
{
    protected override void DoExecute()
    {
        if (player == null)
            ADialogScreen<DialogScreenProperties>.Open("other_player_error_cannot_do_this_right_now_title",
                "other_player_error_cannot_do_this_right_now_text", PopupType.UserTriggered);
        else
            new OpenDialogAction<PvPPrefightScreenProperties>(ScreenType.PvPPrefightDialog,
                new() { FightType = FightType.PVP, Enemy = player, FightOrigin = fightOrigin }).Execute();
    }
}
