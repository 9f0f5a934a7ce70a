/*
 * Lays an overlay over the town with a lit spot around one building, an arrow and a dialog.
 * SetupEventReminder and SetupTutorial choose the kind and the building, and Show fills in the
 * texts from the reminders table and sets target. From then on OnLateUpdate keeps light, click
 * area, arrow and dialog at the target's place, and UpdateTimes refreshes texts that count down.
 * ResetEventReminder takes it all back and sets target to null, which stops the following.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Points at a building: everything else grows dark, an arrow shows the way, and a few words say why. Only that building can be clicked.</summary>
public sealed class TownEventReminder : Component
{
    /// <summary>
    /// SafetySeconds are taken off the grace period for DotClaimLeft: 65 seconds left are shown as
    /// 55.
    /// </summary>
    const int SafetySeconds = 10, Hops = 20;
    const float Hop = 26, HopSeconds = 0.45f;

    /// <param name="Values">What the text counts down or names.</param>
    sealed record Reminder(string TitleID, string TextID, Func<GameModel, string[]>? Values = null, bool CountsDown = false);

    /// <summary>
    /// An entry that sets CountsDown must also have Values, since UpdateTimes calls them unchecked.
    /// Show ignores a kind without an entry.
    /// </summary>
    static readonly Dictionary<TownSpecialEventReminder, Reminder> reminders = new()
    {
        [TownSpecialEventReminder.DotOpened] = new("dot_reminder_dialog_title", "dot_reminder_dialog_text_new",
            _ => IngameEventLocaHelper.GetLegendaryDungeonEventValues(useBold: true)),
        [TownSpecialEventReminder.DotClaimLeft] = new("claim_legendary_rewards_title", "claim_legendary_rewards_text_new",
            model => [Time(model.Dungeons.DotSecondsLeft > 0 ? model.Dungeons.DotSecondsLeft : model.Dungeons.DotSecondsLeftWithGracePeriod - SafetySeconds)],
            CountsDown: true),
        [TownSpecialEventReminder.DotFinishRun] = new("dot_finish_run_dialog_title", "dot_finish_run_dialog_text",
            model => [Time(model.Dungeons.DotSecondsLeftWithGracePeriod)], CountsDown: true),
        [TownSpecialEventReminder.GuildTournamentOpened] = new("gt_reminder_dialog_title", "gt_reminder_dialog_text_new",
            _ => IngameEventLocaHelper.GetGuildTournamentEventValues(isShortVersion: true, useBold: true)),
        [TownSpecialEventReminder.GuildTournamentClaimLeft] = new("gt_end_dialog_title", "gt_end_dialog_text_new",
            model => [model.GuildTournament.Rank.ToNumberString().MakeYellow(), Time(model.GuildTournament.SecondsLeftClaiming)], CountsDown: true),
        [TownSpecialEventReminder.TravelingDungeonOpened] = new("dungeon_traveling_dialog_title", "dungeon_traveling_dialog_text",
            _ => IngameEventLocaHelper.GetTravelingDungeonEventValues(useBold: true)),
        [TownSpecialEventReminder.CircusOpened] = new("circus_dialog_title", "circus_dialog_text",
            _ => IngameEventLocaHelper.GetCircusEventValues(useBold: true)),
        [TownSpecialEventReminder.CircusClaimLeft] = new("circus_end_dialog_title", "circus_end_dialog_text",
            model => [Time(model.Circus.SecondsLeftClaiming)], CountsDown: true),
        [TownSpecialEventReminder.WorldBossOpened] = new("wb_reminder_title", "wb_reminder_text", _ => IngameEventLocaHelper.GetWorldBossEventValues()),
        [TownSpecialEventReminder.Tutorial] = new("tutorial_tavern_title", "tutorial_tavern_text"),
    };

    [Bound] SceneObject overlay = null!;
    [Bound] RectTransform mask = null!;
    [Bound] RectTransform arrowRectTransform = null!;
    [Bound] RectTransform arrow = null!;
    [Bound] RectTransform dialog = null!;
    [Bound] LocaText title = null!;
    [Bound] LocaText description = null!;
    [Bound] PointerEventTransmitter eventTransmitter = null!;
    [Bound] TownNavigationButton eventTarget = null!;
    [Bound] TownNavigationButton tutorialTarget = null!;

    TownNavigationButton? target;

    public TownSpecialEventReminder DisplayedReminder { get; private set; }

    public void SetupEventReminder(GameModel gameModel) => Show(TownViewHelper.GetSpecialEventType(gameModel), eventTarget, gameModel);
    public void SetupTutorial() => Show(TownSpecialEventReminder.Tutorial, tutorialTarget, GameModelManager.CurrentGameModel);

    public void ResetEventReminder()
    {
        DisplayedReminder = TownSpecialEventReminder.None;
        eventTransmitter.FixedTarget = null;
        target?.HideToolTip(false);
        target = null;
        overlay.Active = false;
    }

    public void UpdateTimes(GameModel gameModel)
    {
        // Call this only while a reminder is shown: None has no entry, and the lookup would throw.
        if (reminders[DisplayedReminder] is { CountsDown: true } reminder) description.SetValues(reminder.Values!(gameModel));
    }

    void Show(TownSpecialEventReminder kind, TownNavigationButton building, GameModel gameModel)
    {
        if (!reminders.TryGetValue(kind, out var reminder)) return;
        DisplayedReminder = kind;
        title.TextID = reminder.TitleID;
        // The tutorial has no values, and null clears those of an earlier reminder.
        description.Values = reminder.Values?.Invoke(gameModel) is { } values ? [values] : null;
        description.TextID = reminder.TextID;
        eventTransmitter.FixedTarget = building.KestroButton.Object;
        target = building;
        // Its tool tip would open where the reminder's words stand.
        target.HideToolTip(true);
        overlay.Active = true;
        // An arrow still hopping from an earlier call is stopped and put back, or the new hops
        // would start from wherever it was.
        Tween.KillAll(arrow);
        arrow.AnchoredPosition = Vector2.Zero;
        // Each loop goes one way, up or down, so the even count ends at the start after 20 times
        // 0.45, or 9 seconds.
        arrow.MoveAnchoredTo(new(0, Hop), HopSeconds).SetEase(Ease.InOutSine).SetLoops(Hops, Loop.Yoyo);
    }

    /// <summary>The light follows its building, wherever the map stands.</summary>
    protected override void OnLateUpdate()
    {
        const float Margin = 1.25f, Glow = 160, Edge = 40;
        if (target == null) return;
        var house = Bounds(target.BuildingRectTransform);
        var sign = Bounds(target.PinRectTransform);
        var lowest = Vector2.Min(house.Lowest, sign.Lowest);
        var highest = Vector2.Max(house.Highest, sign.Highest);
        var place = (lowest + highest) / 2;
        var size = highest - lowest;
        // A size of 200 by 100 gives a light of 410 by 285; the click area below keeps the bare
        // size.
        var lit = size * Margin + new Vector2(Glow);
        if (mask.AnchoredPosition == place && mask.SizeDelta == lit) return;
        mask.AnchoredPosition = place;
        mask.SetSize(lit);
        eventTransmitter.Rect.AnchoredPosition = place;
        eventTransmitter.Rect.SetSize(size);
        float top = place.Y + size.Y / 2;
        // Above needs the dialog's height and two edges: with top at 300 and a dialog of 200, the
        // overlay must reach beyond 580.
        bool hasRoomAbove = top + dialog.Size.Y + Edge * 2 < overlay.Rect.Rect.Top;
        arrowRectTransform.LocalAngles = new(0, 0, hasRoomAbove ? 0 : 180);
        // The arrow lies on the building itself: beside it, it would point at a neighbour's sign.
        float inside = MathF.Max(0, size.Y / 2 - arrowRectTransform.Size.Y);
        // At a building height of 300 and an arrow of 100 the offset is 50; it is 0 for a building
        // less than twice as high as the arrow.
        arrowRectTransform.AnchoredPosition = place + new Vector2(0, hasRoomAbove ? inside : -inside);
        float away = size.Y / 2 + dialog.Size.Y / 2;
        // How far the dialog may move sideways: an overlay 1000 wide and a dialog of 600 leave
        // 160. The floor of 0 centres a dialog that is too wide and keeps Clamp's lower limit from
        // passing the upper, which would throw.
        float room = MathF.Max(0, (overlay.Rect.Size.X - dialog.Size.X) / 2 - Edge);
        dialog.AnchoredPosition = new(Math.Clamp(place.X, -room, room), place.Y + (hasRoomAbove ? away : -away));
    }

    /// <summary>On the overlay.</summary>
    (Vector2 Lowest, Vector2 Highest) Bounds(RectTransform part)
    {
        // Both corners go through screen coordinates, which makes parts with different parents
        // comparable.
        overlay.Rect.ToLocal(part.ToScreen(new(part.Rect.X, part.Rect.Y)), out var lowest);
        overlay.Rect.ToLocal(part.ToScreen(new(part.Rect.Right, part.Rect.Top)), out var highest);
        return (lowest, highest);
    }

    /// <summary>
    /// Time past its end shows as 0, and the fixed character width keeps the text from shifting
    /// while it counts.
    /// </summary>
    static string Time(double secondsLeft) =>
        $"<mspace=0.6em>{TimeLocaHelper.LocalizeDuration(Math.Max(0, secondsLeft), showReadyText: false).MakeYellow()}</mspace>";
}
