/// <summary>The Drum Mortar: three tubes fire in turn, and its skill sends a shell from each.</summary>
public sealed class Mortar3 : Mortar1
{
    private const float Elevation = -45;
    private const int SkillShells = 3;

    /// <summary>The drum's roll that brings each tube to the top, in degrees.</summary>
    private static readonly float[] s_barrelRotations = [-360, -240, -140];

    /// <summary>The drum. It carries the fire points.</summary>
    public required SceneObject barrels { get; init; }

    /// <summary>Seconds of recoil, before the drum turns.</summary>
    public float barrelShootAnimationLength { get; init; } = 0.2f;

    /// <summary>Seconds that it turns after a shot.</summary>
    public float shootRotateAnimationLength { get; init; } = 0.4f;

    /// <summary>And after a shell of the skill.</summary>
    public float skillRotateAnimationLength { get; init; } = 0.2f;

    private int _currentFirePoint;
    private Tween? _turn;

    protected override int Tube => _currentFirePoint;

    public override void Ability(Vector3 point)
    {
        FireShell();
        for (int shell = 1; shell < SkillShells; shell++)
            this.InvokeDelayedUnscaled(FireShell, shell * (barrelShootAnimationLength + skillRotateAnimationLength));

        void FireShell()
        {
            base.Ability(point);
            RotateBarrels(skillRotateAnimationLength);
        }
    }

    protected override void Shoot(Vector3 target, Enemy? enemy)
    {
        base.Shoot(target, enemy);
        RotateBarrels(shootRotateAnimationLength);
    }

    private void RotateBarrels(float seconds)
    {
        _turn?.Complete();          // in a rampage the next shot comes before the drum stands
        _currentFirePoint = (_currentFirePoint + 1) % firePoints.Length;
        _turn = barrels.TweenLocalRotation(Rotations.FromAngles(Elevation, 0, s_barrelRotations[_currentFirePoint]), seconds).Delayed(barrelShootAnimationLength);
    }
}
