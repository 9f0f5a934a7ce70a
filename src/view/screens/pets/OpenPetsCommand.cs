/*
 * Opens the pets' screen with an optional pet, tab and attack overlay, provided that the base
 * check and the unlocking rules allow it. FromMenu uses the defaults, so no pet is chosen.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the pets, perhaps on one of them.</summary>
public sealed class OpenPetsCommand(Pet? pet = null, bool showPortraitAttackOverlay = false, PetTabs tab = PetTabs.None) : AUIAction
{
    public override bool CanExecute => base.CanExecute && Rulesets.PetsUnlock.AreAllTrue();

    protected override void DoExecute() =>
        new OpenScreenAction<PetPortraitScreenProperties>(ScreenType.Pets, new(pet, tab) { ShowPetAttackOverlay = showPortraitAttackOverlay }).Execute();

    [Opens(NavigationSection.Pets)]
    static ACommand FromMenu() => new OpenPetsCommand();
}
