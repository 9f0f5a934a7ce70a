/*
 * Gives the guild screens their shared lookups and formatting: icons for ranks and potions,
 * captions and figures as rich text, and the resetting of buttons. Nothing is stored between
 * calls. The methods that judge whether the player can pay read the current game model at the
 * moment of the call, so their result has to be asked for again when his balance changes. OfferFor
 * works through Reset, and LevelsText through Labelled.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What several of the guild's screens show alike.</summary>
public static class GuildViewHelper
{
    /// <summary>
    /// TotalOf caps the raid level at 50 and counts 10 for each, so raids add at most 500 to a
    /// skill.
    /// </summary>
    const int RaidsThatCount = 50, SkillOfARaid = 10;
    /// <summary>
    /// A fraction for each point of skill; BonusText turns it into per cent, so a total of 520
    /// gives 520 * 0.002 * 100 = 104.0.
    /// </summary>
    const float BonusOfALevel = 0.002f;

    public static Sprite GetRankSprite(GuildRankType rank) => rank switch
    {
        GuildRankType.Leader => IconProvider.GuildLeaderIcon,
        GuildRankType.Officier => IconProvider.GuildOfficerIcon,
        GuildRankType.Member or GuildRankType.Invited => IconProvider.GuildMemberIcon,
        _ => SpriteProvider.DefaultSprite,
    };

    public static Sprite GetPotionSprite(Potion? potion)
    {
        // A null potion has no type and ends in the default arm, so BySize may use the potion
        // without a check. Life has one picture for all its sizes.
        return potion?.Type switch
        {
            AttributeType.Strength => BySize(IconProvider.PotionStrengthSmall, IconProvider.PotionStrengthMedium, IconProvider.PotionStrengthLarge),
            AttributeType.Dexterity => BySize(IconProvider.PotionDexteritySmall, IconProvider.PotionDexterityMedium, IconProvider.PotionDexterityLarge),
            AttributeType.Intelligence =>
                BySize(IconProvider.PotionIntelligenceSmall, IconProvider.PotionIntelligenceMedium, IconProvider.PotionIntelligenceLarge),
            AttributeType.Constitution =>
                BySize(IconProvider.PotionConstitutionSmall, IconProvider.PotionConstitutionMedium, IconProvider.PotionConstitutionLarge),
            AttributeType.Luck => BySize(IconProvider.PotionLuckSmall, IconProvider.PotionLuckMedium, IconProvider.PotionLuckLarge),
            AttributeType.Life => IconProvider.PotionLife,
            _ => SpriteProvider.DefaultSprite,
        };

        // A size that is neither Big nor Small gets the medium picture.
        Sprite BySize(Sprite small, Sprite medium, Sprite large) =>
            potion!.Size switch { PotionSize.Big => large, PotionSize.Small => small, _ => medium };
    }

    /// <summary>What the members have bought of treasure or instructor, and what the raids have added.</summary>
    public static long TotalOf(this Guild guild, GroupSkill skill) => Math.Min(guild.RaidLevel, RaidsThatCount) * SkillOfARaid + guild.BoughtOf(skill);

    /// <summary>
    /// Any skill other than Treasure is answered with the instructor's figure.
    /// </summary>
    public static int BoughtOf(this Guild guild, GroupSkill skill) => skill == GroupSkill.Treasure ? guild.TreasureSkill : guild.InstructorSkill;

    public static string BonusText(long total) => (total * BonusOfALevel * 100).ToString("0.0", LocaProvider.CurrentCultureInfo) + LocaExtensions.PercentSign;

    /// <summary>
    /// The name is escaped because the result is shown as rich text, where markup in a name would
    /// otherwise take effect.
    /// </summary>
    public static string NameAndLevel(GuildMember member) => $"{RichText.Escape(member.Name)} ({member.Level})";

    public static string FightTime(this Guild guild, long serverTime) => TimeLocaHelper.LocalizeGuildFightTime(guild.Root.Server.ToLocalDateTime(serverTime));

    /// <summary>A figure of a list of guilds behind its name.</summary>
    public static string Labelled(string textID, string value) => $"{LocaProvider.Localize(textID).WithColon()} {value.Bold()}";

    public static string LevelsText(long least, long most, long average) =>
        Labelled("guild_member_list_heading_level", GuildLocaHelper.GetLevelInfo((int)least, (int)most, (int)average));

    /// <summary>In the ink of its paper, or red if the player lacks them.</summary>
    public static string MushroomCost(long mushrooms)
    {
        string cost = ResourceLocaHelper.LocalizeResourceAmount(TextIcons.IconMushroom, mushrooms);
        // Red only if the player has fewer than the cost; with exactly as many the text keeps its
        // colour.
        return GameModelManager.CurrentGameModel.Ressources.Mushrooms < mushrooms ? cost.MakeRed() : cost;
    }

    /// <summary>Sets a button that wants two clicks back to before the first.</summary>
    public static void Reset(this KestroButton button, string caption, bool isPossible = true)
    {
        button.ConfirmText = false;
        button.Interactable = isPossible;
        // The caption arrives already localized, as from OfferFor, so it is not looked up as a
        // text ID.
        button.Text!.ShowAsItIs(caption);
        button.ForceStateUpdate();
    }

    /// <summary>The same for an order that costs coins; its caption takes the price.</summary>
    public static void OfferFor(this KestroButton button, string textID, long coins)
    {
        // Coins that match the price exactly are enough. If they fall short, the price turns red
        // and the button is disabled by the same flag.
        bool canPay = GameModelManager.CurrentGameModel.Ressources.Coins >= coins;
        string price = ResourceLocaHelper.LocalizeCoins(coins);
        button.Reset(LocaProvider.Localize(textID, canPay ? price : price.MakeRed()), canPay);
    }

    /// <summary>Grey and dark for what is not on offer.</summary>
    public static void ShowInactive(this Image image, bool isInactive) =>
        image.Material = isInactive ? MaterialProvider.GrayScale : MaterialProvider.DefaultUI;

    /// <summary>
    /// For dialogs that need no properties. The command is only built here; the caller executes it
    /// or passes it on.
    /// </summary>
    public static ACommand Dialog(ScreenType type) => new OpenDialogAction<NullScreenProperties>(type, NullScreenProperties.Properties);
}
