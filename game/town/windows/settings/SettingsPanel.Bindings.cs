// Binds controls to properties of the save tree
partial class SettingsPanel
{
    /// <summary>Lower volumes count as silence.</summary>
    private const float Silent = 0.000001f;

    public void SetUpToggle(Picker toggle, IObservableProperty<bool> property)
    {
        string[] labels = ["On", "Off"];
        toggle.Changed += index => property.Value = index == 0;
        Show(property.Value);
        Follow(property, Show);

        void Show(bool isOn) => toggle.Show(labels, isOn ? 0 : 1);
    }

    /// <param name="toggle">The control.</param>
    /// <param name="property">The setting.</param>
    /// <param name="values">Values of the setting in the order of the labels.</param>
    /// <param name="valueLabels">Texts of the values.</param>
    public void SetUpToggle<T>(Picker toggle, IObservableProperty<EquitableEnum<T>> property, T[] values, string[] valueLabels) where T : struct, Enum
    {
        toggle.Changed += index => property.Value = values[index];
        Show(property.Value);
        Follow(property, Show);

        void Show(EquitableEnum<T> value) => toggle.Show(valueLabels, Array.IndexOf(values, value.Value));
    }

    /// <param name="toggle">The control.</param>
    /// <param name="property">Setting with the index of the selected value.</param>
    /// <param name="valueLabels">Texts of the values.</param>
    public void SetUpToggle(Picker toggle, IObservableProperty<int> property, string[] valueLabels)
    {
        toggle.Changed += index => property.Value = index;
        Show(property.Value);
        Follow(property, Show);

        void Show(int value) => toggle.Show(valueLabels, value);
    }

    /// <inheritdoc cref="SetUpToggle(Picker, IObservableProperty{int}, string[])"/>
    public void SetUpToggle(MultiToggle toggle, IObservableProperty<int> property)
    {
        bool isShowing = false;
        Show(property.Value);
        toggle.ValueChanged += index =>
        {
            if (!isShowing)
                property.Value = index;
        };
        Follow(property, Show);

        void Show(int value)
        {
            isShowing = true;
            toggle.Value = value;
            isShowing = false;
        }
    }

    /// <param name="slider">The control.</param>
    /// <param name="property">The setting.</param>
    /// <param name="min">Min value.</param>
    /// <param name="max">Max value.</param>
    /// <param name="disabler">Setting that is switched off while the value is 0. Null: none.</param>
    /// <param name="valueLabel">Shows the value.</param>
    public void SetUpSlider(Slider slider, IObservableProperty<float> property, float min, float max, IObservableProperty<bool>? disabler = null, Label? valueLabel = null)
    {
        slider.Minimum = min;
        slider.Maximum = max;
        slider.SetSilently(disabler is { Value: false } ? 0 : property.Value);
        valueLabel?.Text = property.Value.ToString("0.00", null);
        slider.Changed += value =>
        {
            property.Value = value;
            disabler?.Value = value > Silent;       // also needed if the stored volume did not change
        };
        Follow(property, value =>
        {
            disabler?.Value = value > Silent;
            slider.SetSilently(value);
            valueLabel?.Text = value.ToString("0.00", null);
        });
    }

    /// <summary>Binds a button that cycles through values. It ignores changes made elsewhere.</summary>
    public static void SetUpCycleButton(Picker button, IReadOnlyList<string> names, IObservableProperty<int> property)
    {
        button.Show(names, property.Value);
        button.Changed += index => property.Value = index;
    }

    /// <summary>Calls a handler for each change of a property until the window is destroyed.</summary>
    private void Follow<T>(IObservableProperty<T> property, Action<T> changed)
    {
        property.ValueChanged += Handle;
        _unsubscriber += () => property.ValueChanged -= Handle;

        void Handle(ObservablePropertyChangedEventArgs<T> args) => changed(property.Value);
    }
}
