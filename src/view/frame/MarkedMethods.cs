using System.Reflection;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>Finds the static methods with which features announce themselves to the frame.</summary>
static class MarkedMethods
{
    /// <summary>Every method that carries the mark, once for each, as a delegate.</summary>
    public static IEnumerable<(TMark Mark, TMethod Method)> Find<TMark, TMethod>() where TMark : Attribute where TMethod : Delegate =>
        from type in typeof(MarkedMethods).Assembly.GetTypes()
        from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        from mark in method.GetCustomAttributes<TMark>()
        select (mark, method.CreateDelegate<TMethod>());
}
