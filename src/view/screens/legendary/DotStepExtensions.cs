namespace KestroGames.Varnquist.View.Components;

public static class DotStepExtensions
{
    public static bool IsFightStep(this DungeonStep step) => DotTools.HasMonster(step) || DotTools.HasBoss(step);

    /// <summary>None outside a room, and where the server's list is too short.</summary>
    public static DungeonStep CurrentStepType(this Dungeons dungeons) => dungeons.StepType.ElementAtOrDefault(dungeons.CurrentStep);

    public static long CurrentStepValue(this Dungeons dungeons) => dungeons.StepValue.ElementAtOrDefault(dungeons.CurrentStep);

    /// <summary>The step that tells what kind of room it is.</summary>
    public static DungeonStep FirstStep(this Dungeons dungeons) => dungeons.StepType.FirstOrDefault();

    public static long FirstStepValue(this Dungeons dungeons) => dungeons.StepValue.FirstOrDefault();
}
