/*
 * Holds the pictures that Selectable puts over an image when its transition is SpriteSwap.
 */
namespace KestroGames.Engine;

/// <summary>Pictures of a control's states; none keeps the normal one.</summary>
public sealed class SpriteBlock
{
    public Sprite? Highlighted { get; set; }
    public Sprite? Pressed { get; set; }
    public Sprite? Selected { get; set; }
    public Sprite? Disabled { get; set; }

    /// <summary>The pictures "NAME/hover", "NAME/pressed" and "NAME/disabled".</summary>
    public static SpriteBlock Named(string picture) => new()
    {
        Highlighted = Sprite.Named(picture + "/hover"),
        Pressed = Sprite.Named(picture + "/pressed"),
        Disabled = Sprite.Named(picture + "/disabled"),
    };

    /// <summary>
    /// Normal, like a state without a picture, gives null, which clears the override. Named sets no
    /// Selected picture, so a control that is merely selected then gets null too.
    /// </summary>
    public Sprite? Of(SelectionState state) => state switch
    {
        SelectionState.Highlighted => Highlighted,
        SelectionState.Pressed => Pressed,
        SelectionState.Selected => Selected,
        SelectionState.Disabled => Disabled,
        _ => null,
    };
}
