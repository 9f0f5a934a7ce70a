/*
 * Keeps one current pet and shows it in the window, with its fruit marked among the crates. SetPet
 * takes the pet on opening and draws it again when the own pets change. Arrows and keys go through
 * Walk, which does not set the pet itself but announces its neighbour on the event bus.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The chosen pet beside the cubbyholes, with the five crates of fruit, and arrows that walk through all who live here.</summary>
public sealed class PetPortraitScreen : AVQScreen<PetPortraitScreenProperties>
{
    [Bound] PetWindow window = null!;
    [Bound] PetFruitsView petFruitView = null!;

    Pet? currentPet;

    public override ScreenType Type => ScreenType.PetsPortraitScreen;
    public override ContentIdentifier[] PreloadList => [ContentManager.IdentifierHelper(typeof(PlayerIconSprites))];

    OwnPetsData Pets => GameModel.Pets.Own!;

    public override void RegisterEvents()
    {
        // Until a pet has been chosen this passes null, and SetPet does nothing.
        Follow(Pets, () => SetPet(currentPet));
        Follow(GameModel.Ressources, ShowFruits);
        // What a fight has won is due now.
        GameModel.PostponedResponses.RemovePostponedMessageType("resources", handlePostponedMessages: true);
    }

    public override void OnOpenScreen()
    {
        // The crates come first, because SetPet marks the one whose fruit matches, and they learn
        // their fruit here.
        ShowFruits();
        SetPet(Properties.Pet);
    }

    public override void OnRefocusScreen() => ShowFruits();

    public void SetPet(Pet? pet)
    {
        if (pet == null) return;
        currentPet = pet;
        window.Show(pet);
        petFruitView.CurrentFruit = pet.Type;
    }

    public void OnNextClicked() => Walk(Pets.GetNextPet);

    public void OnPrevClicked() => Walk(Pets.GetPrevIndex);

    public override void HandleKeyInput()
    {
        bool isBack = Input.WentDown(Key.Left);
        // With both keys pressed in the same frame, left wins.
        if ((!isBack && !Input.WentDown(Key.Right)) || !InputHandler.ListenToKeys(this)) return;
        Walk(isBack ? Pets.GetPrevIndex : Pets.GetNextPet);
    }

    void Walk(Func<Pet, Pet> step)
    {
        if (currentPet != null) EventBus.Instance.OnPetChanged(step(currentPet));
    }

    void ShowFruits() => petFruitView.SetFruits(GameModel);
}
