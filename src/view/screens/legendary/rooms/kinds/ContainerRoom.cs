/*
 * Handles a container until it is opened, passed by or turns into a monster, after which the base
 * class's fight takes over. OnInteract and OnIgnore choose by IsAlive, which reads the run's
 * current step. Once the opening is answered, StartOpenContainer plays either Reveal, which brings
 * up the monster and returns to the choices, or Opening, which lifts the lid and goes on to the
 * loot. The closed picture also serves as state: while it is active, the container counts as
 * unopened.
 */
using static KestroGames.Varnquist.View.Components.DungeonRoomZoomPointsHelper;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>A chest, box, barrel or corpse to open or pass by. Some come alive, and the room is a monster's from then on.</summary>
public sealed class ContainerRoom(DungeonRoomScreen screen) : MonsterRoom(screen)
{
    const int SwishingBow = 60;
    const float RevealSeconds = 0.15f, CreakSeconds = 0.1f, LidSeconds = 0.2f;

    public override IEnumerable<ContentIdentifier> Content =>
    [
        DotContainerSprites.GetContentIdentifier(Kind),
        DotEffectSprites.GetContentIdentifier(),
        .. MayComeAlive ? [MonsterSprites.GetIdentifier(DotCast.MonsterOf(Kind), dot: true)] : Array.Empty<ContentIdentifier>(),
    ];

    /// <summary>
    /// Read from the first step, so the kind stays known when the current step has become a monster
    /// or loot.
    /// </summary>
    ContainerType Kind => (ContainerType)Dungeons.FirstStepValue();
    string KindName => Kind.ToString().ToLowerInvariant();
    bool IsAlive => DotTools.HasMonster(Dungeons.CurrentStepType());
    bool MayComeAlive => Kind is ContainerType.Corpse1 or ContainerType.Corpse2 or ContainerType.Mimic;

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        base.SetBackground(roomSprites);
        DotContainerSprites.Load(Scenery.ClosedContainer, Kind, false);
        // A mimic gets no open picture, for it is revealed as a monster instead of having its lid
        // lifted.
        if (Kind != ContainerType.Mimic) DotContainerSprites.Load(Scenery.OpenContainer, Kind, true);
        DotEffectSprites.Load(frames => Scenery.Dust.LoadAnimation(frames.Sprites, play: false));
        // The closed picture is shown only if no step up to and including the current one has a
        // monster. With CurrentStep at 1, steps 0 and 1 are checked, so a container that has come
        // alive does not reappear when the room is set up again.
        Scenery.ClosedContainer.Object.Active = Dungeons.IsStep && !Dungeons.StepType.Take(Dungeons.CurrentStep + 1).Any(DotTools.HasMonster);
    }

    public override void OnInteract()
    {
        if (IsAlive) base.OnInteract();
        else
        {
            Panel.HideTutorial();
            Track($"container_opened:{KindName}");
            // The callback is what starts the scene, so IsAlive is judged there by the run as it
            // stands after the answer.
            Send(DungeonInteractionType.ContainerOpen, StartOpenContainer);
        }
    }

    public override void OnIgnore()
    {
        if (IsAlive) base.OnIgnore();
        else
        {
            Panel.HideTutorial();
            Track($"container_ignored:{KindName}");
            StartIgnore(DungeonInteractionType.ContainerIgnore, FleeZoomPoint, PassageZoomPoint);
        }
    }

    public override void CollectWaitingLoot()
    {
        // A picture still closed means that the opening has not been played yet, so it comes
        // before the loot.
        if (Scenery.ClosedContainer.Object.Active) StartOpenContainer();
        else Loot();
    }

    protected override void LeaveRoom()
    {
        // Cleared on the way out, whichever exit follows.
        WasOpened = false;
        if (Dungeons.Status == DungeonStatus.Dead) EndRoom(Dungeons.Status);
        else StartEndRoomZoom(PassageZoomPoint, Camera.TargetLeft);
    }

    void StartOpenContainer()
    {
        WasOpened = true;
        PlayAt(ContainerZoomPoint, IsAlive ? Reveal() : Opening());
    }

    IEnumerable<Wait> Reveal()
    {
        // The monster must be in place before the container fades, or the fade would uncover an
        // empty spot.
        Fight.SetMonster(Dungeons);
        yield return Await(Stepper.Over(RevealSeconds, share => Scenery.ClosedContainer.SetAlpha(1 - share)));
        Scenery.ClosedContainer.Object.Active = false;
        yield return Wait.Seconds(RevealSeconds);
        Screen.ReturnToChoices();
    }

    IEnumerable<Wait> Opening()
    {
        // This chest can cost life, and the loss is shown before the lid moves.
        if (Kind == ContainerType.ChestHP && Dungeons.HealthDiff < 0)
        {
            Play("dot/door/door_unlock_sacrifice", 0.7f);
            ShowLife();
            yield return Wait.Seconds(Beat);
        }
        // If the price was the hero's last life the lid stays shut, yet Loot still runs to carry
        // the scene on.
        if (Dungeons.Status != DungeonStatus.Dead) yield return Await(LiftLid());
        Loot();
    }

    IEnumerable<Wait> LiftLid()
    {
        // A curse shows its effect before the lid opens; the other kinds show theirs afterwards,
        // further down.
        if (Kind == ContainerType.ChestCurse) yield return Await(ShowLatestBuff());
        bool isEmpty = Dungeons.CurrentStepType() == DungeonStep.Empty;
        // The empty picture has to replace the usual open one before the lid moves, or the chest
        // would first appear filled.
        if (isEmpty) DotContainerSprites.Load(Scenery.OpenContainer, Kind, open: true, isEmpty: true);
        DotSounds.PlayContainerSound(Kind);
        if (IsAnimated)
        {
            yield return Wait.Seconds(CreakSeconds);
            yield return Await(DotAnimations.FadeTo(Scenery.ClosedContainer, Scenery.OpenContainer, LidSeconds));
        }
        else RoomScenery.Swap(Scenery.ClosedContainer, Scenery.OpenContainer);
        if (Kind != ContainerType.ChestCurse) yield return Await(ShowLatestBuff());
        if (isEmpty)
        {
            // MarkSteps shows the empty mark only while the closed picture is inactive, so it has
            // to follow the change of pictures.
            Scenery.MarkSteps(Dungeons);
            Scenery.Dust.PlayFromStart();
            WeaponSounds.LoadAndPlay(WeaponSounds.GetName(ItemType.Weapon, Class.Scout, SwishingBow, WeaponMode.Attack, Class.Scout), 0.8f);
        }
        yield return Wait.Seconds(LidSeconds);
    }
}
