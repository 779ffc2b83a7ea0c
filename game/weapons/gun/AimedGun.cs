/// <summary>Turret whose skill the player aims: the head follows the pointer, and the skill fires on release.</summary>
/// <remarks>Subclasses override <see cref="Marker"/> and <see cref="Gun.Ability"/>.</remarks>
public abstract class AimedGun : Gun
{
    private const float TapDistance = 30;

    public AudioEvent shootSFX { get; set; } = null!;
    public AudioEvent skillSFX { get; set; } = null!;

    private Vector3? _skillTargetPos;
    private bool _released;
    private TargetIndicator? _line;
    private ConeIndicator? _cone;

    protected abstract AimMarker Marker { get; }

    /// <summary>False: the skill continues after its first shot, and the subclass calls <see cref="EndSkill"/>.</summary>
    protected virtual bool EndsAfterShot => true;

    /// <summary>Does nothing while the skill is aimed: the gun may be enabled meanwhile, and would turn away from the player's target.</summary>
    public override void ScanAndShoot()
    {
        if (!skillActive)
            base.ScanAndShoot();
    }

    public override void TargetChanged(Vector3 point)
    {
        _skillTargetPos = point;
        ShowAbilityIndicator(point);
        UpdateAbilityIndicator(point);
    }

    public override void Released()
    {
        _released = true;
        if (SpendSkillCost())
            HideAbilityIndicator();
    }

    public override void Tapped()
    {
        disabled = false;
        skillActive = false;
        if (!SpendSkillCost())
            return;
        timeToAttack = Clock.Now + shootDelay;
        Ability(turret.Transform.Position + (turret.Transform.Forward * TapDistance));
    }

    /// <summary>Fires the skill at the aimed point.</summary>
    public void StartAbility()
    {
        Vector3 point = _skillTargetPos ?? Vector3.Zero;        // released before the pointer met the ground: the centre of the field
        _skillTargetPos = null;
        _released = false;
        if (EndsAfterShot)
            EndSkill();                                         // before the shot, which may disable the gun again
        Ability(point);
    }

    public override void CancelSkillCasting()
    {
        base.CancelSkillCasting();
        _skillTargetPos = null;
        _released = false;
    }

    public override void ShowAbilityIndicator(Vector3 point)
    {
        if (_line is not null || _cone is not null)
            return;
        AimMarker marker = Marker;
        if (marker.IsCone)
        {
            _cone = PrefabManager.Instance!.ZoneIndicator().Instantiate().Get<ConeIndicator>()!;
            _cone.Init(Position, point, marker.Length, marker.Degrees);
        }
        else
        {
            _line = PrefabManager.Instance!.TargetIndicator().Instantiate().Get<TargetIndicator>()!;
            _line.Init(Position, point, marker.EndsAtPoint, marker.MarksPoint);
        }
    }

    public override void UpdateAbilityIndicator(Vector3 point)
    {
        _line?.UpdateIndicator(Position, point);
        _cone?.UpdatePos(Position, point);
    }

    public override void HideAbilityIndicator()
    {
        if (_line.Exists())
            _line.Remove();
        if (_cone.Exists())
            _cone.Remove();
        _line = null;
        _cone = null;
    }

    /// <summary>Starts the cooldown. Automatic fire continues after one shot delay.</summary>
    protected void EndSkill()
    {
        skillActive = false;
        disabled = false;
        timeToAttack = Clock.Now + shootDelay;
    }

    /// <summary>Called each frame until the head faces the point.</summary>
    protected virtual void TurnTowardsAim(Vector3 point) => LookAtPos(point);

    protected override void OnUpdate()
    {
        if (!skillActive)
            return;
        if (_skillTargetPos is { } aim && !IsLookingAtPos(aim))
        {
            TurnTowardsAim(aim);
        }
        else if (_released)
        {
            StartAbility();
        }
    }
}
