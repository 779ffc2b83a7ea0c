namespace Orvane.Quellmark;

/// <summary>Range of values, both ends included.</summary>
public record struct RangedFloat
{
    private float _minValue;
    private float _maxValue;

    /// <summary>The ends can be given in any order.</summary>
    public RangedFloat(float min, float max) => (_minValue, _maxValue) = min > max ? (max, min) : (min, max);

    public RangedFloat(float bothMinMax) : this(bothMinMax, bothMinMax) { }

    public readonly float MinValue => _minValue;
    public readonly float MaxValue => _maxValue;

    /// <summary>Returns a new random value for each read.</summary>
    public readonly float Random => Game.Current.Random.Range(_minValue, _maxValue);

    public readonly float RangeLength => _maxValue - _minValue;
    public readonly float Middle => (_maxValue + _minValue) * 0.5f;
    public readonly float Avg => _minValue + ((_maxValue - _minValue) * 0.5f);

    public static implicit operator RangedFloat(float bothMinMax) => new(bothMinMax);
    public static implicit operator RangedFloat((float Min, float Max) range) => new(range.Min, range.Max);

    public static RangedFloat operator *(RangedFloat range, float scaler) => new(range._minValue * scaler, range._maxValue * scaler);
    public static RangedFloat operator /(RangedFloat range, float scaler) => new(range._minValue / scaler, range._maxValue / scaler);
    public static RangedFloat operator +(RangedFloat range, float shift) => new(range._minValue + shift, range._maxValue + shift);
    public static RangedFloat operator -(RangedFloat range, float shift) => new(range._minValue - shift, range._maxValue - shift);

    public readonly float Clamp(float value) => value < _minValue ? _minValue : value > _maxValue ? _maxValue : value;

    /// <summary>Limits this range to another one.</summary>
    public void Clamp(float min, float max)
    {
        var limits = new RangedFloat(min, max);
        (_minValue, _maxValue) = (limits.Clamp(_minValue), limits.Clamp(_maxValue));
    }

    /// <summary>Removes the decimals of both ends.</summary>
    public void ClampToInt() => (_minValue, _maxValue) = ((int)_minValue, (int)_maxValue);

    public readonly float Lerp(float t) => _minValue + ((_maxValue - _minValue) * Math.Clamp(t, 0, 1));

    /// <summary>Returns the relative position of a value in the range, from 0 to 1.</summary>
    public readonly float InverseLerp(float value) =>
        _minValue == _maxValue ? 0 : Math.Clamp((value - _minValue) / (_maxValue - _minValue), 0, 1);

    public readonly bool Contains(float value) => _minValue <= value && value <= _maxValue;

    // The record's own version would read Random, and so change the sequence of random numbers.
    public override readonly string ToString() => $"{_minValue} to {_maxValue}";
}
