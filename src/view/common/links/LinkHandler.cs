using System.Text;
using System.Text.RegularExpressions;

namespace KestroGames.Varnquist.View.Components;

/// <summary>Decides what a click on a link in a text does. A link's ID is a word of its own, or a kind, a colon and what it leads to.</summary>
public static partial class LinkHandler
{
    const int LongestAddress = 50;
    /// <summary>At this size, in percent, a line of an address fits into an upright dialog.</summary>
    const int UprightSize = 72;
    const string German = "de";

    static readonly Dictionary<string, Action> places = new()
    {
        ["passwordrecovery"] = RecoverPassword,
        ["questing"] = ShowJourney,
        ["work"] = () => Features.Open(NavigationSection.CityGuards),
        ["manual"] = () => JavaScriptCalls.OpenURL(GameModel.Config.link_manual.Replace("%language%", LocaProvider.CurrentLanguage)),
        // Stands in texts, but says nothing of its own.
        ["support"] = () => { },
        ["vqalogin"] = OpenAccountLogin,
        ["vqainfo"] = () => new VQAccountShowInfoScreenAction(PopupType.UserTriggered, isNewPlayer: true).Execute(),
        ["vqaregistration"] = () => new OpenDialogAction<VQAccountRegistrationScreenProperties>(ScreenType.VQAccountRegistration, new()).Execute(),
        ["vqapasswordrecovery"] = () =>
            new OpenDialogAction<VQAccountPasswordScreenProperties>(ScreenType.VQAccountPasswordForgotten, new() { VQAccountPassword = true }).Execute(),
        ["cookie"] = OpenCookieDialog,
        ["privacy"] = () => OpenLegalUrl("privacy"),
        ["imprint"] = () => OpenLegalUrl("imprint"),
        ["cancellation"] = () => OpenLegalUrl("cancellation"),
        ["tos"] = () => OpenLegalUrl("terms"),
        ["expeditions_helpshift"] = () => OpenManual(SupportFaqType.Expeditions),
        ["expeditions_quests_helpshift"] = () => OpenManual(SupportFaqType.ExpeditionsQuests),
        ["expeditions_encounters_helpshift"] = () => OpenManual(SupportFaqType.ExpeditionsEncounters),
        ["merge_helpshift"] = () => OpenManual(SupportFaqType.ServerMerges),
        ["login_helpshift"] = () => OpenManual(SupportFaqType.Login),
        ["dot_doors_helpshift"] = () => OpenManual(SupportFaqType.LegendaryDungeonDoors),
        ["dot_chests_helpshift"] = () => OpenManual(SupportFaqType.LegendaryDungeonChests),
        ["dot_special_helpshift"] = () => OpenManual(SupportFaqType.LegendaryDungeonSpecialRooms),
        ["shortcuts_helpshift"] = () => OpenManual(SupportFaqType.MenuShortcuts),
    };

    /// <summary>What leads to something; it gets all that stands behind the first colon.</summary>
    static readonly Dictionary<string, Action<string>> kinds = new()
    {
        ["url"] = JavaScriptCalls.OpenURL,
        ["urlc"] = OpenUrlWithConfirmation,
        ["id"] = index => OpenIndexed(index, JavaScriptCalls.OpenURL),
        ["idc"] = index => OpenIndexed(index, OpenUrlWithConfirmation),
        ["showplayer"] = ShowPlayer,
        ["sendpm"] = Whisper,
        ["showcoa"] = arms => new OpenOwnGuildCommand { SuggestedCOA = new COA(arms) }.Execute(),
        ["showguild"] = ShowGuild,
    };

    static GameModel GameModel => GameModelManager.CurrentGameModel;

    /// <param name="payload">The link's visible text.</param>
    public static void HandleLinkClick(string linkID, string payload)
    {
        if (linkID == "server") VisitWorld(payload.Replace("https://", ""));
        else if (places.TryGetValue(linkID, out var open)) open();
        else HandleMultiPartLinkClick(linkID);
    }

