/*
 * Holds the chat commands about the game itself: coat of arms, shell game bets, and facts about
 * player, server and device. Play and Facts pair each word with what it runs, and the class merges
 * them with its other tables into one dictionary when it is first used. A word's result decides
 * about the input line: true clears it, false leaves it for the player to go on with.
 */
using System.Runtime.InteropServices;

namespace KestroGames.Varnquist.View.UIActions;

partial class HandleChatInputCommand
{
    /// <summary>
    /// Looked up at each use, because the command tables are built once and must not hold on to an
    /// earlier game model.
    /// </summary>
    static OwnPlayer Own => GameModelManager.CurrentGameModel.Players.Own;
    static Server World => GameModelManager.CurrentGameModel.Server;

    /// <summary>
    /// A word may stand only once across all the tables, since ToDictionary throws on a duplicate.
    /// Mushroom amounts are clamped before the cast to int: 3000000000 becomes 2147483647 and -5
    /// becomes 0. Without bought mushrooms the bet is not tried and the line stays.
    /// </summary>
    static IEnumerable<(string, Word)> Play =>
    [
        ("coa", line => line.HandleArms()),
        ("gid", line => line.GameModel.Guilds.HasOwnGuild ? Msg($"Guild id is {line.GameModel.Guilds.OwnGuildID}.") : line.Refuse("You are not in a guild.")),
        ("gold", line => line.Bet("Gold", amount => (amount, 0))),
        .. ((string[])["mushroom", "mushrooms", "pilze"]).Select(word =>
            (word, (Word)(line => Own.MushroomsPaid >= 1 && line.Bet("Mushroom", amount => (0, (int)Math.Clamp(amount, 0, int.MaxValue)))))),
    ];

    /// <summary>
    /// Msg returns true, so these answers clear the input line. The player's name is escaped
    /// because the answer is read as markup.
    /// </summary>
    static IEnumerable<(string, Word)> Facts =>
    [
        ("pid", _ => Msg($"Player id is {Own.ID}.")),
        ("playerid", _ => Msg($"Player ID: {Own.ID} ({RichText.Escape(Own.Name)} @ {World.CurrentServerDomain})")),
        ("serverid", _ => Msg($"Server ID: {Config.GetServerID(World.CurrentServerDomain)} ({World.CurrentServerDomain})")),
        ("adid", line => Msg($"Add ID String: {line.GameModel.PlayerIDString}")),
        ("time", _ => Msg(FormattableString.Invariant($"Server time is {World.EstimatedServerDateTime:MM-dd-yyyy HH:mm:ss}."))),
        ("ver", _ => Msg(LocaProvider.Localize("version_info_full", AppInfo.FullVersion, World.Version.ToString(CultureInfo.InvariantCulture)))),
        ("regstate", _ => Msg($"SSO: {World.SSOValidated} ({World.SSOValidated:D}; {PrintTime(World.SSOValidatedDate)}), "
            + $"E-Mail Valid: {World.EmailValid} ({PrintTime(World.EmailValidDate)})")),
        ("mushroomspaid", _ => Msg($"Mushrooms bought: {Own.MushroomsPaid}")),
        ("mushroomsfree", _ => Msg($"Mushrooms gained: {Own.MushroomsGained}")),
        ("deviceinfo", _ => ShowDevice()),
    ];

    bool HandleArms()
    {
        if (!GameModel.Guilds.HasOwnGuild) return Refuse("You are not in a guild.");
        // Text has lost its quotation marks, so the arms may be typed with or without them. If
        // DesignArms returns false, Refuse reports it and keeps the line.
        if (parameter != "") return GuildHUBScreen.DesignArms(new COA(Text)) || Refuse("Only works in own guild screen.");
        Console?.SetInput($"/coa {GameModel.Guilds.Own?.COA}");
        // True would make TryHandleCommand clear the input that was just filled in.
        return false;
    }

    /// <summary>Only the shell game takes bets this way.</summary>
    bool Bet(string money, Func<long, (long Gold, int Mushrooms)> read)
    {
        // The arguments hold at least one entry, empty when nothing was typed, so index 0 exists.
        // Anything but "bet" ends here without a message, and the line is cleared.
        if (arguments[0] != "bet") return true;
        if (arguments.Length < 2) return Error($"{money} amount parameter required.");
        if (screenManager.CurrentScreenType != ScreenType.ShellGamer) return Refuse("Only works in shell game screen.");
        // "/gold bet 500" gives arguments "bet" and "500", which read turns into (500, 0). An
        // unreadable amount counts as 0.
        var (gold, mushrooms) = read(ToLongParam(arguments[1]));
        EventBus.Instance.OnSetShellGamerBet(gold, mushrooms);
        return true;
    }

    static string PrintTime(long seconds) => DateTimeOffset.FromUnixTimeSeconds(seconds).LocalDateTime.ToString("R", CultureInfo.InvariantCulture);

    static bool ShowDevice()
    {
        var size = Device.ScreenSize;
        var inches = new Vector2(DeviceInfo.DisplyWidthInches, DeviceInfo.DisplayHeightInches);
        Msg($"Device Name: {Environment.MachineName}");
        Msg($"Device Model: {RuntimeInformation.OSDescription}, {RuntimeInformation.OSArchitecture}");
        Msg("GPU: none, drawn by the processor");
        Msg($"GPU Mem.: {Device.GraphicsMemory} mb");
        // The invariant culture keeps the decimal point the same whatever language the client runs
        // in.
        Msg(FormattableString.Invariant($"Res.: {size.X:0}x{size.Y:0} pixels, {DeviceInfo.DPI:0} DPI"));
        return Msg(FormattableString.Invariant($"Diagonal: {DeviceInfo.DisplayDiagonalInches:0.0}\" ({inches.X:0.0}\"x{inches.Y:0.0}\")"));
    }
}
