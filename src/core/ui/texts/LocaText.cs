namespace KestroGames.Core.UI;

/// <summary>Shows texts of the language files. Screens and panels localize theirs again when the language changes.</summary>
public class LocaText : KestroText
{
    const char Divider = ',';

    string textID = "";

    /// <summary>One ID, or several divided by commas.</summary>
    [Names(NameKind.Text)]
    public string TextID
    {
        get => textID;
        set
        {
            textID = value ?? "";
            if (textID == "") Text = "";
            else Localize();
        }
    }

    /// <summary>Stands between the texts of several IDs.</summary>
    public string Separator { get; set; } = " ";
    public bool NoBreaks { get; set; }
    public bool OnlyFirstPart { get; set; }
    public bool UseDarkColors { get; set; }

    /// <summary>One list of values for each ID.</summary>
    public IReadOnlyList<string[]>? Values { get; set; }
    public IReadOnlyList<IndexSelection>? Selections { get; set; }

    /// <summary>The text's own; they replace the flags.</summary>
    public LocaSettings? Settings { get; set; }

    public Func<string, string>? PreProcess
    {
        get => Settings?.PreProcess;
        set => (Settings ??= new()).PreProcess = value;
    }

    public Func<string, string>? PostProcess
    {
        get => Settings?.PostProcess;
        set => (Settings ??= new()).PostProcess = value;
    }

    /// <summary>After a change of the language. Also finds what was made since the last one, and what is hidden.</summary>
    public static void LocalizeBelow(SceneObject parent)
    {
        foreach (var text in parent.GetAllBelow<LocaText>(inactiveToo: true).ToArray())
        {
            text.Localize();
            text.MarkDirty();
        }
    }

    /// <summary>Shows a ready text, which no text ID replaces later.</summary>
    public void ShowAsItIs(string text)
    {
        TextID = "";
        Text = text;
    }

    public void SetTextIDs(params IEnumerable<string> textIDs) => TextID = string.Join(Divider, textIDs);

    public void Localize()
    {
        if (textID == "") return;
        Text = textID.Contains(Divider)
            ? LocaProvider.Localize(textID.Split(Divider), LookupSettings, Separator, Selections?.ToArray(), Values?.ToArray())
            : Values is [var values]
                ? LocaProvider.Localize(textID, LookupSettings, Selections is [var first, ..] ? first : IndexSelection.All, values)
                : LocaProvider.Localize(textID, LookupSettings);
    }

    public void SetValues(params string[] values)
    {
        Values = [values];
        Localize();
    }

    public void SetValues(IReadOnlyList<string[]> values)
    {
        Values = values;
        Localize();
    }

    public void SetValue(int index, string value)
    {
        if (Values is not [var values, ..] || index < 0 || index >= values.Length) return;
        values[index] = value;
        Localize();
    }

    public void RemoveValues() => Values = null;
    public void RemoveIndexSelection() => Selections = null;
    public void SetIndexSelection(params int[] selectedValueIndices) => Selections = [new IndexSelection(selectedValueIndices)];

    protected override void OnWake()
    {
        base.OnWake();
        Localize();
    }

    /// <summary>Most texts share a preset, so whatever differs between them is written before each lookup.</summary>
    LocaSettings LookupSettings
    {
        get
        {
            var settings = Settings ?? (NoBreaks ? LocaSettings.NoBreaks : OnlyFirstPart ? LocaSettings.FirstPart : LocaSettings.None);
            settings.DarkColors = UseDarkColors;
            return settings;
        }
    }
}
