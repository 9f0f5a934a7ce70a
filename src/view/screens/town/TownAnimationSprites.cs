/*
 * Carries the frame lists that components of the town, such as TownBlacksmith and TownGuards, hand
 * to their animations. The lists start empty and not null, while the lone sprite may be null.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The frames of everything that moves in the town.</summary>
[LiesIn("town/townanimationsprites")]
public sealed class TownAnimationSprites
{
    public List<Sprite> Guard1IdleFrames { get; set; } = [];
    public List<Sprite> Guard1ReactionFrames { get; set; } = [];
    /// <summary>
    /// TownGuards picks between the day and night lists of this guard by the current time of day.
    /// </summary>
    public List<Sprite> Guard2IdleDayFrames { get; set; } = [];
    public List<Sprite> Guard2ReactionDayFrames { get; set; } = [];
    public List<Sprite> Guard2IdleNightFrames { get; set; } = [];
    public List<Sprite> Guard2ReactionNightFrames { get; set; } = [];
    public List<Sprite> Guard3IdleFrames { get; set; } = [];
    public List<Sprite> Guard3ReactionFrames { get; set; } = [];
    public List<Sprite> Flag1 { get; set; } = [];
    public List<Sprite> Flag2 { get; set; } = [];
    public List<Sprite> ChimneySmoke { get; set; } = [];
    public Sprite? FloatingGems { get; set; }
}
