/*
 * Places the effects that a theme defines for a room and keeps their objects for reuse.
 * ShowEffects compares the wanted place with the shown one and, on a change, first moves the
 * effects in use to the spares, so that Activate can take them from there through Take. An effect
 * lies in one of the two lists, not in both. If event effects are switched off in the settings,
 * the spares are destroyed as well.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Spreads a theme's snow, mist and lights over a screen. What one room no longer needs waits for the next.</summary>
public sealed class DotEffectManager : Component
{
    const double SecondsPerLightPhase = 1;

    [Bound] RectTransform effectContainerBackground = null!;
    [Bound] RectTransform effectContainerForeground = null!;

    readonly List<(DotEffectType Type, SceneObject Effect)> effectsInUse = [], spareEffects = [];
    /// <summary>
    /// Null while nothing is shown, which makes the next ShowEffects build its effects anew.
    /// </summary>
    Place? shown;

    public void ShowEffects(GameModel gm, IADungeonType dungeonType, int currentLevel, int look, DotRoomCategory roomType)
    {
        if (!gm.Settings.EventEffects)
        {
            ClearAllEffects();
            return;
        }
        bool isOutside = roomType.IsLevelIndependent();
        // Outside, level and look keep their default of 0, so a change of floor does not rebuild
        // the effects there.
        var place = isOutside ? new Place(dungeonType, roomType) : new Place(dungeonType, roomType, currentLevel, look);
        // Records compare by value, so a repeated call for the same room leaves its effects
        // running undisturbed.
        if (place == shown) return;
        ReturnAllEffectsToPool();
        var info = DotData.Current.Info;
        var definitions = isOutside ? info.EffectsOtherScreens : info.GetEffectList(dungeonType, currentLevel, look);
        // A definition can name several room categories as flags, and counts if it includes this
        // one.
        foreach (var definition in definitions.Where(definition => definition.RoomType.HasFlag(roomType))) Activate(definition);
        shown = place;
    }

    public void ReturnAllEffectsToPool()
    {
        foreach (var (_, effect) in effectsInUse) effect.Active = false;
        // Has to come before the clearing, or the objects would be lost to the pool while still in
        // the scene.
        spareEffects.AddRange(effectsInUse);
        effectsInUse.Clear();
        shown = null;
    }

    void ClearAllEffects()
    {
        ReturnAllEffectsToPool();
        foreach (var (_, effect) in spareEffects) effect.Destroy();
        spareEffects.Clear();
    }

    /// <summary>The two strings of lights take turns.</summary>
    protected override void OnUpdate()
    {
        // From second 0 to 1 the A lights are on, from 1 to 2 the B lights, then A again. The
        // phase hangs on the clock alone, so all strings keep the same beat.
        bool isPhaseA = (long)(Time.Now / SecondsPerLightPhase) % 2 == 0;
        foreach (var (type, effect) in effectsInUse)
            if (type is DotEffectType.AlternatingLightA or DotEffectType.AlternatingLightB)
                effect.Active = isPhaseA == (type == DotEffectType.AlternatingLightA);
    }

    void Activate(DotEffectDefinition definition)
    {
        var type = definition.EffectType;
        // Portrait scales positions and sizes to its content; fire keeps its measures.
        var factor = ScreenManager.IsPortrait && type != DotEffectType.Fire ? DungeonRoomScreen.PortraitContentSizeMultiplier : Vector2.One;
        foreach (var placement in definition.Positions)
        {
            // Without a spare or a template, the remaining placements of this type would fail too,
            // so the whole definition is given up.
            if (Take(type) is not { } effect) return;
            var rect = effect.Rect;
            // A spare may come from the other container, so the parent is set anew each time,
            // before the position that is relative to it.
            rect.SetParent(definition.RenderOnFront ? effectContainerForeground : effectContainerBackground, keepWorldPosition: false);
            rect.AnchoredPosition = factor * placement.Position;
            // The placement's own size wins over the definition's random one. If both are null,
            // the size is not touched.
            if ((placement.Size ?? definition.GetRandomStartSize()) is { } size) rect.SetSize(factor * size);
            rect.LocalAngles = placement.Rotation;
            rect.LocalScale = placement.Scale;
            effect.Active = true;
            effectsInUse.Add((type, effect));
        }
    }

    /// <summary>Each kind has a template of its name.</summary>
    SceneObject? Take(DotEffectType type)
    {
        int index = spareEffects.FindIndex(spare => spare.Type == type);
        // Opened inactive, so that it does not show before Activate has placed it.
        if (index < 0) return Templates.Open($"parts/Dot{type}", effectContainerBackground, active: false);
        var effect = spareEffects[index].Effect;
        spareEffects.RemoveAt(index);
        return effect;
    }

    sealed record Place(IADungeonType Theme, DotRoomCategory Category, int Level = 0, int Look = 0);
}
