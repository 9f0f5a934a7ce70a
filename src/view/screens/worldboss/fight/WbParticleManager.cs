/*
 * Creates four particle effects for each of the three tower levels and switches them by the state
 * of the battle. Setup has to run before UpdateEmission, which looks up the emitters and the rates
 * it stored. UpdateEmission can be repeated at will, since Emit adjusts running effects without
 * starting them again.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The shots and hits of the three levels: the more fighters a level has, the more it shoots.</summary>
public sealed class WbParticleManager : Component
{
    sealed record Emitters(ParticleController Shots, ParticleController Hits, ParticleController SpecialShots, ParticleController OwnSpecialShots);

    readonly Dictionary<WbTowerLevel, Emitters> levels = [];
    WbEffectInfos effectInfos = null!;

    /// <summary>
    /// Tells the caller whether the effects exist already.
    /// </summary>
    public bool IsSetup => levels.Count > 0;

    public void Setup(WbEffectInfos infos)
    {
        effectInfos = infos;
        foreach (var level in (WbTowerLevel[])[WbTowerLevel.Top, WbTowerLevel.Middle, WbTowerLevel.Bottom])
        {
            levels[level] = new(Make(infos.BasicShot, infos.SetupBasicShot), Make(infos.BasicHit, infos.SetupBasicHit),
                Make(infos.SpecialShot, infos.SetupSpecialShot), Make(infos.SpecialShotOwn, infos.SetupSpecialShot));

            // Copies the template below this view, switches the copy on and lets the given method
            // place it for the level of this loop pass.
            ParticleController Make(SceneObject? template, Action<RectTransform, WbTowerLevel> place)
            {
                var effect = Templates.Instantiate(template!, Rect);
                effect.Active = true;
                place(effect.Rect, level);
                return effect.Get<ParticleController>()!;
            }
        }
    }

    public void UpdateEmission(WorldBoss worldBoss)
    {
        foreach (var part in worldBoss.TowerLevels)
        {
            var level = part.TowerLevel;
            var emitters = levels[part.TowerLevel];
            // The level's position in each list serves as index into the emission rates: position
            // 1 in the activity list takes BasicShotEmission[1]. The rates are read even for a
            // silent level, so each level must be found in both lists.
            int activity = worldBoss.TowerLevelPlayerActivity.IndexOf(level);
            int zeal = worldBoss.TowerLevelSpecialAttacks.IndexOf(level);
            bool shoots = part is { AmountOfFighters: > 0, IsBossDead: false };
            Emit(emitters.Shots, shoots, effectInfos.BasicShotEmission[activity]);
            Emit(emitters.Hits, shoots, effectInfos.BasicHitEmission[activity]);
            Emit(emitters.SpecialShots, shoots && part.ActiveSpecialAttacks > 0, effectInfos.SpecialShotEmission[zeal]);
            // The player's own special shot appears just on the level where he stands, at a fixed
            // rate of 1.
            Emit(emitters.OwnSpecialShots, shoots && level == worldBoss.TowerLevel && worldBoss.SpecialAttackActive, rate: 1);
        }
    }

    public void StopAllEffects()
    {
        // Inactive effects are included, and clearing removes particles already in flight.
        foreach (var effect in Object.GetAllBelow<Particles>(inactiveToo: true)) effect.Stop(clear: true);
    }

    static void Emit(ParticleController effect, bool isOn, float rate)
    {
        effect.UpdateEmissionRate(rate);
        // Play is called just for a stopped effect, so a steady fire is not restarted by each
        // update.
        if (!isOn) effect.MainSystem.Stop();
        else if (!effect.MainSystem.IsPlaying) effect.MainSystem.Play();
    }
}
