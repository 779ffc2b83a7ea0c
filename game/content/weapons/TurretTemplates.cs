/// <summary>Creates turret templates from a model and a gun component.</summary>
public static class TurretTemplates
{
    private const float Radius = 2.5f, BarHeight = 7;

    /// <param name="name">Name of the turret.</param>
    /// <param name="model">Returns the model. Called only for the first instance, because creating a model takes time.</param>
    /// <param name="radius">Range in units.</param>
    /// <param name="turn">Turn speed in radians per second.</param>
    /// <param name="delay">Seconds between two shots.</param>
    /// <param name="make">Creates the gun with the values of its family. Head, fire points and wreck are set afterwards.</param>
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
            // the turrets of skills have neither a slot nor a level
            o.Add(new LevelLamps { Level = () => gun.mySlot is null ? 0 : gun.weapon.WeaponLevel(), Lamp = TurretKit.LevelLamp, Turn = 0.95f });
        });

    /// <summary>Adds an effect to a socket. It does not start automatically.</summary>
    public static Particles Attach(this SceneObject socket, Template effect)
    {
        Particles particles = effect.Instantiate(socket).Get<Particles>()!;
        particles.PlaysWhenShown = false;
        return particles;
    }

    public static Particles[] AtEachMuzzle(this GunBody body, Template effect) => [.. body.Muzzles.Select(muzzle => muzzle.Attach(effect))];
}
