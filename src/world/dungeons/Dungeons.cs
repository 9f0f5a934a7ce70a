namespace KestroGames.PracticeWorld;

/// <summary>The character's way through the dungeons.</summary>
sealed class Dungeons : Part
{
    public override void Review()
    {
        if (Me.Character.Level >= Restrictions.DungeonsUnlockLevel) Me.Unlocks.Add(UnlockType.TrainingCampDungeon);
    }
}

partial class Hero
{
    public Dungeons Dungeons => Part<Dungeons>();
}
