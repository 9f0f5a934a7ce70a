/*
 * Checks that a RecyclingList over a thousand rows builds just those near its view and lands where
 * it is sent. Show places a list of 200 by 200 with an inactive row template and runs one frame,
 * after which Numbers has handed out the first rows.
 */
using KestroGames.Tests;

namespace KestroGames.Engine.Tests;

public class RecyclingListTests : Fresh
{
    sealed class Numbers(SceneObject template) : IListSource
    {
        public int Made;
        public int GetNumberOfCells(RecyclingList list) => 1000;
        /// <summary>
        /// Row 1 is twice as high, so 40 + 80 + 40 + 40 fills the view of 200 with rows 0 to 3.
        /// </summary>
        public float GetCellViewSize(RecyclingList list, int index) => index == 1 ? 80 : 40;
        public SceneObject GetCellView(RecyclingList list, int index)
        {
            // Counts requests for a row, not the objects built.
            Made++;
            var row = list.TakeRow(template);
            row.Name = $"row{index}";
            return row;
        }
    }

    /// <summary>Of a thousand rows, five are seen.</summary>
    static (RecyclingList List, Numbers Source) Show(OffscreenHost host)
    {
        var list = Scene.Box<RecyclingList>("list", null, 0, 0, 200, 200);
        list.Content = Scene.Box<CanvasGroup>("content", list.Rect, 0, 0, 200, 0).Rect;
        list.Content.AnchorMin = list.Content.AnchorMax = list.Content.Pivot = new(0, 1);
        var template = Scene.Box<Painted>("template", list.Rect, 0, 0, 200, 40).Object;
        template.Active = false;
        var source = new Numbers(template);
        list.Source = source;
        host.Frame();
        return (list, source);
    }

    [Theory]
    [InlineData(25)]
    [InlineData(60)]
    [InlineData(144)]
    public void Each_notch_of_the_wheel_brings_the_next_row_of_a_list_that_snaps(int framesPerSecond)
    {
        using var host = new OffscreenHost(400, 200) { Step = 1.0 / framesPerSecond };
        var (list, _) = Show(host);
        list.Snapping = true;
        list.ScrollSensitivity = 15;
        list.JumpTo(10);
        for (int notch = 0; notch < 5; notch++) host.Turn(list.Object, -1);
        // One row per notch: from row 10, five notches make row 15 the first visible.
        Assert.Equal(15, Enumerable.Range(0, 1000).First(list.IsVisible));
    }

    [Fact]
    public void Only_seen_rows_exist_and_jumps_land_on_their_row()
    {
        using var host = new OffscreenHost(400, 200);
        var (list, source) = Show(host);
        Assert.Equal(["row0", "row1", "row2", "row3"], Rows());

        list.JumpTo(500, fraction: 0.5f);
        Assert.True(list.IsVisible(500) && !list.IsVisible(0));
        // The fraction 0.5 puts the row at half the view's height, 100 of 200.
        Assert.Equal(100, list.RowOf(500)!.Rect.Position.Y, 0.01f);
        // Five rows of 40 fill the view; two more are tolerated.
        Assert.InRange(list.Content.Children.Count, 5, 7);

        int made = source.Made;
        host.Turn(list.Object, -0.1f);
        Assert.Equal(made, source.Made);

        IEnumerable<string> Rows() => list.Content.Children.Where(c => c.Object.Active).Select(c => c.Object.Name);
    }
}
