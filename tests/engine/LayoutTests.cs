/*
 * Checks that a row stretched over its parent is laid out again when just the parent changes size.
 */
using System.Numerics;
using KestroGames.Tests;

namespace KestroGames.Engine.Tests;

public class LayoutTests : Fresh
{
    [Fact]
    public void A_row_that_fills_its_parent_is_arranged_again_when_the_parent_shrinks()
    {
        var button = Scene.Box<Painted>("button", null, 0, 0, 400, 100).Rect;
        var row = new SceneObject("row", button).Add<Row>().Rect;
        row.AnchorMin = Vector2.Zero;
        row.AnchorMax = Vector2.One;
        row.SizeDelta = Vector2.Zero;
        var caption = new SceneObject("caption", row).Rect;
        caption.Grow = 1;
        Layout.RebuildAll();

        // Nothing on row or caption is set here. Caption grows to fill the row, so its width must
        // fall from 400 to 250.
        button.SetSize(0, 250);
        Layout.RebuildAll();
        Assert.Equal(250, caption.Size.X);
    }
}
