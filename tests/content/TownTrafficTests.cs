namespace Tests.Content;

public class TownTrafficTests
{
    /// <summary>Half the width and length of a truck with half the width of a person on each side.</summary>
    private static readonly Vector2 s_room = new(0.77f + 0.35f, 1.4f + 0.35f);

    [Fact]
    public void People_in_the_town_do_not_walk_through_trucks()
    {
        Traveller[] trucks = [.. TownTraffic.Travellers.Where(one => TownVehicles.Haulers.Contains(one.Rig))];
        Traveller[] people = [.. TownTraffic.Travellers.Where(one => TownVehicles.Workers.Contains(one.Rig))];
        Assert.Equal((4, 22), (trucks.Length, people.Length));
        for (float time = 0; time < 600; time += 0.25f)
        {
            foreach (Traveller truck in trucks)
            {
                (Vector2 position, Vector2 forward, _) = truck.At(time);
                foreach (Traveller person in people)
                {
                    Vector2 away = person.At(time).Position - position;
                    float aside = MathF.Abs((away.X * forward.Y) - (away.Y * forward.X)), ahead = MathF.Abs(Vector2.Dot(away, forward));
                    Assert.False(aside < s_room.X && ahead < s_room.Y, $"{time} s: truck at {position}, person {away} from it.");
                }
            }
        }
    }
}
