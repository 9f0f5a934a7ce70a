/*
 * Loads templates from the content package and keeps them as trees of TemplateElement. Find takes
 * a path below "screens", FindPart the bare name of an element, which it looks for under "parts/".
 * Read goes through the XML once, with a stack of the open elements to find each parent. The trees
 * are shared by all later builds, so callers must not change them.
 */
using System.Xml;

namespace KestroGames.Engine;

/// <summary>Template files as trees of elements, each read once.</summary>
static class TemplateFiles
{
    /// <summary>
    /// The first is keyed by path, as in "parts/Title", the second by element name. A null value
    /// records that nothing was found, so that ordinary component elements do not ask for a file
    /// each time.
    /// </summary>
    static readonly Dictionary<string, TemplateElement?> read = [], parts = [];

    /// <summary>The root element, or null when there is no such file or it cannot be read.</summary>
    public static TemplateElement? Find(string name, TemplateErrors errors)
    {
        if (read.TryGetValue(name, out var known)) return known;
        if (ContentSource.Current.Package($"screens/{name}.xml") is not { } bytes) return read[name] = null;
        string file = name[(name.LastIndexOf('/') + 1)..] + ".xml";
        try
        {
            return read[name] = Read(new MemoryStream(bytes), file);
        }
        catch (XmlException e)
        {
            // Broken XML is reported with the place where reading stopped, and the half-read tree
            // is dropped.
            errors.Add(new(file, e.LineNumber, e.LinePosition), e.Message);
            return null;
        }
    }

    /// <summary>Names of the parts met so far.</summary>
    public static IEnumerable<string> Parts =>
        read.Where(f => f.Value != null && f.Key.StartsWith("parts/", StringComparison.Ordinal)).Select(f => f.Key["parts/".Length..]);

    /// <summary>The file behind an element that is a part.</summary>
    public static TemplateElement? FindPart(string element, TemplateErrors errors) =>
        parts.TryGetValue(element, out var known) ? known : parts[element] = Find("parts/" + element, errors);

    static TemplateElement? Read(Stream stream, string file)
    {
        var names = new NameTable();
        var prefixes = new XmlNamespaceManager(names);
        // Declared here so that templates can write portrait:size without declaring the prefix
        // themselves.
        prefixes.AddNamespace("portrait", "portrait");
        using var reader = XmlReader.Create(stream,
            new XmlReaderSettings { NameTable = names, IgnoreComments = true, IgnoreWhitespace = true, DtdProcessing = DtdProcessing.Prohibit },
            new XmlParserContext(names, prefixes, null, XmlSpace.None));
        var lines = (IXmlLineInfo)reader;
        var open = new Stack<TemplateElement>();
        TemplateElement? root = null;
        while (reader.Read())
        {
            // Only elements that were pushed have an end tag, so pushes and pops match.
            if (reader.NodeType == XmlNodeType.EndElement) open.Pop();
            if (reader.NodeType != XmlNodeType.Element) continue;
            var element = new TemplateElement(reader.Name, Here());
            if (open.TryPeek(out var parent)) parent.Children.Add(element);
            root ??= element;
            // Must be read before the attributes: once the reader stands on one, it no longer
            // answers for the element.
            bool empty = reader.IsEmptyElement;
            while (reader.MoveToNextAttribute())
                if (reader.Prefix != "xmlns" && reader.Name != "xmlns")
                    element.Settings.Add(new(string.Intern(reader.LocalName), reader.Value, reader.Prefix == "portrait", Here()));
            // Sorted so that settings are applied in the order RectSettings needs. The place
            // breaks ties, since Sort may otherwise swap settings of equal rank.
            element.Settings.Sort((a, b) =>
                (RectSettings.Rank(a.Name), a.Spot.Line, a.Spot.Column).CompareTo((RectSettings.Rank(b.Name), b.Spot.Line, b.Spot.Column)));
            if (!empty) open.Push(element);
        }
        return root;

        // Gives the place of the node the reader stands on now, so it has to be called before
        // moving on.
        Spot Here() => new(file, lines.LineNumber, lines.LinePosition);
    }

    /// <summary>
    /// Both must go: the second holds the same trees and would bring back old parts.
    /// </summary>
    public static void Forget()
    {
        read.Clear();
        parts.Clear();
    }
}
