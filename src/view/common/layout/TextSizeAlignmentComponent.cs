namespace KestroGames.Varnquist.View.Components;

/// <summary>Gives several texts the size that the widest of them needs.</summary>
public sealed class TextSizeAlignmentComponent : TextSizeSynchronizer;
