namespace KestroGames.Varnquist.Models;

public static class PlayerSpecialFlagsExtension
{
    /// <summary>The frame that a single flag gives; none for several flags.</summary>
    public static FrameType ToFrameType(this PlayerSpecialFlags flags) => flags switch
    {
        PlayerSpecialFlags.HasGoldFrame => FrameType.Gold,
        PlayerSpecialFlags.HasStreamFrame => FrameType.Stream,
        PlayerSpecialFlags.HasZenFrame => FrameType.Zen,
        PlayerSpecialFlags.HasSilverFrame => FrameType.Silver,
        _ => FrameType.None,
    };
}
