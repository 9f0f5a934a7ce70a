using System.Reflection;
using KestroGames.PracticeWorld;
using Xunit.Sdk;
using Xunit.v3;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Gives a theory each command refused, unsent, lost and late, as (string command, FaultKind fault), for <see cref="WithClient.Suffer"/>.</summary>
public sealed class EveryFaultAttribute(params string[] commands) : DataAttribute
{
    static readonly FaultKind[] faults = [FaultKind.Refused, FaultKind.Unsent, FaultKind.Lost, FaultKind.Late];

    public override ValueTask<IReadOnlyCollection<ITheoryDataRow>> GetData(MethodInfo testMethod, DisposalTracker disposalTracker) =>
        new([.. from command in commands from fault in faults select new TheoryDataRow(command, fault)]);

    public override bool SupportsDiscoveryEnumeration() => true;
}
