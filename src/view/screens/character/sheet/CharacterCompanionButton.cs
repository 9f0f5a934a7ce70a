/*
 * Shows one companion's tab in one of four looks, made from Selected and the hover state. Both
 * only store their value and call ChangeLook, which works out the whole look anew. A click does
 * not set Selected; it only runs the command that changes the sheet.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Turns the own sheet to the hero or to one of his companions.</summary>
public sealed class CharacterCompanionButton : Component, IHover
{
    const float SelectedScale = 1.12f, HoverLift = 6;

    [Bound] Image image = null!;

    bool isHovered;

    /// <summary>
    /// Has to be set before OnWake, which reads it once for the tooltip.
    /// </summary>
    public CompanionType CompanionType { get; set; }

    public bool Selected
    {
        get;
        set
        {
            field = value;
            ChangeLook();
        }
    }

    protected override void OnWake() =>
        Get<ToolTip>()!.ToolTipTextID = NavigationViewHelper.GetNavigationSectionTitleID(PlayerHelper.GetNavigationSection(CompanionType)) ?? "";

    void OnClicked()
    {
        if (!Selected) new ShowCompanionCommand(CompanionType).Execute();
    }

    void IHover.OnPointerEnter(PointerEvent e) => SetHovered(true);

    void IHover.OnPointerExit(PointerEvent e) => SetHovered(false);

    void SetHovered(bool value)
    {
        isHovered = value;
        ChangeLook();
    }

    void ChangeLook()
    {
        // Without the sprites the look stays as it is, but the state is kept and the next change
        // draws it.
        if (ContentManager.GetContent<CharacterUiSprites>() is not { } sprites) return;
        image.Rect.LocalScale = new(Selected ? SelectedScale : 1);
        // Set from 0 and not added to, so repeated calls do not move the picture further.
        image.Rect.AnchoredPosition = new(0, isHovered ? HoverLift : 0);
        image.Sprite = (Selected, isHovered) switch
        {
            (true, true) => sprites.GetSelectedCompanionTabSprite(CompanionType),
            (true, false) => sprites.GetSelectedNoHoverTabSprite(CompanionType),
            (false, true) => sprites.GetHoverCompanionTabSprite(CompanionType),
            (false, false) => sprites.GetNormalCompanionTabSprite(CompanionType),
        };
    }
}
