/*
 * Holds a single sprite, Frame, which is null until set.
 */
namespace KestroGames.Varnquist.View.Components;

[LiesIn("twitchunlocksprite", HasTwin = false)]
public sealed class TwitchUnlockSprite
{
    public Sprite? Frame { get; set; }
}
