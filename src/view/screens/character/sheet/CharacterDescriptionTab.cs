namespace KestroGames.Varnquist.View.Components;

/// <summary>What a player has written about his hero, or a companion's story. The own text is saved when the writing ends.</summary>
public sealed class CharacterDescriptionTab : Component
{
    static readonly Color placeholderInk = new(0.35f, 0.35f, 0.35f);

    [Bound] KestroInputField descriptionInput = null!;
    /// <summary>Stands in place of the input for whoever may only read.</summary>
    [Bound] KestroScrollRect reader = null!;
    [Bound] KestroText readerText = null!;

    /// <summary>Something was written that the server has not accepted yet.</summary>
    bool hasChanges;

    /// <summary>What is under way to it.</summary>
    string? sentText;

    public void Setup(CharacterScreenProperties sheet)
    {
        string description = sheet.Player!.Description;
        descriptionInput.Object.Active = !sheet.ReadonlyView;
        reader.Object.Active = sheet.ReadonlyView;
        if (sheet.Companion.IsTowerCompanion()) readerText.Text = LocaProvider.Localize(LoreOf(sheet.Companion));
        else if (description == "") readerText.Text = LocaProvider.Localize("description_placeholder_view").Colorize(placeholderInk);
        else readerText.Text = RichText.Escape(description);
        // News from the server must not overwrite what is being typed.
        if (!sheet.ReadonlyView && !hasChanges && descriptionInput.Text != description) descriptionInput.SetSilently(description);
    }

    public void ResetScrollPosition()
    {
        reader.VerticalNormalizedPosition = 1;
        descriptionInput.ResetScrollPosition();
    }

    public void ClearDescription()
    {
        hasChanges = false;
        sentText = null;
        descriptionInput.SetSilently("");
    }

    public void SaveChanges()
    {
        string text = descriptionInput.Text;
        if (!hasChanges || text == sentText) return;
        sentText = text;
        new PlayerSaveDescription(text) { Ended = response => OnSaveEnded(text, response) }.Execute();
    }

    /// <summary>What did not arrive stays in the field, and is sent again when the writing next ends.</summary>
    void OnSaveEnded(string text, Response? response)
    {
        if (text != sentText) return;
        sentText = null;
        if (response is { Success: true } && descriptionInput.Text == text) hasChanges = false;
    }

    /// <summary>A sheet may close in the middle of a sentence.</summary>
    protected override void OnDisabled()
    {
        if (GameModelManager.CurrentGameModel.Server.IsConnected) SaveChanges();
    }

    void OnDescriptionChanged() => hasChanges = true;

    static string LoreOf(CompanionType companion) => companion switch
    {
        CompanionType.Bert => "character_lore_bertram",
        CompanionType.Mark => "character_lore_markwart",
        _ => "character_lore_kunigunde",
    };
}
