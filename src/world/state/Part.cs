using System.Text.Json.Serialization;

namespace KestroGames.PracticeWorld;

/// <summary>
/// What is stored of one side of a character. A new member starts at its default in old files. Found by reflection: a feature adds its
/// class and a property of <see cref="Hero"/>.
/// </summary>
abstract class Part
{
    /// <summary>Whose part it is.</summary>
    [JsonIgnore] public Hero Me { get; set; } = null!;

    /// <summary>Brings it up to date, before each command. Nothing else makes time pass.</summary>
    public virtual void Settle(long now) { }

    /// <summary>At the first command of a day, which changes at midnight UTC.</summary>
    public virtual void NewDay() { }

    /// <summary>Writes this part's share of the character's save.</summary>
    public virtual void Write(playersaveDataType save) { }
}
