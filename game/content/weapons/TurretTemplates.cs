/// <summary>Makes a turret out of a body and the gun of its family.</summary>
public static class TurretTemplates
{
    private const float Radius = 2.5f, BarHeight = 7;

    /// <param name="name">Of the form.</param>
    /// <param name="model">Asked for at the first copy only: bodies take a while to make.</param>
    /// <param name="radius">How far it sees.</param>
    /// <param name="turn">Radians a second.</param>
    /// <param name="delay">Seconds between two shots.</param>
    /// <param name="make">The gun, with what is its family's own. Head, fire points and wreck are filled in afterwards.</param>
    /// <param name="size">Radius at which enemies hit it.</param>
    public static Template Turret(string name, Func<GunModel> model, float radius, float turn, float delay, Func<GunBody, Gun> make, float size = Radius) =>
        Template.Of($"turret/{name}", o =>
        {
            GunBody body = model().AddTo(o);
            Gun gun = make(body);
            gun.TemplateId = $"turret/{name}";
            gun.turret = body.Part("turret");
            gun.turret.Transform.IsInterpolated = true;
            gun.firePoints = [.. body.Muzzles];
            (gun.shootRadius, gun.rotateSpeed, gun.baseShootDelay) = (radius, turn, delay);
            (gun.structureRadius, gun.HealthBarOffest) = (size, new Vector3(0, BarHeight, 0));
            gun.wreckedVersion = Template.Of($"turret/{name}-wreck", wreck => wreck.AddWreck(body.Model));
            gun.explosionPrefab = Blasts.Fire(8);
            o.Add(gun);
        });

    /// <summary>An effect that stays at a socket, and waits to be played.</summary>
    public static Particles Attach(this SceneObject socket, Template effect)
    {
        Particles particles = effect.Instantiate(socket).Get<Particles>()!;
        particles.PlaysWhenShown = false;
        return particles;
    }

    public static Particles[] AtEachMuzzle(this GunBody body, Template effect) => [.. body.Muzzles.Select(muzzle => muzzle.Attach(effect))];
}
