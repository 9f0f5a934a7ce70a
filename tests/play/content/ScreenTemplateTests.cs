using System.Text.RegularExpressions;
using KestroGames.Content;
using KestroGames.Tests;
using KestroGames.Varnquist.App;

namespace KestroGames.Varnquist.PlayTests;

public class ScreenTemplateTests : Fresh
{
    /// <summary>Names each missing field, handler, text, picture and sound of all templates at once.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Every_template_can_be_built(bool portrait)
    {
        ContentSource.Current = new GameContent();
        Wiring.Fill();
        LocaProvider.AddLocalization(Localization.FromBytes("en", ContentSource.Current.Package("assets/lang/en")!));
        LocaProvider.SetLanguage("en");
        Templates.Portrait = portrait;
        Templates.KnowsPicture = Painter.Knows;

        foreach (string name in TemplateIndex.Game.Names.Where(f => f != "style" && !f.HasPrefix("parts/")).Order())
            Templates.Open(name, Main.Root.Rect, active: false);
        Assert.True(Templates.Errors.Count == 0, string.Join('\n', Templates.Errors.Distinct()));
    }

    [Fact]
    public void Texts_take_size_and_colour_from_their_roles()
    {
        var own =
            from file in Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "content", "screens"), "*.xml", SearchOption.AllDirectories)
            where Path.GetFileName(file) != "style.xml"
            from Match text in Regex.Matches(File.ReadAllText(file), @"<\w*Text\s[^>]*>")
            from Match look in Regex.Matches(text.Value, @"[\s:](fontSize|minSize|color)=")
            select $"{Path.GetFileName(file)}: {look.Groups[1]}";
        Assert.Equal<IEnumerable<string>>([], own);
    }

    [Theory]
    [InlineData("town/Sign.xml", "tavern/Sign.xml")]
    [InlineData("parts/Sign.xml", "tavern/parts/Sign.xml")]
    public void Two_templates_of_one_name_are_rejected(string one, string other)
    {
        var fault = Assert.Throws<InvalidDataException>(() => new TemplateIndex([one, other]));
        Assert.Contains(one, fault.Message);
        Assert.Contains(other, fault.Message);
    }
}
