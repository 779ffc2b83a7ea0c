partial class ResourceManager
{
    /// <summary>Resource that costs use up and that regenerates, such as mana.</summary>
    public sealed class Stat
    {
        private IObservableProperty<bool>? _useValue;

        /// <summary>Maximum before modifiers.</summary>
        public ObservableProperty<float> RawMaxValue { get; } = new("v", "v");

        public ObservableProperty<float> Value { get; } = new("v", "v");

        public ObservableProperty<float> RegeneratePerSecond { get; } = new("v", "v");

        public ExtraValuesCollection MaxValueScaler { get; } = new();
        public ExtraValuesCollection ExtraValue { get; } = new();
        public ExtraValuesCollection RegenerateValueScaler { get; } = new();
        public ExtraValuesCollection ExtraRegenerateValue { get; } = new();

        public float TotalMaxValue => ExtraValue.Adder + (RawMaxValue.Value * MaxValueScaler.Multiplier);
        public float TotalRegeneratePerSecond => ExtraRegenerateValue.Adder + (RegeneratePerSecond.Value * RegenerateValueScaler.Multiplier);
        public float CurrentValue => Value.Value;

        /// <param name="useValue">False: nothing costs any of this resource.</param>
        public void Initialize(IObservableProperty<bool> useValue)
        {
            _useValue = useValue;
            SetMaxValue();
            var timer = new TickTimer(duration: 1, tickRate: 1) { IsLooped = true };
            timer.Tick += _ => Value.Value = MathF.Max(0, MathF.Min(Value.Value + TotalRegeneratePerSecond, TotalMaxValue));
            timer.Start();
        }

        /// <summary>Restores the maximum.</summary>
        public void SetMaxValue() => Value.Value = TotalMaxValue;

        /// <param name="amount">Absolute, or in percent of the maximum.</param>
        /// <param name="percent">True: <paramref name="amount"/> is a percentage.</param>
        public float GetValue(float amount, bool percent) => percent ? amount / 100 * TotalMaxValue : amount;

        public bool HaveEnoughValue(float amount, bool percent) => _useValue is not { Value: true } || GetValue(amount, percent) <= CurrentValue;

        /// <returns>False if there is not enough. Then nothing is taken.</returns>
        public bool UseValue(float amount, bool percent)
        {
            bool isEnough = HaveEnoughValue(amount, percent);
            if (isEnough && _useValue is { Value: true })
                Value.Value -= GetValue(amount, percent);
            return isEnough;
        }
    }
}
