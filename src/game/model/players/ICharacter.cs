/*
 * Groups the settable identity of a character; in Companion, setting Class also overwrites Name.
 */
namespace KestroGames.Varnquist.Models;

public interface ICharacter
{
    FaceData Portrait { get; set; }
    string Name { get; set; }
    int Level { get; set; }
    Gender Gender { get; set; }
    Class Class { get; set; }
    Race Race { get; set; }
}
