/*
 * Adds and removes followers of a model that may be null; each call then does nothing, so callers
 * need no check.
 */
namespace KestroGames.Core.Models;

/// <summary>Following a model part that may not exist.</summary>
public static class AModelExtensions
{
    public static void Register(this IModel? model, Action action)
    {
        if (model != null) model.ModelChangedEvent += action;
    }

    public static void Unregister(this IModel? model, Action action)
    {
        if (model != null) model.ModelChangedEvent -= action;
    }

    public static void SaveUnregisterAll(this IModel? model) => model?.UnregisterAll();
}
