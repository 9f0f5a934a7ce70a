/*
 * Dresses the shopkeeper, cogwheels and steam with the loaded sprites and keeps them moving. The
 * shop screen calls SetSprites when it opens, as the sprites must be loaded by then. The wheels
 * are set from the clock at each update. The beard runs on a tween sequence that begins when the
 * component is enabled, starts itself anew at its end and is killed when the component is
 * disabled.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What moves in the engineer's yard: his beard, the cogwheels and the steam.</summary>
public sealed class WbShopMachinery : Component
{
    const float BeardDegrees = 10, FullTurn = 360;
    const double TwitchSeconds = 0.2, TurnSeconds = 5;
    const int ShortestRest = 4, LongestRest = 10;

    [Bound] Image shopKeeperNose = null!;
    [Bound] Image rightBeard = null!;
    [Bound] Image leftBeard = null!;
    [Bound] List<Image> coggwheelImages = [];
    [Bound] List<SpriteFrameAnimation> steams = [];

    public void SetSprites()
    {
        var sprites = WbShopStuffSprites.Loaded;
        shopKeeperNose.Sprite = sprites.Nose;
        rightBeard.Sprite = sprites.RightBeard;
        leftBeard.Sprite = sprites.LeftBeard;
        // Zip stops at the shorter list, so surplus wheels keep the sprite they have.
        foreach (var (image, wheel) in coggwheelImages.Zip(sprites.CoggWheels)) image.Sprite = wheel;
        foreach (var steam in steams) steam.LoadAnimation(sprites.Steams);
    }

    protected override void OnEnabled() => PlayBeardAnimation();

    protected override void OnDisabled() => Tween.KillAll(this);

    /// <summary>Neighbouring wheels turn against each other.</summary>
    protected override void OnUpdate()
    {
        // Taken from the clock, not summed up frame by frame: 1.25 seconds into a turn of 5 the
        // angle is 90 degrees at any frame rate.
        float angle = (float)(Time.Now % TurnSeconds / TurnSeconds) * FullTurn;
        foreach (var (index, wheel) in coggwheelImages.Index()) wheel.Rect.LocalAngles = new(0, 0, index % 2 == 0 ? -angle : angle);
    }

    void PlayBeardAnimation()
    {
        Spread(0);
        // The target ties the sequence to this component, so that KillAll in OnDisabled finds it.
        // Rest and loops are drawn once for a run and anew for the next.
        new Sequence().SetTarget(this)
            .Append(Tween.Float(() => 0, Spread, BeardDegrees, TwitchSeconds).SetEase(Ease.InOutSine))
            .Append(Tween.Float(() => BeardDegrees, Spread, 0, TwitchSeconds).SetEase(Ease.InOutSine))
            .Interval(Rand.Shared.Range(ShortestRest, LongestRest + 1))
            .SetLoops(Rand.Shared.Range(1, 3), Loop.Yoyo)
            .OnComplete(PlayBeardAnimation);
    }

    void Spread(float degrees) => (rightBeard.Rect.LocalAngles, leftBeard.Rect.LocalAngles) = (new(0, 0, -degrees), new(0, 0, degrees));
}
