namespace KestroGames.PracticeWorld;

/// <summary>Tells what each bracket wins. A new list of brackets would empty that, so it comes last.</summary>
sealed class GroupTournamentPreview : Command
{
    public override void Run(Call call)
    {
        call.Refuse(!call.Me.Lift.IsInTown);
        var lines = TournamentBrackets.For(call.Me).Prizes
            .Select((prizes, index) => FormattableString.Invariant($"{index + 1}:{string.Join('/', TournamentSheets.Triples(prizes))}"));
        call.ReplyLast("gtpreviewreward", Wire.Raw(string.Join(',', lines)));
    }
}
