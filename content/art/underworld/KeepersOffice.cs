namespace KestroGames.Content;

/// <summary>The keeper at his desk. He grows, and so does what he has not yet dealt with; the desk stays the same.</summary>
sealed class KeepersOffice(Pen pen, int level) : Lair(pen, level)
{
    const int FilesFrom = 4, MoreFilesFrom = 10;

    public override void Draw()
    {
        Shadow(0, 230);
        if (Level >= FilesFrom) Files(190, -4, Count(2, 5));
        if (Level >= MoreFilesFrom) Files(252, 2, 3);
        if (Level >= MoreFilesFrom) Pen.Candle(252, -134, 1, 90);
        double size = Grown(.42, .6);
        Pen.Stand(0, size * 140 - 60, size, figure => new UnderworldKeeper(figure, Math.Min(Level, Buildings.LairLevels)).DrawSeated());
        Pen.Planks(Face(-126, -62, 126, 6), Wood.Light(.4), 8);
        Block(-146, -76, 146, -58, Timber);
        Pen.Thing(Things.LockOpen, 0, -26, 46);
        Papers(108, -76, Count(1, 8));
        Papers(-206, 8, Count(2, 13));
        if (Level >= MoreFilesFrom) Papers(-256, 12, Count(0, 7));
        Paper(-160, 6, 70);
        Pen.Thing(Things.Quill, -92, -100, 52);
    }
}
