/*
 * Opens the help pages by command and reads the texts that are running on them. One test goes
 * through the page types looking for gaps, one follows the values and tabs of a class page, and
 * one asks for a page without a configuration. Page is the dialog now open, or null, and Texts
 * needs it to be there. A page is closed before the next is opened, so that the texts read belong
 * to the page asked for.
 */
using System.Text.RegularExpressions;
using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The help, read from the first page to the last.</summary>
public partial class InfoTests : Fresh
{
    static AScreen? Page => ScreenManager.Instance!.CurrentDialog;

    /// <summary>
    /// Only running texts count, so the contents of a folded tab are left out.
    /// </summary>
    static string[] Texts => [.. Page!.Object.GetAllBelow<RichText>().Where(text => text.Running).Select(text => text.PlainText)];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_page_opens_with_all_its_values_filled_in(bool portrait)
    {
        using var client = new PlayedClient(portrait);
        client.Enter(Class.Druid, level: 60).CloseDialogs();
        // Faults are gathered, logged errors among them, and judged at the end, so that one run
        // names all the bad pages and not just the first.
        var faults = new List<string>();
        Log.Written += (level, text) => { if (level == LogLevel.Error) faults.Add(text); };
        foreach (var page in Enum.GetValues<InfoType>().Except([InfoType.None]))
        {
            // With all tabs open, the texts inside them are running and get checked too.
            new OpenInfoCommand(page, PopupType.UserTriggered, AccordionState.AllOpen, PlayedClient.Model.Players.Own).Execute();
            client.Host.Run(0.1);
            // Gap finds texts such as "costs %1 gold", "[title" or "Hello [name]".
            if (Page is not InfoScreen { IsAllLoaded: true }) faults.Add($"{page} did not open");
            else faults.AddRange(Texts.Where(text => Gap().IsMatch(text)).Select(text => $"{page}: {text}"));
            Page?.OnCloseClicked();
        }
        Assert.Empty(faults);
    }

    /// <summary>A value that nobody gave, or a text that nobody wrote.</summary>
    [GeneratedRegex(@"%\d|^\[|\[\w+\]$")]
    private static partial Regex Gap();

    [Fact]
    public void The_page_of_a_class_tells_of_the_hero_and_forgets_the_page_before()
    {
        using var client = new PlayedClient();
        client.Enter(Class.Warlock, level: 60).CloseDialogs();
        var own = PlayedClient.Model.Players.Own;
        // Opened only to leave something behind: its "Weapon:" lines must not turn up on the page
        // that follows.
        Open(InfoType.Druid, tab: 2);
        Open(InfoType.Battlemage, tab: 1);
        long life = own.LifeBarValue;
        // The shares are cut to whole numbers and expected in this order: a life of 100,000 gives
        // 10,000, 20,000, 25,000 and 30,000. The filter keeps texts of digits and commas with more
        // than four characters, which passes over small numbers.
        Assert.Equal(new[] { 0.1f, 0.2f, 0.25f, 0.3f }.Select(share => ((long)(life * share)).ToNumberString()),
            Texts.Where(text => text.Length > 4 && text.All(c => char.IsDigit(c) || c == ',')));
        Assert.DoesNotContain(Texts, text => text.HasPrefix("Weapon:"));

        Open(InfoType.Battlemage, tab: 2);
        Assert.Contains("Protection from armour: 500%", Texts);
        var tabs = Page!.Object.GetAllBelow<AccordionTab>().ToArray();
        Assert.Equal([false, false, true], tabs.Select(tab => tab.Expanded));
        // A click on the head of the open tab folds it, and its text must then no longer be
        // running.
        client.Host.Click(tabs[2].Object.GetBelow<KestroButton>()!.Object);
        client.Host.Run(0.5);
        Assert.DoesNotContain("Protection from armour: 500%", Texts);

        void Open(InfoType page, int tab)
        {
            Page?.OnCloseClicked();
            new OpenInfoCommand(page, PopupType.UserTriggered, tab, own).Execute();
            client.Settle();
        }
    }

    [Fact]
    public void A_page_that_nobody_wrote_is_closed_again()
    {
        using var client = new PlayedClient();
        client.Enter().CloseDialogs();
        GameDataProvider.InfoConfigs.Configs.RemoveAll(page => page.Type == InfoType.Toilet);
        new OpenInfoCommand(InfoType.Toilet, PopupType.UserTriggered, AccordionState.FirstOpen).Execute();
        client.Settle();
        // The failed opening must also end the loading state, not only leave no dialog.
        Assert.Equal((null, false), (Page, ScreenManager.Instance!.IsLoading));
    }
}
