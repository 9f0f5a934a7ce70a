namespace KestroGames.Varnquist.View.Components;

/// <summary>Upright, one mode is shown at a time, and the other is only a tab.</summary>
[LiesIn("dot/modeselectportraitsprites", "DotModeSelectPortraitSprites")]
public sealed class DotModeSelectPortraitSprites : DotModeSelectSprites
{
    public Sprite InactiveModeTab { get; set; } = null!;
    public Sprite InactiveUltimateModeTab { get; set; } = null!;

    public (Sprite Sprite, Vector2 Size) GetStandardTab(bool active) => active ? (StandardModeBG, new(1242, 1105)) : (InactiveModeTab, new(640, 222));
    public (Sprite Sprite, Vector2 Size) GetUltimateTab(bool active) => active ? (UltimateModeBG, new(1242, 1113)) : (InactiveUltimateModeTab, new(628, 220));
}
