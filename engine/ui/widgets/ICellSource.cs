namespace Engine.UI;

/// <summary>What a <see cref="CellList"/> shows.</summary>
public interface ICellSource
{
    int GetItemCount();

    /// <summary>The cell shows another item from now on.</summary>
    void SetCell(SceneObject cell, int index);
}
