namespace KestroGames.Core.UI;

/// <summary>Spreads one text over several columns, at its position tags.</summary>
public class TableHeader : Component
{
    const string Column = "<pos=";

    [Names(NameKind.Text)]
    public string TextID { get; set; } = "";

    /// <summary>None: every text below.</summary>
    public List<KestroText> HeaderTexts { get; set; } = [];

    protected override void OnEnabled()
    {
        if (HeaderTexts.Count == 0) HeaderTexts.AddRange(Object.GetAllBelow<KestroText>(inactiveToo: true));
        string[] pieces = LocaProvider.Localize(TextID).Split(Column, StringSplitOptions.RemoveEmptyEntries);
        foreach (var (text, piece) in HeaderTexts.Zip(pieces)) text.Text = piece[(piece.IndexOf('>') + 1)..];
    }
}
