using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Orvane.Core.Storage;

/// <summary>Number that is stored as an encrypted text. See <see cref="Crypto"/>.</summary>
/// <remarks>The text is a child of this property, and the only part that is saved.</remarks>
public abstract class EncryptedProperty<T> : ObservablePropertiesContainer, IObservableProperty<T>, IEncryptedProperty where T : struct, IParsable<T>, IFormattable
{
    private ObservablePropertychangedEventHandler? _valueChangedBase;
    private string _readText = "";      // last decrypted text, cached because labels read the value very often
    private T _readValue;
    private bool _isWriting;

    protected EncryptedProperty(string key, string debugKey, T defaultValue) : base(key, debugKey)
    {
        DefaultValue = _readValue = defaultValue;
        Add("v", nameof(ValueS), "");
        ValueS.ValueChanged += OnTextChanged;
        this.WithSkipStorageTag();
    }

    public event Action<ObservablePropertyChangedEventArgs<T>>? ValueChanged;

    event ObservablePropertychangedEventHandler? IObservableProperty.ValueChanged
    {
        add => _valueChangedBase += value;
        remove => _valueChangedBase -= value;
    }

    public T DefaultValue { get; }

    public IObservableProperty<string> ValueS => Get<string>("v");

    public T Value
    {
        get
        {
            string text = ValueS.Value;
            if (text != _readText)
                (_readText, _readValue) = (text, DecodeValue(text));
            return _readValue;
        }
        set
        {
            T old = Value;
            if (EqualityComparer<T>.Default.Equals(old, value))
                return;
            SetValueWithoutNotify(value);
            Raise(old, value);
        }
    }

    /// <summary>Sets the value without notifying its handlers. Handlers of the text are notified, so the value is saved.</summary>
    public void SetValueWithoutNotify([AllowNull] T value)
    {
        _isWriting = true;
        try
        {
            string text = EncodeValue(value);
            (_readText, _readValue) = (text, value);
            ValueS.Value = text;
        }
        finally
        {
            _isWriting = false;
        }
    }

    public void RestoreToDefaultValue() => Value = DefaultValue;

    void IEncryptedProperty.Check(string encoded)
    {
        if (encoded.Length > 0)
            Parse(encoded);
    }

    protected virtual string EncodeValue(T value) => Crypto.Encrypt(value.ToString(null, CultureInfo.InvariantCulture));

    /// <summary>Returns the default for an invalid text.</summary>
    protected virtual T DecodeValue(string encoded)
    {
        if (encoded.Length == 0)
            return DefaultValue;
        try
        {
            return Parse(encoded);
        }
        catch (Exception exception) when (exception is FormatException or OverflowException)
        {
            Game.Current.Log.Warning($"The amount in {Path} cannot be read and counts as {DefaultValue}: {exception.Message}");
            return DefaultValue;
        }
    }

    private static T Parse(string encoded) => T.Parse(Crypto.Decrypt(encoded), CultureInfo.InvariantCulture);

    /// <summary>Raises the change of the value when imported progress has changed the text.</summary>
    private void OnTextChanged(ObservablePropertyChangedEventArgs<string> text)
    {
        if (_isWriting)
            return;
        T old = text.OldValue == _readText ? _readValue : DecodeValue(text.OldValue);
        if (!EqualityComparer<T>.Default.Equals(old, Value))
            Raise(old, Value);
    }

    private void Raise(T old, T value)
    {
        var args = new ObservablePropertyChangedEventArgs<T>(this, old, value);
        ValueChanged?.Invoke(args);
        _valueChangedBase?.Invoke(args);
    }
}
