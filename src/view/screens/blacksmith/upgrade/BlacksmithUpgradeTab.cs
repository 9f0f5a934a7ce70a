namespace KestroGames.Varnquist.View.Components;

/// <summary>Upgrades and sockets, with a badge while something worn could be made better.</summary>
public sealed class BlacksmithUpgradeTab : ABlacksmithTab
{
    [Bound] SceneObject upgradeIcon = null!;

    protected override void ShowOwnParts(GameModel model) => upgradeIcon.Active = Rulesets.BlacksmithUpgrade.AreAllTrue();
}
