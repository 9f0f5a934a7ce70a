namespace KestroGames.Varnquist.View.Components;

/// <summary>Shows where in the world a region lies. Its lands are one long picture that slides behind the round glass.</summary>
public sealed class WorldGlobe : Component
{
    const double TurnSeconds = 0.5;

    /// <summary>Where the middle of each region lies in that picture.</summary>
    static readonly Dictionary<string, float> places = new() { [Config.WORLDS_AM] = 0.25f, [Config.WORLDS_EU] = 0.58f };

    const float Elsewhere = 0.74f;

    [Bound] RectTransform lands = null!;

    public void TurnTo(string region)
    {
        float x = (0.5f
            - places.GetValueOrDefault(region, region is { Length: 2 } and not Config.WORLDS_Int ? places[Config.WORLDS_EU] : Elsewhere)) * lands.Size.X;
        Tween.KillAll(lands);
        lands.MoveAnchoredTo(new(x, lands.AnchoredPosition.Y), TurnSeconds).SetEase(Ease.InOutSine);
    }
}
