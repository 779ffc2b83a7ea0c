/// <summary>Fires from several muzzles in turn.</summary>
public sealed class MultiBarrelMachineGunWeapon : MachineGunWeapon
{
    public SceneObject[] ShootPoints { get; set; } = [];

    /// <summary>Muzzle effects, one per muzzle.</summary>
    public Particles[] ShotVfxes { get; set; } = [];

    /// <summary>True: each burst starts with a random muzzle.</summary>
    public bool RandomIndexOnEachBurst { get; init; } = true;

    private string[] _attackStates = [];
    private int _currnetIndex;

    protected override void OnCreated() => _attackStates = [.. ShootPoints.Select((_, i) => $"{AttackStateName}-{i + 1}")];

    protected override void BeginBurst()
    {
        base.BeginBurst();
        if (RandomIndexOnEachBurst)
            _currnetIndex = Game.Current.Random.Range(0, ShootPoints.Length);
    }

    protected override void Shoot()
    {
        ShootPoint = ShootPoints[_currnetIndex];
        ShotVfx = ShotVfxes[_currnetIndex];
        CurrentAttackStateName = _attackStates[_currnetIndex];
        _currnetIndex = (_currnetIndex + 1) % ShootPoints.Length;
        base.Shoot();
    }
}
