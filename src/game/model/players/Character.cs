/*
 * Keeps the name, level, looks, race and class of a character. The main attribute is looked up by
 * class at each read, so it follows a change of Class.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Who a character is.</summary>
public sealed class Character : ICharacter
{
    public FaceData Portrait { get; set; } = new();
    public string Name { get; set; } = "";
    public int Level { get; set; }
    public Gender Gender { get; set; }
    public Class Class { get; set; }
    public Race Race { get; set; }

    public AttributeType MainAttribute => GetMainAttribute(Class);

    public static AttributeType GetMainAttribute(Class characterClass) => ClassValues.Get(characterClass)?.MainAttribute ?? AttributeType.None;
}
