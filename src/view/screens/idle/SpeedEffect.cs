namespace KestroGames.Varnquist.View.Components;

/// <summary>Ghosts that trail behind a picture which has been sped up. They turn grey with it, if both can.</summary>
public sealed class SpeedEffect : Component
{
    [Bound] List<Image> ghosts = [];
    [Bound] Image parent = null!;

    public bool IsActive { get; set; }

    protected override void OnLateUpdate()
    {
        foreach (var ghost in ghosts)
        {
            ghost.Object.Active = IsActive;
            if (ghost.Sprite != parent.Sprite) ghost.Sprite = parent.Sprite;
            if (ghost is GrayscaleImage copy && parent is GrayscaleImage original && copy.IsGrayscale != original.IsGrayscale)
                copy.IsGrayscale = original.IsGrayscale;
        }
    }
}
