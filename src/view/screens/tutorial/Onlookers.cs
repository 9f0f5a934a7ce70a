namespace KestroGames.Varnquist.View.Components;

/// <summary>Monsters that come up from below, one after another, to look at a celebration in their middle.</summary>
public sealed class Onlookers : Component
{
    const float Way = 700;
    const double Delay = 0.5, Seconds = 0.35, Apart = 0.08;

    /// <summary>Monsters by their numbers; a prime number of them, so that the company keeps changing.</summary>
    static readonly int[] cast = [6, 62, 5, 12, 60, 9, 13, 0, 14, 2, 64, 8, 11, 15, 10, 3, 65];

    [Bound] List<Image> monsters = [];

    /// <param name="occasion">Decides who comes.</param>
    public void Gather(int occasion)
    {
        Tween.CompleteAll(Object);
        var arrival = new Sequence().SetTarget(Object);
        foreach (var (i, monster) in monsters.Index())
        {
            var place = monster.Rect.AnchoredPosition;
            monster.Picture = $"monster/{cast[(occasion * monsters.Count + i) % cast.Length]}";
            monster.FlipX = place.X < 0;
            monster.Rect.AnchoredPosition = place - new Vector2(0, Way);
            arrival.Insert(Delay + i * Apart, monster.Rect.MoveAnchoredTo(place, Seconds).SetEase(Ease.OutBack));
        }
    }

    protected override void OnDisabled() => Tween.CompleteAll(Object);
}
