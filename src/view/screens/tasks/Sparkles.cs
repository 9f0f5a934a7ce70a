namespace KestroGames.Varnquist.View.Components;

/// <summary>Stars that twinkle round a prize for as long as they are shown.</summary>
public sealed class Sparkles : Component
{
    [Bound] List<Image> sparkles = [];

    protected override void OnUpdate() => sparkles.AnimateStars(Time.Wave);
}
