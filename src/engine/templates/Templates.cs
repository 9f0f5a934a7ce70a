namespace KestroGames.Engine;

/// <summary>Turns template files into objects.</summary>
public static class Templates
{
    static readonly List<string> errors = [];

    /// <summary>Everything wrong so far, each with file, line and a suggestion.</summary>
    public static IReadOnlyList<string> Errors => errors;

    /// <summary>Which values count: those marked "portrait:" replace the others.</summary>
    public static bool Portrait { get; set; }

    /// <summary>Whether a text ID exists, for the check of templates. Empty slots check nothing.</summary>
    public static Func<string, bool>? KnowsText { get; set; }

    /// <summary>The same for pictures.</summary>
    public static Func<string, bool>? KnowsPicture { get; set; }

    /// <summary>The same for sounds.</summary>
    public static Func<string, bool>? KnowsSound { get; set; }

    /// <summary>Looks through the program's classes, which the first template would wait for. On any thread, ahead of it.</summary>
    public static void Prepare() => ComponentTypes.Has(nameof(Image));

    /// <summary>Builds a template below a parent. Nothing wakes before all is bound.</summary>
    /// <param name="name">The file's name without ending; a part's begins with "parts/".</param>
    public static SceneObject? Open(string name, RectTransform parent, bool active = true)
    {
        var found = new TemplateErrors();
        var built = new TemplateBuilder(found).Build(name);
        Report(found, built == null ? $"no template \"{name}\"" : null);
        if (built == null) return null;
        if (!active) built.Active = false;
        built.Rect.SetParent(parent, keepWorldPosition: false);
        return built;
    }

    /// <summary>Reads a file as a data object instead.</summary>
    public static T? Data<T>(string name) where T : class, new()
    {
        var found = new TemplateErrors();
        T? data = null;
        if (TemplateFiles.Find(name, found) is { } root) data = (T)new MemberWriter(found).Fill(new T(), root, new PartUse(""));
        Report(found, data == null ? $"no data \"{name}\"" : null);
        return data;
    }

    /// <summary>Copies a live element: values, assets, lists of references, template-bound handlers. References into the copied
    /// tree are re-pointed; delegates, dictionaries and run-time listeners are left behind.</summary>
    public static SceneObject Instantiate(SceneObject source, RectTransform? parent = null)
    {
        var copy = ElementCopier.Copy(source);
        if (parent != null) copy.Rect.SetParent(parent, keepWorldPosition: false);
        return copy;
    }

    /// <summary>The same, answered as the component.</summary>
    public static T Instantiate<T>(T source, RectTransform? parent = null) where T : Component =>
        Instantiate(source.Object, parent).Get<T>()!;

    static void Report(TemplateErrors found, string? missing)
    {
        var texts = found.Texts.ToList();
        if (missing != null && texts.Count == 0) texts.Add(missing);
        errors.AddRange(texts);
        foreach (string text in texts) Log.Error(text);
    }

    public static void Forget()
    {
        errors.Clear();
        Portrait = false;
        KnowsText = KnowsPicture = KnowsSound = null;
    }
}
