/*
 * Draws the next opponent with his rewards and price, and runs the fight from the click to the
 * replay. UpdateData redraws the floor whenever the tournament or the resources change, but stands
 * still while IsFighting holds, so the old monster stays until the fight has been seen. A click
 * sends the battle request; a successful answer raises waitForFightScreen and opens the replay,
 * and the next OnOpenScreen lowers the flag again.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The landing of the next floor: who waits there, what beating him brings, and the button that begins the fight.</summary>
public sealed class GuildTournamentMonsterScreen : ALiftFloorScreen
{
    /// <summary>The replay of the fight releases them.</summary>
    static readonly string[] results = ["ownplayersave", "resources"];

    [Bound] Image background = null!;
    [Bound] Image enemyBackground = null!;
    [Bound] Image monsterPortrait = null!;
    [Bound] KestroText monsterNameText = null!;
    [Bound] Image elementalIcon = null!;
    [Bound] List<Image> frameElementalIcons = [];
    [Bound] List<RewardEntry> rewardSlots = [];
    [Bound] KestroButton fightButton = null!;
    [Bound] Image chestImage = null!;
    [Bound] Image dailyRewardHighlight = null!;

    /// <summary>
    /// Set along with the price on the button and sent with the request, so the player pays in the
    /// currency last shown.
    /// </summary>
    GuildTournamentCurrency usedCurrency;
    bool waitForFightScreen;

    public override ScreenType Type => ScreenType.GuildTournamentMonster;
    /// <summary>
    /// The button's lock or the flag is enough; the flag carries on from the successful answer
    /// until the screen opens again.
    /// </summary>
    public bool IsFighting => fightButton.Locked || waitForFightScreen;

    public override void OnOpenScreen()
    {
        // Must come before UpdateData, which would otherwise take the fight for unfinished and
        // draw nothing.
        waitForFightScreen = false;
        UpdateData();
    }

    protected override void UpdateData()
    {
        // The last floor, Level equal to MaxLevels, is still drawn; only beyond it is there no
        // monster.
        if (Tournament.Level > GuildTournament.MaxLevels || IsFighting) return;
        background.Sprite = LiftHelper.Locations[GuildTournamentTools.GetAreaIndex(Tournament.Level)];
        enemyBackground.Color = MonsterBackgroundSprites.GetGuildTournamentBackgroundColor(Tournament.Level);
        ShowMonster((int)Math.Abs(Tournament.NextMonsterFace), Tournament.NextMonsterElementalType);
        ShowRewards(Tournament.MonsterRewards);
        usedCurrency = LiftHelper.ShowFightPrice(fightButton, price: 1);
        activeSnack.Show(Tournament.ActiveSnack);
    }

    void ShowMonster(int face, ElementalType element)
    {
        // If the picture is not at hand the former portrait stays, since a null sprite is never
        // assigned.
        monsterPortrait.Sprite = ContentManager.GetContent<Sprite>(MonsterSprites.GetIdentifier(face)) ?? monsterPortrait.Sprite;
        MonsterSprites.Load(monsterPortrait, face);
        string name = LocaProvider.Localize(QuestLocaHelper.MonsterTextID(face), LocaSettings.FirstPart);
        monsterNameText.Text = $"{name} ({LocaProvider.Localize("level", Tournament.NextMonsterLevel.ToNumberString())})";
        ContentManager.GetContent<ElementalSprites>(ElementalSprites.GetContentIdentifier())
            ?.SetElementalInfos(element, elementalIcon, frameElementalIcons, elementalIcon.Object);
        // Holds on to the element of this call, so the tooltip changes only with the next
        // ShowMonster.
        elementalIcon.Get<ToolTip>()!.GetText = () => DungeonLocaHelper.GetMonsterElementalTooltip(element);
    }

    void ShowRewards(List<Reward> rewards)
    {
        // With three slots and two rewards, slots 0 and 1 are filled and slot 2 is hidden. Rewards
        // beyond the last slot are not shown.
        foreach (var (index, slot) in rewardSlots.Index())
        {
            slot.Object.Active = index < rewards.Count;
            if (slot.Object.Active) RewardHelper.SetupReward(rewards[index], slot.Image, slot.AmountText);
        }
    }

    /// <summary>Upright, the chests are on another screen: one of them calls from here.</summary>
    protected override void OnUpdate()
    {
        if (!ScreenManager.IsPortrait) return;
        dailyRewardHighlight.Object.Active = Tournament.CanClaimDailyReward;
        // The sine is squeezed from -1..1 into 0..1, the range of an alpha.
        dailyRewardHighlight.SetAlpha(0.5f + 0.5f * MathF.Sin(5 * Time.Wave));
        if (Tournament.CanClaimDailyReward) ChestEffects.ClosedChestShake(chestImage, ChestEffects.GetRumbleSound());
        else ChestEffects.ResetImage(chestImage);
    }

    public void OnShowRewardsClicked()
    {
        Properties.ShowGuild = "";
        LiftHelper.Open(ScreenType.GuildTournamentRanking, Properties);
    }

    public void OnFightButtonClicked()
    {
        // The return key of the lift also ends up here without a look at the button, so every
        // condition is tested again.
        if (!fightButton.Interactable || IsFighting || !Tournament.IsActive || Tournament.Level > GuildTournament.MaxLevels) return;
        // Taken before the request goes out, so the replay shows the level that was fought even if
        // the answer raises Tournament.Level.
        int level = (int)Tournament.Level;
        var replay = new OpenFightScreenCommand(FightType.GuildTournament, isReplay: false, level, DungeonType.None, isShadow: false) { UserTriggered = true };
        var request = new GroupTournamentBattleRequest(usedCurrency) { HeldBack = results };
        // The replay also opens for a player who has left meanwhile, since only it hands over the results.
        request.ResponseAction = response =>
        {
            if (!response.Success) return;
            // Raised before the replay opens, so that an update in between cannot uncover the next
            // monster.
            waitForFightScreen = true;
            replay.Execute();
        };
        Send(fightButton, request, _ => UpdateData());
    }
}
