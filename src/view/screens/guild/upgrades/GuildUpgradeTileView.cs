/*
 * Shows the levels and the cost of one guild skill and sends the request for the next level.
 * SetData is the entry: it stores the guild, which the price and the subclasses read, then sets
 * price, button and tooltip, and calls Show last so that a subclass can adjust them. A click sends
 * at once when Doubt is null; otherwise a dialog opens, and its OK sends.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A niche, and beside it what the next level of its skill gives and costs.</summary>
public abstract class GuildUpgradeTileView : Component
{
    [Bound] protected ToolTip iconTooltip = null!;
    [Bound] protected KestroText priceText = null!;
    [Bound] protected KestroButton button = null!;
    [Bound] KestroText upgradeLabels = null!;
    [Bound] KestroText upgradeValues = null!;

    public GroupSkill Skill { get; set; }

    protected static OwnPlayer Own => GameModelManager.CurrentGameModel.Players.Own;
    protected Guild Guild { get; private set; } = null!;
    protected abstract long OwnLevel { get; }
    protected abstract (long Coins, long Mushrooms) Price { get; }

    /// <summary>What is asked before a level that would do the guild no good; null while it does.</summary>
    protected abstract DialogScreenProperties? Doubt { get; }

    /// <summary>Each part is red if the player lacks it.</summary>
    protected string CostText
    {
        get
        {
            // An empty text means that there is no price, and SetData takes it as the sign of a
            // maxed skill. The coins are written even at zero if mushrooms are due: 0 coins and 5
            // mushrooms give both parts.
            var (coins, mushrooms) = Price;
            var purse = Guild.Root.Ressources;
            string gold = ResourceLocaHelper.LocalizeCoins(coins);
            return coins < 1 && mushrooms < 1 ? ""
                : (purse.Coins < coins ? gold.MakeRed() : gold) + (mushrooms < 1 ? "" : "  " + GuildViewHelper.MushroomCost(mushrooms));
        }
    }

    public void SetData(Guild guild)
    {
        Guild = guild;
        priceText.Text = CostText;
        var purse = guild.Root.Ressources;
        button.Interactable = CostText != "" && purse.Coins >= Price.Coins && purse.Mushrooms >= Price.Mushrooms;
        button.ShowCost(Price.Mushrooms > 0);
        var tip = button.Get<ToolTip>()!;
        tip.ToolTipTextID = CostText == "" ? "guild_skill_maxed_out_already_text" : "guild_improve_tooltip";
        tip.GetValues = () => [CostText];
        Show();
    }

    public void OnUpgradeClicked()
    {
        if (Doubt is not { } question)
        {
            Increase();
            return;
        }
        // Upright, the question takes the place of this tab.
        Action back = () => { };
        if (ScreenManager.IsPortrait) back = new OpenDialogAction<GuildScreenProperties>(ScreenType.GuildUpgrades, new(Guild)).Execute;
        // Delegates run in the order they are joined, so the tab is back before the request goes
        // out.
        question.OKAction = back + Increase;
        question.CancelAction = back;
        new OpenDialogAction(question).Execute();
    }

    protected abstract void Show();

    protected void SetUpgradeValues(params (string LabelID, string Value)[] lines)
    {
        upgradeLabels.Text = string.Join(VQRichTextHelper.Break, lines.Select(line => LocaProvider.Localize(line.LabelID)));
        upgradeValues.Text = string.Join(VQRichTextHelper.Break, lines.Select(line => line.Value));
    }

    /// <summary>
    /// OwnLevel is read when the request is built: after a question that is the moment of the OK,
    /// not of the first click.
    /// </summary>
    void Increase() => button.Send(new GroupSkillIncreaseRequest(Skill, (int)OwnLevel));
}
