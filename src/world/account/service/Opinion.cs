/*
 * Offers a survey and stores one set of answers per account. AddAction announces it among the
 * account's actions while SurveyAnswers is empty, Read builds the questions from texts in the
 * language that the path names, and Take stores the form, which ends the announcement. Read and
 * Take both pass through Open, which refuses a survey number other than ID.
 */
namespace KestroGames.PracticeWorld;

/// <summary>A small survey about the game, with every kind of question. Each account is asked once, when it has a hero who can have an opinion.</summary>
static class Opinion
{
    const string ID = "1";
    /// <summary>
    /// Counted from the present whenever the action is built, so the end moves along until the
    /// player answers.
    /// </summary>
    const int OpenFor = 30 * Balance.Day;

    /// <summary>What the account still has to do: to answer.</summary>
    public static void AddAction(Dictionary<string, object> actions, Account account)
    {
        if (account.Characters.Count > 0 && account.SurveyAnswers.Count == 0)
            actions["SV" + ID] = new { id = ID, available_till = new DateTimeOffset(Clock.Utc).ToUnixTimeSeconds() + OpenFor };
    }

    [Path("json/client/survey/*/*")]
    static object Read(AccountCall call)
    {
        _ = Open(call);
        string language = call.Piece(4);
        return new
        {
            id = ID,
            language,
            title = Text("title"),
            subtitle = Text("subtitle"),
            description = Text("text"),
            image = "survey1.png",
            questions = new[]
            {
                Question("place", AnswerFormat.Choice, "survey2.png", limit: 1),
                Question("wish", AnswerFormat.Choice, "survey3.png"),
                Question("rest", AnswerFormat.None, "survey4.png"),
                Question("grades", AnswerFormat.ChoiceGrid, columns: "grade"),
                Question("words", AnswerFormat.FreeText),
            },
        };

        string Text(string name) => TextFiles.Find(language, "opinion_" + name)!;

        object Question(string name, AnswerFormat format, string image = "", int limit = 0, string columns = "")
        {
            // The text holds title, description and then the rows, parted by bars: A|B|x|y gives
            // title A, description B and the rows 1 for x and 2 for y. Without a single bar
            // parts[1] does not exist and the call fails.
            string[] parts = Text(name).Split('|');
            return new
            {
                id = name,
                title = parts[0],
                description = parts[1],
                image,
                answerformat = format.ToString(),
                limit,
                rows = Elements(parts.Skip(2)),
                columns = Elements(columns == "" ? [] : Text(columns).Split('|')),
            };
        }

        static object[] Elements(IEnumerable<string> texts) => [.. texts.Select((text, i) => new { value = $"{i + 1}", text })];
    }

    /// <summary>An answer that comes twice, because the first thanks got lost, replaces itself.</summary>
    [Path("json/client/survey/*/send-answers")]
    static object? Take(AccountCall call)
    {
        var account = Open(call);
        // An empty form must not be stored, because AddAction takes an empty SurveyAnswers for a
        // survey not yet answered.
        call.Refuse(call.Form.Count == 0, VQAccountErrorCodes.ACTION_CODE_NOTHING_TO_DO);
        // The new answers replace the earlier ones as a whole; nothing is merged.
        account.SurveyAnswers = new(call.Form);
        return null;
    }

    static Account Open(AccountCall call)
    {
        var account = call.Me;
        call.Refuse(call.Piece(3) != ID, VQAccountErrorCodes.ACTION_CODE_NOTHING_TO_DO);
        return account;
    }
}
