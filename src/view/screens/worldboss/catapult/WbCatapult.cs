/*
 * SetupCatapult writes everything at once from the model: the hourly rates, their tool tips, and
 * either the upgrades or the sign that there is no catapult. The rates hang on
 * CanMakeDamageCurrently, the upgrades on the time left, so the two are decided apart.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The own catapult: its five upgrades, and the damage and the chests that an hour brings.</summary>
public sealed class WbCatapult : Component
{
    const string PerHour = "/h";

    [Bound] LocaText damageText = null!;
    [Bound] KestroText damageValueText = null!;
    [Bound] LocaText boxesText = null!;
    [Bound] KestroText boxesValueText = null!;
    [Bound] List<WbEffectEntry> effectEntries = [];
    [Bound] SceneObject effects = null!;
    [Bound] SceneObject noCatapult = null!;
    [Bound] ToolTip damageTooltip = null!;
    [Bound] ToolTip boxesTooltip = null!;

    /// <summary>
    /// Tells what the last SetupCatapult found, not whether time has run out since.
    /// </summary>
    public bool ShowsActiveState => effects.Active;

    public void SetupCatapult(GameModel model)
    {
        var worldBoss = model.WorldBoss;
        var (damage, chests) = worldBoss.CanMakeDamageCurrently ? (worldBoss.DamagePerHour, worldBoss.ChestsPerHour) : (0, 0);
        // The unit is added after localizing, so the finished string is shown and not looked up as
        // a text ID.
        damageText.ShowAsItIs(LocaProvider.Localize("damage") + PerHour);
        boxesText.ShowAsItIs(LocaProvider.Localize("wb_fight_chest") + PerHour);
        damageValueText.Text = damage.ToNumberString();
        boxesValueText.Text = chests.ToNumberString();
        // The header keeps the rate of this call, while the body is built from the model when the
        // tool tip asks for it.
        WbTexts.Fill(damageTooltip, Header("wb_attack_dmg_rate", damage), () => new WbDamageToolTip(model).Text);
        WbTexts.Fill(boxesTooltip, Header("wb_chest_rate", chests),
            () => LocaProvider.Localize("wb_chest_rate_calculation", worldBoss.ReferenceDamage.ToNumberString()));
        effects.Active = worldBoss.CatapultSecondsLeft > 0;
        noCatapult.Active = !effects.Active;
        // Zip pairs entry and upgrade by position and stops at the shorter list.
        foreach (var (entry, upgrade) in effectEntries.Zip(worldBoss.CatapultUpgrades)) entry.Show(upgrade, WbUpgrades.IsActive(worldBoss, upgrade));
    }

    static string Header(string textID, long rate) => LocaProvider.Localize(textID) + $" ({rate.ToNumberString()})".ApplyTooltipStylePlain4InHeader();
}
