namespace KestroGames.Engine;

/// <summary>Places its own children in the layout step.</summary>
public interface IArranges
{
    void Arrange();
}
