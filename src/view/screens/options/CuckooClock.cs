namespace KestroGames.Varnquist.View.Components;

/// <summary>The cuckoo who has to live with every setting: he squints in the dark and covers his ears at full volume.</summary>
public sealed class CuckooClock : Component
{
    const float SquintsBelow = 0.62f;
    const int FullVolume = 100;

    [Bound] SceneObject resting = null!;
    [Bound] SceneObject squinting = null!;
    [Bound] SceneObject suffering = null!;
    [Bound] SceneObject hatch = null!;

    public void Show(Settings settings, bool isAway)
    {
        var shown = isAway ? hatch : settings.MasterVolume >= FullVolume ? suffering : settings.Brightness < SquintsBelow ? squinting : resting;
        foreach (var look in (SceneObject[])[resting, squinting, suffering, hatch]) look.Active = look == shown;
    }

    public void OnCuckooClicked() => SoundPlayer.LoadAndPlay("sounds/options/cuckoo", restartExisting: true);
}
