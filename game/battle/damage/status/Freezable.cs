/// <summary>Freeze effect of a unit: its look and its damage over time. Other consequences, such as standing still, belong to the unit.</summary>
public sealed class Freezable : ADot, IFreezable
{
    private const float FadeTime = 1;

    private readonly MaterialsStack _materialsStack;
    private readonly SceneObject? _autoDisposer;
    private readonly Action<TickArgs> _onDamageTick;
    private Particles? _vfxInstance;

    /// <param name="materialsStack">Materials of the unit.</param>
    /// <param name="vfxPosition">Gives position, parent and scale of the visual effect.</param>
    /// <param name="onDamageTick">Applies the damage of one tick.</param>
    /// <param name="activationType">What happens if the unit is frozen again before the effect ends.</param>
    /// <param name="autoDisposer">When this object is destroyed, the effect ends. Null: it does not depend on an object.</param>
    public Freezable(MaterialsStack materialsStack, SceneObject vfxPosition, Action<TickArgs> onDamageTick, DotMultipleActivationType activationType, SceneObject? autoDisposer)
        : base(null, activationType)
    {
        (_materialsStack, _autoDisposer, _onDamageTick) = (materialsStack, autoDisposer, onDamageTick);
        DamageTick += PassOn;
        if (activationType == DotMultipleActivationType.NewDuration)
            Validate += application => application.targetDuration = ElapsedDuration + application.callerDration;
        Starts += _ => Show(vfxPosition);
        Ends += _ => Hide();
    }

    private void PassOn(TickArgs args)
    {
        if (_autoDisposer is not null && !_autoDisposer.Exists())
            Dispose();
        else
            _onDamageTick(args);
    }

    private void Show(SceneObject place)
    {
        _materialsStack.SetMaterial(MaterialsStack.MaterialsStackKey.Freeze, AssetManager.Instance.FrozenMaterial);
        ReleaseEffect();
        _vfxInstance = ObjectPools.WithInit(AssetManager.Instance.VfxFrozenUnit, place.Parent, place.Transform.Position)
            .WithLocalScale(place.Transform.LocalScale).GetOrCreate().Get<Particles>();
        _vfxInstance?.Play();
    }

    private void Hide()
    {
        _materialsStack.RemoveMaterial(MaterialsStack.MaterialsStackKey.Freeze);
        ReleaseEffect();
    }

    /// <summary>Stops the visual effect, unless it was destroyed with the unit.</summary>
    private void ReleaseEffect()
    {
        if (_vfxInstance.Exists())
        {
            _vfxInstance.Stop();
            ObjectPools.ReturnDelayed(_vfxInstance, FadeTime);
        }
        _vfxInstance = null;
    }
}
