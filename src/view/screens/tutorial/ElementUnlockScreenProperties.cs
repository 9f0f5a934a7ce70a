namespace KestroGames.Varnquist.View.Screens;

public sealed class ElementUnlockScreenProperties : SpecialScreenProperties
{
    /// <summary>Gets the picture that the player touched, to go on from its place. Called once at most.</summary>
    public Action<RectTransform>? OnElementClicked { get; set; }

    /// <summary>The server knows, or never had to.</summary>
    public Action? OnElementUnlocked { get; init; }

    public Action? OnAfterElementUnlockScreen { get; init; }
}
