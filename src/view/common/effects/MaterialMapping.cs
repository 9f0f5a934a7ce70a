namespace KestroGames.Varnquist.View.Components;

/// <summary>What an image gave for its glint, and how far the light has come.</summary>
sealed class MaterialMapping(Material? oldMaterial)
{
    public Material? OldMaterial => oldMaterial;

    /// <summary>When the next glint may begin, in real time.</summary>
    public double FXTimer { get; set; }

    /// <summary>Across the picture, from 0 to 1.</summary>
    public float GlintOffset { get; set; }
}
