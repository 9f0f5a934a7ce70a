/*
 * Turns the tool index sent by an animation into particles near the parent of this object. An
 * index without a case, or an object without a parent, shows nothing.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What flies about when a worker's tool hits. Called by the worker's animation.</summary>
public sealed class BuildingInfoAnimationEventComponent : Component
{
    public void AnimationEventToolImpact(int toolIndex)
    {
        if (Rect.Parent is not { } place) return;
        // Offsets count from the parent's position, so the worker's own place within it does not
        // matter.
        var at = place.Position;
        switch (toolIndex)
        {
            case 0:
                UIParticleManager.SpawnDust(place, at + new Vector3(0.4f, -0.2f, 0));
                UIParticleManager.SpawnFallingWood(place, at + new Vector3(0.4f, -0.2f, 0));
                break;
            case 1:
                UIParticleManager.SpawnDust(place, at + new Vector3(0.4f, -0.3f, 0));
                // The spawner may give back no rock, hence the pattern. In the underworld, full
                // red with green from 0.7 to 1 and no blue makes rocks orange to yellow, some
                // slightly transparent.
                if (UIParticleManager.SpawnFallingRocks(place, at + new Vector3(0.4f, -0.3f, 0)) is { } rock
                    && ScreenManager.Instance?.IsOpen(ScreenType.Underworld) == true)
                    rock.Image.Color = new(1, Rand.Shared.Range(0.7f, 1f), 0, Rand.Shared.Range(0.7f, 1f));
                break;
            case 2:
                UIParticleManager.SpawnDust(place, at + new Vector3(0.4f, -0.3f, 0));
                break;
            case 3:
                for (int i = 0; i < 3; i++)
                    UIParticleManager.SpawnRisingSparkle(place, at + new Vector3(Rand.Shared.Range(-0.2f, 0.2f), Rand.Shared.Range(0.3f, 0.5f), 0));
                break;
            case 4:
                for (int i = 0; i < 3; i++)
                {
                    float way = Rand.Shared.Range(-0.2f, 0.2f);
                    // One random number serves both axes, so the glows lie on a diagonal: 0.2
                    // gives (0.2, 0.1) and -0.2 gives (-0.2, -0.3).
                    UIParticleManager.SpawnGlow(place, at + new Vector3(way, way - 0.1f, 0));
                }
                break;
        }
    }
}
