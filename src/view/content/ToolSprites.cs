/*
 * Holds one picture for each tool that a worker can hold, and picks the right one by its enum
 * value.
 */
namespace KestroGames.Varnquist.View.Components;

[LiesIn("toolsprites", HasTwin = false)]
public sealed class ToolSprites
{
    public Sprite? DefaultSprite { get; set; }
    public Sprite? Axe { get; set; }
    public Sprite? Pickaxe { get; set; }
    public Sprite? Hammer { get; set; }
    public Sprite? Books { get; set; }
    public Sprite? Scythe { get; set; }
    public Sprite? Wrench { get; set; }

    /// <summary>
    /// Tool.None, unlisted values and tools whose picture is not set end at DefaultSprite, which
    /// may itself be null.
    /// </summary>
    public Sprite? GetTool(Tool tool) => tool switch
    {
        Tool.Axe => Axe,
        Tool.Pickaxe => Pickaxe,
        Tool.Hammer => Hammer,
        Tool.Books => Books,
        Tool.Scythe => Scythe,
        Tool.Wrench => Wrench,
        _ => null,
    } ?? DefaultSprite;
}
