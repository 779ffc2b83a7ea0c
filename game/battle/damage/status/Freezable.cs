using Orvane.Core.Dot;

/// <summary>Frost on a unit: it shows, and it bites. What else that means to the unit, the unit decides.</summary>
public sealed class Freezable : ADot, IFreezable
{
    private const float FadeTime = 1;

    private readonly MaterialsStack _materialsStack;
    private readonly SceneObject? _autoDisposer;
    private readonly Action<TickArgs> _onDamageTick;
    private Particles? _vfxInstance;

    /// <param name="materialsStack">The unit's.</param>
    /// <param name="vfxPosition">Where mist hangs about it.</param>
    /// <param name="onDamageTick">Does the damage.</param>
    /// <param name="activationType">What happens when it is frozen again meanwhile.</param>
    /// <param name="autoDisposer">When this is gone, the frost is too.</param>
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

    /// <summary>It may have gone with the unit.</summary>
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
