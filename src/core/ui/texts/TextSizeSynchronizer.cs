namespace KestroGames.Core.UI;

/// <summary>Gives several texts one size: the one that the widest of them needs.</summary>
public class TextSizeSynchronizer : Component
{
    bool shouldSynchronize = true, shouldWaitOneFrame = true;

    public List<KestroText> SynchronizedTexts { get; set; } = [];
    public float MinimumTextSize { get; set; }

    /// <summary>In the second late update from now, when the layout has settled.</summary>
    public void ScheduleSynchronize() => shouldSynchronize = shouldWaitOneFrame = true;

    protected override void OnWake()
    {
        foreach (var text in SynchronizedTexts) text.TextUpdated += ScheduleSynchronize;
    }

    protected override void OnStart() => Synchronize();

    protected override void OnLateUpdate()
    {
        if (!shouldSynchronize) return;
        if (shouldWaitOneFrame)
        {
            shouldWaitOneFrame = false;
            return;
        }
        Synchronize();
        shouldSynchronize = false;
    }

    protected void Synchronize()
    {
        if (SynchronizedTexts.Count == 0) return;
        var widest = SynchronizedTexts.Where(t => t.Text != "").MaxBy(t => t.PreferredSize().X) ?? SynchronizedTexts[0];
        // The common size is written into FontSize, so the size to grow back to is kept apart.
        foreach (var text in SynchronizedTexts.Where(t => t.AutoSize && t.MaxSize <= 0)) text.MaxSize = text.FontSize;
        widest.AutoSize = true;
        float size = MathF.Max(MinimumTextSize, widest.ChosenSize);
        foreach (var text in SynchronizedTexts)
        {
            text.AutoSize = false;
            text.FontSize = size;
        }
    }
}
