namespace Engine.UI;

/// <summary>
/// A row of any length made of a few cells. A cell that leaves the <see cref="ScrollView"/> on one side is reused on the
/// other. The order of the cell objects follows the order of the items.
/// </summary>
public sealed class CellList : Component
{
    private readonly List<SceneObject> _cells = [];
    private ICellSource? _source;
    private int _itemCount;
    private int _first;                 // index of the item in the first cell

    public required Template Cell { get; init; }
    public required float CellWidth { get; init; }
    public float Gap { get; init; }

    public bool IsInitialized => _source is not null;

    public ScrollView Scroll => field ??= Object.Get<ScrollView>()!;

    private float Stride => CellWidth + Gap;

    /// <summary>Creates the cells. Call it again when the number of items has changed.</summary>
    public void Initialize(ICellSource source)
    {
        _source = source;
        _itemCount = source.GetItemCount();
        _cells.Clear();
        Scroll.Content.Object.RemoveAllChildren();
        Scroll.Content.SizeDelta = new Vector2(MathF.Max(0, (_itemCount * Stride) - Gap), Scroll.Content.SizeDelta.Y);

        int needed = (int)MathF.Ceiling(Scroll.Area.Size.X / Stride) + 1;
        _first = 0;
        for (int i = 0; i < Math.Min(needed, _itemCount); i++)
        {
            _cells.Add(Cell.Instantiate(Scroll.Content.Object));
            Show(_cells[i], i);
        }
        Recycle();
    }

    /// <summary>Moves the content immediately, to the right if positive.</summary>
    public void MoveContentBy(float distance)
    {
        Scroll.Offset -= distance;
        Recycle();
    }

    protected override void OnLateUpdate() => Recycle();

    private void Recycle()
    {
        int first = Math.Clamp((int)(Scroll.Offset / Stride), 0, _itemCount - _cells.Count);
        for (; _first < first; _first++)
        {
            SceneObject cell = _cells[0];
            _cells.RemoveAt(0);
            _cells.Add(cell);
            cell.SetSiblingIndex(int.MaxValue);
            Show(cell, _first + _cells.Count);
        }
        for (; _first > first; _first--)
        {
            SceneObject cell = _cells[^1];
            _cells.RemoveAt(_cells.Count - 1);
            _cells.Insert(0, cell);
            cell.SetSiblingIndex(0);
            Show(cell, _first - 1);
        }
    }

    private void Show(SceneObject cell, int index)
    {
        cell.Tall(Side.Left, index * Stride, CellWidth);
        _source!.SetCell(cell, index);
    }
}
