using System.Globalization;

namespace KestroGames.Engine;

/// <summary>A setting with its parameters filled in, and the file in which its references are looked up.</summary>
readonly record struct Given(Setting Written, string Value, PartUse Place)
{
    public string Name => Written.Name;
    public Spot Spot => Written.Spot;
}

/// <summary>One use of a file: what was given to it, and the names inside.</summary>
sealed class PartUse(string name, PartUse? user = null, (string Name, string Value)[]? arguments = null, IReadOnlyList<TemplateElement>? slot = null)
{
    Dictionary<string, SceneObject>? names;

    /// <summary>In one round of a repeat: the use that the repeat stands in.</summary>
    PartUse? around;

    public string Name { get; } = name;

    /// <summary>Used by others, not a screen itself.</summary>
    public bool IsPart { get; init; }

    /// <summary>The file that uses this one; null for a screen.</summary>
    public PartUse? User { get; } = user;

    /// <summary>What was written inside the using element; stands in <see cref="User"/>.</summary>
    public IReadOnlyList<TemplateElement> Slot { get; } = slot ?? [];

    /// <summary>Whether this file, or one that leads to it, is the part of that name: inside it the name means the class.</summary>
    public bool IsWithin(string part) => (IsPart && Name == part) || (User != null && User.IsWithin(part));

    public void Add(string name, SceneObject element)
    {
        (names ??= []).TryAdd(name, element);
        around?.Add(name, element);
    }

    public SceneObject? Find(string name) => names?.GetValueOrDefault(name) ?? (around ?? User)?.Find(name);

    public IEnumerable<string> Names => (names?.Keys ?? Enumerable.Empty<string>()).Concat((around ?? User)?.Names ?? []);

    /// <summary>One use for each time that an element is built: none if its "if" is empty or false, several for a "repeat", else this one.</summary>
    public PartUse[] Rounds(TemplateElement element, TemplateErrors errors)
    {
        if (Read(element, "if", errors) is "" or "false") return [];
        if (Read(element, "repeat", errors) is not { } repeat) return [this];
        var values = int.TryParse(repeat, NumberStyles.None, CultureInfo.InvariantCulture, out int count)
            ? Enumerable.Range(1, count).Select(number => number.ToString(CultureInfo.InvariantCulture))
            : repeat.Split(repeat.Contains(',') ? ',' : ' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        return [.. values.Select(value => new PartUse(Name, User, [("each", value), .. arguments ?? []], Slot) { IsPart = IsPart, around = this })];
    }

    /// <summary>What counts in this orientation, parameters filled in.</summary>
    public List<Given> Layer(TemplateElement element, TemplateErrors errors)
    {
        var layer = new List<Given>(element.Settings.Count);
        foreach (var setting in element.Settings)
            if (setting.Name is not ("if" or "repeat" or "into") && Counts(setting, element)) layer.Add(new(setting, Fill(setting, errors), this));
        return layer;
    }

    string? Read(TemplateElement element, string name, TemplateErrors errors)
    {
        foreach (var setting in element.Settings)
            if (setting.Name == name && Counts(setting, element)) return Fill(setting, errors);
        return null;
    }

    static bool Counts(Setting setting, TemplateElement element) =>
        setting.Portrait ? Templates.Portrait : !Templates.Portrait || !element.Settings.Exists(s => s.Portrait && s.Name == setting.Name);

    string Fill(Setting setting, TemplateErrors errors)
    {
        string value = setting.Value;
        for (int open = value.IndexOf('{'); open >= 0; open = value.IndexOf('{', open))
        {
            int close = value.IndexOf('}', open);
            if (close < 0) break;
            string parameter = value[(open + 1)..close];
            int index = arguments == null ? -1 : Array.FindIndex(arguments, a => a.Name == parameter);
            if (index < 0) errors.Add(setting.Spot, $"no parameter \"{parameter}\"", parameter, arguments?.Select(a => a.Name) ?? []);
            string given = index < 0 ? "" : arguments![index].Value;
            value = value[..open] + given + value[(close + 1)..];
            open += given.Length;
        }
        return value;
    }
}
