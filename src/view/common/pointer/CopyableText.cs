namespace KestroGames.Varnquist.View.Components;

/// <summary>A right click copies the text beside it.</summary>
public sealed class CopyableText : Component, IClick
{
    public void OnPointerClick(PointerEvent e)
    {
        if (e.PointerId == PointerEvent.Right && Get<RichText>() is { Markup.Length: > 0 } text) new OpenTextContextMenuAction(text.Markup).Execute();
    }
}
