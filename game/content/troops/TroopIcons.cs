/// <summary>Icons of the troops, each from its most recognisable side.</summary>
public static class TroopIcons
{
    public static Picture Rifleman => Icon("rifleman", () => Soldiers.Rifleman, yaw: 62);
    public static Picture Medic => Icon("medic", () => Soldiers.Medic, yaw: 152);
    public static Picture FlameTrooper => Icon("flame-trooper", () => Soldiers.FlameTrooper, yaw: 128);
    public static Picture Minigunner => Icon("minigunner", () => Soldiers.Minigunner, yaw: 75);
    public static Picture HeavyWalker => Icon("heavy-walker", () => HeavyWalkers.Model, yaw: 40);

    private static ModelPicture Icon(string name, Func<Creature> creature, float yaw) => new(name, Template.Of($"troop-icon/{name}", o =>
    {
        RigModel model = creature().AddTo(o);
        Animator animator = o.Get<Animator>()!;
        animator.Play("aim");
        model.Poser = animator;
    }))
    {
        Yaw = yaw,
    };
}
