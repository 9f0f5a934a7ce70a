using System.Text.Json.Serialization;
using static System.Text.Json.Serialization.JsonIgnoreCondition;

namespace KestroGames.PracticeWorld;

/// <summary>A place in a guild: a member's, one that is kept for somebody invited, or an open one.</summary>
/// <remarks>Hundreds are compared with the store at each command, so what is mostly 0 is left out there.</remarks>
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
    [JsonIgnore(Condition = WhenWritingDefault)] public long TakenAt { get; set; }
    /// <summary>When the invitation runs out.</summary>
    [JsonIgnore(Condition = WhenWritingDefault)] public long Expires { get; set; }
    /// <summary>Since when a stranger has stopped coming; 0 while he comes.</summary>
    [JsonIgnore(Condition = WhenWritingDefault)] public long AwaySince { get; set; }
    /// <summary>When the member signs up for the coming attack; 0 if he does not.</summary>
    [JsonIgnore(Condition = WhenWritingDefault)] public long AttacksFrom { get; set; }
    [JsonIgnore(Condition = WhenWritingDefault)] public long DefendsFrom { get; set; }
    [JsonIgnore(Condition = WhenWritingDefault)] public long LastPortalFight { get; set; }
    [JsonIgnore(Condition = WhenWritingDefault)] public long LastHydraFight { get; set; }
    /// <summary>Battles and raids that he has joined.</summary>
    [JsonIgnore(Condition = WhenWritingDefault)] public int Fights { get; set; }

    public bool IsMember => ID != Open && Rank != GuildRankType.Invited;
    public bool Commands => Rank is GuildRankType.Leader or GuildRankType.Officier;

    /// <summary>He brings what somebody of his level has bought.</summary>
    public static Seat For(Stranger stranger, GuildRankType rank) =>
        new() { ID = stranger.ID, Rank = rank, Level = stranger.Level, Skills = [stranger.Level / 10, stranger.Level / 12, 1 + stranger.Level / 2] };
}
