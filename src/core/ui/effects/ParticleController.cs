/*
 * Passes one emission rate to a main particle system and its sub systems. A main system that emits
 * bursts stops the whole call, a bursting sub system is only left out itself.
 */
namespace KestroGames.Core.UI;

/// <summary>Changes how much several particle systems emit.</summary>
public class ParticleController : Component
{
    [Bound] Particles mainSystem = null!;
    [Bound] List<Particles> subSystems = [];

    public Particles MainSystem => mainSystem;

    public void UpdateEmissionRate(float rate)
    {
        if (mainSystem.EmitsBursts) return;
        mainSystem.RateMultiplier = rate;
        foreach (var system in subSystems.Where(s => !s.EmitsBursts)) system.RateMultiplier = rate;
    }
}
