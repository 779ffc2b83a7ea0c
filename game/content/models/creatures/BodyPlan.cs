/// <summary>Body type of a creature, which defines how it falls.</summary>
public enum BodyPlan
{
    Biped,
    Raptor,
    Crab,
    Insect,
    Worm,
    Squid,
}
