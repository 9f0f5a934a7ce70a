namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the witch. If she is open and an item is to be enchanted, turns to that tab and stages the item.</summary>
public sealed class OpenWitchCommand(WitchScreenProperties? properties = null) : AUIAction
{
    public override bool CanExecute => base.CanExecute && Restrictions.HasWitch(GameModelManager.CurrentGameModel)
        && (properties?.ItemToEnchant != null || !screenManager.IsOpen(ScreenType.Witch));

    protected override void DoExecute()
    {
        if (screenManager.CurrentScreen is WitchScreen witch) witch.ShowEnchantment(properties?.ItemToEnchant);
        else new OpenScreenAction<WitchScreenProperties>(ScreenType.Witch, properties ?? new()).Execute();
    }

    [Opens(NavigationSection.Witch)]
    static ACommand FromMenu() => new OpenWitchCommand();
}
