/*
 * Holds the icon lists for classes, races and mounts and looks single sprites up in them. Classes
 * and races are found through dictionaries built from the lists on first use, mounts by their
 * place in the list. Every getter falls back to SpriteProvider.DefaultSprite, so callers need no
 * null check.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The signs of classes, the faces of races, and the mounts.</summary>
[LiesIn("playericonsprites", HasTwin = false)]
public sealed class PlayerIconSprites
{
    Dictionary<Class, ClassIcons>? classSprites;
    Dictionary<Race, FolkIcons>? folkSprites;

    public List<ClassIcons> ClassIcons { get; set; } = [];
    public List<FolkIcons> FolkIcons { get; set; } = [];
    public List<Sprite> GoodMountSprites { get; set; } = [];
    public List<Sprite> EvilMountSprites { get; set; } = [];

    /// <summary>
    /// Built once, so entries added to ClassIcons after the first read are not seen. Two entries
    /// for the same class make ToDictionary throw.
    /// </summary>
    public IReadOnlyDictionary<Class, ClassIcons> ClassSprites => classSprites ??= ClassIcons.ToDictionary(icons => icons.CharacterClass);
    public IReadOnlyDictionary<Race, FolkIcons> FolkSprites => folkSprites ??= FolkIcons.ToDictionary(icons => icons.Folk);

    /// <summary>
    /// The default covers both a class without an entry and an entry whose picture in this size is
    /// null.
    /// </summary>
    public Sprite GetClassIconSprite(Class _class, bool large) =>
        (large ? IconsOf(_class)?.ClassIconLarge : IconsOf(_class)?.ClassIcon) ?? SpriteProvider.DefaultSprite;

    public Sprite GetClassFaceSprite(Class _class) => IconsOf(_class)?.ClassFace ?? SpriteProvider.DefaultSprite;

    public Sprite GetFolkSprite(Race race, Gender gender)
    {
        // Null for a race without an entry; the switch then yields null for either gender and the
        // default sprite is used.
        var icons = FolkSprites.GetValueOrDefault(race);
        return gender switch
        {
            Gender.Male => icons?.Male,
            Gender.Female => icons?.Female,
            _ => null,
        } ?? SpriteProvider.DefaultSprite;
    }

    /// <param name="index">The mount's number less one.</param>
    public Sprite GetMountSprite(Attitude attitude, int index) =>
        (attitude == Attitude.Good ? GoodMountSprites : EvilMountSprites).ElementAtOrDefault(index) ?? SpriteProvider.DefaultSprite;

    /// <summary>Companions look like the class that they fight as.</summary>
    ClassIcons? IconsOf(Class _class) => ClassSprites.GetValueOrDefault(_class.ForceRealClass());
}
