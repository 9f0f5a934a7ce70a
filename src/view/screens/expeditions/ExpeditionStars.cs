/*
 * Builds the two star animations of an expedition's result as sequences that the caller plays or
 * joins to others. Land comes first: it sets how many stars are earned, shows those and lets them
 * strike the gray places. FlyInto relies on that count and sends the same stars on into a reward,
 * whose amount rises with each hit. Both lists must match in length and order, since a yellow star
 * finds its place by index.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The three places for stars, and the earned ones that fly onto them.</summary>
public sealed class ExpeditionStars : Component
{
    /// <summary>
    /// Seconds. Beat is the distance between two stars and the length of most single moves, so
    /// changing it shifts both animations as a whole.
    /// </summary>
    const double Beat = 0.2, Flight = 0.35;

    static readonly Vector2[] starStartPositions = [new(-156.1f, -194.44f), new(0, -277.5f), new(156.1f, -194.44f)];
    /// <summary>
    /// How far a star draws back from its place before it flies off. Home starts from the same
    /// offset, so the two moves join without a jump.
    /// </summary>
    static readonly Vector2 runUp = new(50, 50);

    [Bound] List<Image> starsGray = [];
    [Bound] List<Image> starsYellow = [];

    /// <summary>
    /// Set by Land and read by FlyInto; while it is 0, FlyInto returns an empty sequence and never
    /// reaches its division.
    /// </summary>
    int earned;

    static ExpeditionsResultSprites? Sprites => ContentManager.GetContent<ExpeditionsResultSprites>();

    /// <summary>One after the other they come from the front and strike their places.</summary>
    public Sequence Land(int stars)
    {
        // Capped at the stars that exist, so a larger number cannot run past the lists.
        earned = Math.Min(stars, starsYellow.Count);
        var sequence = new Sequence();
        foreach (var (index, star) in starsYellow.Index())
        {
            starsGray[index].Sprite = Sprites?.StarInactive;
            star.Object.Active = index < earned;
            if (index >= earned) continue;
            // The first star fades in at 0.2, moves from 0.3 and strikes at 0.5; the second
            // follows one Beat later, at 0.4, 0.5 and 0.7.
            double start = (index + 1) * Beat;
            double move = start + Beat / 2;
            double hit = move + Beat;
            sequence.Insert(start, star.AlphaTo(1, Beat).From(0))
                .Insert(move, star.Rect.ScaleTo(1, Beat).From(new(2)).SetEase(Ease.InQuart))
                .Insert(move, star.Rect.MoveAnchoredTo(starsGray[index].Rect.AnchoredPosition, Beat).From(starStartPositions[index]).SetEase(Ease.InQuart))
                .Insert(move, star.Rect.TurnTo(Vector3.Zero, Beat).From(new(0, 0, -50)).SetEase(Ease.InSine))
                .Call(hit, () => ExpeditionsSounds.PlayExpeditionsEndResultSound(1))
                .Insert(hit, star.Rect.PunchScale(new(1.2f), 0.5, vibrato: 8));
        }
        return sequence;
    }

    /// <summary>Each leaves its likeness behind and flies into a reward, which counts up by its share of the bonus.</summary>
    public Sequence FlyInto(RewardEntry target, long amount, long bonus)
    {
        var sequence = new Sequence();
        for (int index = 0; index < earned; index++)
        {
            var star = starsYellow[index].Rect;
            var place = starsGray[index];
            double start = index * Beat;
            double hit = start + Beat + Flight;
            // Whole division drops a remainder, which the last star adds. An amount of 100 with a
            // bonus of 10 and three stars counts 100 to 103, 103 to 106 and 106 to 110.
            long before = amount + bonus / earned * index;
            long after = index == earned - 1 ? amount + bonus : before + bonus / earned;
            sequence.Call(start, () => Leave(place))
                .Insert(start, star.MoveAnchoredTo(place.Rect.AnchoredPosition + runUp, Beat).SetEase(Ease.Linear))
                .Insert(start + Beat, Home(star, place.Rect, target.Image.Rect))
                .Insert(start + Beat, star.TurnTo(new(0, 0, 360), Flight).SetEase(Ease.InSine))
                .Insert(start + 1.5 * Beat, star.ScaleTo(0, Flight).SetEase(Ease.InQuart))
                .Insert(hit, target.Image.Rect.PunchScale(new(0.8f), Beat, vibrato: 5))
                .Insert(hit, target.AmountText.Rect.PunchScale(new(0.8f), Beat, vibrato: 5))
                .Insert(hit, Count(target.AmountText, before, after));
        }
        return sequence;
    }

    static void Leave(Image place)
    {
        place.Sprite = Sprites?.Star;
        ExpeditionsSounds.PlayExpeditionsEndResultSound(2);
    }

    /// <summary>Aims anew in each frame: the rewards are not laid out yet when the flight is planned.</summary>
    static Tween Home(RectTransform star, RectTransform place, RectTransform target) => Tween.Float(() => 0, part =>
    {
        // Put back to the start in each step, because the next line moves the star: without this,
        // each Lerp would begin where the last one ended and the star would arrive too early.
        star.AnchoredPosition = place.AnchoredPosition + runUp;
        star.Position = Vector3.Lerp(star.Position, target.Position, part);
    }, 1, Flight).SetEase(Ease.InQuart);

    /// <summary>
    /// The share is multiplied as double, since float would lose digits of large amounts and the
    /// count could miss its end value.
    /// </summary>
    static Tween Count(KestroText text, long from, long to) => Tween.Float(() => 0,
        part => RewardHelper.SetAmountText(RewardType.XP, from + (long)((to - from) * (double)part), text, shorten: true), 1, 2 * Beat).SetEase(Ease.InExpo);
}
