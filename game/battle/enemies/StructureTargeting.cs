/// <summary>Makes an enemy walk past troops to the closest structure. Without structures it attacks troops.</summary>
public sealed class StructureTargeting : Component
{
    private Enemy _enemy = null!;

    protected override void OnCreated() => _enemy = Object.Get<Enemy>()!;

    protected override void OnPhysicsStep()
    {
        if (_enemy.IsCurrentTargetValid && _enemy.CurrentTarget is Structure)
            return;
        if (ScreenManager.Instance!.IsOnScreen(_enemy.Position) && StructureManager.Instance!.ClosestStructure(_enemy.Position, mainLast: true) is { } structure)
            _enemy.CurrentTarget = structure;
    }
}
