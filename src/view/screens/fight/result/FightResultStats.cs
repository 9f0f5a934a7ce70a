namespace KestroGames.Varnquist.View.Components;

/// <summary>What a battle brought and cost, in facts that are only there when they say something.</summary>
public sealed class FightResultStats : Component
{
    [Bound] RectTransform factList = null!;
    [Bound] Grid facts = null!;
    [Bound] FightFact factTemplate = null!;
    [Bound] RectTransform items = null!;
    [Bound] RewardItemUI rewardItem1 = null!;
    [Bound] RewardItemUI rewardItem2 = null!;

    /// <summary>Up to so many facts have their full size.</summary>
    const int FewFacts = 6;
    const float Crowded = 0.8f, CrowdedIcon = 0.6f, WidestShare = 0.5f;

    static readonly string[] unitWeapons = ["item/weapon/1/13/1", "item/weapon/2/1/3", "item/weapon/3/1/2"];

    readonly List<FightFact> shown = [];
    bool isArranged = true;
    GameModel? gameModel;
    Item[] rewardItems = [];

    public bool IsCrowded => shown.Count > FewFacts;

    /// <summary>The width that facts and items share, and the measures of one fact.</summary>
    public float RowWidth { get; set; }
    public float LeastWidth { get; set; }
    public float RowHeight { get; set; }

    /// <summary>Further rows scroll, so that the fighters stay in sight. A part of one more tells that there are any.</summary>
    public float MostRows { get; set; }

    /// <param name="isReplay">Seen before: no event raises it any more.</param>
    public void SetStats(Battle battle, GameModel model, bool isReplay, Item[] rewardItems)
    {
        ResetElements();
        gameModel = model;
        // The events know only their latest rewards, which are not those of an older fight.
        var justWon = battle.Won && !isReplay ? battle.LastFight?.FightType : null;
        if (justWon == FightType.GuildTournament) ShowRewards(model.GuildTournament.ReceivedRewards);
        else if (justWon == FightType.CircusTrash) ShowRewards(CircusRewards(model));
        else
        {
            ShowProgress(battle, model, isReplay);
            SetItems(rewardItems);
            ShowLoot(battle, model, isReplay);
        }
        isArranged = false;
    }

    /// <summary>No battle names its fruit: it is what the crates have gained by the result.</summary>
    public void ShowFruitsWon(long[] before, long[] after)
    {
        ShowRewards(before.Zip(after, (had, has) => has - had).Select((won, kind) => new Reward(RewardType.Fruit1 + kind, won)).Where(won => won.Amount > 0));
        isArranged = false;
    }

    protected override void OnLateUpdate()
    {
        if (!isArranged) Arrange();
        isArranged = true;
    }

    /// <summary>Many facts stand closer together.</summary>
    void Arrange()
    {
        items.Object.Active = rewardItem1.Object.Active;
        factList.Object.Active = shown.Count > 0;
        float room = RowWidth - (items.Object.Active ? rewardItem1.Rect.Size.X + facts.Gap.X : 0);
        int perRow = Math.Clamp((int)(room / LeastWidth) + (IsCrowded ? 1 : 0), 1, Math.Max(1, shown.Count));
        facts.Columns = perRow;
        facts.Cell = new(MathF.Min(RowWidth * WidestShare, (room + facts.Gap.X) / perRow - facts.Gap.X), RowHeight * (IsCrowded ? Crowded : 1));
        int rows = (shown.Count + perRow - 1) / perRow;
        var step = facts.Cell + facts.Gap;
        factList.WantedSize = new Vector2(perRow * step.X, MathF.Min(rows, MostRows) * step.Y) - facts.Gap;
        if (IsCrowded) shown.ForEach(fact => fact.ShrinkIcon(CrowdedIcon));
        Layout.Rebuild(Rect.Parent!);
    }

    static IEnumerable<Reward> CircusRewards(GameModel model)
    {
        if (model.Circus.HasCurrentFightGoldenTicket) model.Circus.TrashRewards[RewardType.CircusGoldenTickets] = 1;
        return model.Circus.TrashRewards.Select(reward => new Reward(reward.Key, reward.Value));
    }

