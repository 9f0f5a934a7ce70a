using System.Reflection;
using KestroGames.PracticeWorld;
using Xunit.Sdk;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Gives a theory each command refused, unsent, lost and late, as (string command, FaultKind fault), for <see cref="WithClient.Suffer"/>.</summary>
public sealed class EveryFaultAttribute(params string[] commands) : DataAttribute
{
    static readonly FaultKind[] faults = [FaultKind.Refused, FaultKind.Unsent, FaultKind.Lost, FaultKind.Late];

    public override IEnumerable<object[]> GetData(MethodInfo testMethod) =>
        from command in commands
        from fault in faults
        select new object[] { command, fault };
}
