namespace KestroGames.Varnquist.Stage;

/// <summary>Handling the post office as a player does, for states and played tests.</summary>
public static class MailPlay
{
    /// <summary>The writing desk, beside the inbox or in its place.</summary>
    public static MailScreen Desk => ScreenManager.Instance!.GetScreen<MailScreen>(ScreenType.Mail, searchInSubscreens: true)!;

    public static KestroScrollList ShownList => InboxScreen.Current!.Object.GetBelow<KestroScrollList>()!;

    public static PlayedClient OpenInbox(this PlayedClient client, InboxScreenMode mode = InboxScreenMode.PlayerInbox)
    {
        client.CloseDialogs();
        new OpenInboxCommand(mode).Execute();
        return client.Await(ScreenType.Inbox).Settle();
    }

    /// <summary>Scrolls to the first entry of the shown list that is wanted, and clicks it.</summary>
    public static PlayedClient ClickRow<T>(this PlayedClient client, Func<T, bool> isWanted)
    {
        var list = ShownList;
        int index = Enumerable.Range(0, list.ItemCount).First(at => list.GetData!(at) is T entry && isWanted(entry));
        list.ScrollToIndex(index);
        client.Host.Run(seconds: 0.2);
        client.Host.Click(list.GetItemInstance(index)!.Button!.Object);
        return client.Settle();
    }

    public static PlayedClient ClickOnDesk(this PlayedClient client, string name, int times = 1)
    {
        for (int i = 0; i < times; i++) client.Click(Desk.Object.Find(name)!);
        return client.Settle();
    }

    /// <summary>Fills the form of a new letter in, without sending it.</summary>
    public static PlayedClient WriteLetter(this PlayedClient client, string receivers, string subject, string text)
    {
        client.Click("writeButton");
        client.Settle();
        foreach (var (field, words) in new[] { ("receiverInput", receivers), ("subjectInput", subject), ("contentInput", text) })
            Desk.Object.Find(field)!.Get<KestroInputField>()!.Text = words;
        return client;
    }
}
