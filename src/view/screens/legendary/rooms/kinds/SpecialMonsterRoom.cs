/*
 * Takes its fight and flight from MonsterRoom but sends SpecialUse and SpecialIgnore, and lays an
 * extra overlay over the scene for two types.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>A special room whose attraction is a monster. Two of them bring their own props.</summary>
public sealed class SpecialMonsterRoom(DungeonRoomScreen screen) : MonsterRoom(screen)
{
    static readonly Vector4 wallow = new(0.2876667f, 0.181381f, 0.6063333f, 0.3796667f);

    /// <summary>
    /// HasProps also guards the use of SpecialSprites in SetBackground, so loading and use must
    /// keep to the same test.
    /// </summary>
    public override IEnumerable<ContentIdentifier> Content => HasProps ? base.Content.Append(SpecialIdentifier) : base.Content;

    bool HasProps => Type is DungeonStep.Special_Beta or DungeonStep.Special_Pigs;

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        base.SetBackground(roomSprites);
        if (Type == DungeonStep.Special_Pigs) RoomScenery.Place(Scenery.Overlay, wallow);
        if (HasProps) RoomScenery.Show(Scenery.Overlay, SpecialSprites.Overlay);
    }

    /// <summary>
    /// Goes straight to Attack, so unlike the base's version it tracks no event.
    /// </summary>
    public override void OnInteract() => Attack(DungeonInteractionType.SpecialUse);

    protected override void RunAway() => Flee(DungeonInteractionType.SpecialIgnore);
}
