namespace KestroGames.Varnquist.View.Components;

/// <summary>Gives the picture beside it one of some colours, whenever it is shown.</summary>
public sealed class RandomColorOnEnable : Component
{
    /// <summary>Only its keys count.</summary>
    public Gradient Palette { get; set; } = new();

    protected override void OnEnabled() => Get<Image>()!.Color = Palette.Colors[Rand.Shared.Range(0, Palette.Colors.Count)].Color;
}
