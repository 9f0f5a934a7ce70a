using System.Text.Json.Serialization;

namespace KestroGames.PracticeWorld;

/// <summary>
/// What is stored of one side of a character, and how it takes part in what happens to the character. A feature adds its class and a
/// property of <see cref="Hero"/>, by which it is found. Members with a setter are stored; a new one starts at its default in old files.
/// </summary>
abstract class Part
{
    /// <summary>Whose part it is.</summary>
    [JsonIgnore] public Hero Me { get; set; } = null!;

    /// <summary>Brings it up to date, before each command. Nothing else makes time pass.</summary>
    public virtual void Settle(long now) { }

    /// <summary>At the first command of a day, which changes at midnight UTC.</summary>
    public virtual void NewDay() { }

    /// <summary>Draws the consequences of the stored state, before and after each command: what a level opens, what has been achieved.</summary>
    public virtual void Review() { }

    /// <summary>Makes its offers anew, after a developer's word has changed the level or the special days.</summary>
    public virtual void Renew() { }

    /// <summary>Learns of everything that the character has done.</summary>
    public virtual void Hear(Deed deed) { }

    /// <summary>Adds what a won quest or expedition finds for this feature.</summary>
    public virtual void Search(Finds finds) { }

    /// <summary>What an expedition through these places promises for this feature.</summary>
    public virtual ExpeditionMarkerType MarkExpedition(IReadOnlyList<int> places) => ExpeditionMarkerType.None;

    /// <summary>Learns of every unlock that the player has taken note of, and opens what is its own.</summary>
    public virtual void Open(Unlock unlock) { }

    /// <summary>Takes a reward of a kind that it keeps; false for any other.</summary>
    public virtual bool Receive(Reward reward) => false;

    /// <summary>Writes this part's share of the character's save.</summary>
    public virtual void Write(playersaveDataType save) { }
}
