namespace KestroGames.Varnquist.View.Components;

/// <summary>A slider of ten steps, and its value in percent beside it.</summary>
public sealed class PercentSlider : Component
{
    public const int PercentPerStep = 10;

    [Bound] Slider slider = null!;
    [Bound] KestroText percentText = null!;

    /// <summary>The player has moved it.</summary>
    public UIEvent Moved { get; set; } = new();

    public int Step => (int)Math.Round(slider.Value);
    public int Percent => Step * PercentPerStep;

    public void ShowStep(int step)
    {
        slider.SetValueSilently(step);
        percentText.Text = Percent.ToPercentString(signed: false);
    }

    public void OnSliderChanged()
    {
        ShowStep(Step);
        Moved.Invoke();
    }
}
