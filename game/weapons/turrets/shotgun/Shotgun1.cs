/// <summary>The basic shotgun, which fires several pellets at once. Its skill fires one pellet for each degree of a cone.</summary>
public class Shotgun1 : AimedGun
{
    private const int PelletsPerStep = 5;
    private const float BetweenFans = 0.2f;

    public int minBulletsPerShot { get; init; } = 6;
    public int maxBulletsPerShot { get; init; } = 8;

    /// <summary>Max deviation to either side, in degrees.</summary>
    public float spread { get; set; }

    /// <summary>Full angle in degrees. The skill permanently raises an even value by 1.</summary>
    public int coneWidth { get; set; }

    public float coneLength { get; set; } = 300;

    // One per fire point.
    public Particles[] shootVFXS { get; set; } = [];
    public Particles[] skillVFXS { get; set; } = [];

    private readonly List<int> _angles = [];        // angles of the current fan that are not fired yet

    /// <summary>Index of the barrel in use. After a skill this is the last barrel.</summary>
    protected int Barrel { get; set; }

    protected override AimMarker Marker => AimMarker.Cone(coneLength, coneWidth);
    protected override bool EndsAfterShot => false;

    /// <summary>Number of fans that the skill fires from each barrel.</summary>
    protected virtual int Passes => 1;

    public override void Ability(Vector3 point) => StartRoutine(Skill(point));

    protected override void Shoot(Vector3 target, Enemy? enemy) => FireVolley(target);

    protected void FireVolley(Vector3 target)
    {
        PlayShotEffects(shootVFXS[Barrel], shootSFX, Barrel);
        Vector3 muzzle = firePoints[Barrel].Transform.Position, direction = (target - muzzle).Normalized();
        for (int left = Game.Current.Random.Range(minBulletsPerShot, maxBulletsPerShot + 1); left > 0; left--)
            FireBullet(projectilePrefab!, muzzle, AddSpread(direction, spread), damage);
    }

    private IEnumerator<Wait> Skill(Vector3 point)
    {
        if (coneWidth % 2 == 0)
            coneWidth++;
        for (int fan = 0; fan < Passes * firePoints.Length; fan++)
        {
            int barrel = fan % firePoints.Length;
            Barrel = barrel;
            _angles.Clear();
            for (int angle = -coneWidth / 2; angle <= coneWidth / 2; angle++)
                _angles.Add(angle);
            PlayShotEffects(skillVFXS[barrel], skillSFX, barrel);
            for (int fired = 1; _angles.Count > 0; fired++)
            {
                FireSkillPellet(firePoints[barrel].Transform.Position, point);
                if (fired % PelletsPerStep == 0)
                    yield return Wait.PhysicsStep;            // none while the game is paused
            }
            yield return Wait.Seconds(BetweenFans);
        }
        EndSkill();
    }

    private void FireSkillPellet(Vector3 muzzle, Vector3 point)
    {
        RandomNumbers random = Game.Current.Random;
        float raised = random.Range(-1f, 1f);
        int drawn = random.Range(0, _angles.Count);
        Vector3 direction = Vector3.Transform(HorizontalDirectionTo(point), Rotations.FromAngles(0, _angles[drawn], 0));
        _angles.RemoveAt(drawn);
        FireBullet(projectilePrefab!, muzzle + new Vector3(0, raised, 0), direction, skillDamage, random.Range(90f, 100f));
    }
}
