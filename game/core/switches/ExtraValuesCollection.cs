using System.Diagnostics.CodeAnalysis;

namespace Orvane.Core;

/// <summary>
/// Modifiers that several callers apply to one number. Each caller sets a value with its own key and removes it later.
/// The number is multiplied by <see cref="Multiplier"/>, or <see cref="Adder"/> is added to it.
/// </summary>
/// <remarks>A text as key is converted by <see cref="TextHash"/>.</remarks>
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

    /// <summary>Raised after every change. An exception in a handler reaches the caller that made the change.</summary>
    public event Action<ExtraValuesCollection>? ValuesChanged;

    public IReadOnlyDictionary<int, float> Values => _values;

    /// <summary>Modifiers that apply only while their own switch is active.</summary>
    public SingleActivators Activators { get; } = new();

    /// <summary>Product of all modifiers. 1 if there are none.</summary>
    public float Multiplier => _cachedMultiplier ?? Multiply();

    /// <summary>Sum of all modifiers. 0 if there are none.</summary>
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

    /// <summary>Throws if the key is already used.</summary>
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

    /// <summary>Modifier that several callers share. It applies while <see cref="Activator"/> is active.</summary>
    public sealed class SingleActivator(int key, float value)
    {
        public int Key { get; } = key;

        /// <summary>Read when the switch is activated, so a change applies from the next activation.</summary>
        public float Value { get; set; } = value;

        public ActivationStack Activator { get; } = new();
    }

    public sealed class SingleActivators
    {
        private readonly Dictionary<int, SingleActivator> _activators = [];

        public event Action<SingleActivator>? NewActivatorAdded;

        /// <summary>Returns an existing modifier unchanged.</summary>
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

        /// <summary>Removes the switch from this list only. An active modifier stays until its switch is deactivated.</summary>
        public void Remove(int key) => _activators.Remove(key);

        public void Remove(string key) => Remove(TextHash.Of(key));
    }
}
