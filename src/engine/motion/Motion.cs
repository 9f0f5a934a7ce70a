namespace KestroGames.Engine;

/// <summary>Everything that moves by itself: tweens, animators, particles, fades.</summary>
static class Motion
{
    public static void Step() { }
    public static void Fade(Graphic graphic, float alpha, float seconds) => graphic.RenderAlpha = alpha;
    public static void Forget() { }
}
