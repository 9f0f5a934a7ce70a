namespace KestroGames.Varnquist.View.Components;

/// <summary>Gives several texts the size that the widest of them needs.</summary>
public sealed class TextSizeAlignmentComponent : TextSizeSynchronizer
{
    /// <summary>At once; changed texts are aligned by themselves.</summary>
    public void AlignTextSizes() => Synchronize();
}
