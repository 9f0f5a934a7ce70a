/*
 * Feeds two amount panels, one for wood and one for stone, from the player's resources and the
 * limits of the own fortress. Opening prepares the panels and fills them, and changes in either
 * model fill them again through UpdateUI.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>What lies under the loose floorboard: wood and stone that can be moved into the store.</summary>
public sealed class FortressSecretDepotScreen : AVQScreen<FortressSecretResourceDepotScreenProperties>
{
    [Bound] FortressSecretDepotAmountSelection woodPanel = null!;
    [Bound] FortressSecretDepotAmountSelection stonePanel = null!;

    public override ScreenType Type => ScreenType.SecretResourceDepotDialog;
    public override NavigationSection NavigationSection => NavigationSection.Fortress;

    public override void RegisterEvents()
    {
        Follow(GameModel.Fortresses.Own, UpdateUI);
        Follow(GameModel.Ressources, UpdateUI);
    }

    public override void OnOpenScreen()
    {
        // In portrait the panels use the bars of the fortress screen behind; otherwise, or without
        // such a screen, they fall back on their own.
        var lender = ScreenManager.IsPortrait ? Properties.FortressScreen : null;
        woodPanel.Open(lender?.WoodResourceBar);
        stonePanel.Open(lender?.StoneResourceBar);
        UpdateUI();
    }

    public override void OnCloseScreen()
    {
        // Borrowed bars outlive this dialog, so both panels must restore them.
        woodPanel.Close();
        stonePanel.Close();
    }

    void UpdateUI()
    {
        var own = GameModel.Ressources;
        var fortress = GameModel.Fortresses.Own;
        woodPanel.SetStorage((own.SecretWood, fortress.SecretWoodMax), (own.Wood, fortress.WoodMax));
        stonePanel.SetStorage((own.SecretStone, fortress.SecretStoneMax), (own.Stone, fortress.StoneMax));
    }
}
