/// <summary>Fires along its lane again and again, so that one shot has just left the muzzle when the picture is taken.</summary>
internal sealed class LaneGun : Component
{
    private const float PictureTime = 3, Cooldown = 8;

    private double _next;
    private int _fired;

    public required ShotsScene.Lane Lane { get; init; }
    public required GunBody Gun { get; init; }
    public required SlotRing Ring { get; init; }
    public required Vector3 Target { get; init; }

    private float FlightTime => Vector3.Distance(Target, Transform.Position) / Lane.Speed;

    protected override void OnFirstFrame()
    {
        Gun.Charge = Lane.Charge;
        SceneObject muzzle = Gun.Muzzle(0);
        Lane.Breath?.Instantiate(muzzle);
        if (Lane.Beam is not null)
        {
            Line beam = Lane.Beam(Object);
            (beam[0], beam[1]) = (muzzle.Transform.Position, Target with { Y = muzzle.Transform.Position.Y });
        }
        if (Lane.Cools)
        {
            Ring.StartCooldown(Cooldown);
            Gun.ReadyLight = 0;
        }
        if (Lane.Pool is not null)
            Lane.Pool.Instantiate(Target, Quaternion.Identity).Transform.LocalScale = new Vector3(0.8f);
        float every = FlightTime * Lane.Apart;
        _next = Clock.Now + ((PictureTime - (0.04f * FlightTime)) % every);
    }

    protected override void OnUpdate()
    {
        if (Lane.Shot is null || !Clock.HasReached(_next))
            return;
        _next += FlightTime * Lane.Apart;
        int muzzle = _fired++ % Gun.Model.Muzzles;
        Gun.Fire(muzzle);
        Transform from = Gun.Muzzle(muzzle).Transform;
        Lane.Muzzle!.Instantiate(from.Position, from.Rotation).Get<Particles>()!.DestroysObject = true;
        for (int i = 0; i < Lane.Count; i++)
        {
            float aside = Lane.Count == 1 ? 0 : ((i / (Lane.Count - 1f)) - 0.5f) * Lane.Fan;
            Game.Current.Scenes.Active.Add("Shot", o =>
            {
                o.Transform.Position = from.Position;
                Lane.Shot(o);
                o.Add(new LaneShot { From = from.Position, To = Target + new Vector3(0, 0, aside * 0.5f), Height = Lane.Height, Duration = FlightTime * Game.Current.Random.Range(1, Lane.Count == 1 ? 1 : 1.3f), Hit = Lane.Hit! });
            });
        }
    }
}
