namespace KestroGames.Content;

/// <summary>Who runs the club house, as large as he stands beside a dialog.</summary>
sealed class ClubStaff(Pen pen) : SetPiece(pen)
{
    public const int Width = 760, Height = 980;

    const double Feet = Height - 40;

    public void Steward(ClubSteward.Chore chore)
    {
        Pen.GroundShadow(300, Feet, 245, 36, .7);
        Stand(280, Feet, 1.3, figure => new ClubSteward(figure).Draw(chore));
        Pen.Spark(690, 210, 46, Glare);
        Pen.Spark(730, 290, 22, Glare);
    }

    public void Marshal()
    {
        Pen.GroundShadow(320, Feet, 245, 36, .7);
        Stand(310, Feet, 1.3, figure => new ClubMarshal(figure).Draw());
    }
}
