/*
 * Plays fights and flights whose outcome Dungeons already holds when the scene starts. Attack and
 * Flee send the request, and their callbacks play Exchange with FightEnd, or Flight. A fight leads
 * to the loot unless EndRoom ends it, while a flight goes on with SendProceed. Strike, StrikeBack
 * and ShowEnemyLife are the building blocks of the exchange, and SpecialMonsterRoom reuses Attack
 * and Flee with other interactions.
 */
using static KestroGames.Varnquist.View.Components.DungeonRoomZoomPointsHelper;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>A monster in the corridor: fight or flee. The server decides; the room makes an exchange of blows of the life that it cost.</summary>
public class MonsterRoom(DungeonRoomScreen screen) : ADungeonRoom(screen)
{
    /// <summary>Of the hero's life.</summary>
    const double MonsterLifeShare = 0.11;

    const float WindUpSeconds = 0.15f, RunUpSeconds = 0.2f;

    /// <summary>
    /// A negative first value names the monster: -17 asks for the sprites of monster 17, while 0 or
    /// more asks for nothing.
    /// </summary>
    public override IEnumerable<ContentIdentifier> Content =>
        Dungeons.FirstStepValue() < 0 ? [MonsterSprites.GetIdentifier((int)-Dungeons.FirstStepValue(), dot: true)] : [];

    protected DungeonRoomFight Fight => Screen.Fight;
    protected int MonsterID => Fight.CurrentMonsterID;

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        Scenery.Background.Sprite = roomSprites.InteractionRoom;
        Fight.SetMonster(Dungeons);
    }

    public override void OnInteract()
    {
        Track("monster_fight");
        Attack(DungeonInteractionType.MonsterFight);
    }

    public override void OnIgnore()
    {
        // Once loot is waiting there is nobody left to flee from, so the same choice fetches the
        // loot and sends no flight.
        if (IsLootWaiting) Loot();
        else RunAway();
    }

    protected virtual void RunAway()
    {
        Track("monster_flee");
        Flee(DungeonInteractionType.MonsterFlee);
    }

    protected override void LeaveRoom() => StartEndRoomZoom(PassageZoomPoint, Fight.CurrentZoomPoint);

    protected void Track(string deed) => VQAnalytics.NewDesignEvent($"dot:floor_{Dungeons.Level + 1}:{deed}");

    protected void Attack(DungeonInteractionType interaction)
    {
        Panel.HideTutorial();
        BeginSuspense();
        // Without animation the whole Exchange is left out, and FightEnd shows the life and the
        // latest buff in its place.
        Send(interaction, () => PlayAt(Fight.CurrentZoomPoint, IsAnimated ? Exchange().Concat(FightEnd()) : FightEnd()));
    }

    protected void Flee(DungeonInteractionType interaction)
    {
        Panel.HideTutorial();
        // Set before sending, so that whatever the request sets off already finds it true.
        IsFleeing = true;
        Send(interaction, () => PlayAt(FleeZoomPoint, Flight()));
    }

    /// <summary>Shows the enemy's life bar, full.</summary>
    /// <param name="lifeShare">Of the hero's life.</param>
    protected void ShowEnemyLife(double lifeShare)
    {
        // The cast cuts off the fraction: a hero with 1005 life at a share of 0.11 faces 110, not
        // 110.55.
        long life = Panel.MaxEnemyHealth = (long)(Dungeons.PlayerHealthMax * lifeShare);
        Panel.UpdateEnemyLife(Dungeons, life, life);
    }

    protected IEnumerable<Wait> Strike(DotFightRound round, bool oneHitKill = false)
    {
        // The blow is awaited before the bar is touched, so the enemy loses life only once it has
        // landed.
        yield return Await(Fight.PlayerAttack(round));
        Panel.UpdateEnemyHealth(Dungeons, round, DotTools.HasBoss(Type), oneHitKill);
        yield return Wait.Seconds(Beat);
    }

    protected IEnumerable<Wait> StrikeBack(bool mirror)
    {
        // The scaling runs alongside; the blow itself follows after 0.15 seconds, whether or not
        // the scaling is done.
        Screen.Run(Fight.MonsterScale());
        yield return Wait.Seconds(WindUpSeconds);
        yield return Await(Fight.MonsterAttack(mirror, skipHitSound: false));
    }

    IEnumerable<Wait> Exchange()
    {
        ShowEnemyLife(MonsterLifeShare);
        Panel.ShowMonsterName(MonsterID);
        // The blessing may have run out with this very fight.
        bool isOneHit = DotTools.HasBuff(Dungeons, DungeonBuffType.OneHitWonder) || DotTools.WasBuffUsed(Dungeons, DungeonBuffType.OneHitWonder);
        // With the one-hit blessing both the first strike and the counterblow are skipped, which
        // leaves only the final strike below.
        if (!isOneHit)
        {
            yield return Await(Strike(DotFightRound.First));
            yield return Await(StrikeBack(mirror: false));
            ShowLife();
            yield return Dungeons.LatestBuffType == DungeonBuffType.None ? Wait.Seconds(Beat) : Await(ShowLatestBuff());
        }
        // The hero strikes last only if SavePlayerHealth is above 0; otherwise the monster's blow
        // was the last one.
        if (Dungeons.SavePlayerHealth > 0) yield return Await(Strike(DotFightRound.Final, isOneHit));
        yield return Wait.Seconds(WindUpSeconds);
    }

    IEnumerable<Wait> FightEnd()
    {
        Panel.ResetEnemyHealth();
        if (!IsAnimated) ShowLife();
        EndScene();
        // When EndRoom returns true the monster stays in view and no loot is offered.
        if (EndRoom(Dungeons.Status)) yield break;
        Screen.Run(Fight.FadeOutMonster(monsterDead: true));
        if (!IsAnimated) yield return Await(ShowLatestBuff());
        Loot();
    }

    IEnumerable<Wait> Flight()
    {
        // Only a loss of life counts as a failed flight; a difference of 0 or more is a clean
        // escape.
        bool isHit = Dungeons.HealthDiff < 0;
        var gender = Screen.GameModel.Players.Own.Character.Gender;
        if (isHit) DotSounds.PlayFleeFailedSound(gender);
        else DotSounds.PlayFleeSucceededSound(gender);
        yield return Wait.Seconds(RunUpSeconds);
        if (IsAnimated)
        {
            // Started without waiting, so the monster fades while the camera runs past it.
            if (!isHit) Screen.Run(Fight.FadeOutMonster(monsterDead: false));
            yield return Await(Camera.ZoomTo(PassageZoomPoint, ExitSeconds, FleeZoomPoint, true, ExitScale, DotCamera.LeaningScale));
            if (isHit)
            {
                // The side from which the blow comes is drawn at random, about half and half.
                yield return Await(Fight.MonsterAttack(mirror: Rand.Shared.Value > 0.5f, skipHitSound: true));
                ShowLife();
                yield return Wait.Seconds(Beat);
            }
        }
        else ShowLife();
        // Hit or not, the flight ends by moving on.
        Screen.SendProceed();
    }
}
