/// <summary>The Drum Mortar, whose three tubes fire in turn. Its skill fires a shell from each.</summary>
public sealed class Mortar3 : Mortar1
{
    private const float Elevation = -45;
    private const int SkillShells = 3;

    /// <summary>Rotation of the drum that brings each tube to the top, in degrees.</summary>
    private static readonly float[] s_barrelRotations = [-360, -240, -140];

    /// <summary>Drum with the fire points.</summary>
    public required SceneObject barrels { get; init; }

    /// <summary>Seconds of recoil before the drum rotates.</summary>
    public float barrelShootAnimationLength { get; init; } = 0.2f;

    /// <summary>Seconds of the drum's rotation after a normal shot.</summary>
    public float shootRotateAnimationLength { get; init; } = 0.4f;

    /// <summary>Seconds of the drum's rotation after a shell of the skill.</summary>
    public float skillRotateAnimationLength { get; init; } = 0.2f;

    private int _currentFirePoint;
    private Tween? _turn;

    protected override int Tube => _currentFirePoint;

    public override void Ability(Vector3 point)
    {
        FireShell();
        for (int shell = 1; shell < SkillShells; shell++)
            this.InvokeDelayedUnscaled(() => this.InvokeWaitForFixedUpdate(FireShell), shell * (barrelShootAnimationLength + skillRotateAnimationLength));       // not while the game is paused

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
        _turn?.Complete();          // with a doubled rate of fire, the next shot comes before the rotation ends
        _currentFirePoint = (_currentFirePoint + 1) % firePoints.Length;
        _turn = barrels.TweenLocalRotation(Rotations.FromAngles(Elevation, 0, s_barrelRotations[_currentFirePoint]), seconds).Delayed(barrelShootAnimationLength);
    }
}
