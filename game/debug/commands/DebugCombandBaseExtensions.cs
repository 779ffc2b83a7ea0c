using System.Collections;

namespace Orvane.IngameDebug;

/// <summary>Category of each command, which determines its page in the debug panel.</summary>
public static class DebugCombandBaseExtensions
{
    public const string Defaultcategory = "Default";

    private static readonly Dictionary<DebugCombandBase, string> _categories = [];

    static DebugCombandBaseExtensions() => Statics.ResetWith(_categories.Clear);

    public static string GetCategory(this DebugCombandBase command) => _categories.GetValueOrDefault(command, Defaultcategory);

    /// <summary>Commands of a category in the order of the panel.</summary>
    /// <remarks>A command belongs to the category to which it was added last. Removing it from any category clears that.</remarks>
    public sealed class CommandsCategory(string category) : ICollection<DebugCombandBase>
    {
        private readonly List<DebugCombandBase> _list = [];

        public string Category { get; } = category ?? throw new ArgumentNullException(nameof(category));

        public int Count => _list.Count;

        public bool IsReadOnly => false;

        public void Add(DebugCombandBase item)
        {
            _categories[item] = Category;
            _list.Add(item);
        }

        public void Clear()
        {
            foreach (DebugCombandBase command in _list)
                _categories.Remove(command);
            _list.Clear();
        }

        public bool Contains(DebugCombandBase item) => _list.Contains(item);

        public void CopyTo(DebugCombandBase[] array, int arrayIndex) => _list.CopyTo(array, arrayIndex);

        public bool Remove(DebugCombandBase item)
        {
            _categories.Remove(item);
            return _list.Remove(item);
        }

        public IEnumerator<DebugCombandBase> GetEnumerator() => _list.GetEnumerator();

        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
    }
}
