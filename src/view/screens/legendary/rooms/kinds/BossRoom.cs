/*
 * Plays a boss fight whose outcome is already in the run, then leads on to loot, gem choice and
 * exit. OnInteract sends the fight, and once the answer is there and the camera is reset,
 * DoBossFight runs intro, replay and BossFightEnd. LeaveRoom is the junction afterwards: it hands
 * out pending items, opens the gem dialog or zooms out. The flag isChoosingGem remembers an open
 * choice, so that RenewOffer can resume or finish it.
 */
using static KestroGames.Varnquist.View.Components.DungeonRoomZoomPointsHelper;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>A boss or mini boss, from whom there is no running away. A floor's boss also leaves a gem of fate to choose.</summary>
public sealed class BossRoom(DungeonRoomScreen screen) : MonsterRoom(screen)
{
    /// <summary>Of the hero's life.</summary>
    const double BossLifeShare = 0.75;

    const int BossWithoutJingle = 1102, Rounds = 3;
    const float CloseUpScale = 2.5f, CloseUpSeconds = 1.5f, StepBackSeconds = 0.5f, FightingDistance = -0.1f;
    const float BossExitScale = 7, BossExitSeconds = 0.45f, GemSeconds = 1;

    bool isChoosingGem;

    public override bool HasUpArrowInteraction => true;

    bool IsGemOffered => Dungeons.CurrentStepType() == DungeonStep.LootGemOfFate;

    /// <summary>Spreads the change of life over the rounds. The last takes the remainder, and whatever went beyond the hero's last point.</summary>
    public static long[] SpreadOverRounds(long lifeBefore, long lifeAfter)
    {
        long change = lifeAfter - lifeBefore;
        // A gain, no change or a loss of one or two points cannot fill three rounds with whole
        // numbers, so it is shown in a single one.
        if (change > -Rounds) return [change];
        // Life from 100 to -20 is a change of -120. The share counts only down to 0, giving -100 /
        // 3 = -33, so the rounds are -33, -33 and -54. The first two can therefore never take more
        // life than the hero has.
        long each = (Math.Max(lifeAfter, 0) - lifeBefore) / Rounds;
        return [.. Enumerable.Repeat(each, Rounds - 1), change - each * (Rounds - 1)];
    }

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        base.SetBackground(roomSprites);
        Scenery.Background.Sprite = roomSprites.EventRoom;
    }

    public override void Start()
    {
        // When the run already stands at the gem, the fight is over and only the choice or the
        // waiting items remain.
        if (IsGemOffered) LeaveRoom();
        else base.Start();
    }

    public override void OnInteract()
    {
        BeginSuspense();
        Send(DungeonInteractionType.MonsterFight, () =>
        {
            // The action is set before the reset starts, so that it is in place whenever the reset
            // ends.
            Camera.AfterResetAction = () => Screen.Run(DoBossFight());
            Camera.Reset(true);
        });
    }

    public override void CollectWaitingLoot()
    {
        if (IsGemOffered) LeaveRoom();
        else Loot();
    }

    /// <summary>Another dialog may have taken the place of the choice: a refusal, or word of a lost answer, after which the gem has come anyway.</summary>
    public override void RenewOffer()
    {
        if (!isChoosingGem) base.RenewOffer();
        else if (IsGemOffered) ShowGemOfFateSelectionDialog();
        else OnGemOfFateSelected();
    }

    public override void OnLeft() => isChoosingGem = false;

    protected override void LeaveRoom()
    {
        // Pending items come before the gem, so the dialog opens only once none are left.
        if (!IsGemOffered) ZoomOut();
        else if (Dungeons.PendingItemsLeft) HandOutItems(animate: false);
        else ShowGemOfFateSelectionDialog();
    }

    void ShowGemOfFateSelectionDialog()
    {
        isChoosingGem = true;
        DotTools.OpenGemOfFateSelectionDialog(OnGemOfFateSelected);
    }

    void OnGemOfFateSelected()
    {
        isChoosingGem = false;
        PlayAndLeave(ShowSelectedGemOfFate());
    }

    IEnumerable<Wait> DoBossFight()
    {
        SoundPlayer.StopVoice();
        if (IsAnimated) yield return Await(DoBossFightIntro());
        ShowEnemyLife(BossLifeShare);
        Panel.ShowBossName(MonsterID);
        if (IsAnimated) yield return Await(Replay());
        BossFightEnd();
    }

    IEnumerable<Wait> DoBossFightIntro()
    {
        DotSounds.PlayBossIntro(Dungeons.DungeonType, MonsterID);
        AimCamera(Fight.CurrentZoomPoint, CloseUpScale, alphaFade: true);
        yield return Await(MoveCamera(0, -1, CloseUpSeconds));
        // The run already holds the result, so the music tells it before the first blow: below 1
        // point of life it is the losing tune.
        if (MonsterID != BossWithoutJingle) Play($"dot/boss/all/dot_bossfight_{(Dungeons.SavePlayerHealth < 1 ? "lost" : "win")}", restart: true);
        yield return Await(MoveCamera(-1, FightingDistance, StepBackSeconds));
    }

    IEnumerable<Wait> Replay()
    {
        var round = DotFightRound.First;
        long total = 0L;
        foreach (long change in SpreadOverRounds(Dungeons.PlayerHealthLast, Dungeons.SavePlayerHealth))
        {
            yield return Await(Strike(round));
            yield return Await(StrikeBack(mirror: round != DotFightRound.Second));
            // The running total goes to the panel with each round's change: -33, -66, then -120
            // for the losses -33, -33 and -54.
            total += change;
            yield return Await(Panel.ShowHealthChange(Dungeons, change, total));
            round++;
        }
        // Only a surviving hero lands the final blow; otherwise the boss strikes last.
        if (Dungeons.SavePlayerHealth > 0) yield return Await(Strike(DotFightRound.Final));
    }

    void BossFightEnd()
    {
        Panel.ResetEnemyHealth();
        Panel.HideRoomDescription();
        // Without animation the replay, which shows the life round by round, was left out, so the
        // new life is shown here.
        if (!IsAnimated) ShowLife();
        if (Dungeons.Status == DungeonStatus.Dead) Play("dot/boss/all/boss_laugh");
        EndScene();
        // When EndRoom reports that it has ended the room, the boss neither fades nor leaves loot.
        if (EndRoom(Dungeons.Status)) return;
        Screen.Run(Fight.FadeOutMonster(monsterDead: true));
        if (Dungeons.IsLastRoom)
        {
            // Sorting by number gives the same gems the same event name, whatever order they were
            // collected in: 3 and 1 become "1_3".
            string gems = string.Join('_', Dungeons.GemsOfFate.Select(gem => (int)gem.Type).Order());
            VQAnalytics.NewDesignEvent($"soulstone_runcompleted:{gems}", Dungeons.Attempts);
        }
        Loot();
    }

    IEnumerable<Wait> ShowSelectedGemOfFate()
    {
        yield return Await(Panel.HighlightSelectedGemOfFate());
        yield return Wait.Seconds(GemSeconds);
    }

    void ZoomOut()
    {
        Panel.HideRoomDescription();
        StartEndRoomZoom(SpecialCenterExit, Fight.CurrentZoomPoint, targetScale: BossExitScale, duration: BossExitSeconds);
    }
}