    static void HandleMultiPartLinkClick(string linkID)
    {
        int colon = linkID.IndexOf(':');
        string kind = colon < 0 ? linkID : linkID[..colon];
        string target = linkID[(kind.Length + (colon < 0 ? 0 : 1))..];
        if (!kinds.TryGetValue(kind, out var open)) Log.Warning($"Unhandled multipart link type: {kind}");
        else if (target != "") open(target);
    }

    // ---- pages outside

    /// <summary>Not every page exists in every language.</summary>
    public static void OpenLegalUrl(string type)
    {
        string language = LocaProvider.CurrentLanguage switch
        {
            null or "" => LocaProvider.English,
            not German when type == "privacy" => LocaProvider.English,
            "pt-br" => "pt",
            var current => current,
        };
        JavaScriptCalls.OpenURL($"{GameModel.Config.resource_directory}/legal/html/{type}_{language}.html");
    }

    public static void OpenCookieDialog() => new OpenDialogAction(new()
    {
        TitelTextID = "cookie_delete_title",
        ContentTextID = "cookie_delete_text",
        CancelTextID = "cancel",
        OKAction = ConsentManager.ResetConsent,
        CancelAction = () => { },
    }).Execute();

    public static void OpenSupport() => JavaScriptCalls.OpenURL(SupportDeskManager.SupportAddress(GameModel));

