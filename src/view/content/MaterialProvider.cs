/*
 * Looks up each shared material once by name, when the class is initialised, and hands the same
 * object to every reader from then on. A change made directly to one would show wherever it is
 * used. Unlike the icons, property and material names may differ: GrayScale asks for "Gray", so
 * renaming a property does no harm.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The materials that all images share. Who changes a value takes a copy.</summary>
public static class MaterialProvider
{
    public static Material DefaultUI { get; } = Material.Named("Default");
    public static Material HsvMaterial { get; } = Material.Named("Hsv");
    public static Material PortalDot { get; } = Material.Named("PortalDot");
    public static Material PortalGT { get; } = Material.Named("PortalGT");
    public static Material PortalTravelingDungeon { get; } = Material.Named("PortalTravelingDungeon");
    public static Material Glint { get; } = Material.Named("Glint");
    public static Material GlintAlternativeUVs { get; } = Material.Named("GlintAlternativeUVs");
    public static Material GrayScale { get; } = Material.Named("Gray");
    public static Material InactiveBlue { get; } = Material.Named("InactiveBlue");
    public static Material InactiveBlueDarker { get; } = Material.Named("InactiveBlueDarker");
    public static Material ToiletFlash { get; } = Material.Named("ToiletFlash");
    public static Material WashingFlash { get; } = Material.Named("WashingFlash");
}
