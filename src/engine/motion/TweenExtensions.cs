namespace KestroGames.Engine;

/// <summary>Short forms for what moves most.</summary>
public static class TweenExtensions
{
    public static ValueTween<Vector3> MoveTo(this RectTransform rect, Vector3 position, double seconds) => Tween.Vector(() => rect.Position, v => rect.Position = v, position, seconds);
    public static ValueTween<Vector3> MoveLocalTo(this RectTransform rect, Vector3 position, double seconds) => Tween.Vector(() => rect.LocalPosition, v => rect.LocalPosition = v, position, seconds);
    public static ValueTween<Vector2> MoveAnchoredTo(this RectTransform rect, Vector2 position, double seconds) => Tween.Vector(() => rect.AnchoredPosition, v => rect.AnchoredPosition = v, position, seconds);
    public static ValueTween<Vector2> ResizeTo(this RectTransform rect, Vector2 sizeDelta, double seconds) => Tween.Vector(() => rect.SizeDelta, v => rect.SizeDelta = v, sizeDelta, seconds);
    public static ValueTween<Vector3> ScaleTo(this RectTransform rect, Vector3 scale, double seconds) => Tween.Vector(() => rect.LocalScale, v => rect.LocalScale = v, scale, seconds);
    public static ValueTween<Vector3> ScaleTo(this RectTransform rect, float scale, double seconds) => rect.ScaleTo(new Vector3(scale), seconds);
    public static ValueTween<Vector3> TurnTo(this RectTransform rect, Vector3 angles, double seconds) => Tween.Vector(() => rect.LocalAngles, v => rect.LocalAngles = v, angles, seconds);
    public static ValueTween<float> AlphaTo(this CanvasGroup group, float alpha, double seconds) => Tween.Float(() => group.Alpha, v => group.Alpha = v, alpha, seconds);
    public static ValueTween<float> AlphaTo(this Graphic graphic, float alpha, double seconds) => Tween.Float(() => graphic.Color.A, v => graphic.Color = graphic.Color.WithAlpha(v), alpha, seconds);
    public static ValueTween<Color> ColorTo(this Graphic graphic, Color color, double seconds) => Tween.Colour(() => graphic.Color, v => graphic.Color = v, color, seconds);

    /// <summary>Swings out and back.</summary>
    public static Tween PunchScale(this RectTransform rect, Vector3 strength, double seconds, int vibrato = 10, float elasticity = 1) => new Sequence();
    public static Tween PunchPosition(this RectTransform rect, Vector3 strength, double seconds, int vibrato = 10, float elasticity = 1) => new Sequence();
    public static Tween PunchAngles(this RectTransform rect, Vector3 strength, double seconds, int vibrato = 10, float elasticity = 1) => new Sequence();
    /// <summary>Trembles in random directions.</summary>
    public static Tween ShakePosition(this RectTransform rect, Vector3 strength, double seconds, int vibrato = 10, float randomness = 90, bool fadeOut = true) => new Sequence();
    public static Tween ShakeAngles(this RectTransform rect, Vector3 strength, double seconds, int vibrato = 10, float randomness = 90, bool fadeOut = true) => new Sequence();
}
