namespace KestroGames.Varnquist.View.Components;

public sealed class TwitchUnlockSprite
{
    public Sprite? Frame { get; set; }
}
