namespace KestroGames.Varnquist.View.Components;

/// <summary>The faces of the chat. The scene lists them.</summary>
public sealed class EmoteProvider : SingletonBehaviour<EmoteProvider>
{
    static readonly char[] signs = [':', '<', ')'];

    public List<Emote> Emotes { get; set; } = [];

    /// <param name="txt">Players' words with neutral brackets, as <see cref="RichText.Escape"/> leaves them.</param>
    public static string EmotesToSprites(string txt)
    {
        if (Instance is not { } provider || txt.IndexOfAny(signs) < 0) return txt;
        foreach (var emote in provider.Emotes)
            foreach (string keyword in emote.Keywords) txt = txt.Replace(RichText.Escape(keyword), emote.SymbolString);
        return txt;
    }

    public static string SpritesToEmotes(string txt)
    {
        if (Instance is not { } provider || !txt.Contains("<sprite=")) return txt;
        foreach (var emote in provider.Emotes.Where(emote => emote.Keywords.Count > 0)) txt = txt.Replace(emote.SymbolString, emote.Keywords[0]);
        return txt;
    }
}
