namespace Engine.UI;

/// <summary>Provides the items of a <see cref="CellList"/>.</summary>
public interface ICellSource
{
    int GetItemCount();

    /// <summary>Makes a cell show the item with this index.</summary>
    void SetCell(SceneObject cell, int index);
}
