namespace KestroGames.Varnquist.View.Components;

/// <summary>The speaker of the tutorials, and the tip of his bubble.</summary>
[LiesIn("ftasprites", "FtaSprites")]
public sealed class FtaSprites
{
    public List<Sprite> MoodSprites { get; set; } = [];
    public Sprite? SpeechBubbleTip { get; set; }

    public Sprite? GetMoodSprite(FtaMood mood) => MoodSprites.ElementAtOrDefault((int)mood - 1) ?? SpriteProvider.DefaultSprite;
}
