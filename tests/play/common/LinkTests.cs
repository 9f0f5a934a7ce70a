/*
 * Checks what links in rich text may do, from the handler up to the played client. The first test
 * hands links straight to LinkHandler and records addresses in place of opening them, the second
 * looks at the markup made from a player's name, and the third clicks links on real screens and
 * looks at what comes out on top.
 */
using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

public class LinkTests : Fresh
{
    /// <summary>Anybody can write links into a letter, a chat or a guild's description.</summary>
    [Fact]
    public void A_link_leads_only_where_the_player_agrees_to_go()
    {
        using var client = new PlayedClient();
        client.Enter();
        var opened = new List<string>();
        // Addresses land in the list and no browser opens, so the count tells whether something
        // would have been opened.
        Device.OpenAddress = opened.Add;
        string world = PlayedClient.Model.Server.CurrentServerDomain;
        // Unknown, incomplete or malformed links, among them an address with an invisible joiner
        // in its host, must be dropped without a dialog.
        foreach (string link in new[]
        {
            "urlc:", "urlc:nowhere", "urlc:https://a\u200Db.com/", "idc:9999", "showguild:", "showguild:Owls", "showguild:Owls:maybe:1", "sendpm:",
            "unheard of",
        })
            LinkHandler.HandleLinkClick(link, "");
        LinkHandler.HandleLinkClick("server", "https://not-a-world.example");
        client.Host.Run(1);
        // One comparison covers three effects: no dialog is up, the world is the one from before,
        // and no address was opened.
        Assert.Equal((ScreenType.None, world, 0), (ScreenManager.Instance!.CurrentDialogType, PlayedClient.Model.Server.CurrentServerDomain, opened.Count));

        foreach (var (link, shown, address) in new[]
        {
            ("https://ill.example/prizes?for=<b>you</b>", "https://ILL.EXAMPLE/prizes", "https://ill.example/prizes"),
            ("https://www.good.com@d.com/", "https://www.good.com@D.COM/", "https://www.good.com@d.com/"),
            // Cyrillic, but for the ending.
            ("https://\u0430\u0440\u0440\u04CF\u0435.com/", "https://XN--80AK6AA92E.COM/", "https://xn--80ak6aa92e.com/"),
        })
        {
            // Cleared for each case, or Assert.Single would count the addresses of earlier ones.
            opened.Clear();
            LinkHandler.HandleLinkClick("urlc:" + link, "");
            client.Host.Run(1);
            var dialog = ScreenManager.Instance.CurrentDialog!.Object;
            Assert.Contains(dialog.GetAllBelow<RichText>(), text => text.PlainText.Contains(shown));
            // Nothing may open before the player presses the button.
            Assert.Empty(opened);
            client.Click(dialog.Find("okButton")!);
            Assert.StartsWith(address, Assert.Single(opened));
        }
    }

    [Fact]
    public void A_name_brings_no_link_and_no_line_of_its_own()
    {
        using var host = new OffscreenHost(640, 360);
        var label = new SceneObject("label", Main.Root.Rect).Add<RichText>();
        // The name tries a line break, a link of its own and a quotation mark that could end an
        // attribute early.
        const string name = "Moraska\n<link=url:https://ill.example>Hello</link>\"";
        foreach (var (kind, markup) in new[]
        {
            ("showplayer:", name.ToPlayerNameLink()), ("showguild:", name.ToGuildNameLink()), ("sendpm:", ChatText.PlayerNameWithLink(name)),
        })
        {
            label.Markup = markup;
            // A second link here would mean that the tag inside the name was taken as markup.
            Assert.StartsWith(kind, Assert.Single(label.Links).Id);
            Assert.DoesNotContain('\n', label.PlainText);
        }
    }

    [Fact]
    public void Whoever_clicks_a_link_gets_where_it_leads()
    {
        using var client = new PlayedClient();
        client.Enter(level: 60).CloseDialogs();
        new OpenInfoCommand(InfoType.Expeditions, PopupType.UserTriggered, AccordionState.FirstOpen).Execute();
        ClickLink("expeditions_helpshift");
        Assert.Equal("Expeditions", PracticeSheet.Top!.Find("titleText")!.Get<RichText>()!.PlainText);
        client.Click(PracticeSheet.Top.Find("manual_close")!);

        client.CloseDialogs();
        ErrorDialog.ShowErrorDialog(Response.CreateErrorResponse(ErrorLocaHelper.WRONG_PASSWORD, ""), PlayedClient.Model);
        ClickLink("passwordrecovery");
        Assert.Equal(ScreenType.VQAccountPasswordForgotten, PlayedClient.OnTop.Type);

        client.CloseDialogs();
        client.Do(new PlayerWorkStartRequest(3));
        client.Visit(NavigationSection.Adventure);
        ClickLink("work");
        Assert.Equal(ScreenType.CityGuard, PlayedClient.OnTop.Type);

        void ClickLink(string id)
        {
            // Screens have to settle first, because the text is searched on whatever is on top at
            // that moment. First throws if no running text there holds the link.
            client.Settle();
            client.ClickLink(PlayedClient.OnTop.Object.GetAllBelow<RichText>().First(text => text.Running && text.Links.Any(link => link.Id == id)), id);
        }
    }
}
