namespace KestroGames.Varnquist.View.Components;

/// <summary>The words on the flag of a language.</summary>
public sealed class LanguageTile : Component
{
    [Bound] LocaText nativeName = null!;
    [Bound] SceneObject untranslatedNote = null!;

    public void Show(string code, bool isTranslated)
    {
        nativeName.TextID = "language_name_" + code;
        untranslatedNote.Active = !isTranslated;
    }
}
