namespace KestroGames.Core.UI;

/// <summary>A text that knows its text ID. It does not follow the language by itself: its screen or panel localizes it again.</summary>
public class LocaText : KestroText
{
    string textID = "";

    public string TextID
    {
        get => textID;
        set
        {
            textID = value ?? "";
            if (textID == "") Text = "";
            else Localize();
        }
    }

    public string[][]? Values { get; set; }

    public void SetValues(params string[] values)
    {
        Values = [values];
        Localize();
    }

    public virtual void Localize()
    {
        if (textID != "") Text = LocaProvider.Localize(textID, Values is [var values] ? values : []);
    }
}