    void ShowRewards(IEnumerable<Reward> rewards)
    {
        foreach (var reward in rewards)
            if (RewardHelper.GetLocalizedAmountText(reward) != "") Add().Show(reward);
    }

    // ---- progress

    void ShowProgress(Battle battle, GameModel model, bool isReplay)
    {
        ShowExperience(battle, model, isReplay);
        ShowUnits(battle.Soldiers, 1);
        ShowUnits(battle.Mages, 2);
        ShowUnits(battle.Archers, 3);
        long honor = battle.FightType switch
        {
            FightType.Battle or FightType.Raid or FightType.GuildPortal => battle.GroupHonor,
            var type when type.IsFortAttack() => battle.FortressHonor,
            _ => battle.Honor,
        };
        ShowChange("icon/honor", honor, "fight_gain_honor", "fight_loss_honor");
        long ranks = battle.OldRank - battle.NewRank;
        if (ranks != 0) Add().Show("icon/halloffamenationalicon", Math.Abs(ranks), LocalizeRanks, ranks > 0 ? "fight_gain_rank" : "fight_loss_rank");
        if (battle is { Won: true, FightType: FightType.Battle }) ShowHeroOfTheDay(battle, model);
        if (battle.Won && ExtraLine(battle, model) is { } extra) Add().Show("icon/singleplayerportalicon", extra.MakeGreen());
    }

    void ShowExperience(Battle battle, GameModel model, bool isReplay)
    {
        var own = model.Players.Own;
        // -1 means: as much as the guild's last fight gave.
        long xp = battle.XP != -1 ? battle.XP : own.GuildID != 0 ? own.LastFightXP : 0;
        if (xp < 1) return;
        bool counts = !isReplay && (battle.FightType == FightType.PVP || (battle.FightType == FightType.Quest && !battle.IsTimeMachineBattle));
        ShowRaised("icon/xp", xp, Number, "fight_gain_xp", counts && model.Tavern.IsXPEvent ? SpecialSubEvent.XP : null);
        if (!isReplay) VQAnalyticsHelper.XPGainedEvent(VQAnalyticsHelper.GetXPSourceType(battle.FightType, battle.IsTimeMachineBattle), own.Level, xp);
    }

    void ShowUnits(long count, int kind)
    {
        if (count <= 0) return;
        Add().Show(unitWeapons[kind - 1], count, fallen => $"-{Number(fallen)}".MakeRed(), $"units_{kind}_{(count > 1 ? "plural" : "singular")}");
    }

    static string LocalizeRanks(long difference) => LocaProvider.Localize(difference == 1 ? "rank_singular" : "rank_plural", difference.ToNumberString());

    static string? ExtraLine(Battle battle, GameModel model)
    {
        if (battle.FightType == FightType.GuildPortal) return LocaProvider.Localize("portal_guild_bonus_reward");
        if (battle.FightType != FightType.PlayerPortal) return null;
        var own = model.Players.Own;
        return LocaProvider.Localize("portal_single_bonus_reward",
            (own.GetHealthWithPortalBonus(own.Stats.PlayerPortalBonus + 1) - own.GetHealthWithPortalBonus(0)).ToNumberString());
    }

    /// <summary>Who fought most for the own guild, or for the one whose battle another world shows; among equals, who came last.</summary>
    void ShowHeroOfTheDay(Battle battle, GameModel model)
    {
        bool isLeft = battle.IsFromElsewhere || battle.LeftGuildID == model.Guilds.OwnGuildID;
        var fighters = new List<Combatant>();
        for (int i = 0; battle.TryGetFight(i, out var fight); i++)
            if ((isLeft ? fight.LeftCombatant : fight.RightCombatant) is { } fighter) fighters.Add(fighter);
        // Groups stand in the order of their first fights, and a stable sort keeps it.
        if (fighters.GroupBy(fighter => fighter.ID).OrderBy(own => own.Count()).LastOrDefault() is { } hero)
            Add().Show("icon/guildleadericon", RichText.Escape(hero.First().Name), "fight_hero_of_the_day");
    }

