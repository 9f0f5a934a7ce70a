/*
 * Holds one section as the survey's JSON gives it, under the names in the JsonPropertyName
 * attributes. The raw texts stay as they came; Title, Description and UsageAppend correct them
 * anew at each read, so a changed raw text shows at once. The members marked JsonIgnore are
 * derived and stay out of the JSON.
 */
using System.Text.Json.Serialization;

namespace KestroGames.Varnquist.Models;

/// <summary>One page of a survey: a question, or only something to read.</summary>
public sealed class SurveySection
{
    [JsonPropertyName("id")] public string ID { get; set; } = "";
    [JsonPropertyName("title")] public string RawTitle { get; set; } = "";
    [JsonPropertyName("description")] public string RawDescription { get; set; } = "";
    [JsonPropertyName("usage")] public string RawUsageAppend { get; set; } = "";
    [JsonPropertyName("image")] public string ImageCdnPath { get; set; } = "";
    [JsonPropertyName("answerformat")] public AnswerFormat AnswerFormat { get; set; }
    [JsonPropertyName("rows")] public SurveyAnswerElement[] Rows { get; set; } = [];
    [JsonPropertyName("columns")] public SurveyAnswerElement[] Columns { get; set; } = [];

    /// <summary>How many rows may be chosen.</summary>
    [JsonPropertyName("limit")] public int Limit { get; set; }

    [JsonIgnore] public string Title => VQRichTextHelper.CorrectRichTextCompletely(RawTitle);
    [JsonIgnore] public string Description => VQRichTextHelper.CorrectRichTextCompletely(RawDescription);
    [JsonIgnore] public string UsageAppend => VQRichTextHelper.CorrectRichTextCompletely(RawUsageAppend);
    [JsonIgnore] public int RowAmount => Rows.Length;
    [JsonIgnore] public int ColumnAmount => Columns.Length;
    /// <summary>
    /// None is also the value when the JSON has no answerformat, so such a section counts as
    /// reading only.
    /// </summary>
    [JsonIgnore] public bool IsQuestion => AnswerFormat != AnswerFormat.None;
}
