namespace KestroGames.Varnquist.Stage;

/// <summary>Handling items as a player does, for states and played tests.</summary>
public static class ItemPlay
{
    /// <summary>The slot on screen with that area and number; 0 is a counter, a face or another place that takes drops.</summary>
    public static Slot SlotAt(DragDropArea area, int number) =>
        Main.Root.GetAllBelow<Slot>().FirstOrDefault(slot => slot.Position == new ItemPosition(area, number))
        ?? throw new InvalidOperationException($"no slot {number} of {area} is on screen");

    /// <summary>What the backpack holds, empty places included.</summary>
    public static Item[] Packed => PlayedClient.Model.Players.Own.OwnInventory.Backpack;

    /// <summary>Opens the backpack with its button, unless it is open.</summary>
    public static PlayedClient OpenBackpack(this PlayedClient client)
    {
        var button = BackpackPanel.Instance!.Object.Find("openButton")!;
        if (button.Active) client.Host.Click(button);
        client.Host.Frame();
        return client;
    }

    /// <summary>Drags an item onto something, and lets go unless told to hold on. Waits for no answer.</summary>
    public static PlayedClient Drag(this PlayedClient client, Slot from, Component onto, bool release = true)
    {
        client.Host.Drag(from.Object, Middle(onto) - Middle(from), release: release);
        return client;
    }

    /// <summary>Drags an item onto something that comes within reach only once the item is lifted.</summary>
    public static PlayedClient Carry(this PlayedClient client, Slot from, Component onto)
    {
        const float Lift = 40;
        client.Host.Drag(from.Object, new(Lift, 0), release: false);
        client.Host.Run(seconds: 0.3);
        Pointer.Move(Middle(onto));
        client.Host.Frame();
        return client.LetGo();
    }

    /// <summary>Ends a drag that was held.</summary>
    public static PlayedClient LetGo(this PlayedClient client)
    {
        Pointer.Release(Pointer.Position);
        client.Host.Frame();
        return client;
    }

    static Vector2 Middle(Component part) => part.Rect.ToScreen(part.Rect.Rect.Center);
}
