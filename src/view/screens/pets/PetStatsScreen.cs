namespace KestroGames.Varnquist.View.Screens;

/// <summary>The vet's card of one pet, and the signpost to its habitat: beside the cubbyholes, or upright a screen of its own.</summary>
public sealed class PetStatsScreen : AInventoryScreen<PetPortraitScreenProperties>
{
    [Bound] StatsView statsView = null!;
    [Bound] PetIconBar petsIconBar = null!;

    /// <summary>Only upright, where no portrait stands beside it.</summary>
    [Bound] PetWindow? window;

    Pet? currentPet;

    public override ScreenType Type => ScreenType.PetStats;
    public override NavigationSection NavigationSection => NavigationSection.Pets;
    public override string AmbientSound => PetsScreen.Ambient;
    public override ContentIdentifier[] PreloadList => [ContentManager.IdentifierHelper(typeof(PlayerIconSprites))];
    public override ACommand? AfterCloseClickedAction => ScreenManager.IsPortrait ? new OpenPetsCommand(Properties.Pet) : base.AfterCloseClickedAction;

    public override void RegisterEvents() => Follow(GameModel.Pets.Own, () => SetPet(currentPet));

    public override void OnOpenScreen()
    {
        if (ScreenManager.IsPortrait) SetPet(Properties.Pet);
    }

    public void SetPet(Pet? pet)
    {
        currentPet = pet;
        if (pet == null) return;
        // The card stays blank until the server has told of this pet.
        statsView.Object.Active = pet.HasStats;
        if (pet.HasStats) statsView.SetStats(pet);
        // The signpost has nothing to say until a pet is chosen.
        petsIconBar.Object.Active = true;
        petsIconBar.UpdateHabitat(pet);
        window?.Show(pet);
    }
}
