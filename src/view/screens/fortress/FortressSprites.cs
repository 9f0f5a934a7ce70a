namespace KestroGames.Varnquist.View.Components;

/// <summary>The sergeant's faces, from his best opinion of an attack to his worst.</summary>
[LiesIn("fortresssprites", HasTwin = false)]
public sealed class FortressSprites
{
    public Sprite[] SmileySprites { get; set; } = [];
    public Sprite? DefaultSprite { get; set; }

    public Sprite? GetSmileySprite(int index) => SmileySprites.ElementAtOrDefault(index) ?? DefaultSprite;
}
