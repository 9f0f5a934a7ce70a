using KestroGames.Core.UI;
using KestroGames.Engine;
using KestroGames.Varnquist.Models;
using KestroGames.Varnquist.Network.Requests;
using KestroGames.Varnquist.Stage;
using KestroGames.Varnquist.View.Components;
using KestroGames.Varnquist.View.Screens;
using KestroGames.Varnquist.View.UIActions;

namespace KestroGames.Varnquist.Bench;

static class HeroFigures
{
    const int Frames = 250;

    /// <summary>
    /// The magic shop beside the sheet, with a full backpack. A ware is dragged to and fro over an own item, while the tool tips of two others show.
    /// </summary>
    [Figure("hero.frame", "ms", Limit = 12, IsSlow = true)]
    static double Frame()
    {
        var client = Collector().Visit(NavigationSection.MagicShop);
        client.Host.DrawsEveryFrame = true;
        client.Drag(ItemPlay.SlotAt(DragDropArea.MagicShop, 1), ItemPlay.SlotAt(DragDropArea.Backpack, 5), release: false);
        ToolTip[] forced = [ItemPlay.SlotAt(DragDropArea.MagicShop, 3).ToolTip!, ItemPlay.SlotAt(DragDropArea.MagicShop, 4).ToolTip!];
        foreach (var toolTip in forced) toolTip.ForceShow = true;
        client.Host.Run(seconds: 10);
        if (DraggedItem.Current == null || ToolTip.VisibleTooltips.Count < 2) throw new InvalidOperationException("the scene has lost its drag or a tool tip");
        if (!SheetPlay.Sheet.Visible) throw new InvalidOperationException("the scene lacks the sheet");
        var middle = Pointer.Position;
        double mean = Measure.MeanFrame(client, Frames, frame => Pointer.Move(middle with { X = middle.X + 20 * MathF.Sin(frame / 3f) }));
        foreach (var toolTip in forced) toolTip.ForceShow = false;
        client.LetGo().Settle();
        return mean;
    }

    /// <summary>From the click in the town to the first picture of the weapon shop with sheet and open backpack, all pictures lying on disk.</summary>
    [Figure("hero.open", "ms", Limit = 300, IsSlow = true)]
    static double Open() => Reopening.Milliseconds(Collector(), () => new OpenShopCommand(ShopType.Weapon).Execute(),
        () => ScreenManager.Instance!.CurrentScreen is ShopScreen { Visible: true, ShopType: ShopType.Weapon, Subscreens: [{ Visible: true }] });

    static PlayedClient Collector() => new PlayedClient().Collector(equipment: 47).OpenBackpack();
}
