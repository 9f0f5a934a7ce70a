/*
 * Shows the PvP opponent with an attack button for each element, and folds them away in portrait.
 * SetPvPOpponent runs when the screen redraws its model, sets the buttons and passes the opponent
 * to SetEnemy, at once or when the answer comes. Whether the overlay is open is read from
 * opponentContainer itself, so ShowOverlay switches it together with infoButton.
 */
namespace KestroGames.Varnquist.View.Screens;

// The day's opponent and the five collars. Upright they lie on an overlay, with the signpost to the habitat.
partial class PetsScreen
{
    [Bound] SceneObject opponentContainer = null!;
    [Bound] PortraitComponent portrait = null!;
    [Bound] LocaText description = null!;
    [Bound] List<PetAttackButton> attackButtons = null!;
    [Bound] SceneObject infoButton = null!;
    [Bound] PetIconBar? petsIconBar;

    /// <summary>
    /// With the overlay open, the action toggles it shut; in landscape IsOverlayOpen is false and
    /// this is null.
    /// </summary>
    public override ACommand? AfterCloseClickedAction => IsOverlayOpen ? new ExecuteActionAction(OnOverlayClicked) : null;

    bool IsOverlayOpen => ScreenManager.IsPortrait && opponentContainer.Active;

    /// <summary>
    /// False toggles; true opens the overlay and leaves an open one open.
    /// </summary>
    public void ToggleAttackPortrait(bool forceOpen) => ShowOverlay(forceOpen || !opponentContainer.Active);

    public void OnOverlayClicked() => ToggleAttackPortrait(forceOpen: false);

    /// <summary>Repeats the kind of fight that was chosen last.</summary>
    protected override void OnReturn()
    {
        if (HotkeyMode == PetFightHotkeyMode.PvP) attackButtons.Find(button => button.Interactable)?.OnClicked();
        else if (HotkeyMode == PetFightHotkeyMode.Habitat && CurrentPet != null) PetIconBar.Enter(CurrentPet);
    }

    void ShowOverlay(bool isShown)
    {
        opponentContainer.Active = isShown;
        infoButton.Active = !isShown;
    }

    void SetPvPOpponent()
    {
        var pets = Pets;
        (bool HasAttacked, int Levels)[] teams =
        [
            (pets.ShadowAttackStatus, pets.ShadowPetsTotalLevel), (pets.LightAttackStatus, pets.LightPetsTotalLevel),
            (pets.EarthAttackStatus, pets.EarthPetsTotalLevel), (pets.FireAttackStatus, pets.FirePetsTotalLevel),
            (pets.WaterAttackStatus, pets.WaterPetsTotalLevel),
        ];
        // Zip pairs by position, so attackButtons must keep the order of teams: Shadow, Light,
        // Earth, Fire, Water.
        foreach (var (button, team) in attackButtons.Zip(teams))
        {
            button.SetStatus(team.HasAttacked);
            button.SetDefenseType(pets.PetsDefenseType);
            button.SetPetsTotalLevel(team.Levels);
        }
        if (GameModel.Players.TryGetPlayer(pets.PvPEnemyID, SetEnemy, out var known)) SetEnemy(known);
    }

    void SetEnemy(Player? enemy)
    {
        // The answer may arrive after the opponent has changed, so only the one that the model
        // names now is shown.
        if (enemy == null || enemy.ID != Pets.PvPEnemyID) return;
        portrait.SetPlayer(enemy, ScreenType.Pets);
        string count = LocaProvider.Localize(Pets.PvPEnemyPetCount == 1 ? "pets_singular" : "pets_plural", Pets.PvPEnemyPetCount.ToNumberString());
        description.SetValues(enemy.Name.ToPlayerNameLink(), $"{enemy.Level}", PetsLocaHelper.GetPetTabName(Pets.PetsDefenseType), count,
            Pets.PvPEnemyLevelTotal.ToNumberString());
        description.TextID = "pets_opponent";
    }
}
