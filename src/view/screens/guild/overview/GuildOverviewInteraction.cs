/*
 * Decides which buttons and state lines stand at the foot of a charter, and carries out their
 * clicks. SetupOnOpenScreen must come first, because the other methods read the properties it
 * stores; UpdateView can then follow each change of the guild. With ShowLastFight only the replay
 * is offered, otherwise joining and, for a player with a guild, the state of attack and defence.
 * Answers to requests come later, so the callbacks check or keep what they belong to.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The foot of a charter that is looked at from outside: attack the guild, join it, or watch its last fight.</summary>
public sealed class GuildOverviewInteraction : Component
{
    [Bound] LocaText attackStateText = null!;
    [Bound] LocaText defenseStateText = null!;
    [Bound] KestroButton attackButton = null!;
    [Bound] KestroButton enterGuildButton = null!;
    [Bound] KestroButton replayButton = null!;
    [Bound] Image memberButtonImage = null!;
    GuildScreenProperties properties = null!;

    static GameModel Model => GameModelManager.CurrentGameModel;
    Guild Guild => properties.Guild;

    public void SetupOnOpenScreen(GuildScreenProperties shown)
    {
        properties = shown;
        Object.Active = shown.ShowOverviewWithInteractions;
        attackButton.OfferFor("guild_attack_for", PriceCalculations.GuildAttackPrice);
    }

    public void SetMemberButtonSprite(Sprite sprite) => memberButtonImage.Sprite = sprite;

    public void UpdateView()
    {
        bool showsStates = !properties.ShowLastFight && Model.Guilds.HasOwnGuild;
        replayButton.Object.Active = properties.ShowLastFight;
        enterGuildButton.Object.Active = !properties.ShowLastFight && Guild.CanBeJoinedByOwnPlayer;
        // All three are hidden first. SetAttackAndDefenseState then turns on only what applies, so
        // nothing is left over from an earlier state.
        attackButton.Object.Active = attackStateText.Object.Active = defenseStateText.Object.Active = false;
        if (showsStates) SetAttackAndDefenseState();
    }

    public void OnEnterGuildButtonClicked() => enterGuildButton.Send(new GuildJoinCommand(Guild.Name, new OpenOwnGuildCommand().IfStillHere()));

    public void OnAttackButtonClicked()
    {
        // Another charter may be set up before the answer comes, so the guild that was attacked is
        // held here.
        var shown = properties;
        attackButton.Send(new GroupAttackDeclareRequest(Guild.ID), response =>
        {
            // Done before the check for success, so the button shows its price again after a
            // failed attempt as well.
            attackButton.OfferFor("guild_attack_for", PriceCalculations.GuildAttackPrice);
            if (response is not { Success: true }) return;
            // Looked up anew, the same record changes and the charter follows.
            shown.Guild.TimeStamp = 0;
            Model.Guilds.TryGetGuild(shown.Guild.ID, null, out _);
        });
    }

    /// <summary>The ranking of all worlds keeps a guild's world in place of its leader.</summary>
    public void ShowLastGroupFight()
    {
        // Started before the rank is looked up, so that both the lookup and the fight request can
        // be dropped if another screen has been asked for since.
        var isAwaited = OpeningRequests.WatchLatest(ScreenPosition.Right);
        // An entry already at hand goes to Ask at once; otherwise Ask is the callback that
        // receives it.
        if (properties.SourceScreenInfo?.Rank is not { } rank) Log.Error("The source screen info has no rank");
        else if (Model.Ranking.GlobalGuild.TryGetRank(rank, Ask, out var known)) Ask(known);

        void Ask(GuildRank? entry)
        {
            // Without an entry there is no rank or name to ask for, and the click ends here.
            if (entry != null && isAwaited()) replayButton.Send(new GetLastGroupFightGlobalRequest(entry.Rank, entry.LeaderName), Replay);
        }

        void Replay(Response? response)
        {
            // Asked a second time, because the player may have moved on during this request too.
            // After that, no response is reported as a timeout, while a refused one opens nothing
            // here.
            if (!Running || !isAwaited()) return;
            if (response == null)
                new OpenDialogAction(new() { TitelTextID = "error_request_timeout_title", ContentTextID = "error_request_timeout_text" }).Execute();
            else if (response.Success)
                new OpenFightScreenCommand(FightType.Battle, FightOrigin.GlobalHallOfFameGuilds) { UserTriggered = true }.Execute();
        }
    }

    void SetAttackAndDefenseState()
    {
        if (Guild.IsAttacking) Show(attackStateText, "guild_currently_attacking", Guild.AttackTargetName, Guild.AttackTime);
        else Show(attackStateText, "guild_not_currently_attacking");

        // The order decides. A running attack on the guild comes first, then the plain "not under
        // attack" for its own members and for those with normal rank. The attack button appears
        // only if the own guild has no target yet and the other is not cooling down, and it stands
        // in place of the defence line. All other cases say that no attack is possible.
        var state = GuildAttackLocaHelper.GetGuildAttackState(Guild, Model);
        if (Guild.IsDefending) Show(defenseStateText, "guild_currently_under_attack", Guild.DefenseTargetName, Guild.DefenseTime);
        else if (Guild.IsOwnGuild || state == GuildAttackState.OtherNormalMember) Show(defenseStateText, "guild_not_currently_under_attack");
        else if (state == GuildAttackState.OtherGuild && Model.Guilds.Own is { AttackTarget: 0 } && !Guild.DefenseIsCoolingDown)
            attackButton.Object.Active = true;
        else Show(defenseStateText, "guild_can_not_be_attacked_at_the_moment");
    }

    void Show(LocaText line, string textID, string foe = "", long time = 0)
    {
        // UpdateView has hidden the line, so showing a text also means switching it on.
        line.Object.Active = true;
        line.ShowAsItIs(LocaProvider.Localize(textID, foe.ToGuildNameLink(LinkSource.HallOfFame), Guild.FightTime(time)));
    }
}
