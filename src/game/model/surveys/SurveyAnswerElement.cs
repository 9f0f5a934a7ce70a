using System.Text.Json.Serialization;

namespace KestroGames.Varnquist.Models;

/// <summary>A row or a column of a section.</summary>
public sealed class SurveyAnswerElement
{
    [JsonPropertyName("value")] public string ID { get; set; } = "";
    [JsonPropertyName("text")] public string RawText { get; set; } = "";

    [JsonIgnore] public string Text => VQRichTextHelper.CorrectRichTextCompletely(RawText);
}
