namespace KestroGames.Engine;

/// <summary>Becoming and ceasing to be <see cref="Input.Selected"/>.</summary>
public interface ISelect
{
    void OnSelect();
    void OnDeselect();
}
