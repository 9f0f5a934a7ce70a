namespace KestroGames.Varnquist.View.Screens;

/// <summary>What the screens of the guild tournament share.</summary>
public static class LiftHelper
{
    public const string Ambient = "hellevator";
    public const float AmbientVolume = 1.2f;

    const int NamesPerLine = 3;

    public static GTInteractionFrameSprites FrameSprites =>
        ContentManager.GetContent<GTInteractionFrameSprites>(ContentIdentifierHelper.GetGTInteractionFrameSprites())!;

    /// <summary>One for each band of floors.</summary>
    public static List<Sprite> Locations => ContentManager.GetContent<SpriteArray>(ContentIdentifierHelper.GetGTLocationSprites())!.Sprites;

    /// <summary>In landscape the ranking opens, with the lift beside it; upright the lift, unless the ranking is wanted.</summary>
    public static void Enter(GuildTournamentScreenProperties properties)
    {
        if (ScreenManager.IsPortrait && properties is { ShowGuild: "", State: not GuildTournamentScreenState.Ranking })
            Open(ScreenType.GuildTournamentInteractionFrame, properties);
        else Open(ScreenType.GuildTournamentRanking, properties, ScreenPosition.Left);
    }

    public static void Open(ScreenType type, GuildTournamentScreenProperties properties, ScreenPosition position = ScreenPosition.Default) =>
        new OpenScreenAction<GuildTournamentScreenProperties>(type, properties, position: position).Execute();

    public static string Countdown(double seconds) => TimeLocaHelper.LocalizeDuration(seconds, showMinuteZeros: true, showReadyText: false);

    /// <summary>Asks the server what has become of a time that has run out.</summary>
    public static string PolledCountdown(double seconds)
    {
        if ((long)seconds < 0) PollingSystem.Poll(force: false);
        return TimeLocaHelper.LocalizeArenaDuration((long)seconds).MakeYellow();
    }

    /// <summary>Puts a price on a button: tickets, or as many mushrooms where they do not suffice. Tells which of the two it is.</summary>
    public static GuildTournamentCurrency ShowFightPrice(KestroButton button, int price)
    {
        var model = GameModelManager.CurrentGameModel;
        bool hasTickets = model.GuildTournament.Tickets >= price;
        string cost = hasTickets ? ResourceLocaHelper.LocalizeTournamentTicketCost(price) : ResourceLocaHelper.ToMushroomCost(price);
        button.ShowCost(costsMushrooms: !hasTickets);
        button.Interactable = hasTickets || model.Ressources.Mushrooms >= price;
        button.Text!.ShowAsItIs($"{LocaProvider.Localize("fight_free")} ({cost})");
        return hasTickets ? GuildTournamentCurrency.TournamentTicket : GuildTournamentCurrency.Mushroom;
    }

    /// <summary>Names those who have signed up for an area; without any the tool tip stays away.</summary>
    public static void SetMemberToolTip(ToolTip toolTip, IEnumerable<(long Area, string Name)> members, long area)
    {
        var names = members.Where(member => member.Area == area).Select(member => RichText.Escape(member.Name));
        string text = string.Join(",<br>", names.Chunk(NamesPerLine).Select(line => string.Join(", ", line)));
        toolTip.GetText = () => text;
        toolTip.Enabled = text != "";
    }

    /// <summary>How a member's last raid went; null while it is still being fought.</summary>
    public static string? TellRaid(GuildTournamentRaidCharacterResult result, long points, long gold) => result switch
    {
        GuildTournamentRaidCharacterResult.NotSignedUp => LocaProvider.Localize("gt_guild_fight_daily_no_sign_up"),
        GuildTournamentRaidCharacterResult.Won => LocaProvider.Localize("gt_guild_fight_daily_won", ResourceLocaHelper.LocalizeTournamentPoints(points),
            ResourceLocaHelper.LocalizeCoinsIconFirst(gold)),
        GuildTournamentRaidCharacterResult.Lost => LocaProvider.Localize("gt_guild_fight_daily_lost"),
        _ => null,
    };

    /// <summary>With half an empty line between them. Those that are null are left out.</summary>
    public static string Paragraphs(params IEnumerable<string?> paragraphs) => string.Join("<br><size=40%> <br></size>", paragraphs.OfType<string>());
}
