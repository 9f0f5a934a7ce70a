namespace KestroGames.Varnquist.View.Components;

/// <summary>A player from head to foot, standing where this object is.</summary>
public sealed class PersonView : Component
{
    [Bound] Image image = null!;

    /// <summary>"left" or "right".</summary>
    public string Facing { get; set; } = "left";

    public void Show(Player player, string pose)
    {
        image.Sprite = Sprite.Named($"fighter/{Facing}/{FighterLook.Of(player)}/{pose}");
        image.AdjustSizeAndPivotToMatchSprite(1);
    }
}
