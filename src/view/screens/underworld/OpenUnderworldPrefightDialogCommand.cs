namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Presents the hero who was found for the next lure.</summary>
public sealed class OpenUnderworldPrefightDialogCommand : AUIAction
{
    public override bool CanExecute => base.CanExecute && GameModel.Underworld.NextHeroToLure != null;

    protected override void DoExecute() => new OpenDialogAction<PvPPrefightScreenProperties>(ScreenType.PvPPrefightDialog,
        new() { FightType = FightType.Underworld, Enemy = GameModel.Underworld.NextHeroToLure! }, PopupType.Automatic).Execute();
}
