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

    public override void RegisterEvents() => Follow(GameModel.Ressources, OnGuildNameChanged);

    public override void OnOpenScreen()
    {
        guildNameInput.SetSilently("");
        OnGuildNameChanged();
    }

    /// <summary>He speaks for the guilds that seek members himself, in front of their board.</summary>
    protected override void OnUpdate() => steward.Active = ScreenManager.Instance?.CurrentDialogType != ScreenType.JoinableGuilds;

    public void OnGuildNameChanged()
    {
        bool hasResources = GameModel.Ressources.Coins >= Costs.FoundGuildCost;
        foundButtonText.SetValues(ResourceLocaHelper.ToGoldCostNumberString(Costs.FoundGuildCost, hasResources));
        guildFoundButton.Interactable = hasResources && guildNameInput.Text != "";
    }

    public void OnGuildFoundButtonClicked() =>
        Send(guildFoundButton, new GuildFoundCommand(guildNameInput.Text.Trim(), new OpenOwnGuildCommand().IfStillHere()));

    public void OnGuildSearchButtonClicked() => GuildViewHelper.Dialog(ScreenType.JoinableGuilds).Execute();
}
