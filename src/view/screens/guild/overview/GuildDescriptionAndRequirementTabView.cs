/*
 * Shows a guild's description, requirement and chat language, and lets the leader of the own guild
 * change them. Show can be repeated whenever the guild changes, since it spares a field that has
 * the focus. Text is sent when editing ends. If it did not arrive, it waits in guild.Drafts, from
 * where Written puts it back into its field and OnDisabled sends it once more. The language is
 * chosen in an overlay and sent only on confirmation.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The two texts of a charter and the guild's language. Its leader writes them in place.</summary>
public sealed class GuildDescriptionAndRequirementTabView : Component
{
    [Bound] EditableScrollView editableScrollView = null!;
    [Bound] SceneObject inkwell = null!;
    [Bound] KestroInputField requirementInput = null!;
    [Bound] KestroText chatLanguageLabel = null!;
    [Bound] KestroButton chatLanguageButton = null!;
    [Bound] GuildTournamentRankView guildTournamentRankView = null!;
    [Bound] SceneObject languageSelectOverlay = null!;
    [Bound] KestroScrollList languageScrollList = null!;
    Guild guild = null!;

    KestroInputField DescriptionInput => editableScrollView.InputField;
    /// <summary>
    /// The end-of-edit handlers ask this anew, so a leader who loses his rank while typing sends
    /// nothing.
    /// </summary>
    bool MayWrite => guild.IsOwnGuild && guild.OwnMember?.Rank == GuildRankType.Leader;

    /// <summary>What is being typed is left alone.</summary>
    public void Show(Guild shown, RankingType rankingType)
    {
        guild = shown;
        guildTournamentRankView.SetGuildTournamentRank(guild, rankingType);
        if (!DescriptionInput.IsFocused) SetupDescriptionTab();
        requirementInput.ReadOnly = !MayWrite;
        // Written prefers a draft only while the guild's known text is among those the draft set
        // out to replace. If the draft "B" was written over "A" and the guild still has "A", "B"
        // is shown; if it has "C" by now, "C" is shown, with bad tags stripped.
        if (!requirementInput.IsFocused) requirementInput.SetSilently(Written<GuildChangeRequirementCommand>(guild.Requirement));
        chatLanguageButton.Object.Active = inkwell.Active = MayWrite;
        chatLanguageLabel.Text = GuildLocaHelper.GetChatLanguage(guild.ChatLanguage);
        DescriptionInput.PlaceholderText!.TextID = MayWrite ? "guild_description_placeholder_edit" : "guild_description_placeholder_view";
        requirementInput.PlaceholderText!.TextID = MayWrite ? "guild_requirement_placeholder_edit" : "guild_requirement_placeholder_view";
    }

    public void OnCloseTab() => languageSelectOverlay.Active = false;
    public void OnRankClicked() => new StartGuildTournamentCommand(reachedNewLevel: false, guild.Name, raidArea: 0).Execute();

    public void OnDescriptionEndEdit(string text)
    {
        if (MayWrite) new GuildChangeDescriptionCommand(text).Execute();
    }

    public void OnRequirementEndEdit(string text)
    {
        if (MayWrite) new GuildChangeRequirementCommand(text).Execute();
    }

    public void OnChatLanguageClicked()
    {
        var languages = GuildLocaHelper.GuildLanguages;
        // The same button opens and closes the overlay.
        languageSelectOverlay.Active = !languageSelectOverlay.Active;
        languageScrollList.UpdateItemAction = (index, row, _) => ((KestroLocaTextItem)row).LocaText.TextID =
            languages[index] == GuildLocaHelper.noLanguagePreference ? "chat_lang_no_preference" : "language_name_" + languages[index];
        languageScrollList.Data = [.. languages];
        // IndexOf gives -1 for a language that is not offered, and then no row is selected.
        languageScrollList.SelectIndexSilently(languages.ToList().IndexOf(guild.ChatLanguage));
        languageScrollList.ScrollToIndex(languageScrollList.SelectedIndex);
    }

    public void OnConfirmSelectedLanguage()
    {
        OnCloseTab();
        // Without a selection the index is -1, ElementAtOrDefault gives null, and nothing is sent.
        if (GuildLocaHelper.GuildLanguages.ElementAtOrDefault(languageScrollList.SelectedIndex) is { } code)
            chatLanguageButton.Send(new GroupSetLanguageRequest(code));
    }

    /// <summary>What did not arrive stays in its field, and is sent again when the writing next ends, unless somebody has written something else since.</summary>
    string Written<T>(string known) where T : AGuildTextCommand =>
        MayWrite && guild.Drafts.TryGetValue(typeof(T), out var draft) && draft.Before.Contains(known) ? draft.Text : TagStripper.StripBadTags(known);

    /// <summary>The charter is closed.</summary>
    protected override void OnDisabled()
    {
        // Goes on only with a guild, at least one draft and a connection. A component disabled
        // before its first Show has no guild yet and stops here too. Afterwards both texts are
        // handed over, whichever of them has the draft.
        if (guild is not { Drafts.Count: > 0, Root.Server.IsConnected: true }) return;
        OnDescriptionEndEdit(DescriptionInput.Text);
        OnRequirementEndEdit(requirementInput.Text);
    }

    void SetupDescriptionTab()
    {
        // Members read the guild's internal description, everybody else the public one.
        string text = Written<GuildChangeDescriptionCommand>(guild.IsOwnGuild ? guild.Description : guild.PublicDescription);
        // A reader keeps his place while other things about the guild change.
        if (DescriptionInput.Text == text && DescriptionInput.Enabled == MayWrite) return;
        DescriptionInput.ReadOnly = !MayWrite;
        DescriptionInput.SetSilently(text);
        DescriptionInput.PlaceholderText!.Enabled = text == "";
        Layout.RebuildAll();
        if (MayWrite) editableScrollView.SetupWriteMode();
        else editableScrollView.SetupReadMode();
    }
}
