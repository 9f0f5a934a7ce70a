namespace KestroGames.Varnquist.View.Components;

/// <summary>For routines that take a step in every frame.</summary>
static class Frames
{
    /// <summary>The seconds gone by at each step, until the time is up.</summary>
    public static IEnumerable<float> During(float seconds)
    {
        for (double start = Time.Now; Time.Now - start < seconds;) yield return (float)(Time.Now - start);
    }
}
