/// <summary>How a creature is built, and with that how it falls.</summary>
public enum BodyPlan
{
    Biped,
    Raptor,
    Crab,
    Insect,
    Worm,
    Squid,
}
