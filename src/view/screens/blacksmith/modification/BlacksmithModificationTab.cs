namespace KestroGames.Varnquist.View.Components;

/// <summary>The rune swap, locked at first, and the change of look.</summary>
public sealed class BlacksmithModificationTab : ABlacksmithTab
{
    [Bound] SceneObject topSectionButtonLockIcon = null!;

    protected override void ShowOwnParts(GameModel model) => topSectionButtonLockIcon.Active = !ParentScreen.SectionButtons.IsInteractable(0);
}
