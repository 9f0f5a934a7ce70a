/*
 * Shows one place in the arena with its opponent: figure, portrait, name, guild, class, life and
 * attributes, and a tooltip comparing him with the player. SetOpponent fills or empties the place
 * and builds the tooltip through SetToolTipText. Pointer events only report hovering to the owner,
 * who answers by setting IsHighlighted. A click opens the attack question. Enemy is the state the
 * others lean on: without it there is no highlight, no figure and no attack.
 */
using System.Text;

namespace KestroGames.Varnquist.View.Components;

/// <summary>Somebody who can be challenged: as he stands there, and what he is made of.</summary>
public sealed class OpponentComponent : Component, IHover, IPress
{
    /// <summary>Where the comparison's columns begin: own value, the other's, difference.</summary>
    static (string Own, string Enemy, string Difference) Columns =>
        ScreenManager.IsPortrait ? ("<pos=240>", "<pos=570>", "<pos=900>") : ("<pos=210>", "<pos=500>", "<pos=750>");

    /// <summary>Letters of a name that surely fit between the own column and the enemy's.</summary>
    const int LettersInColumn = 12;

    [Bound] PersonView figure = null!;
    [Bound] PortraitComponent portrait = null!;
    [Bound] LocaText nameText = null!;
    [Bound] KestroText guildText = null!;
    [Bound] Image classImage = null!;
    [Bound] KestroText lifeBarText = null!;
    [Bound] PlayerStatsComponent playerStats = null!;
    [Bound] SceneObject highlight = null!;
    [Bound] SceneObject glow = null!;
    [Bound] SceneObject plate = null!;
    [Bound] SceneObject nobody = null!;

    /// <summary>
    /// The owner's wish, kept even while the place is empty; ShowHighlight weighs it against Enemy.
    /// </summary>
    bool isHighlighted;

    ToolTip ToolTip => Get<ToolTip>()!;

    static GameModel GameModel => GameModelManager.CurrentGameModel;
    public Player? Enemy { get; private set; }

    public bool IsHighlighted
    {
        get => isHighlighted;
        set
        {
            isHighlighted = value;
            ShowHighlight();
        }
    }

    /// <summary>Told when the pointer comes and when it goes.</summary>
    public Action<bool>? Hovered { get; set; }

    /// <summary>He has left his plinth to talk.</summary>
    public bool IsAway { set => figure.Object.Active = Enemy != null && !value; }

    void ShowHighlight()
    {
        highlight.Active = Enemy != null && isHighlighted;
        glow.Active = highlight.Active;
    }

    /// <param name="enemy">None for a place where nobody stands.</param>
    /// <param name="compactMode">Name and level share a line on dark ground.</param>
    public void SetOpponent(Player? enemy, PlayerIconSprites? sprites, bool compactMode)
    {
        // Set first, because ShowHighlight reads it. An occupied place also gets its figure back
        // here, whatever IsAway had hidden.
        Enemy = enemy;
        nobody.Active = enemy == null;
        plate.Active = figure.Object.Active = ToolTip.Enabled = enemy != null;
        ShowHighlight();
        // The old texts stay in an emptied place, but the plate is hidden and the tooltip switched
        // off.
        if (enemy == null) return;
        figure.Show(enemy, "stand");
        portrait.SetPlayer(enemy, ScreenType.Arena);
        string name = enemy.Name.ToPlayerNameLink();
        string level = enemy.Level.ToNumberString();
        if (compactMode)
        {
            nameText.TextID = "";
            nameText.Text = $"<color=white>{name}</color> ({level})";
        }
        else nameText.SetValues(name, level);
        // Without a guild the line is hidden, which keeps the empty brackets written next from
        // being seen.
        guildText.Object.Active = enemy.GuildName != "";
        guildText.Text = $"[{RichText.Escape(enemy.GuildName)}]";
        classImage.Sprite = sprites?.GetClassIconSprite(enemy.Class, large: true);
        lifeBarText.Text = enemy.LifeBarValue.ToNumberString();
        int[] attributes = Attributes(enemy);
        // There must be a value text for each of the five attributes.
        for (int i = 0; i < attributes.Length; i++) playerStats.ValueTexts[i].Text = attributes[i].ToNumberString();
        SetToolTipText(GameModel.Players.Own, enemy, attributes);
    }

