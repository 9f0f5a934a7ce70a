namespace KestroGames.PracticeWorld;

/// <summary>A place in a guild: a member's, one that is kept for somebody invited, or an open one.</summary>
sealed class Seat
{
    public const int Open = -1;

    /// <summary>Of a stranger or a hero, or <see cref="Open"/>.</summary>
    public int ID { get; set; }
    public GuildRankType Rank { get; set; }
    /// <summary>What an open place asks for; of a stranger, the last one that the guild has heard of.</summary>
    public int Level { get; set; }
    /// <summary>A stranger's levels, by <see cref="GroupSkill"/>. A hero keeps his own.</summary>
    public int[] Skills { get; set; } = [0, 0, 1];
    /// <summary>When a stranger takes the open place or follows the invitation; 0 for never.</summary>
    public long TakenAt { get; set; }
    /// <summary>When the invitation runs out.</summary>
    public long Expires { get; set; }
    /// <summary>Since when a stranger has stopped coming; 0 while he comes.</summary>
    public long AwaySince { get; set; }
    /// <summary>When the member signs up for the coming attack; 0 if he does not.</summary>
    public long AttacksFrom { get; set; }
    public long DefendsFrom { get; set; }
    public long LastPortalFight { get; set; }
    public long LastHydraFight { get; set; }
    /// <summary>Battles and raids that he has joined.</summary>
    public int Fights { get; set; }

    public bool IsMember => ID != Open && Rank != GuildRankType.Invited;
    public bool Commands => Rank is GuildRankType.Leader or GuildRankType.Officier;

    /// <summary>He brings what somebody of his level has bought.</summary>
    public static Seat For(Stranger stranger, GuildRankType rank) =>
        new() { ID = stranger.ID, Rank = rank, Level = stranger.Level, Skills = [stranger.Level / 10, stranger.Level / 12, 1 + stranger.Level / 2] };
}
