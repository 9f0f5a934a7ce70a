/*
 * Holds the pictures of the wheel as one loadable content. WheelField picks prize pictures from
 * it, WheelScreen the decoration, and WheelKeeperView asks GetFortuneGuy for a face whenever the
 * mood is set. Each picture may be null, so whoever draws one has to cope with that.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The wheel of fortune with its prizes, its birds and the faces of its keeper.</summary>
[LiesIn("wheel/wheelsprites")]
public sealed class WheelSprites
{
    public Sprite? Wheel { get; set; }
    public Sprite? Overlay { get; set; }
    public Sprite? Chicken { get; set; }
    public Sprite? StopperBird { get; set; }

    public Sprite? NormalMood { get; set; }
    public Sprite? WaitingMood { get; set; }
    public Sprite? AngryMood { get; set; }
    public Sprite? HappyMood { get; set; }
    public Sprite? SuperAngryMood { get; set; }

    public Sprite? GoldSmall { get; set; }
    public Sprite? GoldLarge { get; set; }
    public Sprite? WoodSmall { get; set; }
    public Sprite? WoodLarge { get; set; }
    public Sprite? StoneSmall { get; set; }
    public Sprite? StoneLarge { get; set; }
    public Sprite? XPSmall { get; set; }
    public Sprite? XPLarge { get; set; }
    public Sprite? Crystal { get; set; }
    public Sprite? Souls { get; set; }
    public Sprite? Fruits { get; set; }
    public Sprite? Item { get; set; }
    public Sprite? Mushroom { get; set; }

    /// <summary>
    /// Normal has no arm of its own and falls to the last one, as does a mood added later without
    /// an arm here.
    /// </summary>
    public Sprite? GetFortuneGuy(FortuneGuyMood mood) => mood switch
    {
        FortuneGuyMood.Waiting => WaitingMood,
        FortuneGuyMood.Angry => AngryMood,
        FortuneGuyMood.Happy => HappyMood,
        FortuneGuyMood.SuperAngry => SuperAngryMood,
        _ => NormalMood,
    };
}