    /// <summary>
    /// The values 0 to 4 of AttributeType, in that order. Value texts and tooltip labels rely on
    /// it: index 0 belongs to "attribute_1".
    /// </summary>
    static int[] Attributes(Player player) => [.. Enumerable.Range(0, 5).Select(i => CalculatedStats.GetDisplayAttribute(player, (AttributeType)i))];

    // ---- comparison

    public void SetToolTipText(Player ownPlayer, Player enemy, int[] enemyAttributes)
    {
        // The column positions are written into the text itself, so the tooltip has to be built
        // anew to follow a change between portrait and landscape.
        var text = new StringBuilder("<align=left>").Append(ScreenManager.IsPortrait ? "<size=75%>" : "");
        // The names' line has no label: a long one may begin in its place.
        string ownName = (ownPlayer.Name.Length > LettersInColumn ? "" : Columns.Own) + RichText.Escape(ownPlayer.Name);
        text.Append($"{ownName}{Columns.Enemy}{RichText.Escape(enemy.Name)}".MakeYellow()).Append('\n');
        // A rank is not a matter of more being better, so its difference gets a sign but no red or
        // green.
        AppendStatLine(text, LocaProvider.Localize("guild_member_list_heading_rank"), ownPlayer.HeroRank, enemy.HeroRank, Color.White, isJudged: false);
        AppendStatLine(text, LocaProvider.Localize("guild_member_list_heading_level"), ownPlayer.Level, enemy.Level, Color.White);
        AppendStatLine(text, LocaProvider.Localize("life", ""), ownPlayer.LifeBarValue, enemy.LifeBarValue, Color.White);
        int[] ownAttributes = Attributes(ownPlayer);
        // The own values are read by the enemy's index, so the array handed in may hold at most
        // five.
        for (int i = 0; i < enemyAttributes.Length; i++)
            AppendStatLine(text, LocaProvider.Localize($"attribute_{i + 1}", ""), ownAttributes[i], enemyAttributes[i], ColorProvider.FontColors.Disabled);
        // The finished text goes where a text id would otherwise stand; UseText marks it as such.
        ToolTip.UseText = true;
        ToolTip.ToolTipTextID = text.ToString().TrimEnd('\n');
    }

    /// <param name="isJudged">More is better.</param>
    static void AppendStatLine(StringBuilder text, string label, long own, long enemy, Color labelColor, bool isJudged = true)
    {
        // Own 150 against 120 gives a green +30, 120 against 150 a red -30, and equal values a
        // plain 0. The minus comes with the number; only the plus has to be added.
        long difference = own - enemy;
        string shown = difference > 0 ? $"+{difference.ToNumberString()}" : difference.ToNumberString();
        if (isJudged && difference != 0) shown = difference > 0 ? shown.MakeGreen() : shown.MakeRed();
        // The difference is appended outside the label's colour, so that it keeps its own.
        text.Append($"{label}{Columns.Own}{own.ToNumberString()}{Columns.Enemy}{enemy.ToNumberString()}{Columns.Difference}".Colorize(labelColor))
            .Append(shown).Append('\n');
    }

    // ---- pointer

    public void OnFightOpponentClicked()
    {
        // An empty place can be clicked or chosen by key as well, and then nothing happens.
        if (Enemy != null) new AttackPlayerCommand(Enemy, FightOrigin.None).Execute();
    }

    public void OnPointerEnter(PointerEvent e) => Hovered?.Invoke(true);
    public void OnPointerExit(PointerEvent e) => Hovered?.Invoke(false);
    public void OnPointerDown(PointerEvent e) { }

    /// <summary>A finger that leaves takes the comparison along.</summary>
    public void OnPointerUp(PointerEvent e)
    {
        // Only in portrait; in landscape the tooltip stays when the button is released.
        if (ScreenManager.IsPortrait) ToolTip.Hide();
    }
}
