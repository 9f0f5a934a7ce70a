namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the pets, perhaps on one of them.</summary>
public sealed class OpenPetsCommand(Pet? pet, bool showPortraitAttackOverlay, int tab) : AUIAction
{
    protected override void DoExecute()
    {
        _ = (pet, showPortraitAttackOverlay, tab); // shell
        Features.Return(NavigationSection.Pets);
    }
}
