/// <summary>Icons of air strikes.</summary>
public static class StrikeIcons
{
    public static Picture RocketStrike { get; } = Diving("Rocket Strike", StrikeShots.Rocket);

    public static Picture IceMissile { get; } = Diving("Ice Missile", StrikeShots.IceMissile);

    public static Picture Meteor { get; } = Diving("Meteor", StrikeShots.Meteor);

    public static Picture HeavyBomb { get; } = Diving("Heavy Bomb", PlaneLoads.HeavyBomb);

    public static Picture RocketStorm { get; } = Diving("Rocket Storm", Template.Of("icon/rocket-storm", o =>
    {
        for (int i = -1; i <= 1; i++)
            o.AddSolid(Shots.FlyingRocket).Transform.LocalPosition = new Vector3(i * 1.5f, 0, i == 0 ? 0.9f : -0.6f);
    }));

    public static Picture Bombardment { get; } = new ModelPicture("Bombardment", Planes.Bomber) { Yaw = 40, Pitch = 50 };

    public static Picture MineField { get; } = new ModelPicture("Mine Field", PlaneLoads.Mine) { Pitch = 35 };

    public static Picture Napalm { get; } = Diving("Napalm", PlaneLoads.NapalmBomb);

    /// <summary>Points down to the left.</summary>
    private static ModelPicture Diving(string name, Template model) => new(name, model) { Yaw = 90, Pitch = 20, Roll = -45 };
}
