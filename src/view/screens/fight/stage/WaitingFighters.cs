/*
 * Fills the places behind one side with the fighters of its later fights. Show walks on from the
 * current fight, gathers those who differ from the present fighter and from each other, and hands
 * them to the places in order; places left over are hidden.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Those of one side whose turn comes later. They stand behind, in the shade.</summary>
public sealed class WaitingFighters : Component
{
    const float MonsterSize = 0.9f;

    static readonly Color shade = new(0.62f, 0.58f, 0.74f);

    [Bound] List<Image> places = [];

    public bool IsLeft { get; set; }

    public void Show(Battle battle, int currentFight, long ownID)
    {
        var now = Of(battle.GetFight(currentFight));
        var next = new List<Combatant>();
        // Stops at full places or when the fights run out. A fighter of fights 2, 3 and 4 takes
        // one place, and none while fight 2 is the current one.
        for (int i = currentFight + 1; next.Count < places.Count && battle.TryGetFight(i, out var fight); i++)
            if (Of(fight) is { } fighter && !IsSame(fighter, now) && !next.Exists(other => IsSame(fighter, other))) next.Add(fighter);
        for (int i = 0; i < places.Count; i++)
        {
            places[i].Object.Active = i < next.Count;
            if (i < next.Count) Show(places[i], next[i], ownID);
        }
    }

    Combatant? Of(Fight? fight) => IsLeft ? fight?.LeftCombatant : fight?.RightCombatant;

    static bool IsSame(Combatant one, Combatant? other) => one.ID == other?.ID && one.Class == other.Class && one.Portrait.Mouth == other.Portrait.Mouth;

    void Show(Image image, Combatant fighter, long ownID)
    {
        image.Color = shade;
        // A negative mouth marks a monster and holds its picture's number: -12 loads picture 12.
        if (fighter.Portrait.Mouth < 0)
        {
            image.FlipX = IsLeft;
            image.Rect.Pivot = new(0.5f, 0);
            image.Rect.SetSize(new Vector2(900) * MonsterSize);
            MonsterSprites.Load(image, -fighter.Portrait.Mouth);
            return;
        }
        // Undoes the flip of a monster shown here before.
        image.FlipX = false;
        image.Sprite = Sprite.Named($"{FightWardrobe.FilmOf(fighter, IsLeft, fighter.ID == ownID)}stand");
        image.AdjustSizeAndPivotToMatchSprite(1);
    }
}
