namespace KestroGames.PracticeWorld;

/// <summary>What everybody in a guild has heard.</summary>
sealed class GuildTalk
{
    const int Kept = 50;

    /// <summary>The newest first. News of the world begin with "#".</summary>
    public List<string> Lines { get; set; } = [];

    /// <summary>Lines ever said.</summary>
    public long Count { get; set; }

    public List<Saying> Coming { get; set; } = [];

    public void Add(string line)
    {
        Lines.Insert(0, line);
        if (Lines.Count > Kept) Lines.RemoveAt(Kept);
        Count++;
    }

    public void Answer(Hero me, Stranger speaker, string text) => Coming.Add(new Saying(SmallTalk.Soon(me), Saying.Write(speaker.Name, text)));

    public void Settle(long now)
    {
        foreach (var saying in Coming.Where(saying => saying.Due <= now).OrderBy(saying => saying.Due).ToArray())
        {
            Coming.Remove(saying);
            Add(saying.Line);
        }
    }
}
