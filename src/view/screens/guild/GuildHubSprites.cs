namespace KestroGames.Varnquist.View.Components;

/// <summary>The pictures of the club house that change with what goes on in it.</summary>
[LiesIn("guild/guildhubsprites", "GuildHubSprites")]
public sealed class GuildHubSprites
{
    public Sprite? GuildFight { get; set; }
    public Sprite? PortalLocked { get; set; }
    public Sprite? PortalFinished { get; set; }
    /// <summary>For one load, two and three.</summary>
    public List<Sprite> CatapultLoad { get; set; } = [];

    // The marks of the attendance book.
    public Sprite? Tick { get; set; }
    public Sprite? BlueTick { get; set; }
    public Sprite? Ring { get; set; }

    public static GuildHubSprites Loaded => ContentManager.GetContent<GuildHubSprites>()!;
}
