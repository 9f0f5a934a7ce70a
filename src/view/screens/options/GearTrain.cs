namespace KestroGames.Varnquist.View.Components;

/// <summary>Gears that bite into each other, and move on by a tooth whenever something is adjusted.</summary>
public sealed class GearTrain : Component
{
    const double JerkSeconds = 0.25;

    /// <summary>Degrees from one tooth to the next. Neighbours turn against each other.</summary>
    static readonly float[] toothAngles = [360f / 16, -360f / 11, 360f / 8];

    [Bound] List<RectTransform> gears = [];

    Sequence? motion;
    int teethTurned;

    public void Jerk()
    {
        teethTurned++;
        motion?.Kill();
        motion = new Sequence().SetTarget(this);
        foreach (var (gear, angle) in gears.Zip(toothAngles))
            motion.Insert(0, gear.TurnTo(new(0, 0, angle * teethTurned), JerkSeconds).SetEase(Ease.OutBack));
        SoundPlayer.LoadAndPlay("sounds/options/ratchet", restartExisting: true);
    }
}
