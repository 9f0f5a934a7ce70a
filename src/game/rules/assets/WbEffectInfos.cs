/*
 * Holds the effect objects, emission rates and placements of the catapults' shots and hits, and
 * moves a particle transform to the place for a tower level. The Setup methods hand Pick the three
 * values for top, middle and bottom together with the transform's present value, and write back
 * what it returns. They change only the transform they are given, never the settings here.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The catapults' shots and hits on the three levels of the world boss's tower.</summary>
[LiesIn("worldboss/wbeffectinfos", "WbEffectInfos", HasTwin = false)]
public sealed class WbEffectInfos
{
    public const string AssetBundlePath = "worldboss/wbeffectinfos";
    public const string AssetName = nameof(WbEffectInfos);

    public SceneObject? BasicShot { get; set; }
    public SceneObject? BasicHit { get; set; }
    public SceneObject? SpecialShot { get; set; }
    public SceneObject? SpecialShotOwn { get; set; }

    /// <summary>Particles a second: the level with the fewest fighters first.</summary>
    public float[] BasicShotEmission { get; set; } = [];

    public float[] BasicHitEmission { get; set; } = [];
    public float[] SpecialShotEmission { get; set; } = [];

    public Vector3 BasicShotPositionTop { get; set; }
    public Vector3 BasicShotPositionMiddle { get; set; }
    public Vector3 BasicShotPositionBottom { get; set; }

    /// <summary>Rotations are in degrees.</summary>
    public Vector3 BasicShotRotationTop { get; set; }

    public Vector3 BasicShotRotationMiddle { get; set; }
    public Vector3 BasicShotRotationBottom { get; set; }
    public Vector3 BasicHitsPositionTop { get; set; }
    public Vector3 BasicHitsPositionMiddle { get; set; }
    public Vector3 BasicHitsPositionBottom { get; set; }
    public Vector3 SpecialShotPositionTop { get; set; }
    public Vector3 SpecialShotPositionMiddle { get; set; }
    public Vector3 SpecialShotPositionBottom { get; set; }
    public Vector3 SpecialShotRotationTop { get; set; }
    public Vector3 SpecialShotRotationMiddle { get; set; }
    public Vector3 SpecialShotRotationBottom { get; set; }

    /// <summary>
    /// Sets position and rotation, both relative to the transform's parent. Each falls back to its
    /// own current value, so a level other than the three leaves the transform where it was.
    /// </summary>
    public void SetupBasicShot(RectTransform particleTransform, WbTowerLevel towerLevel)
    {
        particleTransform.LocalPosition = Pick(towerLevel, BasicShotPositionTop, BasicShotPositionMiddle,
            BasicShotPositionBottom, particleTransform.LocalPosition);
        particleTransform.LocalAngles = Pick(towerLevel, BasicShotRotationTop, BasicShotRotationMiddle, BasicShotRotationBottom, particleTransform.LocalAngles);
    }

    /// <summary>
    /// Hits have positions for each level but no rotations, so the transform keeps the angles it
    /// already had.
    /// </summary>
    public void SetupBasicHit(RectTransform particleTransform, WbTowerLevel towerLevel) =>
        particleTransform.LocalPosition = Pick(towerLevel, BasicHitsPositionTop, BasicHitsPositionMiddle,
            BasicHitsPositionBottom, particleTransform.LocalPosition);

    /// <summary>
    /// Works like SetupBasicShot, but with the special shot's own positions and rotations, which
    /// can be tuned without moving the basic shot.
    /// </summary>
    public void SetupSpecialShot(RectTransform particleTransform, WbTowerLevel towerLevel)
    {
        particleTransform.LocalPosition = Pick(towerLevel, SpecialShotPositionTop, SpecialShotPositionMiddle,
            SpecialShotPositionBottom, particleTransform.LocalPosition);
        particleTransform.LocalAngles = Pick(towerLevel, SpecialShotRotationTop, SpecialShotRotationMiddle,
            SpecialShotRotationBottom, particleTransform.LocalAngles);
    }

    /// <summary>
    /// The three vectors must come in the order top, middle, bottom; they share a type, so the
    /// compiler will not notice a swap. For WbTowerLevel.Middle the second one is returned, and for
    /// a level without a case the last argument.
    /// </summary>
    static Vector3 Pick(WbTowerLevel level, Vector3 top, Vector3 middle, Vector3 bottom, Vector3 otherwise) => level switch
    {
        WbTowerLevel.Top => top,
        WbTowerLevel.Middle => middle,
        WbTowerLevel.Bottom => bottom,
        _ => otherwise,
    };
}
