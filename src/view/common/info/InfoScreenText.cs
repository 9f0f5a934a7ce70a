namespace KestroGames.Varnquist.View.Components;

/// <summary>Makes the links of the text beside it work, and keeps a text without any out of the pointer's way.</summary>
public sealed class InfoScreenText : Component
{
    KestroText? text;
    LinkText? linkText;

    public string Text { get => text?.Text ?? ""; set => SetText(value); }

    public void SetText(string value)
    {
        if (text != null) text.Text = value;
    }

    protected override void OnWake()
    {
        text = Get<KestroText>()!;
        linkText = Get<LinkText>()!;
        text.TextUpdated += ShowLinks;
        ShowLinks();
    }

    void ShowLinks() => text!.HitTarget = linkText!.Enabled = Text.Contains("</link>");
}
