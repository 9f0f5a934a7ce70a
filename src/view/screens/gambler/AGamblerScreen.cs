/*
 * Gives the gambler's screens their background, greeting and voice lines, and a way to freeze
 * counters. A derived screen calls HoldCounters before a result could show and ReleaseCounters
 * once it may.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Base of the gambler's two games: his den, his face, and counters that give nothing away before the table does.</summary>
public abstract class AGamblerScreen : AVQScreen<NullScreenProperties>
{
    [Bound] protected LocaText gamblerText = null!;
    [Bound] protected Image portraitImage = null!;
    [Bound] Image backgroundImage = null!;

    Action? release;

    public override NavigationSection NavigationSection => NavigationSection.Gambler;
    /// <summary>
    /// Loaded ahead because OnOpenScreen and Sprites fetch this content without waiting for it.
    /// </summary>
    public override ContentIdentifier[] PreloadList => [Background, ContentIdentifierHelper.GetIdentifier(typeof(TavernSubScreenSprites))];

    protected static TavernSubScreenSprites Sprites => ContentManager.GetContent<TavernSubScreenSprites>()!;
    protected Tavern Tavern => GameModel.Tavern;
    static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.Gambler, 0);

    public override void OnOpenScreen()
    {
        backgroundImage.Sprite = ContentManager.GetContent<Sprite>(Background);
        new PlayGreetingVoiceAction("shellgamer/greeting", "gamble").Execute();
    }

    /// <summary>
    /// Adds to what is already held, so one ReleaseCounters undoes several calls.
    /// </summary>
    protected void HoldCounters() => release += Hold("ownplayersave", "achievement", "resources");

    protected void ReleaseCounters()
    {
        // The field is cleared before the call, so a second release does nothing.
        var held = release;
        release = null;
        held?.Invoke();
    }

    protected static void Say(string occasion) => new PlayVoiceAction($"shellgamer/{occasion}", occasion).Execute();
}
