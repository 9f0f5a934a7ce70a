/*
 * Lends FlyingImage objects from a pool, starts their flight and takes them back. Create fetches
 * one, which Reset restores to its usual look at the centre, then applies size and offset and
 * picks the kind of flight. On arrival Done calls the caller's onDone and returns the picture;
 * OnUpdate collects those whose screen was hidden on the way. Returning lands a picture and
 * switches it off.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Lends out pictures that fly over the screens.</summary>
public sealed class FlyingImageManager : SingletonBehaviour<FlyingImageManager>
{
    const float UsualSize = 180, UsualTrailWidth = 1;

    static RectTransform? screen;

    [Bound] FlyingImage imageTemplate = null!;

    Pool<FlyingImage>? pool;

    /// <summary>Parent of all flying images; unless set, the screens' own.</summary>
    public static RectTransform Screen { get => screen.Alive() ?? ScreenManager.ScreenContainer; set => screen = value; }

    /// <summary>
    /// Copies are made under the Screen of that moment, and Reset does not move them to another
    /// parent, so set Screen before the first flight.
    /// </summary>
    Pool<FlyingImage> Pool => pool ??= new(() => Templates.Instantiate(imageTemplate, Screen), Reset, image =>
    {
        image.Land();
        image.Object.Active = false;
    });

    /// <param name="speed">World units a second, or with <paramref name="useTween"/> the seconds of the whole flight.</param>
    public static FlyingImage? Create(Vector3 goalPosition, float speed, Vector2 size, Action? onDone = null, Vector3 startOffset = default,
        Action<FlyingImage, float, float>? onAnimationUpdate = null, bool useTween = false)
    {
        // Without a manager there is no flight and onDone is not called, so callers must not rely
        // on it for vital steps.
        if (Instance is not { } manager) return null;
        var image = manager.Pool.Get();
        image.Rect.SetSize(size);
        // The offset counts from the centre of the parent, where Reset has just placed the
        // picture.
        image.Rect.LocalPosition += startOffset;
        if (useTween) image.FlyTowardsTween(goalPosition, speed, Done, onAnimationUpdate);
        else image.FlyTowards(goalPosition, speed, Done, onAnimationUpdate);
        return image;

        void Done()
        {
            // The callback comes before the return, while the picture is still active and at its
            // goal.
            onDone?.Invoke();
            manager.Pool.Return(image);
        }
    }

    public static FlyingImage? Create(Vector3 goalPosition, float speed, float size, Action? onDone = null, Vector3 startOffset = default,
        Action<FlyingImage, float, float>? onAnimationUpdate = null, bool useTween = false) =>
        Create(goalPosition, speed, new Vector2(size), onDone, startOffset, onAnimationUpdate, useTween);

    /// <summary>
    /// The duration travels in the speed parameter, which useTween makes count as seconds.
    /// </summary>
    public static FlyingImage? CreateTween(Vector3 goalPosition, float duration, float size, Action? onDone = null, Vector3 startOffset = default,
        Action<FlyingImage, float, float>? onAnimationUpdate = null) =>
            Create(goalPosition, duration, size, onDone, startOffset, onAnimationUpdate, useTween: true);

    protected override void OnWake()
    {
        base.OnWake();
        // The template itself stays hidden; Reset switches on the copies that are lent out.
        imageTemplate.Object.Active = false;
    }

    /// <summary>A flight ends unfinished when its screen is hidden.</summary>
    protected override void OnUpdate()
    {
        if (pool?.HasInstancesInUse != true) return;
        // Destroyed is tested first, so the object of a destroyed picture is not touched. This way
        // back does not pass through Done, so code waiting for onDone must cope with a hidden
        // screen.
        foreach (var image in pool.GetInstancesInUse())
            if (image is { Destroyed: false, Object.ActiveInHierarchy: false }) pool.Return(image);
    }

    /// <summary>
    /// Undoes what an earlier flight left behind, such as the scale and trail width shrunk by
    /// ScaleDownOnMoving or a size set by Create.
    /// </summary>
    static void Reset(FlyingImage image)
    {
        image.Object.Active = true;
        var rect = image.Rect;
        rect.SetAsLast();
        rect.AnchorAtCenter();
        rect.AnchoredPosition = default;
        rect.LocalScale = Vector3.One;
        rect.LocalAngles = default;
        rect.SetSize(new Vector2(UsualSize));
        image.Image.SetAlpha(1);
        if (image.Trail != null) image.Trail.Width = UsualTrailWidth;
    }

    static void Forget() => screen = null;
}
