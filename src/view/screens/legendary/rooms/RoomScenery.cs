namespace KestroGames.Varnquist.View.Components;

/// <summary>The pictures that the kinds of room share: the room itself, and what stands in it.</summary>
public sealed class RoomScenery : Component
{
    [Bound] SceneObject empty = null!, special = null!;

    [Bound] public Image Background { get; private set; } = null!;
    [Bound] public Image Overlay { get; private set; } = null!;
    [Bound] public Image Overlay2 { get; private set; } = null!;
    [Bound] public Image Overlay3 { get; private set; } = null!;
    [Bound] public Image WaterEffect { get; private set; } = null!;
    [Bound] public Image ClosedContainer { get; private set; } = null!;
    [Bound] public Image OpenContainer { get; private set; } = null!;
    [Bound] public Image Wheel { get; private set; } = null!;
    [Bound] public SpriteFrameAnimation Dust { get; private set; } = null!;

    Image[] Overlays => [Overlay, Overlay2, Overlay3];

    /// <summary>Leaves the bare room, with the overlays hidden and as large as the room.</summary>
    public void Clear()
    {
        foreach (var image in (Image[])[.. Overlays, WaterEffect, ClosedContainer, OpenContainer, Wheel]) image.Object.Active = false;
        Dust.Stop();
        foreach (var overlay in Overlays)
        {
            Place(overlay, new(0, 0, 1, 1));
            overlay.Rect.LocalAngles = Vector3.Zero;
            overlay.Rect.LocalScale = Vector3.One;
            overlay.Type = ImageType.Simple;
            overlay.Color = Color.White;
            overlay.KeepAspect = false;
        }
    }

    /// <param name="anchors">The lower left and the upper right corner, as shares of the room.</param>
    public static void Place(Image image, Vector4 anchors)
    {
        var rect = image.Rect;
        rect.AnchorMin = new(anchors.X, anchors.Y);
        rect.AnchorMax = new(anchors.Z, anchors.W);
        rect.OffsetMin = rect.OffsetMax = Vector2.Zero;
    }

    public static void Show(Image image, Sprite? sprite) => (image.Sprite, image.Object.Active) = (sprite, true);

    /// <summary>Replaces one picture by another at once.</summary>
    public static void Swap(Image before, Image after)
    {
        after.SetAlpha(1);
        before.Object.Active = false;
        after.Object.Active = true;
    }

    /// <summary>Shows what the run's steps put into any room. A chest may turn out empty, which nobody sees before it is open.</summary>
    public void MarkSteps(Dungeons run)
    {
        DungeonStep[] steps = [.. run.StepType.TakeWhile(step => step != DungeonStep.None)];
        empty.Active = steps is [.., DungeonStep.Empty] && !ClosedContainer.Object.Active;
        special.Active = steps.Contains(DungeonStep.Special);
    }

    /// <summary>Adds what the run's steps put into any room, and bathes everything in the floor's light.</summary>
    public void SetInterior(Dungeons run)
    {
        MarkSteps(run);
        var light = DotData.Current.Info.GetDungeonLevelColor(run.Level, run.Look);
        ClosedContainer.Color = OpenContainer.Color = Wheel.Color = light;
        bool hasOwnLight = run.FirstStep() is DungeonStep.Special_Life_Fountain or DungeonStep.Special_Lava or DungeonStep.Special_Beta
            or DungeonStep.Special_Water or DungeonStep.Special_Wheel;
        if (hasOwnLight) return;
        foreach (var overlay in Overlays) overlay.Color = light;
    }
}
