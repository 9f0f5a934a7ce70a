namespace KestroGames.Varnquist.View.Screens;

/// <summary>The club house while it is to let: found a guild, or look for one.</summary>
public sealed class GuildFinderScreen : AGuildScreen<NullScreenProperties>
{
    [Bound] KestroInputField guildNameInput = null!;
    [Bound] KestroButton guildFoundButton = null!;
    [Bound] LocaText foundButtonText = null!;
    [Bound] SceneObject steward = null!;

    public override ScreenType Type => ScreenType.GuildFinder;
    public override string AmbientSound => "";

    Action<Action> onceBack = null!;

    public override void RegisterEvents()
    {
        Follow(GameModel.Ressources, OnGuildNameChanged);
        Follow(GameModel.Players.Own, OnNews);
    }

    public override void OnOpenScreen()
    {
        onceBack = OpeningRequests.OnceBack();
        guildNameInput.SetSilently("");
        OnGuildNameChanged();
    }

    /// <summary>He speaks for the guilds that seek members himself, in front of their board.</summary>
    protected override void OnUpdate() => steward.Active = ScreenManager.Instance?.CurrentDialogType != ScreenType.JoinableGuilds;

    /// <summary>A new member moves in, even if the answer that made him one was lost, or came while he was elsewhere.</summary>
    void OnNews()
    {
        if (GameModel.Guilds.Own != null) onceBack(new OpenOwnGuildCommand().Execute);
    }

    public void OnGuildNameChanged()
    {
        bool hasResources = GameModel.Ressources.Coins >= Costs.FoundGuildCost;
        foundButtonText.SetValues(ResourceLocaHelper.ToGoldCostNumberString(Costs.FoundGuildCost, hasResources));
        guildFoundButton.Interactable = hasResources && guildNameInput.Text.Trim() != "";
    }

    public void OnGuildFoundButtonClicked() => Send(guildFoundButton, new GuildFoundCommand(guildNameInput.Text.Trim(), null));

    public void OnGuildSearchButtonClicked() => GuildViewHelper.Dialog(ScreenType.JoinableGuilds).Execute();
}
