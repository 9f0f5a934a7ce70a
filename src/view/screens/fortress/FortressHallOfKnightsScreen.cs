/*
 * Shows the level of the player's hall, the price of the next one and the level of the guild's
 * hall, and sends the upgrade. UpdateUI rebuilds it all from the model on opening and whenever the
 * fortress or the resources change, so the click handler need not touch the text.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The hall of knights, which makes the gems of the whole guild stronger.</summary>
public sealed class FortressHallOfKnightsScreen : AVQScreen<NullScreenProperties>
{
    [Bound] LocaText dialogText = null!;
    [Bound] KestroButton upgradeButton = null!;

    public override ScreenType Type => ScreenType.HallOfKnightsDialog;
    public override NavigationSection NavigationSection => NavigationSection.Fortress;

    OwnFortress Fortress => GameModel.Fortresses.Own;

    public override void RegisterEvents()
    {
        Follow(Fortress, UpdateUI);
        Follow(GameModel.Ressources, UpdateUI);
    }

    public override void OnOpenScreen() => UpdateUI();

    public void OnHallOfKnightsUpgradeClicked() => Send(upgradeButton,
        new FortressHallOfKnightUpgradeCommand(() => SoundPlayer.LoadAndPlay("sounds/building/building_finish", restartExisting: true)));

    void UpdateUI()
    {
        var price = Fortress.HallOfKnightsUpgradePrice;
        var own = GameModel.Ressources;
        long level = Fortress.HallOfKnightsLevel;
        string guild = GameModel.Guilds is { HasOwnGuild: true, Own: { } mine }
            ? LocaProvider.Localize("knights_guild_level", mine.HallOfKnightsLevel.ToNumberString())
            : LocaProvider.Localize("knights_no_guild_hint");
        upgradeButton.Object.Active = Fortress.CanUpgradeHallOfKnights;
        // There are three states: the hall can be improved; an upgrade exists but is out of reach,
        // which the text puts down to the fortress's level; or neither holds, and it is maxed out.
        bool isMaxedOut = !Fortress.CanImproveHall && !Fortress.HallOfKnightsUpgradeAvailable;
        dialogText.TextID = Fortress.CanImproveHall ? "knights_text_can_improve" : isMaxedOut ? "knights_text_maxed_out" : "knights_text_fort_level_too_low";
        // The maxed-out text takes two values, the others five: at level 4 they end with 4, the
        // guild and 5.
        if (isMaxedOut) dialogText.SetValues($"{level}", guild);
        else dialogText.SetValues(Prices.Amount(price.Wood, own.Wood),
            Prices.Amount(price.Stone, own.Stone), $"{level}", guild, $"{level + 1}");
    }
}
