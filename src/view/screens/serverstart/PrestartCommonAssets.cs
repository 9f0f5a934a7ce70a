namespace KestroGames.Varnquist.View.Components;

/// <summary>Who and what stands around the countdown to a world's start.</summary>
[LiesIn("prestart/prestartcommonassets")]
public sealed class PrestartCommonAssets
{
    public Sprite? Brannock { get; set; }
    public Sprite? Quibbet { get; set; }
    public Sprite? FrameLeft { get; set; }
    public Sprite? FrameRight { get; set; }
}
