/// <summary>A turret whose skill the player aims: its head follows the pointer, and it fires when the player lets go.</summary>
/// <remarks>A family says which <see cref="Marker"/> it shows and what its <see cref="Gun.Ability"/> is.</remarks>
public abstract class AimedGun : Gun
{
    private const float StraightAhead = 30;

    public AudioEvent shootSFX { get; set; } = null!;
    public AudioEvent skillSFX { get; set; } = null!;

    private Vector3? _skillTargetPos;
    private bool _released;
    private TargetIndicator? _line;
    private ConeIndicator? _cone;

    protected abstract AimMarker Marker { get; }

    /// <summary>False: the skill goes on after its first shot, and the family calls <see cref="EndSkill"/> itself.</summary>
    protected virtual bool EndsWithItsShot => true;

    /// <summary>Weapons may be switched on again during an aim. Its watch and the player would then pull at the head for ever.</summary>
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
        disabled = skillActive = false;
        if (!SpendSkillCost())
            return;
        timeToAttack = Clock.Now + shootDelay;
        Ability(turret.Transform.Position + (turret.Transform.Forward * StraightAhead));
    }

    public override void CancelSkillCasting()
    {
        base.CancelSkillCasting();
        (_skillTargetPos, _released) = (null, false);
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
            _line.Init(Position, point, marker.Ends, marker.MarksPoint);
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
        (_line, _cone) = (null, null);
    }

    /// <summary>The cooldown begins, and one delay later it fires by itself again.</summary>
    protected void EndSkill()
    {
        skillActive = disabled = false;
        timeToAttack = Clock.Now + shootDelay;
    }

    /// <summary>Each frame in which the head does not face the point yet.</summary>
    protected virtual void FollowAim(Vector3 point) => LookAtPos(point);

    protected override void OnUpdate()
    {
        if (!skillActive)
            return;
        if (_skillTargetPos is { } aim && !IsLookingAtPos(aim))
        {
            FollowAim(aim);
        }
        else if (_released)
        {
            Vector3 point = _skillTargetPos ?? Vector3.Zero;        // let go before any ground was touched: the middle of the field
            (_skillTargetPos, _released) = (null, false);
            if (EndsWithItsShot)
                EndSkill();                                         // first: the shot may switch the gun off again
            Ability(point);
        }
    }
}
