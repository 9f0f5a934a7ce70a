/*
 * Names the content that holds a floor's room pictures, built from the run's floor, its theme and,
 * in one case, its look.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The four views of a floor.</summary>
public sealed class DotRoomSprites
{
    public Sprite DoorRoom { get; set; } = null!;
    public Sprite InteractionRoom { get; set; } = null!;
    public Sprite EventRoom { get; set; } = null!;
    public Sprite RightDoorRoom { get; set; } = null!;

    /// <summary>Those of the floor that the run has reached.</summary>
    public static ContentIdentifier GetContentIdentifier(Dungeons run)
    {
        // Level 0 is floor 1. The clamp keeps a level past the end on the last floor.
        int level = Math.Clamp(run.Level + 1, 1, DotCast.Floors);
        string theme = DotTools.GetName(run.DungeonType);
        // Only the last floor of the birthday theme comes in two looks: SecondLook gives "a", any
        // other look "b".
        string variant = run.DungeonType != IADungeonType.Birthday || level != DotCast.Floors ? "" : run.Look == DotCast.SecondLook ? "a" : "b";
        string name = string.Create(CultureInfo.InvariantCulture, $"rooms{level:00}{variant}{ContentIdentifierHelper.Suffix}");
        // Floor 3 without a theme name lies in dot/rooms03 plus the suffix; with one, the theme
        // and an underscore precede "rooms". The asset's own name leaves the theme out.
        return new(typeof(DotRoomSprites), theme == "" ? $"dot/{name}" : $"dot/{theme}_{name}", name);
    }
}
