namespace KestroGames.Varnquist.View.Components;

/// <summary>The signpost to a pet's habitat, with the wild pet that is next there.</summary>
public sealed class PetIconBar : Component
{
    [Bound] KestroButton habitatButton = null!;
    [Bound] LocaText habitatText = null!;
    [Bound] ToolTip habitatToolTip = null!;
    [Bound] LocaText enemyPetText = null!;
    [Bound] Image enemyPetImage = null!;
    [Bound] SceneObject finishedMark = null!;

    Pet? currentPet;

    /// <param name="pet">Who would go there.</param>
    public void UpdateHabitat(Pet pet)
    {
        currentPet = pet;
        var habitat = new Habitat(pet.GameModel.Pets.Own!, pet.Type);
        habitatText.ShowAsItIs(LocaProvider.Localize(PetsLocaHelper.GetHabitatFightTitleTextID(pet.Type), "").CutOffAt(","));
        habitatToolTip.GetValues = () => [habitat.Floor.ToNumberString(), $"{Pet.PetsPerElement}"];
        habitatButton.Interactable = !habitat.IsFinished && pet.IsOwned;
        finishedMark.Active = habitat.IsFinished;
        enemyPetText.Object.Active = enemyPetImage.Object.Active = !habitat.IsFinished;
        enemyPetText.SetValues(habitat.EnemyLevel.ToNumberString());
        MonsterSprites.LoadMediumPet(enemyPetImage, habitat.Enemy.MonsterID());
    }

    public void OnHabitatClicked()
    {
        PetsScreen.HotkeyMode = PetFightHotkeyMode.Habitat;
        if (currentPet != null) Enter(currentPet);
    }

    /// <summary>Opens the habitat of a pet, if there is anything for it to do there.</summary>
    public static void Enter(Pet pet)
    {
        if (pet.IsOwned && !new Habitat(pet.GameModel.Pets.Own!, pet.Type).IsFinished)
            new OpenScreenAction<PetDungeonScreenProperties>(ScreenType.PetDungeon, new(pet.Type, pet.ID)).Execute();
    }
}
