namespace KestroGames.Varnquist.View.Components;

/// <summary>Somebody who listens in the bare half of the chat, until the lines need his place.</summary>
public sealed class ChatListener : Component
{
    [Bound] RectTransform lines = null!;
    [Bound] RectTransform figure = null!;

    protected override void OnLateUpdate()
    {
        float room = Rect.Size.Y - lines.Size.Y;
        figure.Object.Active = room >= figure.Size.Y;
        figure.AnchoredPosition = new(0, lines.Size.Y + (room - figure.Size.Y) / 2);
    }
}
