namespace KestroGames.Varnquist.Models;

/// <summary>Every battle since the login, by the id of its answer.</summary>
public sealed class Battles(GameModel root) : AModel<GameModel>(root)
{
    readonly Dictionary<int, Battle> battles = [];

    /// <summary>The battle being shown; 0 for none.</summary>
    public int CurrentBattleID { get; set; }

    public Battle? CurrentBattle => battles.GetValueOrDefault(CurrentBattleID);

    public Battle GetOrCreateBattle(int responseID)
    {
        if (!battles.TryGetValue(responseID, out var battle)) battles.Add(responseID, battle = new() { BattleID = responseID });
        return battle;
    }

    public bool TryGetBattle(int id, [NotNullWhen(true)] out Battle? battle) => battles.TryGetValue(id, out battle);

    /// <summary>Chooses the battle to show and announces it at once.</summary>
    public void SetCurrentBattleID(int id)
    {
        CurrentBattleID = id;
        Changed();
    }

    public override void ResetModel()
    {
        battles.Clear();
        CurrentBattleID = 0;
    }
}
