/*
 * Builds the menu of one pet anew at each execution, leaving out entries that do not apply, and
 * hands it to the portrait menu. The entry for fighting needs the pets' screen to be the current
 * one; elsewhere it does nothing.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>What can be done with a pet, upright: feed it, read its card, go fighting.</summary>
public sealed class OpenPetContextMenuAction(Pet pet) : AContextMenuAction
{
    protected override void DoExecute()
    {
        var model = GameModelManager.CurrentGameModel;
        int limit = model.Pets.MaxFruitFeedCount;
        // Adds the fruit in store to the fruit lying in the inventory; a type beyond the end of
        // the store counts as 0.
        long fruits = model.Ressources.Fruits.ElementAtOrDefault((int)pet.Type) + model.Players.Own.OwnInventory.CountItemsOfType(pet.Type.Fruit());
        entries.Clear();
        // With a limit of 3, a pet at 2 can be fed and one at 3 cannot.
        if (fruits > 0 && pet.Status < limit)
            AddEntry(LocaProvider.Localize("pets_multifeed_button", $"{model.Pets.Own!.GetCountFruitsToFeed(pet.ID)}", $"{pet.Status}", $"{limit}"), Feed);
        if (ScreenManager.IsPortrait) AddEntry(LocaProvider.Localize("attributes"), OpenPetStats);
        AddEntry(LocaProvider.Localize("pets_petfight_confirmation_title"), Attack);
        PortraitContextMenu.Open(entries, PetMediumSprites.MediumInstance?.GetPet(pet.MonsterID()));
    }

    void Feed() => new FeedPetAction(pet.ID, new OpenCanNotFeedDialog()).Execute();

    void OpenPetStats() => new OpenScreenAction<PetPortraitScreenProperties>(ScreenType.PetStats, new(pet)).Execute();

    void Attack() => (screenManager.CurrentScreen as PetsScreen)?.ToggleAttackPortrait(forceOpen: true);
}
