namespace KestroGames.Varnquist.Models;

/// <summary>An element of the help screen that is more than text or a picture, such as a table of the player's own figures.</summary>
public abstract class AComplexInfoScreenContent : Component
{
    public RectTransform RectTransform => Rect;
    public virtual float GetHeight => Rect.Size.Y;

    public abstract void UpdateValues(GameModel gameModel, IAttributeHolder attributeHolder, Player player);

    public abstract void SetTextFontSize(float fontSize);

    public void SetAnchoredPosition(Vector2 position) => Rect.AnchoredPosition = position;
}
