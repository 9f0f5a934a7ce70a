/*
 * Puts a mark in front of each translated text, switches the running client to that language and
 * looks for visible texts without the mark, which must have missed the change.
 */
using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

public class LanguageTests : Fresh
{
    const char Mark = '§';

    /// <summary>The same words, each text marked.</summary>
    sealed class Marked(ILocalization original) : ILocalization
    {
        public string Language => "cs";
        /// <summary>
        /// A text without a translation stays empty; a lone mark would make it look translated.
        /// </summary>
        public string GetTranslation(string textID) => original.GetTranslation(textID) is { Length: > 0 } text ? Mark + text : "";
        public bool HasTranslation(string textID) => original.HasTranslation(textID);
        public void UpdateLoca(byte[] bytes) { }
    }

    /// <summary>Menu, bars and buttons made since the last change have to follow too.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_change_of_the_language_reaches_every_text_on_the_screen(bool portrait)
    {
        using var client = new PlayedClient(portrait);
        client.Enter(Class.Bard, level: 12);
        LocaProvider.AddLocalization(new Marked(LocaProvider.CurrentLocalization!));
        LocaProvider.SetLanguage("cs");
        client.Host.Run(seconds: 0.2);
        var words = Main.Root.GetAllBelow<RichText>().Where(text => text.Running && text.PlainText.Any(char.IsLetter)).Select(text => text.PlainText).ToList();
        // The names of the player and the world are data and have no translation.
        Assert.Empty(words.Where(text => !text.Contains(Mark)).Except([PlayedClient.Name, PlayedClient.Model.Server.CurrentWorldNameShort]));
        // Guards against passing because hardly any text was visible.
        Assert.True(words.Count > 5);
        Assert.EndsWith(PlayedClient.Model.Players.Own.XPNext.ToNumberString(), PlayedClient.ShownText("xpText"), StringComparison.Ordinal);
    }
}
