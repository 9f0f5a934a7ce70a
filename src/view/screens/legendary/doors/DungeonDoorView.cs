namespace KestroGames.Varnquist.View.Components;

/// <summary>One of the two doors, with its trap and what is written on it.</summary>
public sealed class DungeonDoorView : Component
{
    /// <summary>The side of the square that doors and traps are drawn for.</summary>
    const float ReferenceSize = 2048;

    const float DisarmSeconds = 0.25f;

    [Bound] Image doorImage = null!, trapImage = null!, doorRessourceImage = null!;
    [Bound] KestroText priceText = null!, numeralText = null!;

    public bool IsLeft { get; set; }
    public DungeonStep Step { get; private set; }
    public DungeonTrap Trap { get; private set; }

    /// <summary>What the statistics call it.</summary>
    public string EventName => (Trap > DungeonTrap.None ? "trapped" : "") + Step.ToString().ToLowerInvariant();

    public bool Shows(Dungeons run) => (Step, Trap) == OfRun(run);

    public void Show(Dungeons run, Color tint)
    {
        (Step, Trap) = OfRun(run);
        var door = Step == DungeonStep.Special
            ? ContentManager.GetContent<DotDoorSpritesSpecial>()?.DoorSpecial
            : ContentManager.GetContent<DotDoorSprites>()?.GetDoorSprite(Step, IsLeft);
        Place(doorImage, door, tint, DotDoorSprites.HasRightSprite(Step));
        Place(trapImage, ContentManager.GetContent<DotDoorTraps>()?.GetTrapSprite(Trap, IsLeft), tint, Trap == DungeonTrap.Beartrap);

        priceText.Object.Active = doorRessourceImage.Object.Active = HungryDoors.IsHungry(Step);
        doorRessourceImage.Sprite = DotHungryDoorHelper.GetRessourceSprite(Step);
        doorRessourceImage.Color = Color.White;
        DotHungryDoorHelper.SetRessourceAmount(Step, priceText);
        if (Step is >= DungeonStep.ChallengeDoor1 and <= DungeonStep.ChallengeDoor5) DotTools.SetChallengeDoorStepCount(Step, numeralText);
        else numeralText.Object.Active = false;
    }

    /// <summary>Fades the door away, with all that is written on it.</summary>
    public Routine Open(float seconds)
    {
        Run(DotAnimations.FadeOut(doorImage, seconds));
        Run(DotAnimations.FadeOut(doorRessourceImage, seconds));
        Run(DotAnimations.FadeOut(numeralText, seconds));
        return Run(DotAnimations.FadeOut(priceText, seconds));
    }

    public Routine Disarm()
    {
        SoundPlayer.LoadAndPlay("sounds/dot/misc/trap_disarm", singleInstance: true);
        return Run(DotAnimations.FadeOut(trapImage, DisarmSeconds));
    }

    (DungeonStep, DungeonTrap) OfRun(Dungeons run) => (run.StepType.ElementAtOrDefault(IsLeft ? 0 : 1), run.DoorTrap.ElementAtOrDefault(IsLeft ? 0 : 1));

    /// <summary>A picture finds the left doorway by its pivot, and the right one when it is mirrored.</summary>
    void Place(Image image, Sprite? sprite, Color tint, bool hasRightSprite)
    {
        image.Object.Active = sprite != null;
        image.AdjustToFitRect(sprite, ReferenceSize, ReferenceSize, autoScale: true, customScale: 1);
        image.Color = tint;
        image.Rect.LocalScale = new(IsLeft || hasRightSprite ? 1 : -1, 1, 1);
    }
}
