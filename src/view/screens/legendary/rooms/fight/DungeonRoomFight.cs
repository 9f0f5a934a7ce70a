/*
 * Offers the moves of a fight as wait sequences, which the caller must walk through for them to
 * play. Init has to come first, since it stores the run that sounds and durations are chosen by.
 * SetMonster then puts up the monster of the current step, and the attacks and FadeOutMonster work
 * on that picture.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The monster of a room, and the short moves of which the rooms make a fight.</summary>
public sealed class DungeonRoomFight : Component
{
    const int ClawFrames = 4;
    const float BlowSeconds = 0.1f, SwellSeconds = 0.2f, MonsterFadeSeconds = 0.1f, BossFadeSeconds = 0.7f;

    static readonly Vector3 swollen = new(1.4f, 1.4f, 1);
    static readonly Color dying = new(1, 235 / 255f, 4 / 255f);

    [Bound] DotMonsterComponent monsters = null!;
    [Bound] HeroWeapons weapons = null!;
    [Bound] Image monsterWeaponImage = null!;
    [Bound] SpriteFrameAnimation hitAnimation = null!;

    Dungeons run = null!;

    public Vector2 CurrentZoomPoint => monsters.GetCurrentZoomPoint();
    public int CurrentMonsterID => monsters.CurrentMonsterID;

    bool IsLantern => run.FirstStep() == DungeonStep.Special_Lantern_Monster;
    /// <summary>
    /// Judged by the first step of the run, not the current one, so it stays the same when the
    /// fight moves the run on a step.
    /// </summary>
    float FadeSeconds => DotTools.HasBoss(run.FirstStep()) ? BossFadeSeconds : MonsterFadeSeconds;

    public void Init(GameModel model)
    {
        run = model.Dungeons;
        monsters.DeactivateImage();
        monsterWeaponImage.Object.Active = false;
        weapons.Load(model.Players.Own);
        // Only the first four frames of the mapping are used for the claw.
        FightSprites.LoadFightSpriteMapping(mapping => hitAnimation.AnimationFrames = [.. mapping.HitAnimation1Frames.Take(ClawFrames)]);
    }

    /// <summary>Shows the monster of the run's present step, if it has one. One that burns has a light of its own.</summary>
    public void SetMonster(Dungeons dungeons)
    {
        var step = dungeons.CurrentStepType();
        // On any other step the monster already shown is left as it is.
        if (!step.IsFightStep()) return;
        // The sign of the step's value is dropped, so -12 and 12 both mean monster 12.
        monsters.SetCurrentMonster((int)Math.Abs(dungeons.CurrentStepValue()), isTelevision: step == DungeonStep.Special_TV);
        monsters.MonsterImage.Color = step == DungeonStep.Special_Balrog
            ? Color.White
            : DotData.Current.Info.GetDungeonLevelColor(dungeons.Level, dungeons.Look);
    }

    public IEnumerable<Wait> PlayerAttack(DotFightRound round)
    {
        // This method is no iterator: the sound plays at the call itself, while the weapon moves
        // only as the returned sequence is walked.
        DotSounds.PlayMonsterHit(CurrentMonsterID, monsters.CurrentEnemyType, run.DungeonType);
        // The second hand strikes in the second and the final round; a hero without a second
        // weapon uses the first instead.
        return weapons.Attack(CurrentZoomPoint, withSecondHand: round is DotFightRound.Second or DotFightRound.Final);
    }

    /// <summary>The monster draws breath for its blow.</summary>
    public IEnumerable<Wait> MonsterScale() => DotAnimations.Scale(monsters.MonsterImage.Rect, Vector3.One, swollen, SwellSeconds);

    public IEnumerable<Wait> MonsterAttack(bool mirror, bool skipHitSound)
    {
        monsterWeaponImage.Object.Active = true;
        monsterWeaponImage.FlipX = mirror;
        hitAnimation.PlayFromStart();
        // The loop only holds the claw on screen for a tenth of a second, while hitAnimation plays
        // by itself.
        foreach (float _ in Stepper.Shares(BlowSeconds)) yield return Stepper.Pause;
        monsterWeaponImage.Object.Active = false;
        if (skipHitSound) yield break;
        if (IsLantern) SoundPlayer.LoadAndPlay("sounds/dot/special/special_monster_lantern_on", singleInstance: true);
        else SoundPlayer.LoadAndPlay("sounds/dot/monster/claw_attack", SoundType.Effect, Rand.Shared.Range(0.5f, 0.7f), singleInstance: true,
            pitch: Rand.Shared.Range(0.75f, 1.25f));
    }

    /// <param name="monsterDead">Otherwise it is merely left behind.</param>
    public IEnumerable<Wait> FadeOutMonster(bool monsterDead)
    {
        if (monsterDead)
        {
            if (IsLantern) SoundPlayer.LoadAndPlay("sounds/dot/special/special_monster_lantern_off", singleInstance: true);
            else DotSounds.PlayMonsterDead(CurrentMonsterID, monsters.CurrentEnemyType, run.DungeonType);
            // The shaking runs to its end before the fade starts, and each takes FadeSeconds: a
            // dying boss needs 1.4 seconds in all, another monster 0.2.
            foreach (var wait in ShakeMonster()) yield return wait;
        }
        // Both colours are read once, before the loop overwrites them; otherwise each step would
        // build on the one before and fade too fast.
        var body = monsters.MonsterImage.Color;
        var shadow = monsters.ShadowImage.Color;
        foreach (float share in Stepper.Shares(FadeSeconds))
        {
            float alpha = 1 - DotAnimations.SmoothStep(share);
            monsters.MonsterImage.Color = (monsterDead ? Color.Lerp(body, dying, share) : body).WithAlpha(alpha);
            // The shadow is translucent to begin with, so its own alpha is scaled: from 0.8, half
            // way through the fade, it is at 0.4.
            monsters.ShadowImage.SetAlpha(alpha * shadow.A);
            yield return Stepper.Pause;
        }
    }

    IEnumerable<Wait> ShakeMonster()
    {
        var rect = monsters.MonsterImage.Rect;
        var rest = rect.AnchoredPosition;
        // The shaking reaches 1% of the width and 0.5% of the height: 2 units each way for a
        // picture of 200 by 400.
        var reach = rect.Size * new Vector2(0.01f, 0.005f);
        foreach (float share in Stepper.Shares(FadeSeconds))
        {
            rect.AnchoredPosition = rest + reach * new Vector2(MathF.Sin(30 * share), MathF.Cos(29 * share));
            yield return Stepper.Pause;
        }
        // The last offset is not zero, so without this the picture would stay slightly out of
        // place.
        rect.AnchoredPosition = rest;
    }
}
