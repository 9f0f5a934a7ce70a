using System.Collections.Frozen;

namespace KestroGames.PracticeWorld;

/// <summary>
/// One command of the game server. The class is called like the command, and that is all it takes: it is found by reflection.
/// A command holds no state.
/// </summary>
abstract class Command
{
    static readonly FrozenDictionary<string, Command> All = typeof(Command).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Command)) && !type.IsAbstract)
        .ToFrozenDictionary(type => type.Name, type => (Command)Activator.CreateInstance(type)!, StringComparer.OrdinalIgnoreCase);

    /// <summary>Null for a name that no command has.</summary>
    public static Command? Find(string name) => All.GetValueOrDefault(name);

    /// <summary>Whether only a logged-in character can send it.</summary>
    public virtual bool NeedsSession => true;

    /// <summary>Does the work, or refuses it, which undoes whatever was done.</summary>
    public abstract void Run(Call call);
}
