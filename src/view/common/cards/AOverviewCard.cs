namespace KestroGames.Varnquist.View.Components;

/// <summary>One large card in the row of an <see cref="ACardsOverviewScreen{S, C}"/>.</summary>
public abstract class AOverviewCard : Component
{
    [Bound] RectTransform card = null!;
    [Bound] protected LocaText areaName = null!;

    /// <summary>The body, which may grow and turn while the card keeps its place.</summary>
    public RectTransform Card => card;

    public int CardIndex { get; set; }

    public virtual float Alpha { get => CanvasGroup.Alpha; set => CanvasGroup.Alpha = Math.Clamp(value, 0, 1); }

    protected CanvasGroup CanvasGroup => Get<CanvasGroup>()!;

    public abstract void OnCardClicked();

    public void SetAreaNameID(string locaKey) => areaName.TextID = locaKey;

    public void SetAreaNameText(string text) => areaName.ShowAsItIs(text);
}
