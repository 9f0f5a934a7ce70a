namespace KestroGames.Varnquist.View.Components;

/// <summary>What a building is doing: a tool at work, a bar with an amount or the time left, and a mark when it could grow.</summary>
public sealed class BuildingInfoComponent : Component
{
    /// <summary>Of its maximum a second, while a store that was gathered runs down.</summary>
    const float EmptyingSpeed = 0.5f;

    const float SwingSeconds = 1.2f, SwingDegrees = 25;

    [Bound] SceneObject exclamationMark = null!;
    [Bound] SceneObject progressBar = null!;
    [Bound] SceneObject toolDisc = null!;
    [Bound] Image toolImage = null!;
    [Bound] Image fillImage = null!;
    [Bound] KestroText progressText = null!;
    [Bound] BuildingInfoAnimationEventComponent impacts = null!;

    Tool tool;

    /// <summary>The amount on the bar, which lags behind while it runs down; -1 while the bar shows none.</summary>
    double shownAmount = -1;

    /// <summary>The amount or the seconds that the text tells.</summary>
    long? told;

    float swing;

    public Sprite? AmountFill { get; set; }
    public Sprite? FullFill { get; set; }
    public Sprite? TimeFill { get; set; }

    public bool IsWorking { get; set; }
    public bool InProgress { get => progressBar.Active; set => progressBar.Active = value; }
    public bool UpgradePossible { get => exclamationMark.Active; set => exclamationMark.Active = value; }

    public Tool Tool
    {
        get => tool;
        set
        {
            toolDisc.Active = value != Tool.None;
            if (tool != value) toolImage.Sprite = ContentManager.GetContent<ToolSprites>()?.GetTool(value);
            tool = value;
        }
    }

    public void ResetEmptyBarAnimationValues() => (shownAmount, told) = (-1, null);

    public void SetTimeProgress(Tool working, double passed, long duration)
    {
        if (shownAmount >= 0) ResetEmptyBarAnimationValues();
        Show(working, isWorking: true, TimeFill, passed, duration);
        long left = (long)Math.Ceiling(Math.Max(0, duration - passed));
        if (left != told) progressText.Text = TimeLocaHelper.LocalizeDuration(left);
        told = left;
    }

    /// <summary>Called in every frame, which lets the bar run down to a smaller amount.</summary>
    /// <param name="isGold">The amounts are coins, and shown as whole gold.</param>
    public void SetProgress(Tool working, long amount, long max, bool isGold = false)
    {
        if (shownAmount < 0) told = null;
        shownAmount = Math.Max(amount, shownAmount - EmptyingSpeed * max * Time.SmoothDelta);
        Show(working, isWorking: amount < max, amount < max ? AmountFill : FullFill, shownAmount, max);
        long number = (long)shownAmount / (isGold ? Resources.CoinsPerGold : 1);
        if (number != told) progressText.Text = number.ToNumberString();
        told = number;
    }

    /// <summary>A full bar with a word on it.</summary>
    public void SetTextID(Tool working, string textID)
    {
        ResetEmptyBarAnimationValues();
        Show(working, isWorking: true, FullFill, 1, 1);
        progressText.Text = LocaProvider.Localize(textID);
    }

    /// <summary>The tool is raised slowly and falls fast; where it lands, something flies.</summary>
    protected override void OnUpdate()
    {
        const float raising = 0.8f;
        swing = IsWorking && InProgress && tool != Tool.None ? swing + Time.Delta / SwingSeconds : 0;
        if (swing >= 1 && ScreenManager.Instance?.CurrentDialog == null) impacts.AnimationEventToolImpact((int)tool - 1);
        swing %= 1;
        toolImage.Rect.LocalAngles = new(0, 0, SwingDegrees * (swing < raising ? swing / raising : (1 - swing) / (1 - raising)));
    }

    void Show(Tool working, bool isWorking, Sprite? fill, double value, long max)
    {
        Tool = working;
        InProgress = true;
        IsWorking = isWorking;
        fillImage.Sprite = fill;
        fillImage.FillAmount = max > 0 ? (float)Math.Min(1, value / max) : 0;
    }
}
