/*
 * Writes the arena's remaining waiting time into a text and reports when the wait is over. Setup
 * binds arena, text and callback and updates at once; after that Update has to be called
 * regularly.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Counts down to the next free fight, wherever somebody can be attacked.</summary>
public sealed class ArenaFightTimer
{
    Arena? arena;
    KestroText? text;

    public bool IsActive { get; private set; }

    /// <summary>Once, when a countdown has ended.</summary>
    public Action? OnTimerFinished { get; private set; }

    public void Setup(Arena arena, KestroText? text, Action? onTimerFinished)
    {
        this.arena = arena;
        this.text = text;
        OnTimerFinished = onTimerFinished;
        Update();
    }

    /// <summary>Every frame.</summary>
    public void Update()
    {
        if (text == null || arena == null) return;
        bool wasActive = IsActive;
        // The callback hangs on the change from waiting to free, so it runs once per countdown and
        // not when a fight was free from the start. Without a text nothing is counted.
        IsActive = !arena.HasFreeTry;
        if (IsActive) text.Text = TimeLocaHelper.LocalizeDurationCompact(arena.SecondsLeft);
        else if (wasActive) OnTimerFinished?.Invoke();
    }

    public void Show() => SetVisible(true);
    public void Hide() => SetVisible(false);

    void SetVisible(bool visible)
    {
        if (text != null) text.Object.Active = visible;
    }
}
