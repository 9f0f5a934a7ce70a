namespace KestroGames.Varnquist.View.Components;

/// <summary>Lets an image that the game fills show an example while its template is looked at by itself. The running game never uses it.</summary>
public sealed class PreviewAssetsHelper : Component
{
    /// <summary>Set by tools that draw templates without a game.</summary>
    public static bool ShouldUseMockAsset { get; set; }

    public Sprite? DefaultSprite { get; set; }

    /// <summary>Hidden in the example.</summary>
    public bool ToggleActive { get; set; }

    protected override void OnWake()
    {
        if (!ShouldUseMockAsset) return;
        if (DefaultSprite != null && Get<Image>() is { } image) image.Sprite = DefaultSprite;
        if (ToggleActive) Object.Active = false;
    }

    static void Forget() => ShouldUseMockAsset = false;
}
