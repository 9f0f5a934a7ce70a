/*
 * Plays the change from a closed card to an open one as routines that advance frame by frame.
 * OpeningRoutine leads: it clears the overlay, starts the stars and the glint beside itself,
 * swells the card, sets the state to Open and then calls back. The glint outlasts the swelling by
 * a second, so both routines end in CleanUpOpeningRoutine, which can run repeatedly and puts scale
 * and materials back to rest.
 */
namespace KestroGames.Varnquist.View.Screens;

// How a card opens: its chains dissolve, then it swells and brightens under stars and a glint.
partial class DungeonsOverviewCard
{
    const float DissolveSeconds = 0.75f, SwellSeconds = 0.4f, BrightenSeconds = 0.3f, GlintSeconds = 1.4f;
    const float StarScatter = 0.3f, StarSpeed = 2.5f;
    const int Stars = 20;

    [Bound] RectTransform lockParticleSpawn = null!;

    /// <summary>
    /// Scale by the share of the swelling that has passed: 0.2 of 0.4 seconds gives 0.5 and so
    /// 1.14. It ends at 1, the scale the clean-up sets.
    /// </summary>
    public Curve ScaleEffectCurve { get; set; } = new((0, 1), (0.5f, 1.14f), (1, 1));

    public IEnumerable<Wait> OpeningRoutine(Action callback)
    {
        var dissolve = dungeonsClosedOverlay.Material = Material.Named("Dissolve");
        // ShowState hides the cover of a closed card, so it is switched on here to appear behind
        // the dissolving overlay.
        coverImage.Object.Active = true;
        foreach (float elapsed in Frames.During(DissolveSeconds))
        {
            dissolve.Set("_Value", elapsed / DissolveSeconds);
            dungeonsClosedOverlay.MarkDirty();
            yield return Wait.Frame;
        }
        dungeonsClosedOverlay.Object.Active = false;
        Run(EmitStars());
        Run(LetGlintOver());
        foreach (float elapsed in Frames.During(SwellSeconds))
        {
            Card.LocalScale = new(ScaleEffectCurve.At(elapsed / SwellSeconds));
            if (SwellSeconds - elapsed < BrightenSeconds)
                SetColor(Color.Lerp(disabledBackgroundColor, Color.White, MathF.Min(elapsed / BrightenSeconds, 1)), forceCoverEnabledColor: false);
            yield return Wait.Frame;
        }
        // The setter redraws the card as open, and the callback comes last so that it finds that
        // done.
        State = DungeonState.Open;
        CleanUpOpeningRoutine();
        callback();
    }

    IEnumerable<Wait> EmitStars()
    {
        for (int star = 0; star < Stars; star++)
        {
            UIParticleManager.SpawnStar(lockParticleSpawn, lockParticleSpawn.Position + new Vector3(Within(StarScatter), 0), Within(StarSpeed));
            yield return Wait.Frame;
        }

        static Vector2 Within(float reach) => new(Rand.Shared.Range(-reach, reach), Rand.Shared.Range(-reach, reach));
    }

    IEnumerable<Wait> LetGlintOver()
    {
        var glint = MaterialProvider.Glint.Copy();
        foreach (float elapsed in Frames.During(GlintSeconds))
        {
            GlintHelper.UpdateGlintByPercentage(glint, elapsed / GlintSeconds, locationFactor: 1.5f, locationOffset: -0.25f);
            // The back is all but covered, and a glint costs by the area.
            foreach (var image in Layers.Except([cardBackImage])) image.NormalMaterial = glint;
            yield return Wait.Frame;
        }
        CleanUpOpeningRoutine();
    }

    void CleanUpOpeningRoutine()
    {
        Card.LocalScale = Vector3.One;
        dungeonsClosedOverlay.Material = null;
        // The cover is one of the layers and loses its material here too, so its own must be given
        // back afterwards.
        foreach (var image in Layers) image.NormalMaterial = null;
        coverImage.UpdateNormalMaterial(MaterialProvider.HsvMaterial, useImageColor: false, CoverImageNormalBrightness);
    }
}
