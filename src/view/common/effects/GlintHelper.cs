namespace KestroGames.Varnquist.View.Components;

/// <summary>Moves the band of light of glint materials. From below 0 to above 1 it crosses the picture. Called once a frame.</summary>
public static class GlintHelper
{
    const string ShineLocation = "_ShineLocation", ShineWidth = "_ShineWidth";
    const float BeforePicture = -0.25f;

    public static void UpdateGlint(Material? material) => Move(material, speed: 0.4f, locationFactor: 1.5f);

    public static void UpdateGlintAlternativeUVs(Material? material) => Move(material, speed: 0.32f, locationFactor: 3.5f);

    /// <summary>The light follows a progress.</summary>
    public static void UpdateGlintByPercentage(Material? material, float percentage, float locationFactor, float locationOffset) =>
        material?.Set(ShineLocation, percentage * locationFactor + locationOffset);

    public static void UpdateGlintWidth(Material? material, float shineWidth) => material?.Set(ShineWidth, shineWidth);

    static void Move(Material? material, float speed, float locationFactor) =>
        UpdateGlintByPercentage(material, (float)(Time.Now * speed % 1), locationFactor, BeforePicture);
}
