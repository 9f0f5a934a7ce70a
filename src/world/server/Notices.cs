namespace KestroGames.PracticeWorld;

/// <summary>A reply that acts at each arrival, and so must arrive once.</summary>
/// <param name="Value">Made by <see cref="Wire"/>.</param>
/// <param name="Before">The sheet that it travels before, and that is sent along; empty for a notice that follows the sheets.</param>
sealed record Notice(long ID, string Name, string Value, string Before);

/// <summary>The queue of one-time replies. Each travels with the next answer that is no refusal, and is kept until that answer has arrived.</summary>
sealed class Notices : Part
{
    /// <summary>The oldest first.</summary>
    public List<Notice> Waiting { get; set; } = [];

    public long LastID { get; set; }

    /// <summary>Several of one name leave one after the other, because a name counts once in an answer.</summary>
    public void Add(string name, string value, string before = "") => Waiting.Add(new Notice(++LastID, name, value, before));
}

partial class Hero
{
    public Notices Notices => Part<Notices>();
}
