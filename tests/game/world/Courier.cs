using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>
/// Hands a hero's commands straight to the world, and adds up what they bring him. Nothing is stored and no sheet is written, which makes it
/// quick enough for a whole life. A refusal is a failure: whoever sends a command here has looked first.
/// </summary>
sealed class Courier(Hero me)
{
    readonly GameServer server = new(me.Realm);
    readonly Session session = new(me);

    public Hero Me => me;

    public bool WasSent { get; private set; }

    /// <summary>In minutes of a quest at the level of the moment, or the last days would outweigh all others.</summary>
    public double Gold { get; private set; }

    /// <inheritdoc cref="Gold"/>
    public double Experience { get; private set; }

    public long Mushrooms { get; private set; }

    /// <param name="parameters">Numbers, flags and members of enumerations travel as numbers.</param>
    public void Send<T>(params object[] parameters) where T : Command, new()
    {
        string[] texts = [.. parameters.Select(value => value as string ?? FormattableString.Invariant($"{Convert.ToInt64(value)}"))];
        var call = new Call(server, new(me.World, session.ID, typeof(T).Name, texts), session, new WebRequest(""));
        WasSent = true;
        try
        {
            Book(() => new T().Run(call));
        }
        catch (Refusal refusal)
        {
            Assert.Fail($"{typeof(T).Name} {string.Join('/', texts)} was refused at level {me.Character.Level}: {refusal.Message}");
        }
    }

    /// <summary>Counts what the hero earns while something happens.</summary>
    public void Book(Action happening)
    {
        int level = me.Character.Level;
        long mushrooms = me.Purse.Mushrooms;
        long coins = me.Tally.Of(TaskType.EarnGoldNormal);
        long experience = me.Tally.Of(TaskType.EarnXpNormal);
        happening();
        Gold += (me.Tally.Of(TaskType.EarnGoldNormal) - coins) / Balance.QuestMinuteCoins(level);
        Experience += (me.Tally.Of(TaskType.EarnXpNormal) - experience) / (double)Balance.QuestMinuteExperience(level);
        Mushrooms += Math.Max(0, me.Purse.Mushrooms - mushrooms);
    }
}
