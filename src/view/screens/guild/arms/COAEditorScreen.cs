/*
 * Lets a member step through the designs and colours of a coat of arms, then suggest or apply the
 * result. The draft lives in the COAView, and the guild's own arms are only read here. CurrentPart
 * chooses which property of the view Step reads and writes; Step also refreshes the counter and
 * the colour swatches. Applying raises COAChanged with the new design at once, and a second time
 * with the guild's arms if the server does not accept it.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The sign painter's easel. Any member may suggest a coat of arms; the leader may apply it.</summary>
public sealed class COAEditorScreen : AGuildScreen<GuildScreenProperties>
{
    [Bound] COAView view = null!;
    [Bound] LocaText partName = null!;
    [Bound] LocaText designName = null!;
    [Bound] Image shieldColor1 = null!;
    [Bound] Image shieldColor2 = null!;
    [Bound] Image emblemColor = null!;
    [Bound] KestroButton applyButton = null!;

    /// <summary>The arms that are to be shown: the new ones at once, and those that hold if the server does not take them.</summary>
    public static event Action<COA?>? COAChanged;

    public override ScreenType Type => ScreenType.COAEditor;

    /// <summary>The ten parts form a ring.</summary>
    public COAPart CurrentPart
    {
        get;
        set
        {
            // One past EmblemColor (10) gives Helm (1), and one before Helm is None (0), which
            // gives EmblemColor, so the setter never stores None.
            field = value > COAPart.EmblemColor ? COAPart.Helm : value < COAPart.Helm ? COAPart.EmblemColor : value;
            partName.TextID = $"coa_feature_name_{(int)field}";
            // A step of 0 leaves the design alone and only brings the counter and swatches in line
            // with the new part.
            Step(0);
        }
    }

    /// <summary>
    /// False as well when the guild has no own member.
    /// </summary>
    bool IsLeader => Properties.Guild.OwnMember?.Rank == GuildRankType.Leader;

    public override void OnOpenScreen()
    {
        view.SetGuildName(Properties.Guild.Name);
        view.SetCOA(Properties.SuggestedCOA ?? Properties.Guild.COA);
        applyButton.Object.Active = IsLeader;
        // Must follow SetCOA, because the setter calls Step, which reads the designs from the view
        // to fill the counter and swatches.
        CurrentPart = COAPart.Helm;
    }

    public void OnNextPartClicked() => CurrentPart++;
    public void OnPreviousPartClicked() => CurrentPart--;
    public void OnNextDesignClicked() => Step(1);
    public void OnPreviousDesignClicked() => Step(-1);
    public void OnShieldColor1Clicked() => CurrentPart = COAPart.ShieldColor1;
    public void OnShieldColor2Clicked() => CurrentPart = COAPart.ShieldColor2;
    public void OnEmblemColorClicked() => CurrentPart = COAPart.EmblemColor;

    public void OnDiscardClicked()
    {
        // Returns to the guild's present arms, not to the suggested ones the editor may have
        // opened with. SetCOA redraws only the view, so Step(0) has to refresh the counter and
        // swatches; the chosen part stays.
        view.SetCOA(Properties.Guild.COA);
        Step(0);
    }

    public void OnSuggestClicked()
    {
        new GuildSuggestCOACommand(view.GetCOA()).Execute();
        CloseDialog();
    }

    public void OnApplyClicked()
    {
        // Guild and design are taken before the dialog closes; the answer's callback uses the
        // guild later, when the screen may be gone.
        var guild = Properties.Guild;
        var design = view.GetCOA();
        CloseDialog();
        // The button is hidden from others on opening, but the rank may have changed since, so it
        // is checked again.
        if (!IsLeader)
        {
            new OpenDialogAction(new() { TitelTextID = "can_not_set_coa_title", ContentTextID = "can_not_set_coa_text" }, PopupType.Automatic).Execute();
            return;
        }
        new GuildChangeCOACommand(design)
        {
            Ended = response =>
            {
                // A missing response counts as a refusal too. The guild's arms are read only now,
                // so listeners get those that hold when the answer comes.
                if (response is not { Success: true }) COAChanged?.Invoke(guild.COA);
            },
        }.Execute();
        COAChanged?.Invoke(design);
    }

    /// <summary>Moves the chosen part on by so many designs, and tells where it stands then.</summary>
    void Step(int by)
    {
        var data = GameDataProvider.COAData;
        // Each arm ties a part's setter, getter and number of variants together, so that the code
        // below works for all parts alike. The last arm serves EmblemColor.
        var (write, read, count) = CurrentPart switch
        {
            COAPart.Helm => Dial(index => view.HelmDesign = index, () => view.HelmDesign, data.HelmVariants),
            COAPart.Supporter => Dial(index => view.SupporterDesign = index, () => view.SupporterDesign, data.SupporterVariants),
            COAPart.Shield => Dial(index => view.ShieldDesign = index, () => view.ShieldDesign, data.ShieldVariants),
            COAPart.Banner => Dial(index => view.BannerDesign = index, () => view.BannerDesign, data.BannerVariants),
            COAPart.Helmet => Dial(index => view.HelmetDesign = index, () => view.HelmetDesign, data.HelmetVariants),
            COAPart.Order => Dial(index => view.OrderDesign = index, () => view.OrderDesign, data.OrderVariants),
            COAPart.Emblem => Dial(index => view.EmblemDesign = index, () => view.EmblemDesign, data.EmblemVariants),
            COAPart.ShieldColor1 => Dial(index => view.ShieldColor1 = index, () => view.ShieldColor1, data.Shield1Colors),
            COAPart.ShieldColor2 => Dial(index => view.ShieldColor2 = index, () => view.ShieldColor2, data.Shield2Colors),
            _ => Dial(index => view.EmblemColor = index, () => view.EmblemColor, data.EmblemColors),
        };
        // The view's setter wraps the value, so it is read back below instead of reusing the sum.
        // With 12 designs, a step of 1 from index 11 writes 12, reads back 0 and shows "1 / 12".
        write(read() + by);
        designName.Text = $"{read() + 1} / {count}";
        shieldColor1.Color = data.GetShieldColor1(view.ShieldColor1);
        shieldColor2.Color = data.GetShieldColor2(view.ShieldColor2);
        emblemColor.Color = data.GetEmblemColor(view.EmblemColor);

        static (Action<int>, Func<int>, int) Dial(Action<int> write, Func<int> read, int count) => (write, read, count);
    }

    static void Forget() => COAChanged = null;
}
