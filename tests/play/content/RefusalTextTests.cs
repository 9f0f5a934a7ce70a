using System.Text.RegularExpressions;
using KestroGames.PracticeWorld;
using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

public partial class RefusalTextTests : Fresh
{
    const string UnknownTitle = "raid_name_049";

    /// <summary>Refusals are plain words in small letters; nothing else in the world is.</summary>
    [GeneratedRegex("^[a-z]+( [a-z]+)+$")]
    private static partial Regex Refusal { get; }

    /// <summary>Said to the client alone, or to nobody.</summary>
    static readonly HashSet<string> silent = ["cryptoid not found", "sessionid invalid", "no connection", "the connection was closed"];

    /// <summary>Of the dealer's checkout and of the films, whose screens never quote them, and of a call that no client makes.</summary>
    static readonly HashSet<string> unquoted = ["not on offer", "too dear", "unknown product", "invalid receipt", Partners.NoMoreFilms, "unknown call"];

    [Fact]
    public void Every_refusal_of_the_world_is_put_into_words()
    {
        LocaProvider.AddLocalization(Localization.FromBytes("en", KestroGames.Content.TextFiles.Pack("en")));
        LocaProvider.SetLanguage("en");
        string[] refusals = Literals.Of(typeof(World).Assembly).Where(text => Refusal.IsMatch(text) && !silent.Contains(text)).Except(unquoted).ToArray();
        var silentOnes = refusals.Where(text =>
        {
            if (LocaProvider.HasLoca("voucher_error_" + text.Replace(' ', '_'))) return false;
            var answer = Response.CreateErrorResponse(text, "");
            string message = ErrorLocaHelper.GetErrorMessage(answer, out bool isText);
            return ErrorLocaHelper.GetErrorTitle(answer) == UnknownTitle || (isText && !LocaProvider.HasLoca(message)) || message == text;
        });
        Assert.Empty(silentOnes);
        Assert.InRange(refusals.Length, 25, 500);
    }
}
