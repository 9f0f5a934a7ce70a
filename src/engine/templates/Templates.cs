namespace KestroGames.Engine;

/// <summary>Turns template files into objects.</summary>
public static class Templates
{
    /// <summary>Everything wrong so far, each with file, line and a suggestion.</summary>
    public static IReadOnlyList<string> Errors => [];

    /// <summary>Which values count: those marked "portrait:" replace the others.</summary>
    public static bool Portrait { get; set; }

    /// <summary>Whether a text ID exists, for the check of templates.</summary>
    public static Func<string, bool>? KnowsText { get; set; }

    public static bool Exists(string name) => false;

    /// <summary>Builds a template below a parent. Nothing wakes before all is bound.</summary>
    /// <param name="name">Path below the folder of templates, without ending.</param>
    public static SceneObject? Open(string name, RectTransform parent, bool active = true) => null;

    /// <summary>Reads a file as a data object instead.</summary>
    public static T? Data<T>(string name) where T : class, new() => null;

    /// <summary>Copies a live element: values, assets, lists of references, template-bound handlers. References into the copied
    /// tree are re-pointed; delegates, dictionaries and run-time listeners are left behind.</summary>
    public static SceneObject Instantiate(SceneObject source, RectTransform? parent = null) => throw new NotImplementedException();

    /// <summary>The same, answered as the component.</summary>
    public static T Instantiate<T>(T source, RectTransform? parent = null) where T : Component =>
        Instantiate(source.Object, parent).Get<T>()!;

    public static void Forget() => Portrait = false;
}
