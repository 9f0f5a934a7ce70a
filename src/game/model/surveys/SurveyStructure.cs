/*
 * Holds a survey read from JSON and numbers its questions. Parse builds it through ServerJson, and
 * the raw texts are corrected whenever the matching property is read. The numbering rests on the
 * order of Sections and passes over those that are only read. With the sections text, question,
 * text, question, section index 3 gives question 2, while index 2 gives 1, the number of the
 * question before it.
 */
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace KestroGames.Varnquist.Models;

/// <summary>A survey in one language.</summary>
public sealed class SurveyStructure
{
    public const int FreeTextCharacterLimit = 1000;

    [JsonPropertyName("id")] public string StructureId { get; set; } = "";
    [JsonPropertyName("language")] public string Language { get; set; } = "";
    [JsonPropertyName("title")] public string RawTitle { get; set; } = "";
    [JsonPropertyName("subtitle")] public string RawSubtitle { get; set; } = "";
    [JsonPropertyName("description")] public string RawDescription { get; set; } = "";
    [JsonPropertyName("image")] public string ImageCdnPath { get; set; } = "";
    [JsonPropertyName("questions")] public SurveySection[] Sections { get; set; } = [];

    [JsonIgnore] public string Title => VQRichTextHelper.CorrectRichTextCompletely(RawTitle);
    [JsonIgnore] public string Subtitle => VQRichTextHelper.CorrectRichTextCompletely(RawSubtitle);
    [JsonIgnore] public string Description => VQRichTextHelper.CorrectRichTextCompletely(RawDescription);
    /// <summary>
    /// Counted anew at each read; less than Sections.Length when the survey has pages without a
    /// question.
    /// </summary>
    [JsonIgnore] public int QuestionAmount => Sections.Count(s => s.IsQuestion);

    /// <summary>Reads the account service's survey; null for anything else.</summary>
    public static SurveyStructure? Parse(JsonNode? data) => ServerJson.Read<SurveyStructure>(data);

    /// <summary>The number of a question, counted from 1, by the place of its section.</summary>
    public int GetQuestionIndexFromSectionIndex(int sectionIndex) => Sections.Take(sectionIndex + 1).Count(s => s.IsQuestion);
}
