/// <summary>Shows the damage of every hit as a number at its position.</summary>
public sealed class MainCanvas : SceneSingleton<MainCanvas>
{
    /// <summary>Max number of visible damage numbers. More would be unreadable and hide the field.</summary>
    public const int MaxNumbers = 60;

    private const int Prepared = 40, Directions = 100;
    private const float Duration = 0.5f;

    private Template _damageTextPrefab = null!;
    private bool _displayDMG;

    /// <summary>Parent of the damage numbers.</summary>
    public SceneObject DamagePopUpsContainer => Object;

    /// <param name="worldPosition">Position of the hit in the world.</param>
    /// <param name="damage">Shown with one decimal if it has a fraction.</param>
    /// <param name="round">True: rounds to a whole number.</param>
    public void DisplayDamage(Vector3 worldPosition, float damage, bool round)
    {
        if (!_displayDMG || DamagePopUpsContainer.Children.Count >= MaxNumbers || Camera.Main is not { } camera)
            return;
        SceneObject number = ObjectPools.WithInit(_damageTextPrefab).WithParent(DamagePopUpsContainer).GetOrCreate();
        number.Transform.Position = new Vector3(camera.ToScreen(worldPosition), 0);

        damage = round ? MathF.Round(damage) : damage;
        number.Transform.LocalScale = new Vector3(Math.Clamp(0.7f + (0.25f * MathF.Log10(MathF.Max(damage, 1))), 0.8f, 1.5f));      // larger text for more damage
        Span<char> text = stackalloc char[48];
        damage.TryFormat(text, out int length, float.IsInteger(damage) ? "F0" : "F1", System.Globalization.CultureInfo.CurrentCulture);
        RandomNumbers random = Game.Current.Random;
        var direction = new Vector3(random.Range(-Directions, Directions), random.Range(-Directions, Directions), 0);
        number.Get<InfoText>()!.ShowText(text[..length], Duration, direction.Normalized(), Color.White);
    }

    /// <summary>Enables or disables damage numbers. Disabling also removes the visible ones.</summary>
    public void DisplayDMGState(bool state)
    {
        _displayDMG = state;
        while (!state && DamagePopUpsContainer.Children.Count > 0)
            ObjectPools.Return(DamagePopUpsContainer.Children[0]);
    }

    protected override void OnBecameInstance() => EventManager.OnDamageIndicatorsChanged += DisplayDMGState;

    protected override void OnFirstFrame()
    {
        _damageTextPrefab = AssetManager.Instance.GetDamageTextPrefab();
        _displayDMG = SettingsManager.Instance.DamageDealtState();
        ObjectPools.InitializePool(_damageTextPrefab, new ObjectPool.PoolInitSettings { initialCapacity = Prepared, instantiateMethod = MakeNumber });
    }

    protected override void OnRemoved() => EventManager.OnDamageIndicatorsChanged -= DisplayDMGState;

    private static SceneObject MakeNumber(Template template)
    {
        SceneObject number = template.Instantiate();
        number.Get<InfoText>()!.ReleaseRequested += ReleaseRequest.ToPool(number);
        return number;
    }
}
