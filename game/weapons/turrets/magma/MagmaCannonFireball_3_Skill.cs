/// <summary>Magma that is fired straight up and falls after a delay, half of the time on an enemy and otherwise anywhere on screen.</summary>
public sealed class MagmaCannonFireball_3_Skill : MagmaCannonFireball
{
    private const float ShareAtEnemies = 0.5f;

    public float FlyHeight { get; init; } = 300;

    /// <summary>Units per second, up and down.</summary>
    public float FlySpeed { get; init; } = 200;

    /// <summary>Seconds between the ascent and the fall.</summary>
    public float FallDelay { get; init; } = 1;

    protected override IEnumerator<Wait> ParabolaMovement()
    {
        yield return FlyTo(Transform.Position.WithY(FlyHeight));
        yield return Wait.Seconds(FallDelay);
        Vector3 landing = ChooseLanding();
        Transform.Position = landing.WithY(FlyHeight);
        yield return FlyTo(landing);
        Arrive();
    }

    private Wait FlyTo(Vector3 position)
    {
        Vector3 direction = position - Transform.Position;
        gfx?.Transform.LookAlong(direction);
        return Wait.For(this.TweenPosition(position, direction.Length() / FlySpeed).Eased(Ease.Linear));
    }

    private Vector3 ChooseLanding()
    {
        ScreenManager screen = ScreenManager.Instance!;
        RandomNumbers random = Game.Current.Random;
        if (Extensions.DoExperiment(ShareAtEnemies)
            && EnemyManager.Instance?.ActiveEnemies.Where(enemy => screen.IsOnScreen(enemy.Position)).RandomOrDefault() is { } victim)
        {
            // The normal prediction assumes a quarter of this speed, so the magma would fall far ahead of the enemy.
            float distance = victim.Stats.avgMoveSpeed * (FlyHeight - victim.Position.Y) / FlySpeed;
            if (victim.IsCurrentTargetValid)            // the enemy stops there
                distance = MathF.Min(distance, Vector3.Distance(victim.Position, victim.CurrentTarget!.ClosestPointTo(victim.Position)));
            return victim.Position + (victim.Transform.Forward * distance);
        }
        return Vector3.Lerp(screen.BotLeft(), screen.TopRight(), new Vector3(random.Value, random.Value, random.Value));
    }
}
