namespace KestroGames.Varnquist.View.Components;

/// <summary>One side's board: portrait, name, life and attributes, and who still waits for his turn.</summary>
public sealed class FighterPanel : Component
{
    const float FallsPerSecond = 5, FallsPerSecondAtEnd = 10;
    const float LostLifeStays = 0.35f, LostLifeFalls = 0.9f;
    const float FewLife = 0.5f, HardlyAnyLife = 0.25f;

    readonly List<SceneObject> waitingRows = [];

    [Bound] internal Image unitPicture = null!;
    [Bound] internal Image unitBackground = null!;
    [Bound] internal RectTransform playerPicture = null!;
    [Bound] internal PortraitComponent portrait = null!;
    [Bound] internal Shake portraitShake = null!;
    [Bound] internal LocaText nameText = null!;
    [Bound] Image classIcon = null!;
    [Bound] Slider lifeBar = null!;
    [Bound] Image lifeColor = null!;
    [Bound] Slider lostLife = null!;
    [Bound] SceneObject lifeGlow = null!;
    [Bound] KestroText lifeText = null!;
    [Bound] List<KestroText> statTexts = [];
    [Bound] internal SceneObject unitList = null!;
    [Bound] RectTransform unitRows = null!;
    [Bound] LocaText unitRow = null!;

    double lostLifeSince;

    /// <summary>How many of those who wait are listed; more would cover the fighter's face.</summary>
    public int MostRowsShown { get; set; }

    /// <summary>Who is shown: a player's id, minus a monster's, or a companion's class times -1,000,000.</summary>
    public long ShownID { get; set; }

    public long MaxLife { get; private set; }

    /// <summary>Where the bar's present fall began, and where it goes.</summary>
    public long StartLife { get; set; }
    public long TargetLife { get; set; }

    // ---- life

    public void SetStats(Combatant combatant, bool resetHealth)
    {
        MaxLife = combatant.LifeMax;
        lifeBar.Max = lostLife.Max = combatant.LifeMax;
        if (resetHealth)
        {
            StartLife = TargetLife = combatant.LifeStart;
            lifeBar.Value = lostLife.Value = combatant.LifeStart;
        }
        UpdateLifeBar(1, isOver: false);
        long[] values = [combatant.Strength, combatant.Dexterity, combatant.Intelligence, combatant.Constitution, combatant.Luck];
        for (int i = 0; i < statTexts.Count; i++) statTexts[i].Text = values[i].ToNumberString();
    }

    /// <summary>The next fall, or rise, begins from wherever the last one leads.</summary>
    public void MoveTo(long life)
    {
        StartLife = TargetLife;
        TargetLife = life;
    }

    /// <summary>Every fall takes the same time, however deep it is. Rising takes none.</summary>
    public void UpdateLifeBar(float fightSpeed, bool isOver)
    {
        double value = lifeBar.Value;
        if (value > TargetLife && value > 0)
        {
            double step = Math.Ceiling(Time.SmoothDelta * (fightSpeed * ((double)StartLife - TargetLife) * (isOver ? FallsPerSecondAtEnd : FallsPerSecond)));
            value = Math.Max(TargetLife, Math.Min(StartLife, value - step));
        }
        else value = TargetLife;
        if (value < lifeBar.Value) lostLifeSince = Time.Now;
        lifeBar.Value = value;
        ShowLostLife(value);
        lifeText.Text = $"{((long)value).ToNumberString()} / {MaxLife.ToNumberString()}";
        lifeGlow.Active = value > 0;
        double share = MaxLife > 0 ? value / MaxLife : 0;
        lifeColor.Picture = share > FewLife ? "panel/bar/green" : share > HardlyAnyLife ? "panel/bar/gold" : "panel/bar/red";
    }

    /// <summary>What a blow took stays pale for a moment.</summary>
    void ShowLostLife(double value)
    {
        if (lostLife.Value <= value) lostLife.Value = value;
        else if (Time.Now - lostLifeSince > LostLifeStays) lostLife.Value = Math.Max(value, lostLife.Value - MaxLife * LostLifeFalls * Time.SmoothDelta);
    }

    /// <summary>The harder the blow, the more it shakes.</summary>
    public void ShakePortrait(long damage, bool isCritical)
    {
        float share = MaxLife > 0 ? MathF.Abs(damage) / MaxLife : 1;
        float strength = share < 0.2f ? 0.5f : 2.5f * MathF.Min(share, 0.6f);
        portraitShake.StartShake(isCritical ? strength * 1.5f : strength);
    }

    // ---- who it is

    public void Clear()
    {
        ShownID = 0;
        unitPicture.Sprite = SpriteProvider.DefaultSprite;
        unitBackground.Sprite = SpriteProvider.PortraitGlowSprite;
        portrait.ParentScreenType = ScreenType.Fight;
        portrait.ImagesEnabled = false;
    }

    public void ShowAsPlayer(bool isPlayer)
    {
        unitPicture.Object.Active = !isPlayer;
        playerPicture.Object.Active = isPlayer;
    }

    public void SetClassIcon(Class? shown, bool isLeft)
    {
        const float withIcon = 70, without = 3;
        classIcon.Object.Active = shown != null;
        float room = shown != null ? withIcon : without;
        nameText.Margins = isLeft ? new(room, 0, without, 0) : new(without, 0, room, 0);
        if (shown is { } _class) classIcon.Sprite = ContentManager.GetContent<PlayerIconSprites>()?.GetClassIconSprite(_class, large: false);
    }

    // ---- who waits

    public void ClearUnits()
    {
        foreach (var row in waitingRows) row.Destroy();
        waitingRows.Clear();
    }

    public void AddUnit(string text)
    {
        var row = Templates.Instantiate(unitRow, unitRows);
        row.Text = text;
        waitingRows.Add(row.Object);
        row.Object.Active = waitingRows.Count <= MostRowsShown;
    }

    /// <summary>The others move up, and one more of a long queue comes into view.</summary>
    public void RemoveFirstUnit()
    {
        if (waitingRows.Count == 0) return;
        waitingRows[0].Destroy();
        waitingRows.RemoveAt(0);
        waitingRows.ElementAtOrDefault(MostRowsShown - 1)?.Active = true;
    }

    protected override void OnWake() => unitRow.Object.Active = false;
}
