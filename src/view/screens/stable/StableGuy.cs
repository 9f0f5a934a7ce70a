/*
 * Changes the groom's picture after random rests, and does nothing while fewer than two pictures
 * are loaded.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The groom, whose fork never keeps still.</summary>
public sealed class StableGuy : Component
{
    const float ShortestRest = 0.2f, LongestRest = 0.55f;

    double nextChange;
    int frame;

    protected override void OnUpdate()
    {
        if (Time.Now < nextChange || ContentManager.GetContent<StableSprites>()?.StableGuyArms is not { Count: > 1 } arms) return;
        nextChange = Time.Now + Rand.Shared.Range(ShortestRest, LongestRest);
        // The remainder wraps past the last picture: with 4 arms, frame 3 and a step of 2 give
        // frame 1.
        frame = (frame + Rand.Shared.Range(1, arms.Count)) % arms.Count;
        Get<Image>()!.Sprite = arms[frame];
    }
}
