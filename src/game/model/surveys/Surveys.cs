/*
 * Keeps the open surveys, the loaded survey and its answers. The answers lie in three dictionaries
 * keyed by section id: a typed text, a set of chosen elements, or one column for each row. The
 * methods that add, remove and check answers work on one dictionary each, and the caller must pick
 * the one that fits the section, as the answer format is not checked here. SetStructure decides
 * whether the answers outlive the loading of a survey.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The surveys of the account that is signed in, and the answers given so far.</summary>
public sealed class Surveys(GameModel root) : AModel<GameModel>(root)
{
    public List<OpenSurveyInfo> OpenSurveys { get; } = [];
    public SurveyStructure? Structure { get; set; }
    public string? CurrentStructureSurveyID { get; set; }

    /// <summary>Typed answers by section.</summary>
    public Dictionary<string, string> StringAnswers { get; } = [];

    /// <summary>The chosen elements by section.</summary>
    public Dictionary<string, HashSet<string>> MultiStringAnswers { get; } = [];

    /// <summary>The chosen column of each row, by section.</summary>
    public Dictionary<string, Dictionary<string, string>> MultiKeyValuePairAnswers { get; } = [];

    /// <summary>
    /// A new list at each read, but over the live dictionaries and not over copies. The untyped
    /// IDictionary lets three different value types stand in one list.
    /// </summary>
    public IReadOnlyList<System.Collections.IDictionary> Answers => [MultiKeyValuePairAnswers, MultiStringAnswers, StringAnswers];

    public bool HasOpenSurvey => OpenSurveys.Count > 0;

    /// <summary>Whether an account is signed in and has a survey to answer.</summary>
    public static bool IsOpenSurveyAvailable() => SsoManager.CurrentVQAccount is { IsLoggedIn: true, Surveys.HasOpenSurvey: true };

    public void AddStringValue(string sectionId, string valueToAdd) => StringAnswers[sectionId] = valueToAdd;
    public void RemoveStringValue(string sectionId) => StringAnswers.Remove(sectionId);
    /// <summary>
    /// An empty text counts as no answer, even though its key is still in StringAnswers.
    /// </summary>
    public bool HasAnyAnswerForStringSection(string sectionId) => StringAnswers.GetValueOrDefault(sectionId) is { Length: > 0 };

    public void AddMultiStringValue(string sectionId, string valueToAdd)
    {
        // The set is made with the first choice of a section. Choosing the same value again
        // changes nothing, since a set holds it once.
        if (!MultiStringAnswers.TryGetValue(sectionId, out var values)) MultiStringAnswers.Add(sectionId, values = []);
        values.Add(valueToAdd);
    }

    public void RemoveMultiStringValue(string sectionId, string valueToRemove) => MultiStringAnswers.GetValueOrDefault(sectionId)?.Remove(valueToRemove);
    /// <summary>
    /// Taking back the last choice leaves an empty set behind, so the count is asked and not just
    /// the key.
    /// </summary>
    public bool HasAnyAnswerForMultiStringSection(string sectionId) => MultiStringAnswers.GetValueOrDefault(sectionId) is { Count: > 0 };
    public bool HasMultiStringAnswer(string sectionId, string value) => MultiStringAnswers.GetValueOrDefault(sectionId)?.Contains(value) == true;
    public void ClearMultiStringAnswer(string sectionId) => MultiStringAnswers.GetValueOrDefault(sectionId)?.Clear();

    public void AddMultiKeyValuePairAnswer(string sectionId, string key, string value)
    {
        if (!MultiKeyValuePairAnswers.TryGetValue(sectionId, out var rows)) MultiKeyValuePairAnswers.Add(sectionId, rows = []);
        // A row holds a single column: a second choice in the same row replaces the first.
        rows[key] = value;
    }

    /// <summary>Takes a row's answer back, if it is this one.</summary>
    public void RemoveMultiKeyValuePairAnswer(string sectionId, string key, string value)
    {
        // The stored column is compared first, so a late removal can't wipe a newer choice: with
        // row r1 set to c2, removing c1 leaves c2 in place.
        if (HasMultiKeyValuePairAnswer(sectionId, key, value)) MultiKeyValuePairAnswers[sectionId].Remove(key);
    }

    public bool HasMultiKeyValuePairAnswer(string sectionId, string key, string value) =>
        MultiKeyValuePairAnswers.TryGetValue(sectionId, out var rows) && rows.TryGetValue(key, out string? stored) && stored == value;

    /// <summary>
    /// Each row needs an entry: with rows a, b and c, answers for a and b alone give false. A
    /// section without answers gives false even when there are no rows to check.
    /// </summary>
    public bool HasAnswerForEachMultiKeyValuePairSection(string sectionId, IEnumerable<SurveyAnswerElement> subElements) =>
        MultiKeyValuePairAnswers.GetValueOrDefault(sectionId) is { Count: > 0 } rows && subElements.All(e => rows.ContainsKey(e.ID));

    public bool HasAnyAnswers => Answers.Any(a => a.Count > 0);

    public void ClearAnswers()
    {
        MultiKeyValuePairAnswers.Clear();
        MultiStringAnswers.Clear();
        StringAnswers.Clear();
    }

    /// <summary>Takes a loaded survey. Answers stay only for the survey that they were given to.</summary>
    public void SetStructure(SurveyStructure structure, string surveyID)
    {
        // Must be worked out before the assignments below overwrite what it compares. Both ids
        // have to match, so loading the same survey again keeps its answers.
        bool isSame = structure.StructureId == Structure?.StructureId && surveyID == CurrentStructureSurveyID;
        Structure = structure;
        if (!isSame) ClearAnswers();
        CurrentStructureSurveyID = surveyID;
        // Called last, when the structure, its id and the answers already agree with each other.
        Changed();
    }

    public override void ResetModel()
    {
        OpenSurveys.Clear();
        Structure = null;
        CurrentStructureSurveyID = null;
        ClearAnswers();
    }
}
