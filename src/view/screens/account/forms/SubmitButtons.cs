namespace KestroGames.Varnquist.View.Components;

/// <summary>The button that sends a form. One sign-on method wants a button of its own look instead.</summary>
public sealed class SubmitButtons : Component
{
    [Bound] KestroButton plainButton = null!;
    [Bound] KestroButton brandedButton = null!;

    /// <summary>The one that is shown.</summary>
    public KestroButton Active => brandedButton.Object.Active ? brandedButton : plainButton;

    /// <param name="method">None for mail.</param>
    public void ShowFor(ASsoMethod? method)
    {
        brandedButton.Object.Active = method?.MethodType == SsoAuthenticationMethods.Google;
        plainButton.Object.Active = !brandedButton.Object.Active;
    }
}
