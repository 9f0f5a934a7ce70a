namespace KestroGames.Varnquist.View.Panels;

// The life of the player and of his enemy.
public sealed partial class DungeonUIPanel
{
    const float SecondsAfterBlow = 0.5f;

    [Bound] DungeonLifeBar lifeBar = null!, enemyLifeBar = null!;
    [Bound] SceneObject monsterName = null!;
    [Bound] LocaText monsterNameText = null!;

    /// <summary>Set before a fight.</summary>
    public long MaxEnemyHealth { get; set; }

    /// <summary>Shows what the last step did to the player's life.</summary>
    public void UpdateLife(Dungeons dungeons, bool immediate) => UpdateLife(dungeons, immediate, dungeons.PlayerHealthLast, dungeons.SavePlayerHealth);

    public void UpdateLife(Dungeons dungeons, bool immediate, long startHealth, long endHealth)
    {
        if (immediate) lifeBar.Show(endHealth, dungeons.PlayerHealthMax);
        else lifeBar.Count(startHealth, endHealth, dungeons.PlayerHealthMax);
    }

    public void SetPlayerDeath(Dungeons dungeons) => UpdateLife(dungeons, immediate: true);

    /// <summary>Moves the bar, and lets the difference rise from it.</summary>
    public void ShowHealthChange(Dungeons dungeons, bool showBorder, bool immediate)
    {
        UpdateLife(dungeons, immediate);
        ShowHealthChangedEffect(lifeBar, dungeons.HealthDiff, showBorder);
    }

    /// <summary>One blow of a fight whose whole result is known already.</summary>
    /// <param name="totalDiff">What the blows so far have done, this one included.</param>
    public IEnumerable<Wait> ShowHealthChange(Dungeons dungeons, long roundDiff, long totalDiff)
    {
        if (roundDiff < 0 || totalDiff < 0)
        {
            long after = dungeons.PlayerHealthLast + totalDiff;
            UpdateLife(dungeons, immediate: false, after - roundDiff, after);
            ShowHealthChangedEffect(lifeBar, roundDiff, showBorder: true);
        }
        else ShowHealthChange(dungeons, showBorder: true, immediate: false);
        yield return Wait.Seconds(SecondsAfterBlow);
    }

    /// <summary>Shows the enemy's bar, running from one value to the other.</summary>
    public void UpdateEnemyLife(Dungeons dungeons, long health, long lastHealth)
    {
        enemyLifeBar.Object.Active = true;
        enemyLifeBar.Tint(DotData.Current.Info.GetDungeonLevelColor(dungeons.Level, dungeons.Look));
        enemyLifeBar.Count(lastHealth, health, MaxEnemyHealth);
    }

    /// <summary>The server tells nothing of the enemy's life: a boss loses a quarter in each round, any other monster half.</summary>
    public void UpdateEnemyHealth(Dungeons dungeons, DotFightRound round, bool isBossFight, bool oneHitKill)
    {
        var (shareBefore, shareAfter) = round switch
        {
            DotFightRound.First => (1, isBossFight ? 0.75 : 0.5),
            DotFightRound.Second => (0.75, 0.5),
            DotFightRound.Third => (0.5, 0.25),
            DotFightRound.Final => (oneHitKill ? 1 : isBossFight ? 0.25 : 0.5, 0),
            _ => (0d, 0d),
        };
        long before = (long)(MaxEnemyHealth * shareBefore);
        long after = (long)(MaxEnemyHealth * shareAfter);
        UpdateEnemyLife(dungeons, after, before);
        ShowHealthChangedEffect(enemyLifeBar, after - before, showBorder: false);
    }

    /// <summary>Hides the enemy's bar and name.</summary>
    public void ResetEnemyHealth() => enemyLifeBar.Object.Active = monsterName.Active = false;

    /// <summary>Without the title that may follow the name.</summary>
    public void ShowMonsterName(int monsterID) => ShowName(monsterID, onlyFirstPart: true);

    public void ShowBossName(int monsterID) => ShowName(monsterID, onlyFirstPart: false);

    void ShowName(int monsterID, bool onlyFirstPart)
    {
        monsterName.Active = true;
        monsterNameText.OnlyFirstPart = onlyFirstPart;
        monsterNameText.TextID = $"monster_name_{monsterID:000}";
    }

    void ShowHealthChangedEffect(DungeonLifeBar bar, long diff, bool showBorder)
    {
        if (diff == 0) return;
        string amount = diff.ToNumberString();
        DotTools.Raise(bar.HealthChangePosition, diff > 0 ? $"+{amount}".MakeGreen() : amount.MakeRed());
        if (diff > 0) SoundPlayer.LoadAndPlay("sounds/misc/town_crystals");
        else if (showBorder) SetDamageBorder(1);
    }
}
