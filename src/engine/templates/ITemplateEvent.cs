namespace KestroGames.Engine;

/// <summary>An event that templates can tie to methods.</summary>
interface ITemplateEvent
{
    List<UIEvent.TemplateCall> TemplateCalls { get; }

    /// <summary>Type of the value that comes with it, or null.</summary>
    Type? ValueType { get; }
}
