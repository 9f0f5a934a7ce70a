namespace KestroGames.Varnquist.View.Components;

/// <summary>An option, or a place in a grid.</summary>
public sealed class SurveyToggle : KestroToggle
{
    public string RowID { get; set; } = "";
    public string ColumnID { get; set; } = "";

    /// <summary>With row, column and the new state.</summary>
    public event Action<string, string, bool>? ValueChanged;

    protected override void OnWake()
    {
        base.OnWake();
        Changed.AddListener(OnChanged);
    }

    protected override void OnDestroyed()
    {
        Changed.RemoveListener(OnChanged);
        base.OnDestroyed();
    }

    void OnChanged(bool isOn) => ValueChanged?.Invoke(RowID, ColumnID, isOn);
}
