using System.Diagnostics.CodeAnalysis;

namespace Orvane.Core;

/// <summary>
/// What several owners do to one number. Each writes a value under its own key and removes it when it stops; whoever
/// uses the number multiplies it by <see cref="Multiplier"/> or adds <see cref="Adder"/>.
/// </summary>
/// <remarks>A text key is the number that <see cref="TextHash"/> gives for it.</remarks>
public sealed class ExtraValuesCollection
{
    private readonly Dictionary<int, float> _values = [];
    private float? _cachedMultiplier;
    private float? _cachedAdder;

    public ExtraValuesCollection(Action<ExtraValuesCollection>? handler = null)
    {
        ValuesChanged = handler;
        Activators.NewActivatorAdded += Follow;
    }

    /// <summary>Raised after every change. A handler's exception reaches whoever made the change.</summary>
    public event Action<ExtraValuesCollection>? ValuesChanged;

    public IReadOnlyDictionary<int, float> Values => _values;

    /// <summary>Entries that are there while a switch of their own is on.</summary>
    public SingleActivators Activators { get; } = new();

    /// <summary>The product of all entries; 1 when there is none.</summary>
    public float Multiplier => _cachedMultiplier ?? Multiply();

    /// <summary>The sum of all entries; 0 when there is none.</summary>
    public float Adder => _cachedAdder ?? Add();

    public float this[int key]
    {
        get => _values[key];
        set
        {
            _values[key] = value;
            Notify();
        }
    }

    public float this[string key]
    {
        get => this[TextHash.Of(key)];
        set => this[TextHash.Of(key)] = value;
    }

    /// <summary>Fails when the key is taken.</summary>
    public void Add(int key, float value)
    {
        _values.Add(key, value);
        Notify();
    }

    public void Add(string key, float value) => Add(TextHash.Of(key), value);

    public bool Remove(int key)
    {
        if (!_values.Remove(key))
            return false;
        Notify();
        return true;
    }

    public bool Remove(string key) => Remove(TextHash.Of(key));

    public void Clear()
    {
        _values.Clear();
        Notify();
    }

    private float Multiply()
    {
        float product = 1;
        foreach (float value in _values.Values)
            product *= value;
        _cachedMultiplier = product;
        return product;
    }

    private float Add()
    {
        float sum = 0;
        foreach (float value in _values.Values)
            sum += value;
        _cachedAdder = sum;
        return sum;
    }

    private void Notify()
    {
        _cachedMultiplier = null;
        _cachedAdder = null;
        ValuesChanged?.Invoke(this);
    }

    private void Follow(SingleActivator activator) => activator.Activator.StateChanged += isOn =>
    {
        if (isOn)
            this[activator.Key] = activator.Value;
        else
            Remove(activator.Key);
    };

    /// <summary>An entry that several owners share: it is there while any of them keeps <see cref="Activator"/> on.</summary>
    public sealed class SingleActivator(int key, float value)
    {
        public int Key { get; } = key;

        /// <summary>Read when the switch goes on. A change shows from the next time.</summary>
        public float Value { get; set; } = value;

        public ActivationStack Activator { get; } = new();
    }

    public sealed class SingleActivators
    {
        private readonly Dictionary<int, SingleActivator> _activators = [];

        public event Action<SingleActivator>? NewActivatorAdded;

        /// <summary>One that exists keeps its own value.</summary>
        public SingleActivator GetOrCreate(int key, float value)
        {
            if (!_activators.TryGetValue(key, out SingleActivator? activator))
            {
                activator = new SingleActivator(key, value);
                _activators.Add(key, activator);
                NewActivatorAdded?.Invoke(activator);
            }
            return activator;
        }

        public SingleActivator GetOrCreate(string key, float value) => GetOrCreate(TextHash.Of(key), value);

        public bool TryGet(int key, [NotNullWhen(true)] out SingleActivator? activator) => _activators.TryGetValue(key, out activator);

        public bool TryGet(string key, [NotNullWhen(true)] out SingleActivator? activator) => TryGet(TextHash.Of(key), out activator);

        /// <summary>Only forgets it: while its switch is on the entry stays, and the switch goes on driving it.</summary>
        public void Remove(int key) => _activators.Remove(key);

        public void Remove(string key) => Remove(TextHash.Of(key));
    }
}
