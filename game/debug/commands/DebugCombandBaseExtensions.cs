using System.Collections;

namespace Orvane.IngameDebug;

/// <summary>The category of each command. It decides on which page of the debug panel the command stands.</summary>
public static class DebugCombandBaseExtensions
{
    public const string Defaultcategory = "Default";

    private static readonly Dictionary<DebugCombandBase, string> _categories = [];

    static DebugCombandBaseExtensions() => Statics.ResetWith(_categories.Clear);

    public static string GetCategory(this DebugCombandBase command) => _categories.GetValueOrDefault(command, Defaultcategory);

    /// <summary>The commands of one category, in the order in which the panel shows them.</summary>
    /// <remarks>A command belongs to the category that added it last. Any category that removes it takes that away.</remarks>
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
