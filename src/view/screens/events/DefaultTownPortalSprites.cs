namespace KestroGames.Varnquist.View.Components;

/// <summary>The gate while no event runs, and the plate that tells the time left of every event.</summary>
public sealed class DefaultTownPortalSprites : EventTownPortalSprites
{
    public Sprite? Timer { get; set; }
    public Sprite? TimerNight { get; set; }

    public Sprite? GetTimerSprite(Daytime daytime) => daytime == Daytime.Night ? TimerNight : Timer;

    public static ContentIdentifier GetDefaultPortalIdentifier() =>
        new(typeof(DefaultTownPortalSprites), "town/defaultportal" + ContentIdentifierHelper.Suffix,
            "DefaultTownPortalSprites" + ContentIdentifierHelper.Suffix);
}
