/*
 * Builds the content name for a special room's pictures from the position of its step among the
 * special steps, and an optional variant.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What a special room adds to its floor's view, or shows in its place.</summary>
public sealed class DotSpecialRoomSprites
{
    const int LastWithPictures = 26;

    public Sprite Room { get; set; } = null!;
    public Sprite Overlay { get; set; } = null!;
    public Sprite Overlay2 { get; set; } = null!;
    public Sprite Overlay3 { get; set; } = null!;
    public List<Sprite> AdditionalOverlays { get; set; } = [];

    public static ContentIdentifier GetContentIdentifier(DungeonStep step, string? variant = null)
    {
        // The life fountain is number 1 and the step after it 2. Earlier steps are raised to 1,
        // and those past the last number share the pictures of 26.
        int number = Math.Clamp(step - DungeonStep.Special_Life_Fountain + 1, 1, LastWithPictures);
        // Null and empty variants alike leave out the underscore; variant "x" of the first room
        // gives specialroom01_x plus the suffix.
        string ending = (string.IsNullOrEmpty(variant) ? "" : "_" + variant) + ContentIdentifierHelper.Suffix;
        string name = string.Create(CultureInfo.InvariantCulture, $"specialroom{number:00}{ending}");
        return new(typeof(DotSpecialRoomSprites), "dot/" + name, name);
    }
}
