/// <summary>Landing of an object dropped by a skill: the fall, the explosion, and the push that moves enemies away.</summary>
public sealed class SkillLanding : Component
{
    /// <summary>State of the landing's animation.</summary>
    public const string SpawnState = "Spawn";

    // Events of the animation: touchdown, second dust effect, and start of the object's activity.
    public const string ParticlesOn = "particles-on", ParticlesOn2 = "particles-on-2", Landed = "landed";

    private const float DropSoundFade = 0.1f, ShakeLength = 0.5f;

    // Distances of the allowed target area from the edges of the visible ground.
    private const float Margin = 5.5f;
    private const float TopMargin = 10;                 // below the bars of the battle
    private const float BaseMargin = 42;                // left of all turrets

    /// <summary>Marker of the target while the player aims. Null: the default marker.</summary>
    public Template? AimingMarker { get; init; }

    /// <summary>Marks the target during the fall.</summary>
    public required Particles LandPointParticles { get; init; }

    /// <summary>Dust at touchdown.</summary>
    public required Particles LandParticles { get; init; }

    /// <summary>Loops during the fall.</summary>
    public AudioEvent? DropSfx { get; init; }

    public AudioEvent? TouchdownSfx { get; init; }

    /// <summary>Seconds until the object is shown.</summary>
    public float LandDelay { get; init; } = 2;

    public float LandExplosionPower { get; init; } = 20;
    public float LandExplosionRadius { get; init; } = 5;
    public float LandPushFromCenterRadius { get; init; } = 5;

    /// <summary>Speed in units per second.</summary>
    public float PushAliveEnemiesSpeed { get; init; } = 5;

    private NonAllocList<Enemy>? _pushed;

    /// <summary>Allowed target area: the visible field without the base. Relative to the ground at the screen's centre; its y is the world's z.</summary>
    public static Rect WorldSpaceAllowedCastingRect
    {
        get
        {
            if (!ScreenManager.Instance.Exists())
                return default;
            ScreenManager screen = ScreenManager.Instance;
            Vector3 middle = screen.MidCenter();
            float left = screen.LeftX() + Margin, bottom = screen.BotZ() + Margin;
            return new Rect(left - middle.X, bottom - middle.Z, screen.RightX() - BaseMargin - left, screen.TopZ() - TopMargin - bottom);
        }
    }

    /// <summary>How the player aims a skill with this landing.</summary>
    public CastingSkillArgs Aiming => new() { Rect = WorldSpaceAllowedCastingRect, SpotTemplate = AimingMarker };

    /// <summary>Starts the fall.</summary>
    /// <param name="arrive">Called after the delay, unless this object is destroyed earlier.</param>
    public void Drop(Action arrive)
    {
        LandPointParticles.Play();
        Voice sound = HeldSounds.Play(this, DropSfx);
        this.Invoke(LandDelay, () =>
        {
            if (sound.Exists())
                sound.TweenVolume(this, 0, DropSoundFade).Then(sound.Stop);
            arrive();
        });
    }

    /// <summary>Touches down, damages enemies and shakes the camera.</summary>
    public void Explode(float damage, float shake)
    {
        EnemyManager.Instance?.Explosion(LandExplosionPower, Transform.Position, LandExplosionRadius, damage);
        Touchdown();
        Camera.Main?.Object.Get<CameraShake>()?.Shake(ShakeLength, shake);
    }

    /// <summary>Shows the dust and starts to push enemies out of the radius.</summary>
    public void Touchdown()
    {
        TouchdownSfx?.PlayAt(Transform.Position);
        LandParticles.Play();
        ReleasePushed();
        if (EnemyManager.Instance is not { } manager)
            return;
        _pushed = manager.EnemyListsPool.GetOrCreate();
        manager.GetAllCloseEnemiesNonAlloc(Transform.Position, LandPushFromCenterRadius, _pushed);
    }

    protected override void OnUpdate() => PushAliveEnemiesFromBunkerCenter();

    protected override void OnRemoved() => ReleasePushed();

    /// <summary>Pushes enemies out of the radius until all of them are outside.</summary>
    private void PushAliveEnemiesFromBunkerCenter()
    {
        if (_pushed is null)
            return;
        bool isAnyInside = false;
        for (int i = 0; i < _pushed.Count; i++)
        {
            Enemy enemy = _pushed[i];
            if (!enemy.Exists() || !enemy.IsAlive)
                continue;
            Vector3 way = (enemy.Position - Transform.Position).WithY(0);
            if (way.Length() >= LandPushFromCenterRadius)
                continue;
            isAnyInside = true;
            enemy.Transform.Position += way.Normalized() * (Clock.Delta * PushAliveEnemiesSpeed);
        }
        if (!isAnyInside)
            ReleasePushed();
    }

    private void ReleasePushed()
    {
        if (_pushed is not null)
            EnemyManager.Instance?.EnemyListsPool.Release(_pushed);
        _pushed = null;
    }
}