    // ---- loot

    void ShowLoot(Battle battle, GameModel model, bool isReplay)
    {
        if (battle.Mushrooms >= 1)
            ShowRaised("icon/mushrooms", battle.Mushrooms, Number, battle.Mushrooms == 1 ? "fight_gain_mushroom" : "fight_gain_mushrooms", null);
        if (battle.Gold > 0)
        {
            bool isRaised = !isReplay && battle.FightType == FightType.Quest && !battle.IsTimeMachineBattle && model.Tavern.IsGoldEvent;
            ShowRaised("icon/gold", battle.Gold, Coins, "fight_gain_gold", isRaised ? SpecialSubEvent.Gold : null);
        }
        else if (battle.Gold < 0) Add().Show("icon/gold", -battle.Gold, n => Coins(n).MakeRed(), "fight_loss_gold");
        if (battle.Wood != 0) Add().Show("icon/wood", battle.Wood, Signed, "fight_wood");
        if (battle.Stone != 0) Add().Show("icon/stone", battle.Stone, Signed, "fight_stone");
        long souls = battle.Souls + Math.Max(0, battle.BonusSouls);
        if (battle.Souls != 0)
            ShowRaised("icon/souls", souls, Number, souls == 1 ? "fight_gain_soul" : "fight_gain_souls",
                !isReplay && model.Tavern.IsUnderworldEvent ? SpecialSubEvent.Underworld : null);
    }

    void ShowChange(string icon, long amount, string gain, string loss)
    {
        if (amount != 0)
            Add().Show(icon, Math.Abs(amount), n => amount > 0 ? Number(n).MakeGreen() : Number(n).MakeRed(), amount > 0 ? gain : loss);
    }

    /// <summary>In the colour of the event that raised it, which stands beside it.</summary>
    void ShowRaised(string icon, long amount, Func<long, string> write, string label, SpecialSubEvent? raisedBy)
    {
        if (raisedBy is not { } raised) Add().Show(icon, amount, n => write(n).MakeGreen(), label);
        else
        {
            var color = SpecialEventProvider.GetSubEventColor(raised);
            Add().Show(icon, amount, n => write(n).Colorize(color), label, $"x{SpecialEventProvider.GetSubEventMultiplicator(raised)}".Colorize(color));
        }
    }

    static string Number(long amount) => amount.ToNumberString();
    static string Coins(long amount) => ResourceLocaHelper.LocalizeCoinsNoIcon(amount);
    static string Signed(long amount) => ResourceLocaHelper.ToWinLossString(amount, "");

    // ---- items

    void SetItems(Item[] won)
    {
        rewardItems = won;
        rewardItem1.SetItem(gameModel!, won.ElementAtOrDefault(0));
        rewardItem2.SetItem(gameModel!, won.ElementAtOrDefault(1));
    }

    void OnRewardItemClicked(int index)
    {
        if (gameModel == null || rewardItems.ElementAtOrDefault(index) is not { } item || !item.Type.IsEquippable()) return;
        bool isOwned = gameModel.Players.Own.OwnInventory.TryGetItemAreaAndSlot(item, out var place);
        if (ScreenManager.IsPortrait) ItemCompareMenu.Open(isOwned ? place.Area : (DragDropArea)(-1), isOwned ? place.Index : 0, item);
        else if (isOwned) new OpenItemContextMenuAction(place.Area, place.Index, item).Execute();
    }

    // ---- facts

    FightFact Add()
    {
        var fact = Templates.Instantiate(factTemplate, facts.Rect);
        fact.Object.Active = true;
        shown.Add(fact);
        return fact;
    }

    void ResetElements()
    {
        foreach (var fact in shown) fact.Object.Destroy();
        shown.Clear();
        rewardItem1.SetItem(gameModel, null);
        rewardItem2.SetItem(gameModel, null);
    }

    protected override void OnWake() => factTemplate.Object.Active = false;
    protected override void OnDisabled() => ResetElements();
}
