using System.Numerics;
using KestroGames.Tests;

namespace KestroGames.Engine.Tests;

public class RecyclingListTests : Fresh
{
    sealed class Numbers(SceneObject template) : IListSource
    {
        public int Made;
        public int GetNumberOfCells(RecyclingList list) => 1000;
        public float GetCellViewSize(RecyclingList list, int index) => index == 1 ? 80 : 40;
        public SceneObject GetCellView(RecyclingList list, int index)
        {
            Made++;
            var row = list.TakeRow(template);
            row.Name = $"row{index}";
            return row;
        }
    }

    [Fact]
    public void Only_seen_rows_exist_and_jumps_land_on_their_row()
    {
        using var host = new OffscreenHost(400, 200);
        var list = Scene.Box<RecyclingList>("list", null, 0, 0, 200, 200);
        list.Content = Scene.Box<CanvasGroup>("content", list.Rect, 0, 0, 200, 0).Rect;
        list.Content.AnchorMin = list.Content.AnchorMax = list.Content.Pivot = new(0, 1);
        var template = Scene.Box<Painted>("template", list.Rect, 0, 0, 200, 40).Object;
        template.Active = false;
        var source = new Numbers(template);
        list.Source = source;
        host.Frame();
        Assert.Equal(["row0", "row1", "row2", "row3"], Rows());

        list.JumpTo(500, fraction: 0.5f);
        Assert.True(list.IsVisible(500) && !list.IsVisible(0));
        Assert.Equal(100, list.RowOf(500)!.Rect.Position.Y, 0.01f);
        Assert.InRange(list.Content.Children.Count, 5, 7);

        int made = source.Made;
        host.Turn(list.Object, -0.1f);
        Assert.Equal(made, source.Made);

        IEnumerable<string> Rows() => list.Content.Children.Where(c => c.Object.Active).Select(c => c.Object.Name);
    }
}
