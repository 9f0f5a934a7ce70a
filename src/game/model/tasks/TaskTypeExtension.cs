namespace KestroGames.Varnquist.Models;

public static class TaskTypeExtension
{
    public static string ToTaskLocaKeyID(this TaskType type) => FormattableString.Invariant($"task_{(int)type}");
}
