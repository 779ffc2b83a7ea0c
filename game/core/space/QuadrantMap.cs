using System.Diagnostics.CodeAnalysis;

namespace Orvane.Quellmark.Utils.QuadrantMap;

/// <summary>Divides space into cubic cells with one item each, created at the first access.</summary>
/// <remarks>
/// Cells are centred at integer multiples of their size. Their keys are unique while the x and y indices are
/// between -499 and 499.
/// </remarks>
public class QuadrantMap<T>
{
    private const int X_Scaler = 1;
    private const int Y_Scaler = 1000;
    private const int Z_Scaler = 1000000;

    private readonly Dictionary<int, T> _items = [];
    private readonly Func<Vector3, T> _defaultItemCreator;

    public QuadrantMap(float cellSize, Func<Vector3, T> defaultItemCreator)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(cellSize);
        CellSize = cellSize;
        _defaultItemCreator = defaultItemCreator;
    }

    public delegate void ForEachCell(Vector3 cellPosition);

    /// <summary>Returns false to stop the iteration.</summary>
    public delegate bool ForEachCellKeepIterate(Vector3 cellPosition);

    public float CellSize { get; }

    /// <summary>Keys of the cells that have an item.</summary>
    public IReadOnlyCollection<int> Keys => _items.Keys;

    public T this[Vector3 position]
    {
        get
        {
            int key = GetKey(position);
            if (!_items.TryGetValue(key, out T? item))
            {
                item = _defaultItemCreator(position);
                _items[key] = item;
            }
            return item;
        }
        set => _items[GetKey(position)] = value;
    }

    public int GetKey(Vector3 position)
    {
        Vector3Int cell = GetCellIndices(position);
        return (cell.X * X_Scaler) + (cell.Y * Y_Scaler) + (cell.Z * Z_Scaler);
    }

    /// <summary>A position on a border belongs to the cell with the even index.</summary>
    public Vector3Int GetCellIndices(Vector3 position) => (position / CellSize).ToInt();

    /// <summary>Returns the centre of the cell that contains a position.</summary>
    public Vector3 GetCellPosition(Vector3 position) => GetCellIndices(position).ToV3() * CellSize;

    public bool TryGetItem(Vector3 position, [MaybeNullWhen(false)] out T value) => TryGetItem(GetKey(position), out value);

    public bool TryGetItem(int key, [MaybeNullWhen(false)] out T value) => _items.TryGetValue(key, out value);

    /// <summary>Calls an action with the centre of each cell that the bounds touch, whether it has an item or not.</summary>
    public void ForEachCellInRange(Bounds bounds, ForEachCell forEach)
    {
        ArgumentNullException.ThrowIfNull(forEach);
        ForEachCellInRange(bounds, cell =>
        {
            forEach(cell);
            return true;
        });
    }

    public void ForEachCellInRange(Bounds bounds, ForEachCellKeepIterate forEach)
    {
        ArgumentNullException.ThrowIfNull(forEach);
        Vector3Int low = GetCellIndices(bounds.Min);
        Vector3Int high = GetCellIndices(bounds.Max);
        for (int x = low.X; x <= high.X; x++)
        {
            for (int y = low.Y; y <= high.Y; y++)
            {
                for (int z = low.Z; z <= high.Z; z++)
                {
                    if (!forEach(new Vector3(x, y, z) * CellSize))
                        return;
                }
            }
        }
    }

    /// <summary>Calls an action for the cell that contains a position and the 26 cells around it.</summary>
    public void ForEachNeighborsCell(Vector3 position, ForEachCell forEach) => ForEachCellInRange(Around(position), forEach);

    public void ForEachNeighborsCell(Vector3 position, ForEachCellKeepIterate forEach) => ForEachCellInRange(Around(position), forEach);

    private Bounds Around(Vector3 position) => new(GetCellPosition(position), new Vector3(0.75f * CellSize));
}
