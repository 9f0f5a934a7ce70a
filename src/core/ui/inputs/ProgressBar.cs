namespace KestroGames.Core.UI;

/// <summary>A slider that only shows how far something is, with its value as text.</summary>
public class ProgressBar : Slider
{
    IReadOnlyList<string>? secondaryValues;

    [Bound] public SceneObject? Glow { get; set; }
    public bool UseValueForText { get; set; } = true;
    [Bound] public LocaText? ProgressText { get; set; }
    public string ValueFormat { get; set; } = "";

    /// <summary>Further values of the text. Read with <see cref="UseValueForText"/>, the shown value comes first.</summary>
    public IReadOnlyList<string>? SecondaryValues
    {
        get => ValuesFor(Value);
        set
        {
            secondaryValues = value;
            SetProgressText(Value);
        }
    }

    /// <summary>Seen while the value is above 0.</summary>
    public bool ShowGlow
    {
        get => Glow is { Active: true };
        set
        {
            if (Glow != null) Glow.Active = value;
        }
    }

    public bool TextVisible
    {
        get => ProgressText is { Object.Active: true };
        set
        {
            if (ProgressText != null) ProgressText.Object.Active = value;
        }
    }

    public override void Set(double input, bool notify)
    {
        SetProgressText(input);
        ShowGlow = input > 0;
        base.Set(input, notify);
    }

    public void SetProgressText(double input)
    {
        if (ProgressText == null) return;
        if (ValuesFor(input) is { Count: > 0 } values) ProgressText.SetValues([.. values]);
        else ProgressText.SetValues(input.ToString(ValueFormat, LocaProvider.CurrentCultureInfo));
    }

    IReadOnlyList<string>? ValuesFor(double shown) =>
        UseValueForText && secondaryValues != null ? [shown.ToString(LocaProvider.CurrentCultureInfo), .. secondaryValues] : secondaryValues;
}
