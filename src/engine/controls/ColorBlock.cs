/*
 * Holds a tint for each state of a control, and Of picks the one that fits. A state without an arm
 * of its own gets Normal, and Multiplier is only stored here: Of does not apply it.
 */
namespace KestroGames.Engine;

/// <summary>Tints of a control's states.</summary>
public sealed class ColorBlock
{
    public Color Normal { get; set; } = Color.White;
    public Color Highlighted { get; set; } = new(1.15f, 1.15f, 1.15f);
    public Color Pressed { get; set; } = new(0.8f, 0.8f, 0.8f);
    public Color Selected { get; set; } = Color.White;
    public Color Disabled { get; set; } = new(0.6f, 0.6f, 0.6f, 0.6f);
    public float Multiplier { get; set; } = 1;

    public Color Of(SelectionState state) => state switch
    {
        SelectionState.Highlighted => Highlighted,
        SelectionState.Pressed => Pressed,
        SelectionState.Selected => Selected,
        SelectionState.Disabled => Disabled,
        _ => Normal,
    };
}
