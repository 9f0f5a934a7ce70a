/*
 * Counts down the running special event, rings every 20 seconds and lists the event's benefits in
 * a tool tip. Setup shows or hides the panel; from then on OnUpdate follows
 * Tavern.EventSecondsLeft and hides it when the time is up. The ring is one tween sequence, built
 * for the first ring, restarted for later ones and killed with the panel.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>The crier's bell over the town: how long the special event of these days still runs, and what it brings.</summary>
public sealed class EventInfo : APanel
{
    const int SecondsBetweenRings = 20;

    [Bound] KestroText timer = null!;
    [Bound] RectTransform iconRect = null!;
    [Bound] List<Image> waves = [];
    [Bound] SceneObject saleIndicator = null!;
    [Bound] ToolTip toolTip = null!;

    Sequence? eventAnimation;
    long shownSeconds;

    Tavern Tavern => GameModel.Tavern;

    public override void Initialize() => toolTip.GetText = ListBenefits;

    public void Setup(bool show)
    {
        if (!show || Tavern.SpecialEvent == SpecialEvent.None)
        {
            Hide();
            return;
        }
        toolTip.HeaderTextID = $"event_comb_{(int)Tavern.SpecialEvent}";
        saleIndicator.Active = Tavern.IsAnySale;
        // No countdown has this value, so OnUpdate is sure to write the text even if the seconds
        // are the same as before.
        shownSeconds = long.MinValue;
        Object.Active = true;
        OnUpdate();
    }

    public void Hide()
    {
        Object.Active = false;
        eventAnimation?.Pause().Rewind();
    }

    public void OnClicked()
    {
        new OpenInfoCommand(InfoType.Events, PopupType.UserTriggered, -1).Execute();
        Hide();
    }

    protected override void OnUpdate()
    {
        long seconds = (long)Tavern.EventSecondsLeft;
        // The fraction is cut off above, so the text is rebuilt once per whole second, and a ring
        // starts only once within it.
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        timer.Text = TimeLocaHelper.LocalizeDuration(seconds, showMinuteZeros: true, showReadyText: false);
        // Hiding is tested first, since 0 is also divisible by 20: it rings at 40 and 20, not at
        // 0.
        if (seconds < 1) Hide();
        else if (seconds % SecondsBetweenRings == 0) (eventAnimation ??= BuildRing()).Restart();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        eventAnimation?.Kill();
    }

    /// <summary>The bell draws itself up and lets go; three waves follow.</summary>
    Sequence BuildRing()
    {
        var ring = new Sequence()
            .Insert(0, Widen(0.65f, 0.75).SetEase(Ease.OutSine))
            .Insert(0.1, Heighten(1.1f, 0.65).SetEase(Ease.OutSine))
            .Insert(0.75, Widen(1.2f, 0.3).SetEase(Ease.InSine))
            .Insert(0.8, Heighten(0.9f, 0.1).SetEase(Ease.OutSine))
            .Insert(1.05, Widen(1, 0.2).SetEase(Ease.InSine))
            .Insert(1.05, Heighten(1, 0.1).SetEase(Ease.OutSine));
        // Each wave starts 0.05 seconds after the last and grows larger: wave 2 starts at 1.0,
        // scales to 1.25 and fades from 1.05 on.
        foreach (var (i, wave) in waves.Index())
            ring.Insert(0.9 + 0.05 * i, wave.Rect.ScaleTo(0.75f + 0.25f * i, 0.2)).Insert(0.95 + 0.05 * i, wave.AlphaTo(0, 0.3));
        return ring;

        // Only X is written and Y is read afresh, so this can overlap with Heighten without
        // undoing it.
        Tween Widen(float to, double seconds) =>
            Tween.Float(() => iconRect.LocalScale.X, x => iconRect.LocalScale = iconRect.LocalScale with { X = x }, to, seconds);

        Tween Heighten(float to, double seconds) =>
            Tween.Float(() => iconRect.LocalScale.Y, y => iconRect.LocalScale = iconRect.LocalScale with { Y = y }, to, seconds);
    }

    /// <summary>A sale comes first, and only once.</summary>
    string ListBenefits()
    {
        bool isSeasonal = Tavern.IsSeasonalSale || Tavern.BlackFriday
            || Tavern.SpecialEvent is SpecialEvent.FallGTStart or SpecialEvent.SummerWorldboss or SpecialEvent.FallDDStart;
        // Both sale flags are masked out, as the next step puts a single sale entry in front.
        var days = SpecialEventProvider.GetActiveEventsData(Tavern.SpecialSub & ~(SpecialSubEvent.MushroomSale | SpecialSubEvent.SeasonalSale))
            .OfType<SpecialSubEventData>().Select(day => day.Type);
        if (Tavern.IsAnySale) days = days.Prepend(isSeasonal ? SpecialSubEvent.SeasonalSale : SpecialSubEvent.MushroomSale);
        var names = days.Select(day => LocaProvider.Localize(IngameEventLocaHelper.GetSubEventNameKey(day, Tavern.SpecialEvent)));
        return $"{LocaProvider.Localize("event_info_tooltip")}<br><br>{string.Concat(names.Select(VQRichTextHelper.ToBulletPoint))}";
    }
}
