/*
 * Fills a list with ten thousand numbered rows whose texts are worked out from the index when a
 * row is updated. Fill is static so that other pages can use it on their own lists.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>Ten thousand heroes.</summary>
public sealed class ListGallery : Component
{
    static readonly string[] names = ["Berta Bristlebeard", "Finn the Forgetful", "Lady Lint", "Old Turnip", "Sir Barnaby"];

    [Bound] KestroScrollList list = null!;

    protected override void OnStart() => Fill(list);

    public static void Fill(KestroScrollList list)
    {
        // Index 7 gives "8", names[2] and "Level 9993".
        list.UpdateItemAction = (index, item, _) =>
        {
            var texts = ((KestroMultiTextItem)item).Texts;
            texts[0].Text = (index + 1).ToString();
            texts[1].Text = names[index % names.Length];
            texts[2].Text = $"Level {10000 - index}";
        };
        // The array below holds nothing but nulls, so without this there would be no rows to show.
        list.RenderNullEntries = true;
        list.Data = new object[10000];
        list.SelectedIndex = 2;
    }
}
