/*
 * Ties one sign-in method to a button with its icon. SetSelected only shows or hides the mark;
 * which button is chosen has to be remembered by the caller.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Chooses a way of signing in. Its icon lights up under the pointer.</summary>
public sealed class SSOButton : KestroButton
{
    [Bound] HighlightedImage ssoIcon = null!;
    [Bound] Image selectionHighlight = null!;

    public SsoAuthenticationMethods Method { get; set; }

    public void Setup(Sprite icon, SsoAuthenticationMethods method)
    {
        ssoIcon.Sprite = icon;
        Method = method;
    }

    public void SetSelected(bool isSelected) => selectionHighlight.Object.Active = isSelected;

    public override void OnPointerEnter(PointerEvent e)
    {
        base.OnPointerEnter(e);
        // The icon has its own highlight, so enter and exit are both passed on to it.
        ssoIcon.OnPointerEnter(e);
    }

    public override void OnPointerExit(PointerEvent e)
    {
        base.OnPointerExit(e);
        ssoIcon.OnPointerExit(e);
    }
}
