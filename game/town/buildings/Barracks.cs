public sealed class Barracks : BuildingView
{
    public static Barracks? Instance => Find<Barracks>();
}
