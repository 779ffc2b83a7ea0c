/// <summary>A squad runs into the picture and meets a horde.</summary>
public static class SquadClip
{
    private const float Cooldown = 0.4f;        // seconds between two bursts, shorter than in a battle

    public static IEnumerator<Wait> Play(ClipBattlefield field, ShopTroops item)
    {
        field.Look(ClipBattlefield.At(-1, 1, 3), pitch: 18, yaw: -50, halfHeight: 7.8f);
        field.AddHorde(-10, 0, hits: 2);
        SceneObject entrance = field.Object.AddChild("Entrance");
        entrance.Transform.Position = ClipBattlefield.At(13, 0);
        entrance.Transform.LookAlong(-Vector3.UnitX);
        var spawner = new TroopsSpawner { GroupsPositions = [entrance], SpawnEffect = TroopEffects.Arrival, Parent = field.Object };
        Task<AlliesGroup?> arrival = field.Object.Add(spawner).SpawnGroup(item, 0);
        yield return Wait.Until(() => arrival.IsCompleted);
        AlliesGroup squad = arrival.Result!;
        squad.TargetPosition = ClipBattlefield.At(6, 0);
        foreach ((Ally soldier, _) in squad.Troops)
        {
            soldier.Damage = ClipBattlefield.Hit;
            soldier.Weapons.ForEach(weapon => weapon.CooldownDuration = MathF.Min(weapon.CooldownDuration, Cooldown));
        }
    }
}
