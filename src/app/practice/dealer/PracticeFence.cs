/*
 * Fills a page of notes from the list of offers that the world sends. Show opens the page and asks
 * for the list; a note's done button asks again with the offer's number. Either answer comes back
 * through Ask, which redraws the notes from it.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.App;

/// <summary>The practice offer wall: a fence with the day's notes. The player's word that he has done one is enough.</summary>
public sealed class PracticeFence : Component
{
    [Bound] List<PracticeFenceNote> notes = [];
    [Bound] LocaText hintText = null!;

    string customer = "";
    Action onClosed = null!;

    public static void Show(string customer, Action onClosed)
    {
        PracticeFence? fence = null;
        fence = PracticeSheet.Open<PracticeFence>(nameof(PracticeFence), () => fence!.OnCloseClicked());
        fence.customer = customer;
        fence.onClosed = onClosed;
        fence.Ask(Partners.Wall);
    }

    public void OnCloseClicked()
    {
        PracticeSheet.Close(this);
        onClosed();
    }

    void Ask(string path, string subject = "") => Web.Send(Partners.Call(path, customer, subject), answer =>
    {
        // The page may have been closed while the request was under way.
        if (Destroyed) return;
        var offers = answer.Success ? ServerJson.Read<WallOffer[]>(answer.Text) : null;
        // An unreadable or failed answer gives null; an empty list counts as all done, because All
        // is true for no elements.
        hintText.TextID = offers == null ? "practice_wall_failed" : offers.All(offer => offer.IsDone) ? "practice_wall_empty" : "practice_wall_hint";
        foreach (var (note, offer) in notes.Zip(offers ?? []))
            note.Show(offer, onDone: () => Ask(Partners.WallDone, offer.Number.ToString(CultureInfo.InvariantCulture)));
    });
}
