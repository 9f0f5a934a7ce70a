namespace KestroGames.Varnquist.View.Components;

/// <summary>A sign on a floor's card for something that is met there.</summary>
public sealed class AreaItem : Component
{
    [Bound] Image icon = null!;
    [Bound] Image iconBack = null!;
    [Bound] KestroText? amount;

    public RectTransform SocketRect => iconBack.Rect;

    public void Show(Sprite? sign, Sprite? back, string explanation)
    {
        icon.Sprite = sign;
        iconBack.Sprite = back;
        SocketRect.LocalScale = Vector3.One;
        Get<ToolTip>()!.GetText = () => explanation;
    }

    public void SetAmount(int visited, int total) => amount?.Text = $"{visited}/{total}";
}
