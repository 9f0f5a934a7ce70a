namespace KestroGames.Varnquist.View.Components;

/// <summary>What Aunt Nettle says.</summary>
public static class WitchSoundHelper
{
    const string StatusBundle = "witch/status";

    /// <summary>How often she speaks of her work instead of greeting: with scrolls still to cook, and without.</summary>
    const float BusyShare = 0.3f, DoneShare = 0.2f;

    /// <param name="textID">Of what her board says.</param>
    public static void PlayVoice(GameModel model, string textID)
    {
        float chance = Rand.Shared.Range(0f, 1f);
        string ingredient = $"ingredient{(int)model.MagicShop.TodayItemType}";
        ACommand voice = textID switch
        {
            "witch_no_more_scrolls" or "witch_no_more_scrolls_event" when chance <= DoneShare => Line(StatusBundle, "no_more_scrolls"),
            "witch_gathering_items" when chance <= BusyShare => Line($"witch/ingredients/{ingredient}", ingredient),
            "witch_cooking" when chance <= BusyShare => Line(StatusBundle, "cooking"),
            _ => new PlayGreetingVoiceAction("witch/greetings", "witch"),
        };
        voice.Execute();
    }

    public static void PlayEnchanted() => Line(StatusBundle, "enchanted").Execute();

    static PlayVoiceAction Line(string bundle, string name) => new(bundle, name, variantCount: 0);
}