    /// <summary>Shows where an address leads before it is opened. The host is written large, so that no letter passes for another.</summary>
    public static void OpenUrlWithConfirmation(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var uri) || AsciiHost(uri) is not { } host) return;
        new OpenDialogAction(new()
        {
            TitelTextID = "open_link_confirmation_title",
            ContentTextID = "open_link_confirmation_text",
            ContentTextValues = [InLines(WithHost(uri, host.ToUpperInvariant()))],
            ForceShowCancelButton = true,
            OKPointerDownAction = () => JavaScriptCalls.OpenURL(WithHost(uri, host)),
        }).Execute();
    }

    /// <summary>For a device without a browser: the player can take the address elsewhere.</summary>
    public static void ShowAddress(string address) => new OpenDialogAction(new()
    {
        TitelTextID = "no_browser_title",
        ContentTextID = "no_browser_text",
        ContentTextValues = [InLines(address)],
        OkTextID = "no_browser_copy",
        OKAction = () => Copying.ToClipboard(address),
    }).Execute();

    static string InLines(string address)
    {
        string shown = RichText.Escape(address.Length > LongestAddress ? WholeLine().Replace(address, "$0\n") : address);
        return ScreenManager.IsPortrait ? VQRichTextHelper.ToSize(shown, UprightSize) : shown;
    }

    /// <summary>The host as it is looked up, "xn--…" for one with letters of other alphabets, which look like ours. Null for one that can't exist.</summary>
    static string? AsciiHost(Uri uri)
    {
        try
        {
            string host = Ascii.IsValid(uri.Host) ? uri.Host : uri.IdnHost;
            return Ascii.IsValid(host) ? host : null;
        }
        catch (UriFormatException)
        {
            return null;
        }
    }

    /// <summary>What stands before the sign "@" may read like a host as well, and is none.</summary>
    static string WithHost(Uri uri, string host)
    {
        string address = uri.AbsoluteUri;
        int start = address.IndexOf(uri.Host, uri.GetLeftPart(UriPartial.Scheme).Length + uri.UserInfo.Length, StringComparison.OrdinalIgnoreCase);
        return start < 0 ? address : address[..start] + host + address[(start + uri.Host.Length)..];
    }

    static void OpenIndexed(string index, Action<string> open)
    {
        if (LinkCreator.GetIndexedLink(index) is { Length: > 0 } address) open(address);
    }

    static void OpenManual(SupportFaqType topic) => SupportDeskManager.OpenManual(GameModel, topic);

    // ---- places in the game

    /// <summary>Whoever came in without the selection of characters means the one that is playing.</summary>
    static void RecoverPassword()
    {
        if ((ScreenManager.Instance?.CurrentDialog ?? ScreenManager.Instance?.CurrentScreen) is IAsksForPassword asking) asking.OnForgotPasswordClicked();
        else new ForgotPasswordCommand(VQAccountCharacterSelectionScreen.LastClickedPlayer ?? ACharacterPlayerPrefHandling.CurrentCharacterData,
            showForgotDirectly: true).Execute();
    }

    static void ShowJourney()
    {
        if (GameModel.GameStateMachine.ActionStatus is ActionStatus.Questing or ActionStatus.Expeditions) Features.Open(NavigationSection.Adventure);
    }

    /// <summary>Goes to the selection of characters on another world. Anybody can write a link: only worlds that the game knows are visited.</summary>
    static void VisitWorld(string domain)
    {
        if (Config.GetServerID(domain) == 0) return;
        EventBus.Instance.OnIsLoading(true, "");
        GameEntry.Send(new GetServerVersionRequest
        {
            ServerDomainProvider = new CustomServerDomainProvider(domain),
            Answered = () => MoveTo(domain),
            Ended = OnGotServerVersion,
        }, LoadingScreen.Patience);
    }

    /// <summary>The world is there. Whoever plays elsewhere leaves the game before its answer changes anything.</summary>
    static void MoveTo(string domain)
    {
        if (GameModel.IsLoggedIntoCharacter()) new LogoutCommand("link:server").Execute();
        GameModel.Server.SetTempServerValues(new(null, null, null, domain));
    }

    /// <summary>Without an answer the player stays where he is.</summary>
    static void OnGotServerVersion(Response? response)
    {
        EventBus.Instance.OnIsLoading(false, "");
        if (response == null) return;
        if (GameModel.Server.IsPreLaunch) new OpenServerStartOverlayScreen().Execute();
        else new OpenPlayerSelectAction(userTriggered: true).Execute();
    }

    static void OpenAccountLogin()
    {
        if (ScreenManager.Instance is { CurrentDialogType: ScreenType.VQAccountRegistration } manager)
            manager.CloseCurrentDialog(callRefocus: true, isOpeningNewDialog: false);
        bool isLoggedIn = GameModel.Server.IsConnected && GameModel.Players.Own.ID != 0;
        new OpenScreenAction<VQAccountLoginScreenProperties>(ScreenType.VQAccountLogin, new() { OpenedFromCharacterSelectionScreen = !isLoggedIn }).Execute();
    }

    static void ShowPlayer(string name) => new OpenRankingForPlayerCommand(name, RankingType.Heroes, openIfPlayerNotFound: false).Execute();

    /// <summary>The first click begins a whisper; a second one, while nothing was typed, shows the player.</summary>
    static void Whisper(string encodedName)
    {
        if (ConsoleController.Instance is not { } console) return;
        string address = $"@{encodedName} ";
        if (console.Input == address)
        {
            ShowPlayer(ChatText.DecodeSpaces(encodedName));
            console.ClearInput();
            return;
        }
        new ShowChatCommand(show: true, address).Execute();
    }

    /// <param name="target">The name, whether to show its members, and where the link stands, divided by colons.</param>
    static void ShowGuild(string target)
    {
        if (target.Split(':') is not [{ Length: > 0 } name, var members, var source, ..] || !bool.TryParse(members, out bool showMembers)
            || !int.TryParse(source, CultureInfo.InvariantCulture, out int linkSource)) return;
        if (ScreenManager.IsPortrait) new ShowGuildCommand(name, showMembers, (LinkSource)linkSource).Execute();
        else new OpenRankingForGuildCommand(name, RankingType.Guilds, openIfGuildNotFound: false).Execute();
    }

    [GeneratedRegex(".{45}")]
    private static partial Regex WholeLine();
}
