namespace KestroGames.Varnquist.View.Components;

/// <summary>One large card in the row of an <see cref="ACardsOverviewScreen{S, C}"/>.</summary>
public abstract class AOverviewCard : Component
{
    [Bound] RectTransform card = null!;
    [Bound] protected CanvasGroup canvasGroup = null!;
    [Bound] protected LocaText areaName = null!;

    /// <summary>The body, which may grow and turn while the card keeps its place.</summary>
    public RectTransform Card => card;

    public int CardIndex { get; set; }

    public virtual float Alpha { get => canvasGroup.Alpha; set => canvasGroup.Alpha = Math.Clamp(value, 0, 1); }

    public abstract void OnCardClicked();

    public void SetAreaNameID(string locaKey) => areaName.TextID = locaKey;

    public void SetAreaNameText(string text) => areaName.ShowAsItIs(text);
}
