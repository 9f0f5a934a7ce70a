namespace KestroGames.Core.UI;

/// <summary>Shows one of several groups at a time and fades to the next.</summary>
public class CanvasGroupCycle : Component
{
    int currentIndex = -1;
    double displayStart;

    public List<CanvasGroup> Groups { get; set; } = [];
    /// <summary>Seconds that each group stays.</summary>
    public float SwitchRate { get; set; } = 2;
    /// <summary>Seconds of a full fade.</summary>
    public float FadeSpeed { get; set; } = 0.2f;

    protected override void OnEnabled()
    {
        currentIndex = -1;
        FindNext();
        if (currentIndex >= 0) Groups[currentIndex].Alpha = 1;
    }

    protected override void OnUpdate()
    {
        if (currentIndex < 0)
        {
            FindNext();
            return;
        }
        if (!IsShown(currentIndex)) FindNext();
        var group = Groups[currentIndex];
        float step = Time.Delta / FadeSpeed;
        if (Time.Now - displayStart <= SwitchRate) group.Alpha = MathF.Min(1, group.Alpha + step);
        else if (NextIndex() == currentIndex) displayStart = Time.Now;
        else if (group.Alpha > 0) group.Alpha = MathF.Max(0, group.Alpha - step);
        else FindNext();
    }

    void FindNext()
    {
        displayStart = Time.Now;
        int next = NextIndex();
        if (next == currentIndex) return;
        currentIndex = next;
        foreach (var group in Groups) group.Alpha = 0;
    }

    /// <summary>Going round; the current one again when no other is shown.</summary>
    int NextIndex()
    {
        for (int step = 1; step <= Groups.Count; step++)
        {
            int index = (currentIndex + step) % Groups.Count;
            if (IsShown(index)) return index;
        }
        return currentIndex;
    }

    bool IsShown(int index) => Groups[index] is { Destroyed: false, Object.Active: true };
}
